/*
 * Serves the stop at CurrentPoint: hiring in a tavern, loading and selling cargo, and buying in a
 * black market. Each method is one chain of conditions that ends at the first refusal and answers
 * through the callback. In the purchases ApiHelper.Pay is itself the last condition, so it runs
 * only after the other checks have passed, and goods are handed out only once it succeeds. The
 * marks isBuy and refreshTimes sit on the data of the stop and keep an offer or a refresh from
 * being used twice.
 */
namespace Dragonship.Model;

// Stops where something is sold: taverns, trading stops and black markets.
public sealed partial class RunningManager
{
    public void BuySailRoutePubHero(string heroTypeID, Action<int, List<GoodsInfo>>? callback)
    {
        // One pattern covers three cases: no current point, a point without a tavern, and a tavern
        // without this hero.
        if (CurrentPoint?.pubInfo?.heroInfos.Find(hero => hero.heroTypeID == heroTypeID) is not { } offer) ApiHelper.Refuse("不存在的酒馆英雄", callback);
        else if (offer.isBuy) ApiHelper.Refuse("不能重复购买", callback);
        else if (!ApiHelper.Pay(offer.costPropsID, offer.costPropsCount, PropChannelType.None)) callback?.Invoke(ApiHelper.Refused, []);
        else
        {
            // Marked before the callback runs, so a second purchase started from there is already
            // refused.
            offer.isBuy = true;
            // A null result still counts as done: the hero is paid for, and the callback gets an
            // empty list.
            var hired = ApiHelper.AddMyHero(heroTypeID);
            callback?.Invoke(ApiHelper.Done, hired == null ? [] : [hired]);
        }
    }

    /// <summary>Other heroes, once in each tavern.</summary>
    public void RefreshSailRoutePubInfo(Action<int>? callback)
    {
        if (CurrentPoint?.pubInfo is not { } pub) ApiHelper.Refuse("当前不在酒馆事件", callback);
        else if (pub.refreshTimes > 0) ApiHelper.Refuse("刷新次数已达上限", callback);
        else
        {
            // The list is replaced as a whole, isBuy marks included, while refreshTimes stays on
            // the tavern and so still bars a second refresh.
            pub.heroInfos = GameFunction.GeneratePubInfo();
            pub.refreshTimes++;
            callback?.Invoke(ApiHelper.Done);
        }
    }

    /// <summary>Loads cargo; for a video at half the price.</summary>
    public void BuySailRouteTrade(string goodsID, long count, bool isAd, Action<int, List<GoodsInfo>>? callback)
    {
        // This has to come first: a negative count would pass the capacity check and make the
        // price negative. With a video the whole sum is halved, not the price of one piece: 4
        // pieces at 10 cost 20 instead of 40.
        if (count < 1) ApiHelper.Refuse("请选择购入数量", callback);
        else if (count > GameFunction.GetMaxCapacity() - GameFunction.GetCurCapacity()) ApiHelper.Refuse("购入数量过多", callback);
        else if (CurrentPoint?.tradeInfo?.buyGoods.Find(good => good.propsID == goodsID) is not { } offer) ApiHelper.Refuse("不存在购入物品", callback);
        else if (!ApiHelper.Pay(Constant.Gold_ID, count * offer.price / (isAd ? 2 : 1), PropChannelType.BuySailRouteTrade)) callback?.Invoke(ApiHelper.Refused, []);
        else
        {
            var loaded = ApiHelper.UpdateDealGoods(goodsID, count);
            callback?.Invoke(ApiHelper.Done, loaded);
        }
    }

    /// <summary>Sells cargo; for a video at twice the price.</summary>
    public void SellSailRouteTrade(string goodsID, long count, bool isAd, Action<int, List<GoodsInfo>>? callback)
    {
        // A negative count would pass the stock check and add cargo further down. Goods that are
        // not in the hold read as 0 and therefore fail the next condition.
        if (count < 1) ApiHelper.Refuse("请选择出售数量", callback);
        else if (UserModel.Instance.mDealGoodsIDs.GetValueOrDefault(goodsID) < count) ApiHelper.Refuse("没有足够数量出售", callback);
        else if (CurrentPoint?.tradeInfo?.sellGoods.Find(good => good.propsID == goodsID) is not { } demand) ApiHelper.Refuse("此处不收购该货物", callback);
        else
        {
            ApiHelper.UpdateDealGoods(goodsID, -count);
            // 10 pieces at 4 bring 40 gold, or 80 with a video.
            var income = ApiHelper.UpdateProps(Constant.Gold_ID, count * demand.price * (isAd ? 2 : 1), PropChannelType.SellSailRouteTrade);
            callback?.Invoke(ApiHelper.Done, income);
            // The task advances by the pieces sold, not by the gold earned, and only after the
            // callback.
            GameFunction.ExecTaskEvent(TaskType.SellXGoodsCount, count, "-1");
        }
    }

    public void BuySailRouteMarketGoods(string marketGoodsID, Action<int, List<GoodsInfo>>? callback)
    {
        // The offer holds only the id and the mark as far as this method goes; cost and reward
        // come from the Market table, so an id without a row is refused before anything is paid.
        if (CurrentPoint?.marketInfo?.marketGoodsInfos.Find(good => good.marketGoodsID == marketGoodsID) is not { } offer) ApiHelper.Refuse("不存在购入物品", callback);
        else if (offer.isBuy) ApiHelper.Refuse("不能重复购买", callback);
        else if (StaticDataInterface.Market.GetMarket(marketGoodsID) is not { } row) ApiHelper.Refuse("不存在购入物品" + marketGoodsID, callback);
        else if (!ApiHelper.Pay(row.CostID, row.CostCount, PropChannelType.BuySailRouteMarketGoods)) callback?.Invoke(ApiHelper.Refused, []);
        else
        {
            var granted = ApiHelper.UpdateGoods((GoodsType)row.RewardType, row.RewardID, row.RewardCount, PropChannelType.BuySailRouteMarketGoods);
            offer.isBuy = true;
            callback?.Invoke(ApiHelper.Done, granted);
        }
    }

    /// <summary>Other offers, once in each market.</summary>
    public void RefreshSailRouteMarketInfo(Action<int>? callback)
    {
        if (CurrentPoint?.marketInfo is not { } market) ApiHelper.Refuse("当前不在黑市事件", callback);
        else if (market.refreshTimes > 0) ApiHelper.Refuse("刷新次数已达上限", callback);
        else
        {
            // As in the tavern, new offers come without touching the counter, which belongs to the
            // market.
            market.marketGoodsInfos = GameFunction.GenerateMarketGoodsInfo();
            market.refreshTimes++;
            callback?.Invoke(ApiHelper.Done);
        }
    }
}
