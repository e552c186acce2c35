/*
 * Shows one crew place of a cabin as locked, empty or taken. Init keeps the place and the tap
 * action and hands over to Refresh, which can be called again alone with another hero. A tap on
 * the hero button passes the current uid to the action, and a tap on the lock tells the level
 * needed.
 */
namespace Dragonship.UI.Cabins;

/// <summary>A place for one of the crew in a cabin.</summary>
public sealed class CabinBuildOnWarItem : Component
{
    GoodsItem mGoodItem;
    SceneObject mChangeSignObj, mEmptySignObj, mLockSignObj;

    long mHeroUid = -1;
    int mSlotIndex = -1;
    ShipBuildType mShipBuildType;
    Action<long>? mButtonClickAction;

    public void Init(long heroUid, int slotIndex, ShipBuildType cabin, Action<long> buttonClickAction)
    {
        (mSlotIndex, mShipBuildType, mButtonClickAction) = (slotIndex, cabin, buttonClickAction);
        Refresh(heroUid);
    }

    public void Refresh(long heroUid)
    {
        mHeroUid = heroUid;
        // Places count from 1: with 2 slots, 1 and 2 are open and 3 is locked. A cabin without
        // info or row has 0 slots.
        var isLocked = (UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType)?.GetRow()?.HeroSlotCount ?? 0) < mSlotIndex;
        var hero = isLocked ? null : UserModel.Instance.mMyHeroInfos.GetValueOrDefault(heroUid);
        mLockSignObj.SetActive(isLocked);
        mEmptySignObj.SetActive(!isLocked && hero == null);
        mChangeSignObj.SetActive(hero != null);
        if (hero == null) mGoodItem.SetNoGood();
        else
        {
            mGoodItem.InitRole(hero, false);
            mGoodItem.HeroShowStarObj(false);
        }
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        var builds = StaticDataInterface.ShipBuild;
        if (name == "OnWarHero") mButtonClickAction?.Invoke(mHeroUid);
        else if (name == "lockBtn")
            DialogManager.Instance.AddTipDialog($"{builds.GetShipBuildData((int)mShipBuildType, 1)?.Name}达到{builds.GetUnlockLv((int)mShipBuildType, mSlotIndex, 0)}级解锁");
    }
}
