using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Carries a ball from the caisson to a gun.</summary>
public sealed class BattleReloadExecution : BattleCarryExecution
{
    const string Ball = "1";

    BattleTurretObjectData Gun => Target<BattleTurretObjectData>("Turret");

    protected override (Vector3 Stand, Vector3 Work) From => Target<ShipCaissonComponent>("Caisson") is var caisson ? (caisson.GetStandPos(), caisson.Object.Position) : default;
    protected override (Vector3 Stand, Vector3 Work) To => (Gun.GetReloadPos(), Gun.Pos);
    protected override string Take() => Ball;

    /// <summary>How much it is counts when it arrives, not when it is picked up.</summary>
    protected override void Give()
    {
        var load = Attribute(AttributeType.CarryGunPower);
        Log.Info($"BattleReloadExecution FinishExecution reloadNum = {load}");
        Gun.ReoladAmmo(load);
    }

    protected override void Leave()
    {
        if (Gun.mCurControllCrewData == Crew) Gun.mCurControllCrewData = null;
    }
}
