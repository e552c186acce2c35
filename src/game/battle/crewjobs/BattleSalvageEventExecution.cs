using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Charges a hook of the salvage gun.</summary>
public sealed class BattleSalvageEventExecution : BattleWorkExecution
{
    SalvageData Hook => Target<SalvageData>("SalvageData");

    protected override Vector3 StandPos => Ship.GetShipSalvageGunStandPos(Hook.mId - 1);
    protected override Vector3 WorkPos => Target<BattleBuildingSalvageGunObjectData>("Salvage").Pos;
    protected override bool IsNeeded => Hook.mIsNeedClick;
    protected override void Work(float time) => Hook.curClickNum += Attribute(AttributeType.SalvageGunHeroAddEnergy) * Efficiency * time;

    protected override void Leave()
    {
        if (Hook.mCurControllCrewData == Crew) Hook.mCurControllCrewData = null;
    }
}
