/*
 * Shows one cabin and lets the player step through its open rooms. OnStart reads the parameters
 * before anything is drawn, because both the shared head and the lower part depend on the cabin
 * type. RefreshState picks the lower part by the page type and runs again after a level-up or a
 * step. Steps and closing are announced by messages.
 */
namespace Dragonship.UI.Cabins;

/// <summary>A cabin from near: who works there, and below either what it produces or how it grows. The ship behind it follows from room to room.</summary>
public sealed class CollectionBuildDialog : CabinDialog
{
    CabinBuildProductionSpecialItem mCabinBuildProductionSpecialItem;
    CabinBuildNoProductionSpecialItem mCabinBuildNoProducitonSpecialItem;

    int mSlotIndex = -1;
    Action? mRefreshCallBack;

    /// <summary>
    /// Counted anew at each use, so rooms opened by a level-up are reachable without reopening the
    /// screen.
    /// </summary>
    int mAllSlotCount => GameFunction.GetUnLockCabinBuildSlotCount(mShipBuildType);
    BuildPageType? mBuildPageType => (BuildPageType?)StaticDataInterface.ShipBuild.GetDefaultShipBuildData((int)mShipBuildType)?.BuildPageType;

    protected override void OnStart()
    {
        mSlotIndex = GetParameter<int>("slotIndex");
        mShipBuildType = GetParameter<ShipBuildType>("shipBuildType");
        mRefreshCallBack = GetParameter<Action>("refreshCallBack");
        CommonRefresh();
        RefreshState();
    }

    public override void MessageCallbackHandler(string route, object? msg)
    {
        // The base redraws level and crew for each message; the lower part follows only when a
        // level went up.
        base.MessageCallbackHandler(route, msg);
        if (route == Constant.MSG_NOTIFY_UP_LV_CABINSHIPBUILD) RefreshState();
    }

    void RefreshState()
    {
        mCabinBuildProductionSpecialItem.Object.SetActive(mBuildPageType == BuildPageType.Cabin);
        mCabinBuildNoProducitonSpecialItem.Object.SetActive(mBuildPageType == BuildPageType.Other);
        // The slot matters only for a producing cabin; the other part shows the cabin as a whole.
        if (mBuildPageType == BuildPageType.Cabin) mCabinBuildProductionSpecialItem.Init(mShipBuildType, mSlotIndex, mRefreshCallBack);
        else mCabinBuildNoProducitonSpecialItem.Init(mShipBuildType);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            // The steps wrap around: with 5 open rooms, left from 1 leads to 5, and right from 5
            // leads to 1.
            case "LeftBtn": GoTo(mSlotIndex > 1 ? mSlotIndex - 1 : mAllSlotCount); break;
            case "RightBtn": GoTo(mSlotIndex < mAllSlotCount ? mSlotIndex + 1 : 1); break;
            case "Level": DialogManager.Instance.CreateDialog(Constant.CabinBuildMsgDialog, new() { ["shipBuidType"] = mShipBuildType }); break;
            case "Close":
                MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CABINEBUILD_RESETPOS);
                Leave();
                break;
        }
    }

    /// <summary>
    /// The old slot is saved before it is overwritten, since the message carries both. The head is
    /// not redrawn, because the cabin stays the same.
    /// </summary>
    void GoTo(int slot)
    {
        var old = mSlotIndex;
        mSlotIndex = slot;
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CABINBUILD_CHANGE, new Dictionary<string, object> { ["msg"] = new CabinBuildCommonMsg(mShipBuildType, slot), ["oldSlotIndex"] = old });
        RefreshState();
    }
}
