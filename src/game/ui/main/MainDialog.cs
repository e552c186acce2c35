/*
 * Runs the main screen: which buttons show, when delayed dialogs may open, and how the screen
 * answers the game's messages. OnCreate subscribes, OnStart deals with the first entry, and
 * StartGame draws the buttons and starts the timers; EntryMainScene can run StartGame again. After
 * that, messages and a one-second timer call the refresh methods. These read the unlock state anew
 * from GameFunction, except that the bottom bar, once shown, is remembered in mIsFinshedTaskState.
 */
using System.Numerics;

namespace Dragonship.UI.Main;

/// <summary>The screen over the sea. It stands there as long as the sea does and is never opened by its path.</summary>
public sealed partial class MainDialog : BaseDialog, IMessageHandler
{
    const int SeaMapGuide = 111;
    const float BarDrop = 500;
    const float BarTime = 0.25f;

    SceneObject mTreasureBtnObj, mTreasureBtnObjLockImage, mShopBtnObj, mShopAheadObj, mSevenDayTaskBtnObj, mSignInBtnObj, mWarehouseBtnObj;
    SceneObject mAutomaticSalvageObj, mAutoSalvageImg, mAutoSalvageLockImage, mAdsAssistanceObj, mGunTechnologyButton, mGunTechnologyLockImage, mDungeonBtnObj, mDungeonBtnObjLockImage;
    SceneObject mShipPartBtnObj, mShipPartLockObj, mChapterRewardBtnObj, mInvitationRewardBtnObj, mPreGameObj, mGoFishBtnObj, mOnLineBtnObj;
    SceneObject mSeaMapBtnObj, mSaileInfoRoot, mNormalUiObject;

    /// <summary>Rows of buttons whose ground goes when none of them shows.</summary>
    SceneObject[] mColumns;

    /// <summary>The bottom bar, and what stands on it: lower while there is no bar.</summary>
    SceneObject mDownWeightObj, mDownUpObj, mDownUpTran1, mDownUpTran2;
    Sequence? mDownSequeue;
    bool mIsFinshedTaskState;

    // The sea announces an arrival while it is being set up, before anything starts, so listening begins here.
    protected override void OnCreate()
    {
        // Each route here has its case in MessageCallbackHandler; a new message needs both.
        foreach (var route in new[]
        {
            Constant.MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI, Constant.MSG_NOTIFY_OPENORCLOSE_SAIL_CONTINUE_UI, Constant.MSG_NOTIFY_SHOW_MAIN_DIALOG,
            Constant.MSG_NOTIFY_HIDE_MAIN_DIALOG, Constant.MSG_NOTIFY_FINISH_MAINTASK, Constant.MSG_NOTIFY_PASS_LEVEL, Constant.MSG_NOTIFY_SHOW_SAILMAP,
            Constant.MSG_UPDATE_PROPS, Constant.MSG_NOTIFY_EVOLUTION_SHIP,
        }) MessageManager.Instance.AddListener(route, this);
    }

    protected override void OnStart()
    {
        var (running, player) = (RunningManager.Instance, UserModel.Instance);
        // The sea map guide starts only on a first entry, with a rudder of exactly level 1 and
        // guide group 111 unfinished. A missing rudder gives null, which is not 1.
        if (running.FitstEntryGame && player.mShipBuildInfos.GetValueOrDefault(ShipBuildType.Rudder)?.buildLevel == 1 && !player.mFinishedGuideGroupList.Contains(SeaMapGuide))
            Outside.TriggerCommand?.Invoke(GuideCommand.ShowSeaMap);
        // Cleared whether or not the guide started, so a later start does not count as the first
        // entry.
        running.FitstEntryGame = false;
        // The debug buttons hang under the normal UI and therefore vanish with it in ShowNormalUi.
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/MainDialog/DebugButtons.prefab", mNormalUiObject);
        StartGame();
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void EntryMainScene() => StartGame();

    public void StartGame()
    {
        // StartGame may run more than once. Without this the old timers would go on beside the new
        // ones.
        RemoveAllScheduler();
        RefreshDownBtn();
        RefreshUnlockBtn();
        RefreshUpdateUnlockBtn();
        StartSchedulerOnce(EndChapter, 0.1f);
        StartSchedulerOnce(OpenDelayDialog, 0.5f);
        // Repeats the check for things that change without a message, such as limited activities,
        // and gives delayed dialogs another chance.
        StartScheduler(() =>
        {
            RefreshUpdateUnlockBtn();
            OpenDelayDialog();
        }, 1, -1);
        ShowSeaMap(GameFunction.IsUnlockFunctionSeaMap(false));
    }

    static void OpenDelayDialog()
    {
        // While the sea is being left or held nothing is opened. The dialog is not lost, for the
        // timer asks again a second later.
        if (!Sea.IsLeaving && !Sea.IsHeld) RunningManager.Instance.OpenDelayDialog();
    }

    public void MessageCallbackHandler(string route, object? msg)
    {
        switch (route)
        {
            case Constant.MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI: OpenSailEvent(false); break;
            // Only a true value shows the button to sail on; null or anything else hides it.
            case Constant.MSG_NOTIFY_OPENORCLOSE_SAIL_CONTINUE_UI: UpdateSailEventRoot(msg is true); break;
            case Constant.MSG_NOTIFY_SHOW_MAIN_DIALOG: ShowNormalUi(true); break;
            case Constant.MSG_NOTIFY_HIDE_MAIN_DIALOG: ShowNormalUi(false); break;
            case Constant.MSG_NOTIFY_FINISH_MAINTASK: RefreshDownBtn(); break;
            case Constant.MSG_NOTIFY_SHOW_SAILMAP:
                ShowSeaMap(true);
                DialogManager.Instance.DestroyAllDialog();
                break;
            case Constant.MSG_NOTIFY_PASS_LEVEL:
                ShowSeaMap(GameFunction.IsUnlockFunctionSeaMap(false));
                RefreshDownBtn();
                RefreshUnlockBtn();
                break;
            // New goods or a grown ship can meet an unlock condition, so the bar and the buttons
            // are checked again.
            case Constant.MSG_UPDATE_PROPS or Constant.MSG_NOTIFY_EVOLUTION_SHIP:
                RefreshDownBtn();
                RefreshUnlockBtn();
                break;
        }
    }

    // ---- what the tutorial calls

    [ButtonCall]
    public void StartGuideEvent(string parameter)
    {
        if (parameter == "showSeaMap") ShowSeaMap(true);
        else if (parameter == "closeLevelUI") DialogManager.Instance.DestroyAllDialog();
    }

    /// <summary>
    /// Does the same as the start, so a guide step can name its action for either moment.
    /// </summary>
    [ButtonCall]
    public void EndGuideEvent(string parameter) => StartGuideEvent(parameter);

    // ---- what shows

    void ShowNormalUi(bool isShown)
    {
        mNormalUiObject.SetActive(isShown);
        // Always the opposite of the UI's visibility. Hiding the UI in another way would leave
        // this flag behind.
        RunningManager.Instance.IsShipUpStage = !isShown;
    }

    void ShowSeaMap(bool isShown)
    {
        mSeaMapBtnObj.SetActive(isShown);
        mSaileInfoRoot.SetActive(isShown);
    }

    /// <summary>Shows the buttons of all that the player has opened so far.</summary>
    public void RefreshUnlockBtn()
    {
        // Three buttons below appear together with the bottom bar; two of them carry a lock
        // picture until their own feature is open.
        var hasDownWidget = GameFunction.IsUnlockFunctionDownWidget(false);
        mTreasureBtnObj.SetActive(GameFunction.IsShowFunctionTreasure());
        mTreasureBtnObjLockImage.SetActive(!GameFunction.IsUnlockFunctionTreasure(false));
        mShopBtnObj.SetActive(GameFunction.IsUnlockShop(false));
        // Reads the state set on the line above, so the order matters: exactly one of the shop
        // button and its forerunner is active.
        mShopAheadObj.SetActive(!mShopBtnObj.ActiveSelf);
        mSevenDayTaskBtnObj.SetActive(GameFunction.IsUnlockDailyTask(false));
        mSignInBtnObj.SetActive(GameFunction.IsUnlockSign(false));
        mWarehouseBtnObj.SetActive(GameFunction.IsUnlockFunctionWarehouse(false));
        mAutomaticSalvageObj.SetActive(hasDownWidget);
        mAutoSalvageLockImage.SetActive(!GameFunction.IsUnlockFunctionAutomaticSalvage(false));
        mAdsAssistanceObj.SetActive(hasDownWidget);
        mGunTechnologyButton.SetActive(hasDownWidget);
        mGunTechnologyLockImage.SetActive(!GameFunction.IsUnlockFunctionGunTechnology(false));
        mDungeonBtnObj.SetActive(GameFunction.IsShowFunctionDungeon());
        mDungeonBtnObjLockImage.SetActive(!GameFunction.IsUnlockFunctionDungeon(false));
        mShipPartBtnObj.SetActive(GameFunction.IsUnlockShipPart(false));
        mShipPartLockObj.SetActive(GameFunction.IsShowFunctionShipPart());
        mChapterRewardBtnObj.SetActive(GameFunction.IsUnlockFunctionChapterReward(false));
        mInvitationRewardBtnObj.SetActive(GameFunction.IsUnlockFunctionInvitationReward(false));
        // Has to come last, since it looks at the active state of the buttons set above.
        HideEmptyColumns();
    }

    /// <summary>The buttons that may come and go at any time.</summary>
    public void RefreshUpdateUnlockBtn()
    {
        mPreGameObj.SetActive(GameFunction.IsUnlockFunctionPreGame(false) && !GameFunction.IsGetAllPreGameReward());
        // A result of 0 or more means the activity is running; a negative one hides its button.
        mGoFishBtnObj.SetActive(RunningManager.Instance.IsDuringLimitActive(Constant.Active_GoFishing) >= 0);
        mOnLineBtnObj.SetActive(RunningManager.Instance.IsDuringLimitActive(Constant.Active_Online) >= 0);
        HideEmptyColumns();
    }

    void HideEmptyColumns()
    {
        // ActiveSelf is a button's own state and ignores its parent. A hidden column can thus
        // return as soon as one of its buttons is switched on.
        foreach (var column in mColumns) column.SetActive(column.Children.Any(button => button.ActiveSelf));
    }

    /// <summary>Brings the bottom bar in, once it is unlocked; from then on it stays as it is.</summary>
    public void RefreshDownBtn()
    {
        // Many messages lead here. Without this the bar would slide in again at each of them, and
        // a call during the slide would take a halfway position for its place.
        if (mIsFinshedTaskState) return;
        mIsFinshedTaskState = GameFunction.IsUnlockFunctionDownWidget(false);
        mDownWeightObj.SetActive(mIsFinshedTaskState);
        // The lower position, which holds while the bar is locked and is the start of the slide
        // once it opens.
        mDownUpObj.Position = mDownUpTran1.Position;
        if (!mIsFinshedTaskState) return;

        // The bar's present position is its goal. It is put 500 lower and moves back in 0.25
        // seconds: from y = 60 it drops to -440 and returns to 60, while the objects above it rise
        // at the same time.
        var place = mDownWeightObj.Position;
        mDownWeightObj.Position = place - new Vector3(0, BarDrop, 0);
        mDownSequeue?.Kill();
        mDownSequeue = new Sequence()
            .Append(mDownWeightObj.TweenMove(place, BarTime))
            .Join(mDownUpObj.TweenMove(mDownUpTran2.Position, BarTime));
    }
}
