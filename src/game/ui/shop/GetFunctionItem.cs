/*
 * Shows one place where something can be got and leads there on a click. Init keeps the type, the
 * ID and the callback and sets the words and the picture; ButtonClick later chooses by the kept
 * type, so Init has to come first. The explore case and those that use Go run the callback, which
 * lets the owner close itself, while main task, event and salvage go straight to closing all
 * dialogs. Where that closing is refused, nothing new is opened.
 */
namespace Dragonship.UI.Shop;

/// <summary>A place where something can be got, with the button that leads there.</summary>
public sealed class GetFunctionItem : Component
{
    const string Pictures = "Common/ImageRes/";

    Text mMeshProUGUITxt, mTitleNameTxt;
    Image mIcon;

    GetFunctionType mGetFunctionType;
    int mGetID;
    Action mClickCallBack;

    public void Init(GetFunctionType type, int id, Action clickCallBack)
    {
        (mGetFunctionType, mGetID, mClickCallBack) = (type, id, clickCallBack);
        switch (type)
        {
            // The order of these two cases matters: an island with a row shows its own name and
            // icon, and an ID without one falls to the general entry below.
            case GetFunctionType.ExploreType when StaticDataInterface.SailEvent.GetSailEvent(id) is { } row: Show(row.EventName, "探索", $"EventPoint/{row.EventIcon}"); break;
            case GetFunctionType.ExploreType: Show("探索", "探索", "EventPoint/img_luopan_qipao_tansuo"); break;
            case GetFunctionType.Dungeons when StaticDataInterface.DungeonType.GetDungeonTypeTypeData(id) is { } row: Show(row.Name, "挑战", $"UpFunction/{row.SmallIcon}"); break;
            case GetFunctionType.Dungeons: Log.Error($"副本中不存在{id}"); break;
            case GetFunctionType.MainTask: Show("主线任务", "任务", "EventPoint/img_luopan_qipao_zhuxianrenwu"); break;
            case GetFunctionType.Event: Show("事件", "事件", "EventPoint/img_luopan_qipao_shijian"); break;
            case GetFunctionType.Shop: Show("商城", "商城", "EventPoint/img_luopan_qipao_shangcheng"); break;
            case GetFunctionType.Salvage: Show("打捞", "打捞", "EventPoint/img_luopan_qipao_dalao"); break;
            case GetFunctionType.CabinBuild: Show("船舱", "船舱", "EventPoint/img_luopan_qipao_chuancang"); break;
            case GetFunctionType.ExchangeShop: Show("兑换商城", "兑换", "EventPoint/img_luopan_qipao_duihuan"); break;
        }
    }

    void Show(string title, string button, string picture)
    {
        (mTitleNameTxt.Value, mMeshProUGUITxt.Value) = (title, button);
        EngineHelper.UpdateSprite($"{Pictures}{picture}.png", mIcon);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (mGetFunctionType)
        {
            case GetFunctionType.ExploreType:
                // The owner is told to close before the rest are tried, and the message goes out
                // only if all dialogs could be closed.
                mClickCallBack();
                if (DialogManager.Instance.TryDestroyAllDialog()) MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_SHOW_GUIDERHAND);
                break;
            case GetFunctionType.Dungeons: GoToDungeons(); break;
            // The condition itself closes the dialogs. If it answers false, no other case fits and
            // the click ends there.
            case GetFunctionType.MainTask when DialogManager.Instance.TryDestroyAllDialog():
                if (StaticDataInterface.Task.GetTask(UserModel.Instance.mMainTaskID) != null) DialogManager.Instance.CreateDialog(Constant.MainTaskDialog);
                break;
            case GetFunctionType.Event when GameFunction.IsUnlockFunctionEvent(true): GoToEvent(); break;
            case GetFunctionType.Shop when GameFunction.IsUnlockShop(true): Go(Constant.ShopDialog); break;
            case GetFunctionType.Salvage: DialogManager.Instance.TryDestroyAllDialog(); break;
            case GetFunctionType.CabinBuild when GameFunction.IsUnlockFunctionCabinBuild(true): Go(Constant.CabinBuildOneDialog); break;
            case GetFunctionType.ExchangeShop when GameFunction.IsUnlockShop(true):
                ApiHelper.StartEntryHeroBadgeShop();
                // The exchange goes on top of the shop, so it is created second, and only if Go
                // did open the shop.
                if (Go(Constant.ShopDialog)) DialogManager.Instance.CreateDialog(Constant.ExChangeHeroDialog);
                break;
        }
    }

    /// <summary>
    /// Runs the callback, then creates the dialog. If one of that name is there already, all
    /// dialogs have to be closed first; when that is refused the answer is false and the caller
    /// must open nothing more.
    /// </summary>
    bool Go(string dialog)
    {
        mClickCallBack();

        // The player may have come from there, by other screens.
        if (DialogManager.Instance.IsDialogExist(dialog) && !DialogManager.Instance.TryDestroyAllDialog()) return false;
        DialogManager.Instance.CreateDialog(dialog);
        return true;
    }

    void GoToDungeons()
    {
        if (StaticDataInterface.DungeonType.GetDungeonTypeTypeData(mGetID) is not { } row) return;
        // The level itself has to be passed, not just reached: with UnlockLevelID 5 the dialog
        // opens from 6 on, and at 5 a tip names the level.
        if (row.UnlockLevelID < UserModel.Instance.mUnlcokLevelID) Go(Constant.DungeonsChooseDialog);
        else DialogManager.Instance.AddTipDialog($"通过{StaticDataInterface.Level.GetChapter(row.UnlockLevelID)?.Name}解锁");
    }

    static void GoToEvent()
    {
        if (!DialogManager.Instance.TryDestroyAllDialog()) return;
        // Any one waiting event will do. With none, the dialogs are closed all the same and
        // nothing follows.
        var waiting = UserModel.Instance.mTrainEventInfos.Values.FirstOrDefault();
        if (waiting != null && !DialogManager.Instance.IsDialogExist(Constant.EventDialog))
            DialogManager.Instance.CreateDialog(Constant.EventDialog, new() { ["eventUid"] = waiting.eventUID });
    }
}
