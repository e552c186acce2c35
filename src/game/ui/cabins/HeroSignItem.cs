/*
 * Compares the level at which a crew slot unlocks with the cabin's level, and shows a hammer, a
 * lock or an add sign accordingly. Init sets cabin and slot and calls RefreshState, which must run
 * again when the level or crew changes. A tap follows the sign last shown.
 */
namespace Dragonship.UI.Cabins;

/// <summary>A hat hook: one of the crew could work here, now or at a higher level of the cabin.</summary>
public sealed class HeroSignItem : Component
{
    SceneObject mRootObj, mLockObj, mChuiSignObj, mAddHeroSignObj;

    ShipBuildType mShipBuildType;
    int mSlotIndex = -1;

    ShipBuildInfo? Cabin => UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType);
    int UnlockLv => StaticDataInterface.ShipBuild.GetUnlockLv((int)mShipBuildType, mSlotIndex, 0);

    public void Init(ShipBuildType cabin, int slotIndex)
    {
        (mShipBuildType, mSlotIndex) = (cabin, slotIndex);
        RefreshState();
    }

    public void SetActive(bool isShow) => mRootObj.SetActive(isShow);

    public void RefreshState()
    {
        var level = Cabin?.buildLevel ?? 0;
        var isNext = UnlockLv == level + 1;
        var canBuild = isNext && GameFunction.CabinBuildIsCanUpLv(mShipBuildType, true);
        // Slots count from 1: with one hero aboard, slot 2 passes (1 < 2) and slot 1 does not.
        // Without a cabin the comparison with null is false.
        var canAdd = UnlockLv <= level && Cabin?.heroUIDs.Count < mSlotIndex;
        mChuiSignObj.SetActive(canBuild);
        mLockObj.SetActive(isNext && !canBuild);
        mAddHeroSignObj.SetActive(canAdd);
        SetActive(Cabin != null && (isNext || canAdd));
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (mAddHeroSignObj.ActiveSelf) new CabinBuildCommonMsg(mShipBuildType, 1).Open();
        else DialogManager.Instance.CreateDialog(Constant.QuickBuildDialog, new() { ["buildType"] = mShipBuildType });
    }
}
