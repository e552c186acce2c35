/*
 * Shows one place of a producing cabin as not started, running or finished, and sends the player's
 * requests for it. Init names the cabin and the place; after that, messages, replies and the end
 * of a countdown lead to RefreshState, which reads the slot again from the player's data.
 * SetCollectionAfterState does the drawing, also for a collectible just picked in the dialog.
 * While a round is pending, a scheduler calls ShowTime, and each redraw replaces that scheduler.
 */
namespace Dragonship.UI.Cabins;

/// <summary>One place of a producing cabin: who works there, what it gives, and the button that moves it on.</summary>
public sealed class CabinBuildProductionSpecialItem : CustomBehaviour, IMessageHandler
{
    const int EmptyFrame = (int)QualityType.Q107;
    const float EmptyAlpha = 0.5f;

    Image mCollectionImg, mCollectionQualityBgImg, mTimeImg;
    Text mNameTxt, mCollectionLVTxt, mAllNeedTimeTxt, mDownTimeTxt, mTimePropGoodTxt, mPTitleTxt;
    Text[] mPAttrLabelTxts, mPAttrTxts, mRewardPropTxts, mMinRewardPropTxts;
    Image[] mRewardPropImgs, mMinRewardPorpImgs = [];
    SceneObject mLeftBtnObj, mRightBtnObj, mEmptySignObj, mChangeSignObj, mIsHaveUpObj;

    /// <summary>Never shown, since all that lives here gives something.</summary>
    SceneObject? mNoSpecialRewardObj;

    /// <summary>What each state shows, and what all but the first do.</summary>
    SceneObject mNoCollectionStateObj, mCanStartStateObj;
    SceneObject[] mDoingStateObjs, mFinishStateObjs, mStateCommonObjs;

    ShipBuildType mShipBuildType;
    /// <summary>
    /// Stays -1 until Init, which is how the message handler knows that there is no place to show
    /// yet.
    /// </summary>
    int mSlotIndex = -1;
    /// <summary>
    /// Here -1 means no collectible and no running scheduler.
    /// </summary>
    long mCollectUId = -1, mSchdulerUid = -1;
    Action? mRefreshCallBack;

    /// <summary>Seconds for one round.</summary>
    long mAllNeedTimer;

    int mAllSlotIndex => GameFunction.GetUnLockCabinBuildSlotCount(mShipBuildType);
    ShipBuildInfo? Cabin => UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType);
    CollectiblesSlotInfo? Slot => Cabin?.collectiblesSlotInfos.GetValueOrDefault(mSlotIndex);

    // A started minute counts as a whole one.
    static long GetNeededProps(CollectiblesSlotInfo slot) => (Math.Max(0, slot.downTime) + 59) / 60;
    /// <summary>
    /// A player without an entry for this prop owns 0.
    /// </summary>
    static long OwnedProps => UserModel.Instance.mProps.GetValueOrDefault(Constant.MinTimeProp_ID);

    protected override void OnCreate()
    {
        foreach (var route in new[] { Constant.MSG_UPDATE_PROPS, Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD, Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD })
            MessageManager.Instance.AddListener(route, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (mSlotIndex >= 0) RefreshState();
    }

    public void Init(ShipBuildType cabin, int slotIndex, Action? refreshCallBack)
    {
        (mShipBuildType, mSlotIndex, mRefreshCallBack) = (cabin, slotIndex, refreshCallBack);
        // With a single unlocked place there is no other to turn to, so both side buttons go.
        mLeftBtnObj.SetActive(mAllSlotIndex > 1);
        mRightBtnObj.SetActive(mAllSlotIndex > 1);
        RefreshState();
    }

    public void RefreshState() => SetCollectionAfterState(Slot?.collectUID ?? -1);

    /// <summary>After a hurry, or a film for one.</summary>
    public void MultSpeedCommonRefresh() => RefreshState();

    /// <summary>Shows the place with this one in it.</summary>
    public void SetCollectionAfterState(long collectionUID)
    {
        if (Cabin?.GetRow() is not { } row) return;
        ShowCrew(row);
        // Missing slot data counts as None, so such a place is shown as one that can start.
        var status = Slot?.makeStatus ?? TaskStatus.None;
        var ownsAny = GameFunction.GetHaveCollectionCount(mShipBuildType) > 0;
        mNoCollectionStateObj.SetActive(!ownsAny);
        mCanStartStateObj.SetActive(ownsAny && status == TaskStatus.None);
        foreach (var part in mStateCommonObjs) part.SetActive(ownsAny);
        foreach (var part in mDoingStateObjs) part.SetActive(status == TaskStatus.Pending);
        foreach (var part in mFinishStateObjs) part.SetActive(status == TaskStatus.Completed);
        // Sets mCollectUId and mAllNeedTimer, which the signs below and ShowTime read, so it has
        // to come before them.
        CommonSetCollection(collectionUID);
        mEmptySignObj.SetActive(ownsAny && !UserModel.Instance.mCollectInfos.ContainsKey(mCollectUId));
        // This sign and the next read ActiveSelf of objects set above, so the order of these lines
        // matters.
        mChangeSignObj.SetActive(mCanStartStateObj.ActiveSelf && !mEmptySignObj.ActiveSelf);
        mIsHaveUpObj.SetActive(mCanStartStateObj.ActiveSelf && JudgeIsHaveUpObj(mCollectUId));

        // The old scheduler goes before a new one starts; otherwise each refresh during a round
        // would add another one calling ShowTime.
        RemoveScheduler(mSchdulerUid);
        mSchdulerUid = status == TaskStatus.Pending ? StartScheduler(ShowTime, 1, -1) : -1;
        // Called at once, so that the time and the bar don't wait for the scheduler.
        if (status == TaskStatus.Pending) ShowTime();
    }

    /// <summary>Whether a better one for this place has nothing to do.</summary>
    public bool JudgeIsHaveUpObj(long collectionUid) =>
        GameFunction.GetShowIsToChangeCollectionEfficiency((CollectType)(mShipBuildType - ShipBuildType.AnimalHouse + 1)) is var best and not -1
        && GameFunction.GetCollectEfficiency(best) > GameFunction.GetCollectEfficiency(collectionUid);

    void ShowCrew(Static_ShipBuild_t row)
    {
        if (StaticDataInterface.Job.GetJobData(row.Job) is not { } job) return;
        new CabinGains(mPTitleTxt, mPAttrLabelTxts, mPAttrTxts).Show(job, CabinJob.GetGains(job),
            line => line == 0 ? GameFunction.GetCabinCollectionOutPutAddition(mShipBuildType) : (int)GameFunction.GetCabinCollectionNeedTimeAddtion(mShipBuildType));
    }

    void CommonSetCollection(long uid)
    {
        mCollectUId = uid;
        var info = UserModel.Instance.mCollectInfos.GetValueOrDefault(uid);
        var row = info == null ? null : StaticDataInterface.Collectibles.GetCollectibles(info.collectID);
        var outputs = new CollectionOutputs(mRewardPropImgs, mRewardPropTxts, mMinRewardPorpImgs, mMinRewardPropTxts);
        mNoSpecialRewardObj?.SetActive(false);
        mNameTxt.Value = row?.Name ?? "";
        mCollectionImg.Object.SetActive(row != null);
        Icons.Show($"QualityImages/img_tongyong_daojudi{row?.Quality ?? EmptyFrame}", mCollectionQualityBgImg);
        mCollectionQualityBgImg.Color = Color.White.WithAlpha(row == null ? EmptyAlpha : 1);
        // Either the player has no such collectible or the table has no row for it. The time and
        // outputs are cleared, and the return skips mRefreshCallBack.
        if (info == null || row == null)
        {
            (mAllNeedTimer, mAllNeedTimeTxt.Value, mCollectionLVTxt.Value) = (0, "00:00", "");
            outputs.RefresPropImgAndCount([], 0);
            return;
        }
        Icons.Show("Collections/" + row.Icon, mCollectionImg);
        mCollectionLVTxt.Value = $"Lv.{info.collectLv}";
        mAllNeedTimer = GameFunction.GetCabinCollectionNeedTime(mShipBuildType, info.collectID);
        mAllNeedTimeTxt.Value = Utils.GetTimeHMS(mAllNeedTimer);
        outputs.RefresPropImgAndCount(GameFunction.GetReceiveCollectionOutPutIncome(mShipBuildType, info.collectID, info.collectLv), mAllNeedTimer);
        // The callback runs in the middle of a redraw, before the signs and the scheduler are set.
        // Calling RefreshState from it would lead back here without end.
        mRefreshCallBack?.Invoke();
    }

    void ShowTime()
    {
        // Once the round is no longer pending, RefreshState shows the new state and removes the
        // scheduler that called this. It calls ShowTime for a pending slot alone, so the two don't
        // loop.
        if (Slot is not { makeStatus: TaskStatus.Pending } slot)
        {
            RefreshState();
            return;
        }
        mDownTimeTxt.Value = Utils.GetTimeHMS(slot.downTime);
        // With 300 seconds for a round and 75 left, 75 / 300 is 0.25 and the bar stands at 0.75.
        // The cast keeps the fraction, and a round of 0 seconds gives 0 instead of a division by
        // zero.
        mTimeImg.FillAmount = mAllNeedTimer > 0 ? 1 - (float)slot.downTime / mAllNeedTimer : 0;
        RefreshTimeCount(slot);
    }

    void RefreshTimeCount(CollectiblesSlotInfo slot)
    {
        // With 61 seconds left, (61 + 59) / 60 gives 2 props needed; the text turns red while
        // fewer are owned.
        mTimePropGoodTxt.Value = $"{GameFunction.GetScienceNumberNormalFont(OwnedProps)}/{GetNeededProps(slot)}";
        mTimePropGoodTxt.Color = OwnedProps >= GetNeededProps(slot) ? Color.White : Color.FromBytes(255, 72, 64);
    }

    // ---- buttons

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "Change": Choose(); break;
            // Start on an empty place opens the choice instead. This case stands ahead of the
            // plain one, which takes the tap once a collectible is there.
            case "StartBtn" when mEmptySignObj.ActiveSelf: Choose(); break;
            case "StartBtn": ApiHelper.ShipBuildCollectiblesStartMake(mShipBuildType, mSlotIndex, _ => RefreshState()); break;
            case "MultSpeedBtn": HurryUp(); break;
            case "PropTime": DialogManager.Instance.ReplaceDialog(Constant.PropMsgDialog, new() { ["goodsInfo"] = new GoodsInfo(GoodsType.Props, Constant.MinTimeProp_ID, OwnedProps) }); break;
        }
    }

    [ButtonCall]
    public void FinishedBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        ApiHelper.ShipBuildCollectiblesEndMake(mShipBuildType, mSlotIndex, OnHarvested);
    }

    [ButtonCall]
    public void GetFunctionBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // Sources count from 0 at AnimalHouse, while the CollectType in JudgeIsHaveUpObj counts
        // the same cabins from 1.
        GameFunction.OpenGetFunctionDialog(CollectionDialog.GetSource(mShipBuildType - ShipBuildType.AnimalHouse));
    }

    void Choose()
    {
        // A running or finished round keeps its collectible; a place without slot data may still
        // choose.
        if (Slot is { makeStatus: not TaskStatus.None }) return;
        DialogManager.Instance.CreateDialog(Constant.CollectionDialog, new()
        {
            ["shipBuildType"] = mShipBuildType, ["slotIndex"] = mSlotIndex, ["collectUID"] = mCollectUId, ["chooseCallBack"] = (Action<long>)SetCollectionAfterState,
        });
    }

    void OnHarvested(int result, List<GoodsInfo> goods)
    {
        // A failed call opens no reward and leaves the place as it was drawn.
        if (result != ApiHelper.Done) return;
        GameFunction.OpenRewardDialog(goods);
        RefreshState();
    }

    void HurryUp()
    {
        if (Slot is not { makeStatus: TaskStatus.Pending } slot) return;
        // Enough props speed the round up directly. With too few, a dialog for an ad opens, and
        // its callback asks for the speed-up.
        if (OwnedProps >= GetNeededProps(slot)) ApiHelper.ShipBuildCollectiblesAddSpeedMake(mShipBuildType, mSlotIndex, _ => MultSpeedCommonRefresh());
        else DialogManager.Instance.CreateDialog(Constant.CommonAdGetRewardDialog, new() { ["adType"] = CommonAdType.MultSpeed, ["callBack"] = (Action)AdCallBack });
    }

    void AdCallBack() => ApiHelper.ShipBuildCollectionAdAddSpeedProp(mShipBuildType, mSlotIndex, _ => MultSpeedCommonRefresh());
}
