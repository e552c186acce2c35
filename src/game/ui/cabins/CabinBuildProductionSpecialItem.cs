namespace Dragonship.UI.Cabins;

/// <summary>One place of a producing cabin: who works there, what it gives, and the button that moves it on.</summary>
public sealed class CabinBuildProductionSpecialItem : CustomBehaviour, IMessageHandler
{
    GoodsItem mCollection;
    Text mNameTxt, mAllNeedTimeTxt, mDownTimeTxt, mTimePropGoodTxt;
    Image mTimeImg;
    CollectionOutputs mOutputs;
    CabinGains mGains;
    SceneObject mEmptySignObj, mChangeSignObj, mIsHaveUpObj;

    /// <summary>A button for each state.</summary>
    SceneObject mNoCollectionStateObj, mCanStartStateObj, mDoingStateObj, mFinishStateObj;

    ShipBuildType mShipBuildType;
    int mSlotIndex = -1;
    long mCollectUId = -1;

    ShipBuildInfo? Cabin => UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType);
    CollectiblesSlotInfo? Slot => Cabin?.collectiblesSlotInfos.GetValueOrDefault(mSlotIndex);

    // A started minute counts as a whole one.
    static long GetNeededProps(CollectiblesSlotInfo slot) => (Math.Max(0, slot.downTime) + 59) / 60;
    static long OwnedProps => UserModel.Instance.mProps.GetValueOrDefault(Constant.MinTimeProp_ID);

    protected override void OnCreate()
    {
        foreach (var route in new[] { Constant.MSG_UPDATE_PROPS, Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD, Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD })
            MessageManager.Instance.AddListener(route, this);
        StartScheduler(ShowTime, 1, -1);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (mSlotIndex >= 0) RefreshState();
    }

    public void Init(ShipBuildType cabin, int slotIndex)
    {
        (mShipBuildType, mSlotIndex) = (cabin, slotIndex);
        RefreshState();
    }

    public void RefreshState()
    {
        if (Cabin?.GetRow() is not { } row) return;
        ShowCrew(row);
        var status = Slot?.makeStatus ?? TaskStatus.None;
        var ownsAny = GameFunction.GetHaveCollectionCount(mShipBuildType) > 0;
        mNoCollectionStateObj.SetActive(!ownsAny);
        mCanStartStateObj.SetActive(ownsAny && status == TaskStatus.None);
        mDoingStateObj.SetActive(status == TaskStatus.Pending);
        mFinishStateObj.SetActive(status == TaskStatus.Completed);
        CommonSetCollection(Slot?.collectUID ?? -1);
        mEmptySignObj.SetActive(ownsAny && !UserModel.Instance.mCollectInfos.ContainsKey(mCollectUId));
        mChangeSignObj.SetActive(mCanStartStateObj.ActiveSelf && !mEmptySignObj.ActiveSelf);
        mIsHaveUpObj.SetActive(mCanStartStateObj.ActiveSelf && JudgeIsHaveUpObj(mCollectUId));
        ShowTime();
    }

    /// <summary>Whether a better one for this place has nothing to do.</summary>
    public bool JudgeIsHaveUpObj(long collectionUid) =>
        GameFunction.GetShowIsToChangeCollectionEfficiency((CollectType)(mShipBuildType - ShipBuildType.AnimalHouse + 1)) is var best and not -1
        && GameFunction.GetCollectEfficiency(best) > GameFunction.GetCollectEfficiency(collectionUid);

    void ShowCrew(Static_ShipBuild_t row)
    {
        if (StaticDataInterface.Job.GetJobData(row.Job) is not { } job) return;
        mGains.Show(job, line => line == 0 ? GameFunction.GetCabinCollectionOutPutAddition(mShipBuildType) : (int)GameFunction.GetCabinCollectionNeedTimeAddtion(mShipBuildType));
    }

    void CommonSetCollection(long uid)
    {
        mCollectUId = uid;
        var info = UserModel.Instance.mCollectInfos.GetValueOrDefault(uid);
        var row = info == null ? null : StaticDataInterface.Collectibles.GetCollectibles(info.collectID);
        mNameTxt.Value = row?.Name ?? "";
        if (row == null)
        {
            mCollection.SetNoGood();
            mAllNeedTimeTxt.Value = "00:00";
            mOutputs.RefresPropImgAndCount([], 0);
            return;
        }
        mCollection.InitCollection(info!.collectID, info.collectLv, false);
        var seconds = GameFunction.GetCabinCollectionNeedTime(mShipBuildType, info.collectID);
        mAllNeedTimeTxt.Value = Utils.GetTimeHMS(seconds);
        mOutputs.RefresPropImgAndCount(GameFunction.GetReceiveCollectionOutPutIncome(mShipBuildType, info.collectID, info.collectLv), seconds);
    }

    void ShowTime()
    {
        if (!mDoingStateObj.ActiveSelf || Slot is not { } slot) return;
        if (slot.makeStatus != TaskStatus.Pending)
        {
            RefreshState();
            return;
        }
        mDownTimeTxt.Value = Utils.GetTimeHMS(slot.downTime);
        var all = UserModel.Instance.mCollectInfos.GetValueOrDefault(slot.collectUID) is { } info ? GameFunction.GetCabinCollectionNeedTime(mShipBuildType, info.collectID) : 0;
        mTimeImg.FillAmount = all > 0 ? 1 - (float)slot.downTime / all : 0;
        RefreshTimeCount(slot);
    }

    void RefreshTimeCount(CollectiblesSlotInfo slot)
    {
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
        GameFunction.OpenGetFunctionDialog(CollectionDialog.GetSource(mShipBuildType - ShipBuildType.AnimalHouse));
    }

    void Choose()
    {
        if (Slot is { makeStatus: not TaskStatus.None }) return;
        DialogManager.Instance.CreateDialog(Constant.CollectionDialog, new()
        {
            ["shipBuildType"] = mShipBuildType, ["slotIndex"] = mSlotIndex, ["collectUID"] = mCollectUId, ["chooseCallBack"] = (Action<long>)(_ => RefreshState()),
        });
    }

    void OnHarvested(int result, List<GoodsInfo> goods)
    {
        if (result != ApiHelper.Done) return;
        GameFunction.OpenRewardDialog(goods);
        RefreshState();
    }

    void HurryUp()
    {
        if (Slot is not { makeStatus: TaskStatus.Pending } slot) return;
        if (OwnedProps >= GetNeededProps(slot)) ApiHelper.ShipBuildCollectiblesAddSpeedMake(mShipBuildType, mSlotIndex, _ => RefreshState());
        else DialogManager.Instance.CreateDialog(Constant.CommonAdGetRewardDialog, new() { ["adType"] = CommonAdType.MultSpeed, ["callBack"] = (Action)AdCallBack });
    }

    void AdCallBack() => ApiHelper.ShipBuildCollectionAdAddSpeedProp(mShipBuildType, mSlotIndex, _ => RefreshState());
}
