using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Carries a ball from the caisson to a gun.</summary>
public sealed class BattleReloadExecution : BattleCarryExecution
{
    const string Ball = "1";
    const int Places = 7;
    const float PlaceWidth = 0.18f;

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

    /// <summary>
    /// Everybody has a place of his own there, or two who load the same gun would look like one: seven stand side by side, and neighbours
    /// in the crew at least two places apart.
    /// </summary>
    Vector3 Beside(Vector3 place) => place with { X = place.X + (mBattleCrewObjectData.mPosId * 2 % Places - Places / 2) * PlaceWidth };

    /// <summary>How much it is counts when it arrives, not when it is picked up.</summary>
    protected override void Give()
    {
        var load = Attribute(AttributeType.CarryGunPower);
        Log.Info($"BattleReloadExecution FinishExecution reloadNum = {load}");
        mTargetBattleTurretObjectData.ReoladAmmo(load);
    }

    protected override void Leave() => Vacate(ref mTargetBattleTurretObjectData.mCurControllCrewData);
}
