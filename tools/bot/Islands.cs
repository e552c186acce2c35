/*
 * Carries the ship to a stop and plays out what happens there. Explore picks a stop from what the
 * compass shows, GoTo sails to it, and Land gives the finds, lets Visit act by the kind of stop,
 * and puts to sea again. Captain may also call GoTo for the end of a chapter, or Land when the
 * ship already lies at a stop. Game time runs on during the visits, and the logbook books the
 * gains under the kind of stop.
 */
namespace Dragonship.Bot;

/// <summary>What a player does at the stops of the route, how long it takes him and what he gets.</summary>
sealed class Islands(Logbook log)
{
    /// <summary>
    /// Both are seconds of game time: the first passes at each visit and after each round of
    /// selling for a task, the second limits the wait for an arrival.
    /// </summary>
    const double Reading = 8, MostSeconds = 60;

    static UserModel Player => UserModel.Instance;
    static RunningManager Running => RunningManager.Instance;

    /// <summary>Looks out, sails to the stop that promises most, and leaves it again.</summary>
    public void Explore()
    {
        // Filled by the callback; if that brings nothing, the list stays empty and the trip ends
        // without a stop.
        List<int> seen = [];
        ApiHelper.StartShipCompass((_, events) => seen = events);
        Hands.Work(3);
        // Ids without a row in the table of sail events are dropped before the choice.
        var choices = seen.Where(id => StaticDataInterface.SailEvent.GetSailEvent(id) != null).ToList();
        if (choices.Count == 0) return;
        var chosen = Choose(choices);
        GameFunction.ExecTaskEvent(TaskType.UsingXCompasses, 1, "-1"); // the screen's part when an island is tapped
        GoTo(chosen);
    }

    public void GoTo(int id)
    {
        Running.AddSailRoutEvent(id);
        // Looks every tenth of a second whether the ship has arrived. After a minute it gives up
        // with an error in the log, and nothing is landed on.
        for (var end = World.Time + MostSeconds; !IsThere && World.Time < end;) World.Run(0.1);
        if (IsThere) Land();
        else Log.Error($"The ship never came to stop {id}");
    }

    /// <summary>The ship lies at a stop.</summary>
    public static bool IsThere => Running.mSailRouteInfo.isArrived;

    public void Land()
    {
        var stop = Running.mSailRouteInfo.eventInfos[Running.mSailRouteInfo.eventIndex];
        // Closes the account of the voyage before the stop gives anything, so that the gains below
        // are booked under the stop's own kind.
        log.Earned("sea");
        if (GameFunction.GetExplorReward(stop.sailEventID) is { } found) ApiHelper.UpdateGoods(found, PropChannelType.None);
        Visit(stop);
        log.Earned(stop.eventType.ToString());
        // The visit may have ended the stop already, so it is ended here only if the ship still
        // lies there.
        if (IsThere) Running.EndSailRouteEvent(null);
        Voyage.Sea.SailStart();
    }

    // What the running task asks for comes first, then a full hold, then what is new; everything else is as good as any other.
    int Choose(List<int> seen)
    {
        // Without a main task the type is null and the last case decides: with 4 or more kinds of
        // salvaged goods the ship wants to unload, with 3 it has no wish.
        var wanted = (TaskType?)Captain.MainTask?.TaskType switch
        {
            TaskType.SellXGoodsCount => SailRouteEventType.Trade,
            TaskType.HeroStarUpOnce or TaskType.HeroAllStarCount or TaskType.HeroStarCount => SailRouteEventType.Pub,
            _ => Player.mSalvageGoodsIDs.Count > 3 ? SailRouteEventType.ReceiveSalvageReward : SailRouteEventType.None,
        };
        if (seen.Contains((int)wanted)) return (int)wanted;
        // Kinds of stop not yet in the logbook are preferred; when all are known, chance picks
        // among everything seen.
        var unknown = seen.Where(id => !log.HasSeen((SailRouteEventType)id)).ToList();
        return RandomHelper.RandomItem(unknown.Count > 0 ? unknown : seen);
    }

    void Visit(SailRouteEventInfo stop)
    {
        log.Say($"stop: {StaticDataInterface.SailEvent.GetSailEvent(stop.sailEventID)?.EventName}");
        log.Saw(stop.eventType);
        World.Run(Reading);
        switch (stop.eventType)
        {
            case SailRouteEventType.Battle or SailRouteEventType.EliteBattle: Challenge(stop.levelInfo!.levelID); break;
            case SailRouteEventType.Pub: Hire(stop.pubInfo!); break;
            case SailRouteEventType.Trade: Trade(stop.tradeInfo!); break;
            case SailRouteEventType.Market: BuyAtMarket(stop.marketInfo!); break;
            case SailRouteEventType.Tribe: Running.BuySailRouteTriber(1, null); break;
            // A price of 10 needs at least 31 in the purse. An altar that is too dear falls
            // through to the default, where it costs no further time and brings nothing.
            case SailRouteEventType.Altar when Wish.Have(stop.altarInfo!.costPropsID) > 3 * stop.altarInfo.costPropsCount: Running.BuySailRouteAltar(false, null); break;
            case SailRouteEventType.BoxIsland: Running.ReceiveBoxIslandReward(null); break;
            case SailRouteEventType.ReceiveSalvageReward: ApiHelper.ReceiveSalvageGoods(null); break;
            case SailRouteEventType.DriftingGroup: FishWreck(); break;
            case SailRouteEventType.FoodField: Gather(GiftType.FoodField); break;
            case SailRouteEventType.DiamondField: Gather(GiftType.DiamondField); break;
            case SailRouteEventType.WoodField: Gather(GiftType.WoodField); break;
            case SailRouteEventType.SanXianGuiDong: FollowCup(); break;
            case SailRouteEventType.ChapterFinish: ApiHelper.EndBattleState(null); break;
            default: PlaySmallGame(stop.eventType); break;
        }
    }

    void Challenge(int level)
    {
        BattleChapterData? data = null;
        ApiHelper.StartBattleChallage(level, (_, fight) => data = fight);
        // The fight is run only if the callback handed over its data by the time the call returns.
        if (data != null) log.Fought(Fight.Run(data));
    }

    static void Hire(PubInfo pub)
    {
        foreach (var offer in pub.heroInfos)
            if (Wish.Have(offer.costPropsID) >= 1.5 * offer.costPropsCount)
            {
                Running.BuySailRoutePubHero(offer.heroTypeID, null);
                Quartermaster.SendCrew();
                return;
            }
    }

    /// <summary>Sells what is asked for, and loads what is cheap for a part of the purse.</summary>
    static void Trade(TradeInfo trade)
    {
        // Goes through a copy, since selling changes the goods on board. Unless a task asks for
        // sales, goods go only at their base price or above; what the stop does not buy has no
        // price, compares as false and stays on board.
        foreach (var (id, count) in Player.mDealGoodsIDs.ToArray())
            if (Captain.MainTask?.TaskType == (int)TaskType.SellXGoodsCount || trade.sellGoods.Find(good => good.propsID == id)?.price >= StaticDataInterface.Trade.GetTrade(id)?.BasePrice)
                Running.SellSailRouteTrade(id, count, false, null);
        // The cheapest offer lets the same coins move the most goods.
        SellForTask(trade.buyGoods.MinBy(offer => offer.price)!);
        foreach (var offer in trade.buyGoods)
        {
            // The purse is read again for each offer. With 1000 coins and a price of 7, a quarter
            // buys 250 / 7 = 35, if the hold has room.
            var count = GetMostToLoad(offer, Wish.Have(Constant.Gold_ID) / 4);
            if (count > 0 && offer.price < 0.9 * StaticDataInterface.Trade.GetTrade(offer.propsID)?.BasePrice) Running.BuySailRouteTrade(offer.propsID, count, false, null);
        }
    }

    /// <summary>A stop buys back what it sells, so a task for selling costs nothing but taps.</summary>
    static void SellForTask(TradeGoodsInfo offer)
    {
        // Task and progress are read anew each round. With 12 still to sell and room for 5, the
        // rounds are 5, 5 and 2; then the task is no longer pending and the loop ends.
        while (Captain.MainTask is { TaskType: (int)TaskType.SellXGoodsCount } task && Player.mMainTaskStatus == TaskStatus.Pending)
        {
            var count = Math.Min(task.CompleteNumber - Player.mMainTaskTimes, GetMostToLoad(offer, Wish.Have(Constant.Gold_ID)));
            // A full hold or an empty purse would otherwise keep the loop going without progress.
            if (count < 1) return;
            Running.BuySailRouteTrade(offer.propsID, count, false, null);
            Running.SellSailRouteTrade(offer.propsID, count, false, null);
            World.Run(Reading);
        }
    }

    /// <summary>
    /// Room in the hold or coins, whichever runs out first, in whole pieces. A price of 0 counts as
    /// 1 to avoid a division by zero. The result can be 0 or less, so callers test it before they
    /// buy.
    /// </summary>
    static long GetMostToLoad(TradeGoodsInfo offer, long coins) => Math.Min(GameFunction.GetMaxCapacity() - GameFunction.GetCurCapacity(), coins / Math.Max(1, offer.price));

    static void BuyAtMarket(MarketInfo market)
    {
        // Buys one thing at most, the first whose cost is covered three times over: a cost of 50
        // needs 150.
        foreach (var offer in market.marketGoodsInfos)
            if (StaticDataInterface.Market.GetMarket(offer.marketGoodsID) is { } row && Wish.Have(row.CostID) >= 3 * row.CostCount)
            {
                Running.BuySailRouteMarketGoods(offer.marketGoodsID, null);
                return;
            }
    }

    static void FishWreck()
    {
        Voyage.Sea.StartSalvage();
        // Ends as soon as the salvage is over, or after a minute; the dialog it may have left open
        // is then closed.
        Hands.Work(60, () => !Voyage.Sea.mIsSalvage);
        DialogManager.Instance.DestroyDialog(Constant.SalvageClearDialog);
    }

    static void Gather(GiftType gift)
    {
        foreach (var found in GameFunction.GenerateGiftGoodsInfo((int)gift)) ApiHelper.UpdateGoods(found, PropChannelType.None);
    }

    /// <summary>An attentive player finds the cup two times in three.</summary>
    static void FollowCup()
    {
        World.Run(25);
        ApiHelper.StartPlaySanXianGuiDong(false, false, (_, game) =>
        {
            // Entries of the list may be null; the first that is not is taken as the prize.
            var cup = game.goodsList.Find(goods => goods != null);
            if (RandomHelper.RandomRange(0, 3) < 2) ApiHelper.UpdateGoods(cup, PropChannelType.None);
        });
    }

    /// <summary>The small games cannot be played without eyes: this is what a middling player brings home from them.</summary>
    static void PlaySmallGame(SailRouteEventType game)
    {
        // Seconds spent and goods won for each game. A kind of stop that is not listed takes no
        // time and brings nothing.
        var (seconds, goods) = game switch
        {
            SailRouteEventType.HuangJinKuangGong => (60, "Gold01 20,Wood01 7,Food01 4,Diamond 4,TechnologyPoint01 2,box_curio_1 1"),
            SailRouteEventType.PuzzleSeaMap => (80, "SeaMap 2,Gold01 10,Diamond 5"),
            SailRouteEventType.RescueBoat => (60, "Gold01 9,Wood01 9,Food01 9,Diamond01 4"),
            SailRouteEventType.CatchAnimal => (75, "Food01 34,box_animal_1 1"),
            SailRouteEventType.CutGrass => (65, "Wood01 36,box_plant_1 1"),
            _ => (0, ""),
        };
        World.Run(seconds);
        // Each piece is an id, a space and a count, such as Gold01 20. Empty pieces are dropped
        // because they would have no count to parse.
        foreach (var good in goods.Split(',', StringSplitOptions.RemoveEmptyEntries))
            ApiHelper.UpdateProps(good.Split(' ')[0], long.Parse(good.Split(' ')[1]), PropChannelType.None);
    }
}
