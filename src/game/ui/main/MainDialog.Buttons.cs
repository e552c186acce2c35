/*
 * Maps the names of the main screen's buttons to dialogs and actions. ButtonClick serves the
 * player and GMButtonClick the testers, and most cases end in Open, which passes the request to
 * DialogManager. A case with a "when" test acts only if its feature is unlocked; otherwise the tap
 * makes only its sound, unless a later case takes the same name.
 */
namespace Dragonship.UI.Main;

// Where the buttons lead.
public sealed partial class MainDialog
{
    CanvasGroup mCanvasGroupUiRoot;
    /// <summary>
    /// Remembers whether the tester's switch shows the screen. The switch changes only the alpha
    /// between 1 and 0, so the objects stay active and their logic runs on.
    /// </summary>
    bool mIsPaintUiRoot = true;

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "SeaMapBtn": Open(Constant.SeaMapDialog, new() { ["isPassChapter"] = false }); break;
            // The true marks a tap by the player: OpenSailEvent then skips the discovery dialog
            // and does not treat the stop as unasked.
            case "openSailEvent": OpenSailEvent(true); break;
            case "GoOnSail": StopDialog.GoOnSail(); break;
            case "setting": Open(Constant.SettingDialog); break;
            case "Shoping": Open(Constant.ShopDialog); break;
            case "SignInBtn": Open(Constant.SignInDialog); break;
            case "SevenChallengeBtn": Open(Constant.SevenDayTaskDialog); break;
            case "TreasureBtn" when GameFunction.IsUnlockFunctionTreasure(true): Open(Constant.TreasureDialog); break;
            case "DungeonsBtn" when GameFunction.IsUnlockFunctionDungeon(true): Open(Constant.DungeonsChooseDialog); break;
            case "AdsAssistanceDialog" when GameFunction.IsUnlockFunctionAdsAssintance(true): Open(Constant.AdsAssistanceDialog); break;
            case "GunTechnology" when GameFunction.IsUnlockFunctionGunTechnology(true):
                Open(Constant.BuyGunDialog);
                MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET);
                break;
            case "Test": Open(Constant.BuyGunDialog); break;
            // Opens the same dialog as the bottom bar's "Cabin" tab, but with the "shipPart"
            // parameter set.
            case "ShipPartBtn" when GameFunction.IsUnlockShipPart(false): Open(Constant.BuildShipDialog, new() { ["shipPart"] = true }); break;
            case "ShipPartLockBtn": Open(Constant.ShipPartRemainDialog); break;
            // The pattern both rules out None and keeps the facility for the parameter. If there
            // is none, the next case with the same name shows a tip, so this one has to stand
            // first.
            case "QuickDilaog" when GameFunction.GetMinLvShipBuildType() is not ShipBuildType.None and var facility:
                Open(Constant.QuickBuildDialog, new() { ["buildType"] = facility });
                break;
            case "QuickDilaog": DialogManager.Instance.AddTipDialog("眼下没有能敲打的"); break;
            case "SalvageDialog": Open(Constant.SalvageDialog); break;
            case "SanYuan": Open(Constant.SanYuanGuiDongDialog); break;
            case "PreShow" when GameFunction.IsUnlockFunctionPreGame(true): Open(Constant.GameplayTrailerDialog); break;
            case "GoFish": Open(Constant.DayFishDialog); break;
            case "Online": Open(Constant.OnlineRewardDialog); break;
            case "ChapterReward": Open(Constant.ChapterProcessRewardDialog); break;
            case "InvitationReward": Open(Constant.InvitationRewardDialog); break;
        }
    }

    /// <summary>Helpers for those who test the game; without the debug tool they do nothing.</summary>
    [ButtonCall]
    public void GMButtonClick(string name)
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        switch (name)
        {
            case "GMTool": Open(Constant.GMPropsListDialog); break;
            case "GMPassLevel":
                // Read once before the battle, so that start, end and tip name the same level even
                // if the victory moves the unlocked level on.
                var level = UserModel.Instance.mUnlcokLevelID;
                ApiHelper.StartBattle(level, null);
                ApiHelper.EndBattle(level, true, 1, null);
                DialogManager.Instance.AddTipDialog($"GM跳过——{level}");
                break;
            case "GMShipAttribute":
                mIsPaintUiRoot = !mIsPaintUiRoot;
                mCanvasGroupUiRoot.Alpha = mIsPaintUiRoot ? 1 : 0;
                break;
            case "addExplore":
                UserModel.Instance.AddSaileExplore(10);
                DialogManager.Instance.AddTipDialog("增加10探索度,仅GM开启");
                break;
        }
    }

    [ButtonCall]
    public void Test() => Open(Constant.MiniGameExplainDialog, new() { ["des"] = "游戏说明" });

    /// <summary>
    /// OpenSailEvent uses this method too, but inside ShowEventDialog a local Open hides it and
    /// adds the handling of unasked dialogs.
    /// </summary>
    static void Open(string dialog, Dictionary<string, object>? parameters = null) => DialogManager.Instance.CreateDialog(dialog, parameters);
}
