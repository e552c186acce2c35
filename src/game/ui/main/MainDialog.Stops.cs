namespace Dragonship.UI.Main;

// What happens when the ship reaches a point of its route.
public sealed partial class MainDialog
{
    // One dialog of a stop may make way for the next, so the buttons wait a little.
    const float StopDelay = 0.3f;

    SceneObject mGoOnSailButton, mOpenSailEventButton, mStopShade;
    float mStopTime;

    /// <summary>The ship has arrived, but the stop could not be opened yet.</summary>
    bool isStopDue;

    static BattleManager Sea => BattleManager.Instance;

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        mAutoSalvageImg.SetActive(UserModel.Instance.mIsAutoSalvage);
        if (!Sea.mIsSail) isStopDue = false; // after a fight the ship announces its stop anew
        if (isStopDue) OpenSailEvent(false);
        mStopShade.SetActive(Sea.MayBegin(Venture.Stop, false));
        var isShown = mStopTime > StopDelay;
        mStopTime = IsWaitingAtStop ? mStopTime + time : 0;
        if (mStopTime > StopDelay == isShown) return;
        ShowButton(mGoOnSailButton, !isShown);
        ShowButton(mOpenSailEventButton, !isShown);
    }

    // Whatever was closed or could not open: the player can always sail on.
    static bool IsWaitingAtStop => Sea.MayBegin(Venture.Stop, false) && !DialogManager.Instance.IsDialogExist();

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
        isStopDue = false;
        var route = RunningManager.Instance.mSailRouteInfo;
        if (!route.isArrived || route.eventInfos.ElementAtOrDefault(route.eventIndex) is not { } stop) return;
        if (StaticDataInterface.SailEvent.GetSailEvent(stop.sailEventID) is not { } row) return;
        isStopDue = !CanOpen(stop);
        if (isStopDue) return;
        var isUnasked = !isClick && DialogManager.Instance.IsDialogExist(); // he is busy there, perhaps where the stop has "sail on"
        if (row.DiscoverRewards != 1 || isClick || stop.isDiscovered) ShowEventDialog(stop, isUnasked);
        else
            Open(Constant.DiscoveryRewardDialog, new()
            {
                ["eventID"] = stop.sailEventID,
                ["eventInfo"] = stop,
                ["callBcak"] = (Action<SailRouteEventInfo>)(found => ShowEventDialog(found, isUnasked)),
            });
    }

    /// <summary>A stop waits while something else begins or is celebrated, such as a ten draw.</summary>
    static bool IsItsTurn => Sea.MayBegin(Venture.Stop, false) && !DialogManager.Instance.IsCelebrating();

    /// <summary>A stop with a scene of its own also waits until the player has closed his screens.</summary>
    static bool CanOpen(SailRouteEventInfo stop) =>
        IsItsTurn && (stop.eventType is not (SailRouteEventType.CatchAnimal or SailRouteEventType.CutGrass) || !DialogManager.Instance.IsDialogExist() && !PopComponent.GetInstance().IsOpen);

    public void ShowEventDialog(SailRouteEventInfo stop, bool isUnasked = false)
    {
        if (!IsItsTurn)
        {
            isStopDue = true;
            return;
        }
        switch (stop.eventType)
        {
            case var _ when stop.isPlayed: StopDialog.GoOnSail(); break;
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
            case SailRouteEventType.FoodField: Harvest(stop, GiftType.FoodField, PropChannelType.FoodField, isUnasked); break;
            case SailRouteEventType.DiamondField: Harvest(stop, GiftType.DiamondField, PropChannelType.DiamondField, isUnasked); break;
            case SailRouteEventType.WoodField: Harvest(stop, GiftType.WoodField, PropChannelType.WoodField, isUnasked); break;
            case SailRouteEventType.PuzzleSeaMap: Open(Constant.PuzzleDialog); break;
            case SailRouteEventType.RescueBoat: Open(Constant.LogisticsDialog); break;
            case SailRouteEventType.CatchAnimal: Sea.TryLeaveFor(Constant.CatchMiniGameScene, Venture.Stop); break;
            case SailRouteEventType.CutGrass: Sea.TryLeaveFor(Constant.SpiritPlantScene, Venture.Stop); break;
            case SailRouteEventType.ChapterFinish: Open(Constant.NewDiscoveriesDialog); break;
            case SailRouteEventType.Island or SailRouteEventType.BattleBoss: break; // they have nothing to open
            default: Log.Error($"Nothing opens at a stop of the kind {stop.eventType}"); break;
        }

        void Open(string dialog, Dictionary<string, object>? parameters = null)
        {
            DialogManager.Instance.CreateDialog(dialog, parameters, isUnasked: isUnasked);
            if (isUnasked) DialogManager.Instance.MakeWayFor(dialog);
        }
        void Challenge(ChallengeType type) => Open(Constant.ChallengeDialog, new() { ["levelInfo"] = stop.levelInfo!, ["challengeType"] = type });
    }

    static void Harvest(SailRouteEventInfo stop, GiftType gift, PropChannelType channel, bool isUnasked)
    {
        stop.isPlayed = true;
        var goods = new List<GoodsInfo>();
        foreach (var found in GameFunction.GenerateGiftGoodsInfo((int)gift)) goods.AddRange(ApiHelper.UpdateGoods(found, channel));
        GameFunction.OpenRewardDialog(goods, StopDialog.GoOnSail, isUnasked);
        if (isUnasked) DialogManager.Instance.MakeWayFor(Constant.ShowRewardPropsDialog);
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
