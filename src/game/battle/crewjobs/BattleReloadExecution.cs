using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Carries a ball from the caisson to a gun.</summary>
public sealed class BattleReloadExecution : BattleCarryExecution
{
    const string Ball = "1";

    ShipCaissonComponent mTargetCaissonComponent = null!;
    BattleTurretObjectData mTargetBattleTurretObjectData = null!;

    protected override Vector3 From => Beside(mTargetCaissonComponent.GetStandPos());
    protected override Vector3 To => Beside(mTargetBattleTurretObjectData.GetReloadPos());
    protected override (Action AtFrom, Action AtTo) Arrivals => (FinishGoToCaisson, FinishGoToTurret);

    public override void Init()
    {
        base.Init();
        mTargetCaissonComponent = Target<ShipCaissonComponent>("Caisson");
        mTargetBattleTurretObjectData = Target<BattleTurretObjectData>("Turret");
    }

    void FinishGoToCaisson() => BeginTaking(mTargetCaissonComponent.mCaissonObject.Position);
    void FinishGoToTurret() => BeginGiving(mTargetBattleTurretObjectData.Pos);

    protected override string Take() => Ball;

    /// <summary>Everybody has a side of his own there, or two who load the same gun would look like one.</summary>
    Vector3 Beside(Vector3 place) => place with { X = place.X + (mBattleCrewObjectData.mPosId * 2 % 7 - 3) * 0.18f };

    /// <summary>How much it is counts when it arrives, not when it is picked up.</summary>
    protected override void Give()
    {
        var load = Attribute(AttributeType.CarryGunPower);
        Log.Info($"BattleReloadExecution FinishExecution reloadNum = {load}");
        mTargetBattleTurretObjectData.ReoladAmmo(load);
    }

    protected override void Leave() => Vacate(ref mTargetBattleTurretObjectData.mCurControllCrewData);
}
