/*
 * Generates the offers at the stops of a route and works out what sailing earns and costs. The
 * generators for taverns, markets and trade draw from what the unlocked chapter or the player has
 * open, and return new objects without storing them. Income and repair both scale a distance by
 * the chapter's ratio; GetSailDistance can supply the distance for a settlement. The remaining
 * methods read the cargo and the position on the route.
 */
namespace Dragonship.Model;

// The economy of the route: taverns, markets, gifts, income and cargo.
public static partial class GameFunction
{
    const int Offers = 3;

    static Static_Chapter_t? GetMyChapter() => StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID);

    /// <summary>Three heroes for hire, or as many as there are.</summary>
    public static List<PubHeroInfo> GeneratePubInfo()
    {
        var heroes = RandomHelper.RandomSortList(GetOpenHeroCards()).Take(Offers)
            .Select(card => new PubHeroInfo { heroTypeID = card.HeroTypeID, costPropsID = card.CostPropsID, costPropsCount = card.CostPropsCount }).ToList();
        // Only the hero type is replaced, while the cost stays that of the drawn card. TakeGMHero
        // is not called when there is no offer to overwrite.
        if (heroes.Count > 0 && TakeGMHero() is { } chosen) heroes[0].heroTypeID = chosen;
        return heroes;
    }

    /// <summary>A trading stop: it sells three goods, and it buys every good of the world.</summary>
    public static TradeInfo GenerateTradeInfo()
    {
        var trade = new TradeInfo();
        var open = StaticDataInterface.Trade.GetUnlockTrade(UserModel.Instance.mUnlockChapterID);
        while (trade.buyGoods.Count < Offers && open.Count > 0)
        {
            var row = RandomHelper.RandomItemByWeights(open, open.ConvertAll(good => good.Weight))!;
            // Taking the drawn row out keeps the offers distinct and ends the loop when fewer than
            // three goods are open.
            open.Remove(row);
            trade.buyGoods.Add(new() { propsID = row.ID, price = (long)(RandomHelper.RandomRange(row.MinBuyPrice, row.MaxBuyPrice) * row.BasePrice) });
        }
        foreach (var row in StaticDataInterface.Trade.Rows)
        {
            // A good on sale here keeps its buying price as the base and gets no roll of its own.
            // With SellRatio 0 it therefore sells for what it costs, and with 0.25 a good bought
            // at 100 sells for 125.
            var price = trade.buyGoods.Find(good => good.propsID == row.ID)?.price ?? RandomHelper.RandomRange(row.MinSellPrice, row.MaxSellPrice) * row.BasePrice;
            trade.sellGoods.Add(new() { propsID = row.ID, price = (long)(price * (1 + Ship(AttributeType.SellRatio))) });
        }
        return trade;
    }

    public static List<MarketGoodsInfo> GenerateMarketGoodsInfo()
    {
        var open = StaticDataInterface.Market.GetUnlcokMarketGoods(UserModel.Instance.mUnlockChapterID);
        var offers = new List<MarketGoodsInfo>();
        while (offers.Count < Offers && open.Count > 0)
        {
            // The weights are rebuilt in each round, because RemoveAt shifts the positions that
            // the drawn index refers to.
            var drawn = RandomHelper.RandomWeightsIndex(open.ConvertAll(row => row.Weight));
            offers.Add(new() { marketGoodsID = open[drawn].ID });
            open.RemoveAt(drawn);
        }
        return offers;
    }

    /// <summary>A gift of a <see cref="GiftType"/>; empty when the chapter knows none.</summary>
    public static List<GoodsInfo> GenerateGiftGoodsInfo(int type) =>
        StaticDataInterface.Gift.GetRandomGift(type, UserModel.Instance.mUnlockChapterID) is { } gift ? GetGoodsInfo(gift.RewardTypes, gift.RewardIDs, gift.RewardCounts) : [];

    /// <summary>What an altar asks for.</summary>
    public static GoodsInfo? GetAltarCostGoodsInfo()
    {
        var chapter = GetMyChapter();
        var ids = CellLists.Texts(chapter?.AltarCostPropIDs);
        // This return also has to cover a missing chapter, since the code below uses chapter
        // without a null check.
        if (ids.Count == 0) return null;
        // One position serves both cells, so every prop id needs a count at the same place.
        var drawn = RandomHelper.RandomRange(0, ids.Count);
        return GetGoodsInfo(GoodsType.Props, ids[drawn], CellLists.Counts(chapter!.AltarCostPropsCount)[drawn])?.FirstOrDefault();
    }

    /// <summary>The band of a price, from 0 for a bargain upwards.</summary>
    public static int GetTradePriceStatus(string propID, long curPrice)
    {
        if (StaticDataInterface.Trade.GetTrade(propID) is not { } row) return 0;
        var stages = StaticDataInterface.Configs.GetFloatArrayDataById("TradePriceStage");
        // The first stage that is not below the ratio wins, so the stages must ascend. With stages
        // 0.8, 1 and 1.2 and a BasePrice of 100, a price of 90 gives band 1, exactly 100 also
        // gives 1, and 150 passes them all and gives 3. The cast avoids integer division.
        var band = stages.FindIndex(stage => stage >= (float)curPrice / row.BasePrice);
        return band < 0 ? stages.Count : band;
    }

    public static bool IsSettlementEventPoint(SailRouteEventType eventType) => eventType is SailRouteEventType.Pub or SailRouteEventType.Trade or SailRouteEventType.Market;

    /// <summary>The distance that a settlement pays for: the positions of all points back to the last settlement, added up.</summary>
    public static float GetSailDistance()
    {
        var route = RunningManager.Instance.mSailRouteInfo;
        var sum = 0f;
        // The index is capped because eventIndex may lie past the last point; with no points the
        // loop does not run and the sum is 0.
        for (var i = Math.Min(route.eventIndex, route.eventInfos.Count - 1); i >= 0; i--)
        {
            // The sum test lets the walk begin on a settlement without stopping there. For a
            // settlement at 10, an event at 20 and the current settlement at 30, it adds 30 and
            // 20, then stops at the first one with 50.
            if (sum > 0 && IsSettlementEventPoint(route.eventInfos[i].eventType)) break;
            sum += route.eventInfos[i].distance;
        }
        return sum;
    }

    /// <summary>
    /// With SailIncomeRatio 2, ChapterRatio 1.5, a distance of 50 and SailIncome 0.5 this pays 150
    /// * 1.5 = 225. Fractions are cut, and an unknown chapter pays 0.
    /// </summary>
    public static long GetSailIncome(float dis, int chapterID) => StaticDataInterface.Chapter.GetChapter(chapterID) is { } chapter
        ? (long)((1 + Ship(AttributeType.SailIncome)) * (StaticDataInterface.Configs.GetFloatDataById("SailIncomeRatio") * (chapter.ChapterRatio * dis)))
        : 0;

    public static long GetRepairShipCost(float dis, int chapterID)
    {
        var most = Ship(AttributeType.MaxHp);
        if (StaticDataInterface.Chapter.GetChapter(chapterID) is not { } chapter || most <= 0) return 0;
        // The share of health that is lost: 250 of 1000 gives 0.75. A missing Hp entry counts as
        // 0, which is full damage. The check of most above keeps this division from meeting a
        // zero.
        var damage = 1 - UserModel.Instance.mShipAttributes.GetValueOrDefault(AttributeType.Hp) / most;
        return (long)((1 - Ship(AttributeType.RepairShipReduction)) * (damage * (StaticDataInterface.Configs.GetFloatDataById("RepairShipReductionRatio") * (chapter.ChapterRatio * dis))));
    }

    /// <summary>The coins for finding an event, null when it pays none.</summary>
    public static GoodsInfo? GetExplorReward(int sailEventID) =>
        StaticDataInterface.SailEvent.GetSailEvent(sailEventID) is { DiscoverRewards: 1 } && GetMyChapter() is { } chapter
            ? new(GoodsType.Props, Constant.Gold_ID, (long)((1 + Ship(AttributeType.SailIncome)) * chapter.DiscoverRewardsCount))
            : null;

    public static long GetMaxCapacity() => (long)Ship(AttributeType.ShipCapacity);

    /// <summary>
    /// Only props of the Cargo type take up room; a held id without a Props row is not counted.
    /// </summary>
    public static long GetCurCapacity() =>
        UserModel.Instance.mDealGoodsIDs.Where(held => StaticDataInterface.Props.GetProps(held.Key)?.Type == (int)PropType.Cargo).Sum(held => held.Value);

    /// <summary>
    /// Passed points count with their full distance, the current one with the distance sailed so
    /// far, each weighted by avageProgress. Points of 10 at 0.5 and 20 at 0.25, then 4 sailed at
    /// 0.5, give 5 + 5 + 2 = 12. Past the last point the second part is 0.
    /// </summary>
    public static float GetSailProgress()
    {
        var route = RunningManager.Instance.mSailRouteInfo;
        return route.eventInfos.Take(route.eventIndex).Sum(point => point.distance * point.avageProgress)
            + route.distance * (route.eventInfos.ElementAtOrDefault(route.eventIndex)?.avageProgress ?? 0);
    }
}
