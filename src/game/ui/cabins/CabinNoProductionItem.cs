/*
 * Shows one room as locked, ready to build or open, and leads from it into its cabin. Init only
 * stores which room it is; RefreshState must follow, and works out the state from the ship's
 * stage, the cabin's level and the slot number before it sets picture, signs and crew. The
 * building animation and the cabin's screen call RefreshState again when they are done, so
 * everything visible is derived there.
 */
namespace Dragonship.UI.Cabins;

/// <summary>A room whose crew helps the whole ship; also what the ship does not have yet.</summary>
public sealed class CabinNoProductionItem : Component
{
    public enum CabinBuildState { None, Lock, Empty, CanBuild, Common }

    const string Pictures = "Dialog/CabinBuildDialog/Res/";

    Image mCommonBgImg;
    SceneObject mLockStateObj, mCanBuildStateObj, mPeopleSignTran, mLeftBordTran, mRightBordTran, mTranSkeletonG;
    HeroSignItem mHeroSignItem;
    BuildAnimation mBuilding;

    /// <summary>Where the crew comes in: one place for all, or one for each.</summary>
    SceneObject[] mPeopleTran;

    /// <summary>A shade for walls that are not painted with their own; a closed room has none.</summary>
    Image? mNoLightBgImg;

    int mSlotIndex = -1;
    ShipBuildType mShipBuildType;
    ICabinBuildInterface? mCabinBuildInterface;
    PeopleSignClick? mPeopleSignClick;
    /// <summary>
    /// Kept between refreshes and handed to a new CabinCrew each time, so the crew's figures are
    /// remembered here and not there.
    /// </summary>
    readonly List<CabinHeroItem> mCabinHeroItems = [];
    /// <summary>
    /// The state at the last refresh; it starts as None, so a room that is already open at first
    /// sight plays no building animation.
    /// </summary>
    CabinBuildState mOldCabinBuildState;

    public CabinBuildState mCabinBuildState { get; private set; }

    public void Init(int slotIndex, ShipBuildType cabin, ICabinBuildInterface? cabinBuildInterface) =>
        (mSlotIndex, mShipBuildType, mCabinBuildInterface) = (slotIndex, cabin, cabinBuildInterface);

    public void RefreshState()
    {
        var builds = StaticDataInterface.ShipBuild;
        var level = UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType)?.buildLevel ?? 0;
        var row = builds.GetShipBuildData((int)mShipBuildType, level);
        // The order matters: a missing row or a ship too small for the cabin ends in Lock, so in
        // the other states row is not null. A slot within the row's count is open. Otherwise only
        // the very next level counts: at level 2, a slot that unlocks at 3 is CanBuild, one that
        // unlocks at 4 is Lock.
        if (row == null || !StaticDataInterface.ShipData.GetUnlockShipBuildIds(UserModel.Instance.mShipStage).Contains((int)mShipBuildType)) mCabinBuildState = CabinBuildState.Lock;
        else if (row.CollectSlotCount >= mSlotIndex) mCabinBuildState = CabinBuildState.Common;
        else mCabinBuildState = builds.GetUnlockLv((int)mShipBuildType, mSlotIndex, 1) == level + 1 ? CabinBuildState.CanBuild : CabinBuildState.Lock;

        // Only the step from CanBuild to Common plays the animation. The old state is overwritten
        // right after, so the refresh that the animation calls at its end finds Common twice and
        // does not start it again.
        if (mCabinBuildState == CabinBuildState.Common && mOldCabinBuildState == CabinBuildState.CanBuild) PlayBuildAnim();
        mOldCabinBuildState = mCabinBuildState;
        // While the animation plays, the room keeps its locked picture and gets no crew; the
        // refresh at the end supplies both.
        var isOpen = mCabinBuildState == CabinBuildState.Common && !mBuilding.IsPlaying;
        var picture = isOpen ? row!.Icon : mCabinBuildState == CabinBuildState.Lock ? "cang_tongyong_lock" : row!.Icon + "_lock";
        EngineHelper.UpdateSprite($"{Pictures}{picture}.png", mCommonBgImg, isSetNativeSize: false);
        if (mCabinBuildState != CabinBuildState.Common) mNoLightBgImg?.Object.SetActive(false);
        // A room can be next in line while the level-up is not possible yet; then the lock sign
        // shows, though the state stays CanBuild.
        var canBuild = mCabinBuildState == CabinBuildState.CanBuild && GameFunction.CabinBuildIsCanUpLv(mShipBuildType, false);
        mCanBuildStateObj.SetActive(canBuild);
        mLockStateObj.SetActive(!canBuild && mCabinBuildState != CabinBuildState.Common);

        mHeroSignItem.Init(mShipBuildType, 1);
        // Without a lender there is nobody to borrow signs and figures from. The sign is borrowed
        // once and only initialised again later.
        if (isOpen && mCabinBuildInterface != null)
        {
            mPeopleSignClick ??= PeopleSignClick.Borrow(mCabinBuildInterface, mPeopleSignTran);
            mPeopleSignClick.Init(mShipBuildType, mSlotIndex);
            InitHeroState(mCabinBuildInterface);
        }
    }

    void InitHeroState(ICabinBuildInterface lender) => new CabinCrew(mPeopleTran, mLeftBordTran, mRightBordTran).Refresh(mCabinHeroItems, mShipBuildType, lender);

    void PlayBuildAnim() => mBuilding.Play(mCabinBuildInterface, mTranSkeletonG, RefreshState);

    [ButtonCall]
    public void ButtonClick()
    {
        // Goes by the state and not by the sign, so a room that shows the lock because the
        // level-up isn't possible yet still opens the cabin.
        if (mCabinBuildState is CabinBuildState.CanBuild or CabinBuildState.Common)
        {
            BuildMsgOpenClick();
            return;
        }
        AudioManager.Instance.PlayDefaultClickSound();
        // Reads the row of level 1 just for the cabin's name, as the present level may be 0. The
        // tip names the ship that is needed if its stage is above the player's, else the cabin
        // level that unlocks this slot.
        if (StaticDataInterface.ShipBuild.GetShipBuildData((int)mShipBuildType, 1) is { } row) DialogManager.Instance.AddTipDialog(GetWaitText(row));
    }

    [ButtonCall]
    public void BuildMsgOpenClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (mShipBuildType != ShipBuildType.None) new CabinBuildCommonMsg(mShipBuildType, mSlotIndex, Object).Open(RefreshState);
    }

    /// <summary>For a button on the crew: it leads into the cabin as well.</summary>
    [ButtonCall]
    public void PeopleClick() => BuildMsgOpenClick();

    // The ship itself may be too small for it.
    string GetWaitText(Static_ShipBuild_t row) =>
        StaticDataInterface.ShipData.Rows.FirstOrDefault(ship => CellLists.Numbers(ship.UnlockBuildIDs).Contains((int)mShipBuildType)) is { } ship && ship.ShipStage > UserModel.Instance.mShipStage
            ? $"船只类型达到{ship.Name}解锁"
            : $"{row.Name}达到{StaticDataInterface.ShipBuild.GetUnlockLv((int)mShipBuildType, mSlotIndex, 1)}解锁";
}
