/*
 * Shows one slot of a producing cabin through its whole cycle: locked, buildable, empty,
 * producing, ready for harvest. Init stores the slot, and RefreshState then works out the state
 * and derives walls, picture, sign, harvest bubble and timer from it. While something is produced,
 * a scheduler calls ShowTime, which refreshes the room again once the slot is no longer pending.
 * Slot and product are looked up in the player's data at each use, while the state is only as
 * fresh as the last RefreshState.
 */
namespace Dragonship.UI.Cabins;

/// <summary>A room where an animal, a plant or a curio lives and gives something now and then.</summary>
public sealed class CabinProductionItem : CustomBehaviour
{
    public enum CabinBuildState { None, Lock, Empty, CanBuild, NoStartState, DoingState, FinishState }

    /// <summary>What lives in each kind of cabin: names the picture of an empty place, and the way of moving.</summary>
    static readonly string[] kinds = ["animal", "plant", "curio"];

    Image mCommonBgImg;

    /// <summary>What lives here, or the place that waits for it. The parent of each picture moves it.</summary>
    SceneObject mCommonStateObj;
    Image mAnimatorImg, mPlantImg, mTreasureImg;

    /// <summary>A sign for each state.</summary>
    SceneObject mLockStateObj, mEmptyStateObj, mCanBuildStateObj, mFreeStateObj, mDoingStateObj, mFinishStateObj;
    Text mDoingDownTimeTxt;
    SceneObject mTranSkeletonG;
    BuildAnimation mBuilding;

    /// <summary>For walls that are not painted with them: a shade, what furnishes every open room, and what only animals need.</summary>
    Image? mCommonNoLightImg;
    SceneObject? mAllSpeicalObj, mAnimatorSpecialObj;

    /// <summary>Never shown, since a room without anybody in it counts as empty.</summary>
    SceneObject? mNoStartStateObj;

    int mSlotIndex = -1;
    ShipBuildType mShipBuildType;
    ICabinBuildInterface? mCabinBuildInterface;
    [SetByCode] SceneObject mRewardTran;
    CabinRewardSign? mCabinRewardSign;
    CabinBuildState mOldCabinBuildState;
    /// <summary>
    /// -1 while no countdown runs.
    /// </summary>
    long mSchedulerUid = -1;

    public CabinBuildState mCabinBuildState { get; private set; }

    /// <summary>
    /// True for a built room, also during its building animation; RefreshState narrows this in a
    /// local isOpen that waits for the animation.
    /// </summary>
    bool IsOpen => mCabinBuildState is not (CabinBuildState.None or CabinBuildState.Lock or CabinBuildState.CanBuild);
    /// <summary>
    /// Same order as kinds: both are indexed by the cabin type's distance from AnimalHouse.
    /// </summary>
    Image[] ProductImgs => [mAnimatorImg, mPlantImg, mTreasureImg];
    ShipBuildInfo? Cabin => UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType);
    CollectiblesSlotInfo? Slot => Cabin?.collectiblesSlotInfos.GetValueOrDefault(mSlotIndex);
    /// <summary>
    /// Null if the slot is missing or if its uid is not among the player's collectibles; both count
    /// as an empty room.
    /// </summary>
    CollectInfo? Product => Slot is { } slot ? UserModel.Instance.mCollectInfos.GetValueOrDefault(slot.collectUID) : null;

    public void Init(int slotIndex, ShipBuildType cabin, ICabinBuildInterface? cabinBuildInterface, SceneObject rewardTran) =>
        (mSlotIndex, mShipBuildType, mCabinBuildInterface, mRewardTran) = (slotIndex, cabin, cabinBuildInterface, rewardTran);

    public void RefreshState()
    {
        // The cabin's own screen calls back, and may outlive the ship behind it.
        if (!this.IsAlive() || Cabin?.GetRow() is not { } row) return;
        // Comes before the rest, since everything below reads the state. The call can also send a
        // request to fill the slot.
        mCabinBuildState = GetState(row);
        // Compared before the old state is overwritten, so the refresh at the end of the animation
        // does not start it again.
        if (IsOpen && mOldCabinBuildState == CabinBuildState.CanBuild) PlayBuildAnim();
        mOldCabinBuildState = mCabinBuildState;
        var isOpen = IsOpen && !mBuilding.IsPlaying;

        EngineHelper.UpdateSprite($"Dialog/CabinBuildDialog/Res/{row.Icon}{(isOpen ? "" : "_lock")}.png", mCommonBgImg, isSetNativeSize: false);
        if (!IsOpen) mCommonNoLightImg?.Object.SetActive(false);
        mAllSpeicalObj?.SetActive(isOpen);
        mAnimatorSpecialObj?.SetActive(isOpen && mShipBuildType == ShipBuildType.AnimalHouse);
        mCommonStateObj.SetActive(isOpen);
        if (isOpen) RefreshIcon();
        ShowSign();
        ShowHarvest();

        // The former scheduler goes first, or every refresh would add one more caller of ShowTime.
        // The direct call below fills in the time without waiting for the first tick.
        RemoveScheduler(mSchedulerUid);
        mSchedulerUid = mCabinBuildState == CabinBuildState.DoingState ? StartScheduler(ShowTime, 1, -1) : -1;
        ShowTime();
    }

    void PlayBuildAnim() => mBuilding.Play(mCabinBuildInterface, mTranSkeletonG, RefreshState);

    void ShowSign()
    {
        // No sign at all during the animation. CanBuild without the means to level up falls
        // through to the lock sign.
        var shown = mBuilding.IsPlaying ? null : mCabinBuildState switch
        {
            CabinBuildState.Empty => mEmptyStateObj,
            CabinBuildState.CanBuild when GameFunction.CabinBuildIsCanUpLv(mShipBuildType, false) => mCanBuildStateObj,
            CabinBuildState.NoStartState => mFreeStateObj,
            CabinBuildState.DoingState => mDoingStateObj,
            CabinBuildState.FinishState => mFinishStateObj,
            _ => mLockStateObj,
        };
        foreach (var sign in new[] { mLockStateObj, mEmptyStateObj, mCanBuildStateObj, mNoStartStateObj, mFreeStateObj, mDoingStateObj, mFinishStateObj }) sign?.SetActive(sign == shown);
    }

    CabinBuildState GetState(Static_ShipBuild_t row)
    {
        // The ship's stage is checked before the level, so a cabin that the ship can't hold is
        // locked whatever its row says. After that, a slot beyond the row's count can be built
        // only if the next level unlocks it: at level 4, slot 3 with unlock level 5 is CanBuild,
        // with 6 it is Lock.
        if (!StaticDataInterface.ShipData.GetUnlockShipBuildIds(UserModel.Instance.mShipStage).Contains((int)mShipBuildType)) return CabinBuildState.Lock;
        if (row.CollectSlotCount < mSlotIndex)
            return StaticDataInterface.ShipBuild.GetUnlockLv((int)mShipBuildType, mSlotIndex, 1) == row.Level + 1 ? CabinBuildState.CanBuild : CabinBuildState.Lock;

        // A free room calls the best that waits in the hold.
        if (Product == null && GameFunction.GetFirstCollectUID(mShipBuildType) is var best and not -1) ApiHelper.ShipBuildOnWearCollectibles(mShipBuildType, mSlotIndex, best, null);
        // Asked again, because the request above may have filled the slot; if the player's data
        // has not changed by now, this pass answers Empty. Past this line the slot can't be null,
        // as a product is only found through one.
        if (Product == null) return CabinBuildState.Empty;
        return Slot!.makeStatus switch
        {
            TaskStatus.Pending => CabinBuildState.DoingState,
            TaskStatus.Completed => CabinBuildState.FinishState,
            _ => CabinBuildState.NoStartState,
        };
    }

    void RefreshIcon()
    {
        // Works for AnimalHouse and the two types after it, distances 0 to 2; another type would
        // fall outside both arrays.
        var (kind, picture) = (kinds[mShipBuildType - ShipBuildType.AnimalHouse], ProductImgs[mShipBuildType - ShipBuildType.AnimalHouse]);
        // Parents are switched, not the images, as the parent is what carries the motion.
        foreach (var image in ProductImgs) image.Object.Parent!.SetActive(image == picture);
        var row = Product is { } product ? StaticDataInterface.Collectibles.GetCollectibles(product.collectID) : null;
        // Without a product, or without its row, the empty stand of this kind is shown.
        EngineHelper.UpdateSprite(row == null ? $"Dialog/CabinBuildDialog/Res/stand_{kind}.png" : $"Common/ImageRes/Collections/{row.Res}.png", picture);
        var motion = picture.Object.Parent!.GetComponent<Figure>()!;
        // An empty stand must not move. A motion that already runs is left alone, so that a
        // refresh doesn't throw it back to its start.
        if (row == null) motion.Clear();
        else if (motion.Running()?.Name != kind) motion.Play(kind);
    }

    void ShowTime()
    {
        // The stored state still says producing while the slot itself may have moved on; that
        // difference is how the end is noticed.
        if (mCabinBuildState != CabinBuildState.DoingState || Slot is not { } slot) return;
        // A time below zero shows as zero.
        mDoingDownTimeTxt.Value = Utils.GetTimeHMS(Math.Max(0, slot.downTime));
        if (slot.makeStatus == TaskStatus.Pending) return;
        // Picks the new state and removes the scheduler if nothing is pending any more. The
        // message goes out after it, when this room is up to date.
        RefreshState();
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_ONEKEYBTNS);
    }

    void ShowHarvest()
    {
        // The bubble is borrowed when the first harvest is ready and kept from then on. Later
        // refreshes only initialise it, and it shows or hides itself by the slot's status.
        if (mCabinRewardSign == null && mCabinBuildState == CabinBuildState.FinishState && mCabinBuildInterface != null)
        {
            var sign = mCabinBuildInterface.GetRewardSignObj();
            sign.SetActive(true);
            sign.Position = mRewardTran.Position;
            mCabinRewardSign = sign.GetComponent<CabinRewardSign>()!;
        }
        mCabinRewardSign?.Init(mShipBuildType, mSlotIndex);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        // The first two branches call methods that play the click sound themselves; only the last
        // one has to do it here. It is reached by locked and buildable rooms, while a room that
        // was never refreshed does nothing.
        if (mCabinBuildState == CabinBuildState.FinishState) RecieveAllBtnClick();
        else if (IsOpen) BuildMsgClick();
        else if (mCabinBuildState != CabinBuildState.None)
        {
            AudioManager.Instance.PlayDefaultClickSound();
            DialogManager.Instance.CreateDialog(Constant.QuickBuildDialog, new() { ["buildType"] = mShipBuildType });
        }
    }

    [ButtonCall]
    public void RecieveAllBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        Harvest.ReceiveAll();
    }

    [ButtonCall]
    public void BuildMsgClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // Hands over RefreshState, so that changes made in the cabin's screen reach this room.
        if (IsOpen) new CabinBuildCommonMsg(mShipBuildType, mSlotIndex, Object).Open(RefreshState);
    }
}
