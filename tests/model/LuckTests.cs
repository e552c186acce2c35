/*
 * Checks the rules behind random offers: hero draws, the goods and people at stops, the badge
 * shop, and the costs and price bands of trade. Chance is tamed by setting the player's counters
 * or by rewriting table rows until one outcome is left, or by drawing so often that both kinds
 * must show. The table rows changed here are read by GameFunction on its next call, so each change
 * comes before the call it is meant for.
 */
namespace Dragonship.Tests;

/// <summary>Draws, taverns and stops.</summary>
public sealed class LuckTests : IDisposable
{
    readonly TestPlayer game = new();

    static UserModel Player => TestPlayer.Data;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Heroes_come_as_written_then_as_promised_then_by_luck()
    {
        // Place 1 lies in the written list and fixes the hero. Place 1000 lies past its end, so
        // the promises and then luck decide.
        Player.mDrawCardListHeroIndex = 1;
        Assert.Equal((GoodsType.Hero, "botanist"), Draw());
        Player.mDrawCardListHeroIndex = 1000;
        var promised = StaticDataInterface.DrawCard.GetFloorDatas()[0];
        Player.mUnlockChapterID = 10;
        // One short of the promised number, so the very next draw must keep the promise. Drawing
        // here does not move the counter, which is why twenty in a row give the same quality.
        Player.mDrawCardHeroTimes[promised.Type] = promised.Floors - 1;
        for (var i = 0; i < 20; i++) Assert.Equal(promised.Type, StaticDataInterface.Hero.GetDataByTypeID(Draw().ID)!.Quality);
        Player.mDrawCardHeroTimes[promised.Type] = 0;
        // With the counter back at 0 nothing is due, and 200 draws have to show both kinds of
        // goods.
        Assert.Equal(2, Enumerable.Range(0, 200).Select(_ => Draw().Type).Distinct().Count());

        // The var pattern only gives the result a name, so that one call yields both type and ID.
        static (GoodsType Type, string ID) Draw() => GameFunction.GetDrawCardHeroID() is var good ? (good.type, good.ID) : default;
    }

    [Fact]
    public void A_paid_draw_always_gives_something()
    {
        Player.mDrawCardListHeroIndex = 1000;
        // Only quality 103 is promised, and it is due at once, but no hero of 103 is open. The
        // draw then goes to 104 and not to 101. With every hero locked it gives an item instead of
        // nothing.
        foreach (var row in StaticDataInterface.DrawCard.Rows) row.Floors = row.Type == 103 ? 1 : 0;
        foreach (var card in StaticDataInterface.HeroCard.Rows) card.UnlockChapter = card.HeroQuality is 104 or 101 ? 1 : 99;
        Assert.Equal(104, StaticDataInterface.Hero.GetDataByTypeID(GameFunction.GetDrawCardHeroID().ID)!.Quality);
        foreach (var card in StaticDataInterface.HeroCard.Rows) card.UnlockChapter = 99;
        Assert.Equal(GoodsType.Props, GameFunction.GetDrawCardHeroID().type);
    }

    [Theory]
    [InlineData(5, 3)]
    [InlineData(2, 2)]
    [InlineData(0, 0)]
    public void Stops_offer_three_different_things_or_what_there_is(int open, int offered)
    {
        // The first rows open in chapter 1, where a new player is, and the others far later. Five
        // open rows still give three offers, and two give two without repeating one to fill up.
        for (var i = 0; i < StaticDataInterface.HeroCard.Rows.Count; i++) StaticDataInterface.HeroCard.Rows[i].UnlockChapter = i < open ? 1 : 99;
        for (var i = 0; i < StaticDataInterface.Trade.Rows.Count; i++) StaticDataInterface.Trade.Rows[i].UnlockChapter = i < open ? 1 : 99;
        for (var i = 0; i < StaticDataInterface.Market.Rows.Count; i++) StaticDataInterface.Market.Rows[i].UnlockChapter = i < open ? 1 : 99;

        Assert.Equal(offered, GameFunction.GeneratePubInfo().DistinctBy(hero => hero.heroTypeID).Count());
        Assert.Equal(offered, GameFunction.GenerateMarketGoodsInfo().DistinctBy(good => good.marketGoodsID).Count());
        var trade = GameFunction.GenerateTradeInfo();
        Assert.Equal(offered, trade.buyGoods.DistinctBy(good => good.propsID).Count());
        // Selling is not bound to chapters: every row is listed, and an item on both lists has the
        // same price on each.
        Assert.Equal(StaticDataInterface.Trade.Rows.Count, trade.sellGoods.Count);
        Assert.All(trade.buyGoods, good => Assert.Equal(good.price, trade.sellGoods.Find(sold => sold.propsID == good.propsID)!.price));
    }

    [Fact]
    public void The_badge_shop_offers_owned_heroes_first_and_fills_up_from_its_pool()
    {
        var pool = StaticDataInterface.Configs.GetStringArrayDataById("HeroBadgePool");
        Assert.Equal<string?>(pool, GameFunction.GetHeroBadgeShopInfos());
        foreach (var card in StaticDataInterface.HeroCard.Rows) Player.AddMyHero(StaticDataInterface.Hero.GetDataByTypeID(card.HeroTypeID)!.ID);
        var offers = GameFunction.GetHeroBadgeShopInfos();
        Assert.True(offers.Count >= pool.Count);
        Assert.Equal(offers.Count, offers.Distinct().Count());
        Player.RefreshHeroBadgeShop();
        // The shop's places are numbered from 1 without a gap.
        Assert.Equal(Enumerable.Range(1, offers.Count), Player.mHeroBadgeShopInfos.Keys);

        // Cards of those who have all their stars would only become badges again.
        foreach (var hero in Player.mMyHeroInfos.Values.Where(hero => hero.heroID != "cook_1")) hero.heroID = hero.heroID.Replace("_1", "_5");
        // The pool must not fill up with finished heroes either, so the one cook still short of
        // stars is the whole offer.
        Player.RefreshHeroBadgeShop();
        Assert.Equal("cook_1", Assert.Single(Player.mHeroBadgeShopInfos.Values).heroID);
    }

    [Fact]
    public void A_settlement_pays_for_the_points_since_the_last_one()
    {
        var route = RunningManager.Instance.mSailRouteInfo;
        route.eventInfos =
        [
            new() { distance = 15 },
            new() { distance = 30, eventType = SailRouteEventType.Trade },
            new() { distance = 45, eventType = SailRouteEventType.Battle },
            new() { distance = 60, eventType = SailRouteEventType.Pub },
        ];
        route.eventIndex = 3;
        // Counting goes back from the current stop and ends at the Trade stop, whose own 30 is
        // left out: 60 + 45 = 105. The battle does not end the count. An index one past the last
        // stop gives the same sum.
        Assert.Equal(105, GameFunction.GetSailDistance());
        route.eventIndex = 4;
        Assert.Equal(105, GameFunction.GetSailDistance());

        var whole = GameFunction.GetRepairShipCost(100_000, 1);
        Player.mShipAttributes[AttributeType.Hp] = 0;
        // A whole hull costs nothing to repair, an empty one does.
        Assert.True(whole == 0 && GameFunction.GetRepairShipCost(100_000, 1) > 0);
        // With no base values and no attributes from buildings, the ship has no hull to mend, and
        // the cost must come out as 0.
        foreach (var row in StaticDataInterface.ShipAttribute.Rows) row.BaseValue = 0;
        foreach (var row in StaticDataInterface.ShipBuild.Rows) row.AttributeTypes = "";
        RunningManager.Instance.InitShipAttribute();
        Assert.Equal(0, GameFunction.GetRepairShipCost(100_000, 1));
    }

    [Theory]
    [InlineData(80, 0)]
    [InlineData(100, 1)]
    [InlineData(130, 2)]
    public void Prices_fall_into_bands(long price, int band)
    {
        // The limits are shares of the base price, here 80 and 120. A price of exactly 80 still
        // belongs to the lowest band.
        TestPlayer.Tune("TradePriceStage", "0.8;1.2");
        StaticDataInterface.Trade.Rows[0].BasePrice = 100;
        Assert.Equal(band, GameFunction.GetTradePriceStatus(StaticDataInterface.Trade.Rows[0].ID, price));
    }
}
