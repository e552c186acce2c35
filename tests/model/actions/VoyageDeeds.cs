/*
 * Checks what a ship can buy, sell and receive at the stops of its route, and how the route itself
 * moves. Most cases are deeds in a table: a helper puts one stop on the route of
 * RunningManager.Instance, the act calls the manager, and the text of answers, goods and state is
 * compared. Three further tests make their own Deed and look at where events are placed, what each
 * event carries, and how the ship arrives and leaves. They share the one manager, so the Deed is
 * made before the route is touched.
 */
using static Dragonship.Tests.Deed;

namespace Dragonship.Tests;

/// <summary>The route, and what is bought and given on the way.</summary>
public sealed class VoyageDeeds
{
    const string Salt = "trade_salt";

    /// <summary>
    /// Cargo is kept apart from the goods, so the text shows the gold and Cargo reads the load.
    /// Half the price is taken from the sum: 3 at 7 are 21, halved and rounded down to 10, where
    /// halving each piece would give 9. Selling 4 at 9 for twice the price brings 72. The tribe's
    /// argument multiplies the gifts by repeating entries, so 2 gives Gold+5 twice. A second visit
    /// to the tribe is refused with 10, while a buried box answers 0 again without goods.
    /// </summary>
    static readonly DeedTable deeds = new()
    {
        { "a hero from the tavern, once", deed => Pub(deed, voyage => Twice(() => voyage.BuySailRoutePubHero("cook", deed.Answer))), "hero_get; REFRESH_SHIP_INFO; CHANGE_SHIP_CREW; HeroAllStarCount; 0 cook_1; 不能重复购买; 10; Gold-180" },
        { "no such hero in the tavern", deed => Pub(deed, voyage => voyage.BuySailRoutePubHero("gunner", deed.Answer)), "不存在的酒馆英雄; 10" },
        { "a hero is too dear", deed => Pub(deed, voyage => Poor(deed, () => voyage.BuySailRoutePubHero("cook", deed.Answer))), "金币不足; 10; Gold-1000" },
        { "other heroes, once", deed => Pub(deed, voyage => Twice(() => voyage.RefreshSailRoutePubInfo(deed.Answer))), "0; 刷新次数已达上限; 10" },
        { "no tavern here", deed => At(deed, new(), voyage => voyage.RefreshSailRoutePubInfo(deed.Answer)), "当前不在酒馆事件; 10" },

        { "cargo", deed => Trade(deed, voyage => voyage.BuySailRouteTrade(Salt, 3, false, deed.Answer)), "0 trade_salt+3; Gold-21 = 3", Cargo },
        { "cargo at half the price", deed => Trade(deed, voyage => voyage.BuySailRouteTrade(Salt, 3, true, deed.Answer)), "0 trade_salt+3; Gold-10 = 3", Cargo },
        { "the ship is full", deed => Trade(deed, voyage => voyage.BuySailRouteTrade(Salt, 7, false, deed.Answer), other: 4), "购入数量过多; 10 = 0", Cargo },
        { "no end of cargo", deed => Trade(deed, voyage => voyage.BuySailRouteTrade(Salt, long.MaxValue, false, deed.Answer)), "购入数量过多; 10 = 0", Cargo },
        { "no cargo at all", deed => Trade(deed, voyage => voyage.BuySailRouteTrade(Salt, -1, false, deed.Answer)), "请选择购入数量; 10 = 0", Cargo },
        { "cargo is too dear", deed => Trade(deed, voyage => Poor(deed, () => voyage.BuySailRouteTrade(Salt, 3, false, deed.Answer))), "金币不足; 10; Gold-1000 = 0", Cargo },
        { "cargo that is not sold here", deed => Trade(deed, voyage => voyage.BuySailRouteTrade("trade_tea", 1, false, deed.Answer)), "不存在购入物品; 10" },
        { "cargo is sold", deed => Trade(deed, voyage => voyage.SellSailRouteTrade(Salt, 3, false, deed.Answer), 4), "0 Gold+27; SellXGoodsCount; Gold+27 = 1", Cargo },
        { "cargo is sold at twice the price", deed => Trade(deed, voyage => voyage.SellSailRouteTrade(Salt, 4, true, deed.Answer), 4), "0 Gold+72; SellXGoodsCount; Gold+72 = 0", Cargo },
        { "more than there is", deed => Trade(deed, voyage => voyage.SellSailRouteTrade(Salt, 5, false, deed.Answer), 4), "没有足够数量出售; 10 = 4", Cargo },
        { "less than nothing", deed => Trade(deed, voyage => voyage.SellSailRouteTrade(Salt, -5, false, deed.Answer), 4), "请选择出售数量; 10 = 4", Cargo },
        { "cargo that nobody wants stays on board", deed => At(deed, new(), voyage => voyage.SellSailRouteTrade(Salt, 1, false, deed.Answer), 4), "此处不收购该货物; 10 = 4", Cargo },

        { "the black market, once", deed => Market(deed, voyage => Twice(() => voyage.BuySailRouteMarketGoods("m01", deed.Answer))), "0 SeaMap+2; 不能重复购买; 10; Diamond-30 SeaMap+2" },
        { "the black market lacks it", deed => Market(deed, voyage => voyage.BuySailRouteMarketGoods("m02", deed.Answer)), "不存在购入物品; 10" },
        { "the black market forgot what it is", deed => Market(deed, voyage => voyage.BuySailRouteMarketGoods("none", deed.Answer)), "不存在购入物品none; 10" },
        { "the black market is too dear", deed => Market(deed, voyage => Poor(deed, () => voyage.BuySailRouteMarketGoods("m01", deed.Answer), "Diamond")), "钻石不足; 10; Diamond-1000" },
        { "other offers, once", deed => Market(deed, voyage => Twice(() => voyage.RefreshSailRouteMarketInfo(deed.Answer))), "0; 刷新次数已达上限; 10" },
        { "no market here", deed => At(deed, new(), voyage => voyage.RefreshSailRouteMarketInfo(deed.Answer)), "当前不在黑市事件; 10" },

        { "gifts of a tribe, once", deed => At(deed, new() { tribeInfo = new() { rewardInfos = Gifts() } }, voyage => Twice(() => voyage.BuySailRouteTriber(2, deed.Answer))), "0 Gold+5,Gold+5,Wood+6,Wood+6; 奖励已领取; 10; Gold+10 Wood+12" },
        { "no tribe here", deed => At(deed, new(), voyage => voyage.BuySailRouteTriber(1, deed.Answer)), "当前不在友善部落事件; 10" },
        { "an offering", deed => Altar(deed, false), "0 Gold+5; Gold+5 Wood-8 = (1, 0)", Offerings, Rows },
        { "an altar likes videos", deed => Altar(deed, true), "0 Gold+15; Gold+15 = (0, 1)", Offerings, Rows },
        { "equal collectibles from an altar stay apart", AltarOfTurtles, "get_collection; get_collection; get_collection; 2 2 2", null, Rows },
        { "an offering is too dear", deed => Poor(deed, () => Altar(deed, false), "Wood"), "木材不足; 10; Wood-1000 = (0, 0)", Offerings, Rows },
        { "no altar here", deed => At(deed, new(), voyage => voyage.BuySailRouteAltar(true, deed.Answer)), "当前不在祭坛事件; 10" },
        { "a buried box, once", deed => At(deed, new() { boxIslandInfo = new() { rewardInfos = Gifts() } }, voyage => Twice(() => voyage.ReceiveBoxIslandReward(deed.Answer))), "0 Gold+5,Wood+6; 0; Gold+5 Wood+6" },
        { "no box here", deed => At(deed, new(), voyage => voyage.ReceiveBoxIslandReward(deed.Answer)), "当前不在宝箱岛事件; 10" },
    };

    public static TheoryData<string> Names => deeds.Names;

    [Theory]
    [MemberData(nameof(Names))]
    public void Is_done_or_refused_as_told(string name) => deeds.Check(name);

    /// <summary>
    /// The distances fit steps of 15: what was sailed, rounded down to a step, plus 45. So 44.2
    /// becomes 30 and the event lies at 75, and an event is always more than 30 ahead.
    /// </summary>
    [Theory]
    [InlineData(0, 45)]
    [InlineData(10, 45)]
    [InlineData(15, 60)]
    [InlineData(44.2f, 75)]
    public void Events_lie_well_ahead(float sailed, float distance)
    {
        using var deed = new Deed();
        // Must be set before the event is added, because the place is worked out from it at that
        // moment.
        RunningManager.Instance.mSailRouteInfo.distance = sailed;
        RunningManager.Instance.AddSailRoutEvent(3);
        // There is no event with this ID. It must add no point and raise nothing, or the single
        // point and the single FIND_EVENTLAND below would not hold.
        RunningManager.Instance.AddSailRoutEvent(-5);
        Assert.Equal(distance, Assert.Single(RunningManager.Instance.mSailRouteInfo.eventInfos).distance);
        Assert.Equal("FIND_EVENTLAND", deed.End());
    }

    /// <summary>
    /// Adds one event for each row of the game's own data, unchanged, so a row whose rewards,
    /// heroes or level can't be resolved is found here.
    /// </summary>
    [Fact]
    public void Every_event_has_what_it_needs()
    {
        using var deed = new Deed();
        var voyage = RunningManager.Instance;
        foreach (var row in StaticDataInterface.SailEvent.Rows) voyage.AddSailRoutEvent(row.EventID);
        // Each kind is checked by the details that belong to it, and missing details fail as well.
        // Kinds without an arm pass unchecked, so a new kind with details needs its own arm. The
        // last argument names the kind that failed.
        Assert.All(voyage.mSailRouteInfo.eventInfos, point => Assert.True(point.eventType switch
        {
            SailRouteEventType.Battle or SailRouteEventType.EliteBattle => StaticDataInterface.Level.GetChapter(point.levelInfo!.levelID) != null,
            SailRouteEventType.Pub => point.pubInfo!.heroInfos.Count == 3,
            SailRouteEventType.Trade => point.tradeInfo!.buyGoods.Count == 3,
            SailRouteEventType.Market => point.marketInfo!.marketGoodsInfos.Count == 3,
            SailRouteEventType.Tribe => point.tribeInfo!.rewardInfos.Count > 0,
            SailRouteEventType.Altar => point.altarInfo!.costPropsCount > 0,
            SailRouteEventType.BoxIsland => point.boxIslandInfo!.rewardInfos.Count > 0,
            SailRouteEventType.FoodField => point.foodFieldInfo!.rewardInfos.Count > 0,
            SailRouteEventType.DiamondField => point.diamondFieldInfo!.rewardInfos.Count > 0,
            SailRouteEventType.WoodField => point.woodFieldInfo!.rewardInfos.Count > 0,
            _ => true,
        }, $"{point.eventType}"));
    }

    [Fact]
    public void The_ship_sails_to_a_point_stands_there_and_sails_on()
    {
        // Each unit sailed in chapter 1 now counts as 2 of exploration, which gives the sums
        // below: 44 makes 88.
        using var deed = new Deed(() => StaticDataInterface.Chapter.GetChapter(1)!.AddProgress = 2);
        // The route is fetched once and read after each step, so the test also relies on the
        // manager changing this object and not replacing it.
        var (voyage, route) = (RunningManager.Instance, RunningManager.Instance.mSailRouteInfo);
        voyage.AddSailRoutEvent(3);
        voyage.UpdteSailRouteDistance(44);
        // The event lies at 45 and the ship is at 44, so ending it now must change nothing: the
        // index stays 0.
        voyage.EndSailRouteEvent(deed.Answer);
        Assert.Equal((0, false, 88), (route.eventIndex, route.isArrived, deed.Player.mSailExplore));
        voyage.UpdteSailRouteDistance(2);
        // The step before brought the ship to 46, past the event, and it has arrived. While it
        // stands there, these 30 add neither distance nor exploration.
        voyage.UpdteSailRouteDistance(30);
        Assert.Equal((0, true, 46, 92), (route.eventIndex, route.isArrived, route.distance, deed.Player.mSailExplore));
        // Now that the ship has arrived, the same call moves on to the next index and lets it sail
        // again.
        voyage.EndSailRouteEvent(deed.Answer);
        voyage.UpdteSailRouteDistance(10);
        // Ten more units would bring the exploration from 92 to 112; it stops at 100.
        Assert.Equal((1, false, 56, 100), (route.eventIndex, route.isArrived, route.distance, deed.Player.mSailExplore));
    }

    static void Rows()
    {
        // A video triples an offering's gift, so 5 gold become 15. All gift rows are made alike,
        // and whichever one the altar picks gives the same result.
        TestPlayer.Tune("SailEventAltarAdsMultiple", 3);
        foreach (var row in StaticDataInterface.Gift.Rows) (row.RewardTypes, row.RewardIDs, row.RewardCounts) = ("1", "Gold", "5");
    }

    /// <summary>
    /// Makes a new list on each call, so no stop shares its gifts with another.
    /// </summary>
    static List<GoodsInfo> Gifts() => [new(GoodsType.Props, "Gold", 5), new(GoodsType.Props, "Wood", 6)];

    /// <summary>
    /// Empties one kind of goods before the act. Inside At or Trade it runs after the stop is set
    /// up, right before the purchase.
    /// </summary>
    static void Poor(Deed deed, Action act, string propsID = "Gold")
    {
        deed.Player.mProps[propsID] = 0;
        act();
    }

    /// <summary>
    /// Reads 0 when the player has no entry for salt, so an empty hold and a sold-out one look the
    /// same.
    /// </summary>
    static object Cargo(UserModel player) => player.mDealGoodsIDs.GetValueOrDefault(Salt);

    /// <summary>
    /// Puts the ship at a stop without sailing: the route starts at index 0, and the point becomes
    /// its first. The kind of stop follows from the details that are filled in, as the event type
    /// is not set here; a bare point has none and gets the "not here" refusals.
    /// </summary>
    static void At(Deed deed, SailRouteEventInfo point, Action<RunningManager> act, long salt = 0)
    {
        if (salt > 0) deed.Player.mDealGoodsIDs[Salt] = salt;
        RunningManager.Instance.mSailRouteInfo.eventInfos.Add(point);
        act(RunningManager.Instance);
    }

    /// <summary>
    /// A tavern with cook alone, at 180 gold, so that gunner is a hero it doesn't offer.
    /// </summary>
    static void Pub(Deed deed, Action<RunningManager> act) =>
        At(deed, new() { pubInfo = new() { heroInfos = [new() { heroTypeID = "cook", costPropsID = "Gold", costPropsCount = 180 }] } }, act);

    // A ship for ten, and a stop that sells salt for 7 and pays 9.
    static void Trade(Deed deed, Action<RunningManager> act, long salt = 0, long other = 0)
    {
        // Other cargo takes room too: 4 of tea and 7 of salt make 11, one more than the ship
        // holds.
        if (other > 0) deed.Player.mDealGoodsIDs["trade_tea"] = other;
        // The attribute type is the attribute times 100 plus a running number. Only the first
        // capacity row gets 10 and the others 0, so that their sum is 10.
        foreach (var row in StaticDataInterface.ShipAttribute.Rows)
            if (row.AttributeType / 100 == (int)AttributeType.ShipCapacity) row.BaseValue = row.AttributeType % 100 == 1 ? 10 : 0;
        // Has to follow the change of the rows, as it works the ship's capacity out from them.
        RunningManager.Instance.InitShipAttribute();
        At(deed, new() { tradeInfo = new() { buyGoods = [new() { propsID = Salt, price = 7 }], sellGoods = [new() { propsID = Salt, price = 9 }] } }, act, salt);
    }

    /// <summary>
    /// Offers two things: m01, whose row is set to 2 SeaMap for 30 diamonds, and "none", which
    /// stands on the stop but has no row. The latter's refusal names the ID; m02 is not offered,
    /// and its refusal names nothing.
    /// </summary>
    static void Market(Deed deed, Action<RunningManager> act)
    {
        var row = StaticDataInterface.Market.GetMarket("m01")!;
        (row.RewardType, row.RewardID, row.RewardCount, row.CostID, row.CostCount) = (1, "SeaMap", 2, "Diamond", 30);
        At(deed, new() { marketInfo = new() { marketGoodsInfos = [new() { marketGoodsID = "m01" }, new() { marketGoodsID = "none" }] } }, act);
    }

    /// <summary>
    /// Reads the route and not the player, since the altar counts its own visits: paid ones first,
    /// videos second. Index 0 is the point that At added.
    /// </summary>
    static object Offerings(UserModel player) => RunningManager.Instance.mSailRouteInfo.eventInfos[0].altarInfo is var altar ? (altar!.buyTimes, altar.adsTimes) : default;

    /// <summary>
    /// Sets the gift rows again after Rows has run. Gifts of this type are not summed into one
    /// entry as gold is: the triple gift comes as three entries of 2, each with its own event.
    /// </summary>
    static void AltarOfTurtles(Deed deed)
    {
        foreach (var row in StaticDataInterface.Gift.Rows) (row.RewardTypes, row.RewardIDs, row.RewardCounts) = ("5", "animal_turtle", "2");
        At(deed, new() { altarInfo = new() }, voyage => voyage.BuySailRouteAltar(true, (_, goods) => deed.Answer(string.Join(" ", goods.Select(good => good.count)))));
    }

    /// <summary>
    /// An offering costs 8 wood; with a video nothing is paid and the gift is tripled.
    /// </summary>
    static void Altar(Deed deed, bool isAd) =>
        At(deed, new() { altarInfo = new() { costPropsID = "Wood", costPropsCount = 8 } }, voyage => voyage.BuySailRouteAltar(isAd, deed.Answer));
}
