/*
 * Maps the type of a task to the dialog where it can be worked on, checking first whether the
 * function is open. The local functions differ in when they answer: Open waits until the dialog is
 * created, while OpenNow answers straight after asking for it. IsOpen gives the answer 10 itself,
 * so a case that uses it must not answer again on failure. An unknown task id is only logged, so a
 * caller cannot rely on the callback being called.
 */
namespace Dragonship.Model;

// The way from a task to the screen where the player can work on it.
public static partial class GameFunction
{
    /// <summary>Opens the screen of a task; answers 0, or 10 when its function is still locked.</summary>
    public static void TaskJump(string taskID, Action<int>? callBack)
    {
        if (StaticDataInterface.Task.GetTask(taskID) is not { } row)
        {
            Log.Error("不存在的" + taskID);
            return;
        }
        switch ((TaskType)row.TaskType)
        {
            case TaskType.KillEnemyID or TaskType.ChapterID or TaskType.BattleOnce or TaskType.SpecialEffectsCount:
                // Passing true lets the unlock check show its tip, and IsOpen then answers 10.
                // Unlike Open, this call ignores the flag it is handed and answers 0 whenever the
                // dialog system calls back.
                if (IsOpen(IsUnlockFunctionSeaMap(true)))
                    DialogManager.Instance.CreateDialog(Constant.SeaMapDialog, new() { ["isPassChapter"] = false }, _ => callBack?.Invoke(0));
                break;
            case TaskType.PlayAdsOnce:
                // The answer goes out before the shop is requested, so whatever the caller does in
                // its callback comes first.
                callBack?.Invoke(0);
                DialogManager.Instance.CreateDialog(Constant.ShopDialog);
                break;
            case TaskType.HeroLevelUpOnce or TaskType.HeroStarUpOnce or TaskType.HeroStarCount or TaskType.HeroAllStarCount:
                if (IsOpen(IsUnlockCrew(true))) Open(Constant.MyHerosDialog, new() { ["Type"] = EntryType.Task });
                break;
            case TaskType.HeroRecruitOnce:
                if (IsOpen(IsUnlockShop(true))) Open(Constant.ShopDialog);
                break;
            case TaskType.HeroIDUpLevelID or TaskType.HeroIDUpStarID:
                // The condition of these tasks names the hero type, and it is handed on so that
                // the dialog receives it along with the entry type.
                if (IsOpen(IsUnlockCrew(true))) Open(Constant.MyHerosDialog, new() { ["Type"] = EntryType.Task, ["heroID"] = row.CompleteCondition });
                break;
            case TaskType.ShipBuildUpLv: OpenFacility(Utils.IntParseByString(row.CompleteCondition)); break;
            case TaskType.ShipStage: Open(Constant.BuildShipDialog); break;
            case TaskType.SeaMapOpenOnce or TaskType.TreasureIdUpStarID:
                if (IsOpen(IsUnlockFunctionTreasure(true))) Open(Constant.TreasureDialog);
                break;
            case TaskType.GunUpLvToLvCount:
                // No tip and no answer 10 here: a locked down widget is not a dead end, since the
                // quick build dialog takes its place.
                if (IsUnlockFunctionDownWidget(false)) Open(Constant.GunDialog);
                else OpenNow(Constant.QuickBuildDialog, new() { ["buildType"] = GetMinLvShipBuildType() });
                break;
            case TaskType.ReceiveShipBuildRewardOnce:
                if (IsOpen(IsUnlockFunctionCabinBuild(true))) OpenNow(Constant.CabinBuildOneDialog);
                break;
            case TaskType.ExtractXGun or TaskType.GunPowerUpXQuality:
                if (IsOpen(IsUnlockFunctionGunTechnology(true))) OpenNow(Constant.BuyGunDialog);
                break;
            case TaskType.UsingXCompasses:
                // No dialog is opened for compasses; the caller only learns that the function is
                // open.
                if (IsOpen(IsUnlockFunctionCompass(true))) callBack?.Invoke(0);
                break;
            // These tasks have no screen to open and no lock to check, so the answer is 0 at once.
            case TaskType.PropsCount or TaskType.LoginDayCount or TaskType.SailDiastance or TaskType.CollectFoodCount
                or TaskType.CollectFishCount or TaskType.SellXGoodsCount:
                callBack?.Invoke(0);
                break;
        }

        // Reports a lock to the caller and returns the state, so that each case can use it
        // directly as its condition.
        bool IsOpen(bool isUnlocked)
        {
            if (!isUnlocked) callBack?.Invoke(10);
            return isUnlocked;
        }

        // Answers when the dialog is there, and not at all when it was open before.
        void Open(string dialog, Dictionary<string, object>? parameters = null) =>
            DialogManager.Instance.CreateDialog(dialog, parameters, isCreated =>
            {
                // The answer is held back if the dialog was not created, so a caller waiting for 0
                // gets none in that case.
                if (isCreated) callBack?.Invoke(0);
            });

        void OpenNow(string dialog, Dictionary<string, object>? parameters = null)
        {
            DialogManager.Instance.CreateDialog(dialog, parameters);
            callBack?.Invoke(0);
        }

        void OpenFacility(int type)
        {
            // The level 1 row stands for the facility, as only its page type is needed. Cabin and
            // Other share one dialog. Any other page type, and a type without a row, goes to the
            // ship dialog with the type as a parameter.
            if (!IsUnlockFunctionDownWidget(false)) OpenNow(Constant.QuickBuildDialog, new() { ["buildType"] = (ShipBuildType)type });
            else if (StaticDataInterface.ShipBuild.GetShipBuildData(type, 1)?.BuildPageType is (int)BuildPageType.Cabin or (int)BuildPageType.Other) Open(Constant.CabinBuildOneDialog);
            else Open(Constant.BuildShipDialog, new() { ["buildTypeId"] = type });
        }
    }
}
