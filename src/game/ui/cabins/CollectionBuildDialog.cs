namespace Dragonship.UI.Cabins;

/// <summary>A cabin from near: who works there, and below either what it produces or how it grows. The ship behind it follows from room to room.</summary>
public sealed class CollectionBuildDialog : BaseDialog, IMessageHandler
{
    CabinHead mHead;
    CabinBuildProductionSpecialItem mCabinBuildProductionSpecialItem;
    CabinBuildNoProductionSpecialItem mCabinBuildNoProducitonSpecialItem;
    SceneObject mLeftBtnObj, mRightBtnObj;

    ShipBuildType mShipBuildType;
    int mSlotIndex = -1;

    int SlotCount => GameFunction.GetUnLockCabinBuildSlotCount(mShipBuildType);

    protected override void OnStart()
    {
        mSlotIndex = GetParameter<int>("slotIndex");
        mShipBuildType = GetParameter<ShipBuildType>("shipBuildType");
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_UP_LV_CABINSHIPBUILD, this);
        mHead.Init(mShipBuildType);
        RefreshState();
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => RefreshState();

    void RefreshState()
    {
        var page = (BuildPageType?)StaticDataInterface.ShipBuild.GetDefaultShipBuildData((int)mShipBuildType)?.BuildPageType;
        mCabinBuildProductionSpecialItem.Object.SetActive(page == BuildPageType.Cabin);
        mCabinBuildNoProducitonSpecialItem.Object.SetActive(page == BuildPageType.Other);
        if (page == BuildPageType.Cabin) mCabinBuildProductionSpecialItem.Init(mShipBuildType, mSlotIndex);
        else mCabinBuildNoProducitonSpecialItem.Init(mShipBuildType);
        var hasMore = page == BuildPageType.Cabin && SlotCount > 1;
        mLeftBtnObj.SetActive(hasMore);
        mRightBtnObj.SetActive(hasMore);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "LeftBtn": GoTo(mSlotIndex > 1 ? mSlotIndex - 1 : SlotCount); break;
            case "RightBtn": GoTo(mSlotIndex < SlotCount ? mSlotIndex + 1 : 1); break;
            case "Level": DialogManager.Instance.CreateDialog(Constant.CabinBuildMsgDialog, new() { ["shipBuidType"] = mShipBuildType }); break;
            case "Close":
                MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CABINEBUILD_RESETPOS);
                GetComponent<DialogActionDoMoveY>()!.CloseAnim(this);
                break;
        }
    }

    void GoTo(int slot)
    {
        var old = mSlotIndex;
        mSlotIndex = slot;
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CABINBUILD_CHANGE, new Dictionary<string, object> { ["msg"] = new CabinBuildCommonMsg(mShipBuildType, slot), ["oldSlotIndex"] = old });
        RefreshState();
    }
}
