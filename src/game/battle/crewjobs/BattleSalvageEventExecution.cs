/*
 * Charges a single hook while its mIsNeedClick is set. The need, the charge and the post belong to
 * the SalvageData, while the gun only gives him something to face, so he needs both parameters.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Charges a hook of the salvage gun.</summary>
public sealed class BattleSalvageEventExecution : BattleWorkExecution
{
    BattleBuildingSalvageGunObjectData mTargetSalvageGunData = null!;
    SalvageData mTargetSalvageData = null!;

    /// <summary>
    /// Hook ids are turned into places that start one lower: hook 1 asks for place 0.
    /// </summary>
    protected override Vector3 StandPos => Ship.GetShipSalvageGunStandPos(mTargetSalvageData.mId - 1);
    protected override Action Arrival => FinishGoToSalvage;
    protected override bool IsNeeded => mTargetSalvageData.mIsNeedClick;

    public override void Init()
    {
        base.Init();
        mTargetSalvageGunData = Target<BattleBuildingSalvageGunObjectData>("Salvage");
        mTargetSalvageData = Target<SalvageData>("SalvageData");
    }

    void FinishGoToSalvage() => ArriveAt(mTargetSalvageGunData);

    protected override void Work(float time) => mTargetSalvageData.curClickNum += Attribute(AttributeType.SalvageGunHeroAddEnergy) * Efficiency * time;
    protected override void Leave() => Vacate(ref mTargetSalvageData.mCurControllCrewData);
}
