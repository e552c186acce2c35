namespace Dragonship.UI.Main;

// What happens when the ship reaches a point of its route.
public sealed partial class MainDialog
{
    // One dialog of a stop may make way for the next, so the buttons wait a little.
    const float StopDelay = 0.3f;

    SceneObject mGoOnSailButton, mOpenSailEventButton;
    float mStopTime;

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        mAutoSalvageImg.SetActive(UserModel.Instance.mIsAutoSalvage);
        var isShown = mStopTime > StopDelay;
        mStopTime = IsWaitingAtStop ? mStopTime + time : 0;
        if (mStopTime > StopDelay == isShown) return;
        ShowButton(mGoOnSailButton, !isShown);
        ShowButton(mOpenSailEventButton, !isShown);
    }

    // Whatever was closed or could not open: the player can always sail on.
    static bool IsWaitingAtStop => RunningManager.Instance.mSailRouteInfo.isArrived && BattleManager.Instance is { mIsSail: true, mIsSalvage: false } && !DialogManager.Instance.IsDialogExist();

    public void UpdateSailEventRoot(bool isOpen)
    {
        ShowButton(mGoOnSailButton, isOpen);
        ShowButton(mOpenSailEventButton, false);
    }

    static void ShowButton(SceneObject button, bool isShown)
    {
        if (isShown && !button.ActiveSelf)
        {
            button.LocalScale = new(0.4f);
            button.TweenScale(1, 0.25f).With(Ease.OutBack);
        }
        button.SetActive(isShown);
    }

    /// <summary>Opens what waits at the stop. The first time, a discovery is celebrated before that.</summary>
    public void OpenSailEvent(bool isClick)
    {
        var route = RunningManager.Instance.mSailRouteInfo;
        if (!route.isArrived || route.eventInfos.ElementAtOrDefault(route.eventIndex) is not { } stop) return;
        if (StaticDataInterface.SailEvent.GetSailEvent(stop.sailEventID) is not { } row) return;
        if (row.DiscoverRewards != 1 || isClick || stop.isDiscovered) ShowEventDialog(stop);
        else Open(Constant.DiscoveryRewardDialog, new() { ["eventID"] = stop.sailEventID, ["eventInfo"] = stop, ["callBcak"] = (Action<SailRouteEventInfo>)ShowEventDialog });
    }

    /// <summary>Islands and lone bosses have nothing to open.</summary>
    public void ShowEventDialog(SailRouteEventInfo stop)
    {
        switch (stop.eventType)
        {
            case SailRouteEventType.Battle: Challenge(ChallengeType.NormalChallenge); break;
            case SailRouteEventType.EliteBattle: Challenge(ChallengeType.EliteChallenge); break;
            case SailRouteEventType.Pub: Open(Constant.PubDialog); break;
            case SailRouteEventType.Trade: Open(Constant.TradeDialog); break;
            case SailRouteEventType.Market: Open(Constant.MarketDialog); break;
            case SailRouteEventType.Tribe: Open(Constant.TribeDialog); break;
            case SailRouteEventType.Altar: Open(Constant.AltarDialog); break;
            case SailRouteEventType.BoxIsland: Open(Constant.BoxInTheGroundDialog); break;
            case SailRouteEventType.ReceiveSalvageReward: Open(Constant.VoyageSettlementDialog); break;
            case SailRouteEventType.DriftingGroup: Open(Constant.SailEventEntryDialog, new() { ["eventID"] = stop.sailEventID }); break;
            case SailRouteEventType.SanXianGuiDong: Open(Constant.SanYuanGuiDongDialog); break;
            case SailRouteEventType.HuangJinKuangGong: Open(Constant.HuangJinKuangGongDialog); break;
            case SailRouteEventType.FoodField: Harvest(GiftType.FoodField, PropChannelType.FoodField); break;
            case SailRouteEventType.DiamondField: Harvest(GiftType.DiamondField, PropChannelType.DiamondField); break;
            case SailRouteEventType.WoodField: Harvest(GiftType.WoodField, PropChannelType.WoodField); break;
            case SailRouteEventType.PuzzleSeaMap: Open(Constant.PuzzleDialog); break;
            case SailRouteEventType.RescueBoat: Open(Constant.LogisticsDialog); break;
            case SailRouteEventType.CatchAnimal: SceneHelper.Instance.LoadSceneAsync(Constant.CatchMiniGameScene); break;
            case SailRouteEventType.CutGrass: SceneHelper.Instance.LoadSceneAsync(Constant.SpiritPlantScene); break;
            case SailRouteEventType.ChapterFinish: Open(Constant.NewDiscoveriesDialog); break;
        }

        void Challenge(ChallengeType type) => Open(Constant.ChallengeDialog, new() { ["levelInfo"] = stop.levelInfo!, ["challengeType"] = type });
    }

    static void Harvest(GiftType gift, PropChannelType channel)
    {
        var goods = new List<GoodsInfo>();
        foreach (var found in GameFunction.GenerateGiftGoodsInfo((int)gift)) goods.AddRange(ApiHelper.UpdateGoods(found, channel));
        GameFunction.OpenRewardDialog(goods, StopDialog.GoOnSail);
    }

    /// <summary>After the last fight of a chapter its end lies on the route, once, also when the player comes back to it.</summary>
    void EndChapter()
    {
        if (UserModel.Instance.mChapterState != ChapterState.WaitEnd)
        {
            Outside.TriggerCommand?.Invoke(GuideCommand.ChapterFinish);
            return;
        }
        PlaceChapterEnd();
    }

    /// <summary>The ship sails to the end of the sea, and nothing but the sea is to be seen.</summary>
    public static void PlaceChapterEnd()
    {
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_HIDE_MAIN_DIALOG);
        var route = RunningManager.Instance.mSailRouteInfo;
        if (!route.eventInfos.Skip(route.eventIndex).Any(stop => stop.eventType == SailRouteEventType.ChapterFinish))
            RunningManager.Instance.AddSailRoutEvent((int)SailRouteEventType.ChapterFinish);
    }
}
