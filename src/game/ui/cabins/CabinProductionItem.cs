namespace Dragonship.UI.Cabins;

/// <summary>A room where an animal, a plant or a curio lives and gives something now and then.</summary>
public sealed class CabinProductionItem : CustomBehaviour, ICabinRoom
{
    public enum CabinBuildState { None, Lock, Empty, CanBuild, NoStartState, DoingState, FinishState }

    /// <summary>What lives in each kind of cabin: names the picture of an empty place, and the way of moving.</summary>
    static readonly string[] kinds = ["animal", "plant", "curio"];

    Image mCommonBgImg;

    /// <summary>What lives here, or the place that waits for it.</summary>
    Image mProductImg;
    Figure mProductMotion;

    /// <summary>A sign for each state from Lock on.</summary>
    SceneObject[] mStateObjs;
    Text mDoingDownTimeTxt;
    SceneObject mRewardTran;
    BuildAnimation mBuilding;

    int mSlotIndex = -1;
    ShipBuildType mShipBuildType;
    ICabinBuildInterface? mCabinBuildInterface;
    CabinRewardSign? mCabinRewardSign;

    public CabinBuildState mCabinBuildState { get; private set; }

    bool IsOpen => mCabinBuildState is not (CabinBuildState.None or CabinBuildState.Lock or CabinBuildState.CanBuild);
    ShipBuildInfo? Cabin => UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType);
    CollectiblesSlotInfo? Slot => Cabin?.collectiblesSlotInfos.GetValueOrDefault(mSlotIndex);
    CollectInfo? Product => Slot is { } slot ? UserModel.Instance.mCollectInfos.GetValueOrDefault(slot.collectUID) : null;

    public void Init(int slotIndex, ShipBuildType cabin, ICabinBuildInterface? lender)
    {
        (mSlotIndex, mShipBuildType, mCabinBuildInterface) = (slotIndex, cabin, lender);
        StartScheduler(ShowTime, 1, -1);
    }

    public void RefreshState()
    {
        if (Cabin?.GetRow() is not { } row) return;
        var old = mCabinBuildState;
        mCabinBuildState = GetState(row);
        if (IsOpen && old == CabinBuildState.CanBuild) mBuilding.PlayBuildAnim(mCabinBuildInterface, RefreshState);
        var isOpen = IsOpen && !mBuilding.IsPlaying;

        EngineHelper.UpdateSprite($"Dialog/CabinBuildDialog/Res/{row.Icon}{(isOpen ? "" : "_lock")}.png", mCommonBgImg, isSetNativeSize: false);
        var sign = mCabinBuildState == CabinBuildState.CanBuild && !GameFunction.CabinBuildIsCanUpLv(mShipBuildType, false) ? CabinBuildState.Lock : mCabinBuildState;
        for (var i = 0; i < mStateObjs.Length; i++) mStateObjs[i].SetActive(!mBuilding.IsPlaying && i + 1 == (int)sign);
        RefreshIcon(isOpen);
        ShowTime();
        ShowHarvest(isOpen && mCabinBuildState == CabinBuildState.FinishState);
    }

    CabinBuildState GetState(Static_ShipBuild_t row)
    {
        if (!StaticDataInterface.ShipData.GetUnlockShipBuildIds(UserModel.Instance.mShipStage).Contains((int)mShipBuildType)) return CabinBuildState.Lock;
        if (row.CollectSlotCount < mSlotIndex)
            return StaticDataInterface.ShipBuild.GetUnlockLv((int)mShipBuildType, mSlotIndex, 1) == row.Level + 1 ? CabinBuildState.CanBuild : CabinBuildState.Lock;

        // A free room calls the best that waits in the hold.
        if (Product == null && GameFunction.GetFirstCollectUID(mShipBuildType) is var best and not -1) ApiHelper.ShipBuildOnWearCollectibles(mShipBuildType, mSlotIndex, best, null);
        if (Product == null) return CabinBuildState.Empty;
        return Slot!.makeStatus switch
        {
            TaskStatus.Pending => CabinBuildState.DoingState,
            TaskStatus.Completed => CabinBuildState.FinishState,
            _ => CabinBuildState.NoStartState,
        };
    }

    void RefreshIcon(bool isOpen)
    {
        mProductImg.Object.SetActive(isOpen);
        if (!isOpen) return;
        var kind = kinds[mShipBuildType - ShipBuildType.AnimalHouse];
        var row = Product is { } product ? StaticDataInterface.Collectibles.GetCollectibles(product.collectID) : null;
        EngineHelper.UpdateSprite(row == null ? $"Dialog/CabinBuildDialog/Res/stand_{kind}.png" : $"Common/ImageRes/Collections/{row.Res}.png", mProductImg);
        if (row == null) mProductMotion.Clear();
        else if (mProductMotion.Running()?.Name != kind) mProductMotion.Play(kind);
    }

    void ShowTime()
    {
        if (mCabinBuildState != CabinBuildState.DoingState || Slot is not { } slot) return;
        mDoingDownTimeTxt.Value = Utils.GetTimeHMS(Math.Max(0, slot.downTime));
        if (slot.makeStatus != TaskStatus.Pending) RefreshState();
    }

    void ShowHarvest(bool isReady)
    {
        if (mCabinRewardSign == null && isReady && mCabinBuildInterface != null)
        {
            var sign = mCabinBuildInterface.GetRewardSignObj();
            sign.SetActive(true);
            sign.Position = mRewardTran.Position;
            mCabinRewardSign = sign.GetComponent<CabinRewardSign>()!;
            mCabinRewardSign.Init(mShipBuildType);
        }
        mCabinRewardSign?.SetActive(isReady);
    }

    [ButtonCall]
    public void ButtonClick()
    {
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
        if (IsOpen) new CabinBuildCommonMsg(mShipBuildType, mSlotIndex).Open();
    }
}
