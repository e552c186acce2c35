/*
 * Turns a tap into a salvage order: OnWorldTap books a free hook of the gun, and the floater's
 * Select comes back to Mark, which shuts out further taps. Pick is called later by the floater's
 * data and creates the rope.
 */
namespace Dragonship.Battle;

/// <summary>Hears the taps on a floater and calls the salvage gun.</summary>
public sealed class GoldComponent : CustomBehaviour, IWorldTap
{
    bool mCanControll = true, mIsPick;

    /// <summary>The mark that a hook is on its way.</summary>
    public SceneObject? mSelectObject;

    [NonSerialized] public BattleEffectGoldData? mBattleEffectGoldData;

    /// <summary>Sends the rope, once.</summary>
    public void Pick()
    {
        if (mIsPick || mBattleEffectGoldData == null) return;
        mIsPick = true;
        BattleManager.Instance.mScene.CreateSalvageUnit(default, mBattleEffectGoldData);
        AudioManager.Instance.PlaySound("Sound/SalvageGun.mp3");
    }

    public void Mark()
    {
        mSelectObject?.SetActive(true);
        mCanControll = false;
    }

    public void OnWorldTap(PointerEvent e)
    {
        if (!mCanControll || mBattleEffectGoldData == null) return;
        var manager = BattleManager.Instance;
        // Answers the tutorial even when no hook is free; clearing the flag lets the floaters
        // drift again.
        if (manager.mIsGuideNeedClickFloater)
        {
            Outside.FinishedCommand?.Invoke(GuideCommand.WaitClickFaloter);
            manager.mIsGuideNeedClickFloater = false;
        }
        if (manager.GetBuildingDataByType(ShipBuildType.SalvageGun) is not BattleBuildingSalvageGunObjectData gun) return;
        // Without a free hook the floater stays unmarked, so a later tap can try again.
        if (gun.GetFreeSalvageData() is not { } hook) return;
        gun.WantToFloater(mBattleEffectGoldData, hook);
        mBattleEffectGoldData.Select();
    }
}
