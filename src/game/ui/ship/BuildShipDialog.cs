/*
 * Runs the shipyard screen: a row of facility cells, a panel for the chosen one, and the progress
 * towards the ship's next stage. OnStart builds the cells from the static deck facilities, hands
 * the panel its choice and draws the progress. A click on a cell moves the light and refills the
 * panel; a started upgrade or a message refreshes cells, progress and the count of sites. While
 * the screen is open, OnFrame holds the camera on the ship, and LookAtSea gives it back on the way
 * out.
 */
namespace Dragonship.UI.Ship;

/// <summary>The shipyard: the facilities on deck, their next levels, and how far the ship is from its promotion.</summary>
public sealed partial class BuildShipDialog : BaseDialog, IMessageHandler
{
    SceneObject mBuildItem, mBuildItemParent, mStageRedObj, mStageLightObj;
    BuildShipMsgPanel mMsgPanel;
    Image mStageImg, mStageLight1, mStageLight2;
    Text mStageNameTxt, mStageTxt, mBuildingCountTxt;
    ScrollView mBuildItemScroll;

    readonly OrderedDictionary<ShipBuildType, BuildItem> mBuildItems = [];
    ShipBuildType mShipBuildType = ShipBuildType.Deck;
    /// <summary>
    /// Set once by LookAtSea; from then on OnFrame leaves the camera alone, even while the closing
    /// animation still runs.
    /// </summary>
    bool isLeaving;

    protected override void OnCreate() => MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_BUILDSHIP_STATEEND, this);

    protected override void OnStart()
    {
        // A caller may name the facility to open with; otherwise the deck itself is chosen.
        if (GetParameter("buildTypeId") is int type) mShipBuildType = (ShipBuildType)type;
        foreach (var facility in StaticDataInterface.ShipBuild.GetAllOneShipBuildData((int)BuildPageType.Deck).Keys)
        {
            var item = mBuildItem.Instantiate(mBuildItemParent).GetComponent<BuildItem>()!;
            item.Init((ShipBuildType)facility, ChooseBuildClickCallBack);
            mBuildItems.Add((ShipBuildType)facility, item);
        }
        mMsgPanel.Init(mShipBuildType, UpBuildLvCallBack);
        if (mBuildItems.TryGetValue(mShipBuildType, out var chosen))
        {
            chosen.SetLight(true, false);
            // The cells were created just now, so the layout has to place them before the scroll
            // view can find the chosen one.
            Layouts.Rebuild(mBuildItemParent);
            mBuildItemScroll.Reveal(chosen.Object);
        }
        mShipParts.InitUpUI(ShipPartUpLineClickCallBack);
        StartLights();
        RefreshUpStage();
        RefreshBuidingCount();
        // Set before the part is clicked, since the page's callback reads this flag to open
        // without a fade and to let "Close" leave the whole screen.
        mIsShipPart = GetParameter("shipPart") != null && GameFunction.IsUnlockShipPart(false);
        if (mIsShipPart) mShipParts.ClickAction1(ShipPartType.ShipTail);
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/BuildShipDialog/DebugButtons.prefab", Object);
    }

    protected override void OnDestroy()
    {
        MessageManager.Instance.RemoveListenerAll(this);
        // Covers a dialog destroyed without CloseCallBack; after a normal close, isLeaving turns
        // this into a no-op.
        LookAtSea();
    }

    protected override void LookAgain(bool isNewDay) => RefreshUpStage();

    /// <summary>Something was built while the player looked on.</summary>
    public void MessageCallbackHandler(string route, object? msg)
    {
        RefreshUpStage();
        foreach (var item in mBuildItems.Values) item.Refresh();
        mMsgPanel.RefreshUI();
        RefreshBuidingCount();
    }

    // Every frame, since the ship sails on and its stops turn the eye back to the sea.
    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        if (isLeaving || BattleManager.Instance.mScene is not { } sea) return;
        // Set first, so that the page's own camera settings below come after the common ones.
        sea.SetCommonCameraMsg(); // from as near as an island is shown, half the ship would be out of sight
        if (isPartPage) sea.SetShipPartCameraMsg();
        else sea.SetShipBuildCameraMsg();
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // "Close" has two meanings: it leaves the screen, or on a second page reached from the
        // first it goes back to that one.
        if (name == "Close" && mIsCloseAll) CloseCallBack();
        else if (name == "Close") CloseShipParts();
        else if (name == "GetFunction") GameFunction.OpenGetFunctionDialog(GetPropType.ShipPart);
        else if (name == "Promotion" && GameFunction.IsUnlockFunctionShipExpansion(true))
        {
            if (UserModel.Instance.mShipStage >= StaticDataInterface.ShipData.GetMaxStage()) DialogManager.Instance.AddTipDialog("已经达到最高阶");
            else DialogManager.Instance.CreateDialog(Constant.BuildShipUpStageDialog, new() { ["callBack"] = (Action)CloseCallBack });
        }
    }

    /// <summary>Builds all on deck as high as it goes now; only with the debug tool.</summary>
    [ButtonCall]
    public void GM_OneKey_UpLv()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        foreach (var type in mBuildItems.Keys)
            while (GameFunction.ShipBuildCanUpLv(type) && BuildingSites.RaiseAtOnce(type)) { }
        DialogManager.Instance.AddTipDialog("GM_一键升级建筑");
    }

    void ChooseBuildClickCallBack(ShipBuildType type)
    {
        // Choosing the same facility again would only replay the light.
        if (type == mShipBuildType) return;
        if (mBuildItems.TryGetValue(mShipBuildType, out var before)) before.SetLight(false, true);
        mBuildItems[type].SetLight(true, true);
        // Changed after the old cell was looked up by this field and darkened; earlier, the new
        // cell would be darkened instead.
        mShipBuildType = type;
        mMsgPanel.Init(type, UpBuildLvCallBack);
    }

    void UpBuildLvCallBack(ShipBuildType type)
    {
        mBuildItems[type].Refresh();
        RefreshUpStage();
        RefreshBuidingCount();
    }

    void CloseCallBack()
    {
        LookAtSea();
        GetComponent<DialogActionDoMoveY>()!.CloseAnim(this);
    }

    void LookAtSea()
    {
        // Both CloseCallBack and OnDestroy come here, and the camera must be handed back just
        // once.
        if (isLeaving) return;
        isLeaving = true;
        BattleManager.Instance.mScene?.LookAtVoyage();
    }

    void RefreshBuidingCount() => mBuildingCountTxt.Value =
        $"{UserModel.Instance.mShipBuildInfos.Values.Count(facility => facility.buildStatus == TaskStatus.Pending)}/{StaticDataInterface.Configs.GetIntDataById("MaxShipBuildPeddenCount")}";

    // ---- promotion

    void StartLights()
    {
        mStageLight1.TweenAlpha(0, 0.8f).Loops(-1, LoopKind.Yoyo);
        mStageLight2.TweenAlpha(0.2f, 0.2f).Loops(-1, LoopKind.Yoyo);
    }

    void RefreshUpStage()
    {
        // Having ship parts unlocked swaps the promotion block for the parts block; the two are
        // not shown together.
        var isLast = GameFunction.IsUnlockShipPart(false);
        mStageObj.SetActive(!isLast);
        mShipParts.Object.SetActive(isLast);
        if (isLast) mShipParts.Refresh();
        var (done, needed) = GetCondition();
        // Clamped because levels may fall short of the earlier stage's caps, which makes done
        // negative; with nothing needed the bar is full.
        var part = needed > 0 ? Math.Clamp(done / (float)needed, 0, 1) : 1;
        mStageNameTxt.Value = StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage)?.Name ?? "";
        // Stops a fill still running from an earlier refresh, so that two tweens do not pull at
        // the same bar.
        mStageImg.KillTweens();
        mStageImg.TweenFill(part, 0.3f);
        mStageTxt.Value = $"{GameFunction.GetPercent(part)}%";
        var isReady = GameFunction.IsBuildUpStage();
        mStageRedObj.SetActive(isReady);
        mStageLightObj.SetActive(isReady);
    }

    /// <summary>The steps of this stage that are done, and all of them: each level on deck, and the chapter.</summary>
    static (int Done, int Needed) GetCondition()
    {
        var (ships, player) = (StaticDataInterface.ShipData, UserModel.Instance);
        // At the highest stage, or without a row for it, one of one is reported, which fills the
        // bar to 100%.
        if (player.mShipStage >= ships.GetMaxStage() || ships.GetShipData(player.mShipStage) is not { } stage) return (1, 1);
        var levels = player.mShipBuildInfos.Values.Where(facility => facility.GetRow()?.BuildPageType == (int)BuildPageType.Deck).Sum(facility => facility.buildLevel);
        // The caps of the stage before count as already done, so progress starts near zero after
        // each promotion.
        var before = SumCaps(ships.GetShipData(player.mShipStage - 1));
        // With caps of 10 before and 16 now, 13 levels built and the chapter reached, done is 1 +
        // 13 - 10 = 4 and needed is 16 - 10 + 1 = 7, which is 57%.
        return ((player.mUnlockChapterID >= stage.UnlcokChapterID ? 1 : 0) + levels - before, SumCaps(stage) - before + 1);
    }

    /// <summary>
    /// Pairs each facility id with the cap at the same position, so both lists must keep the same
    /// order. Ids that do not belong to the deck page are left out, as they are in the sum of
    /// levels above.
    /// </summary>
    static int SumCaps(Static_ShipData_t? stage) => CellLists.Numbers(stage?.UnlockBuildIDs).Zip(CellLists.Numbers(stage?.BuildMaxLevels))
        .Where(cap => StaticDataInterface.ShipBuild.GetShipBuildData(cap.First, 1)?.BuildPageType == (int)BuildPageType.Deck).Sum(cap => cap.Second);
}
