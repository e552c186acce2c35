/*
 * Fills one market slot from an offer and sends the purchase when it is tapped. The offer holds
 * only an ID and its state; name, reward and price come from the static market and props tables.
 */
namespace Dragonship.UI.Voyage;

/// <summary>An offer of the night market.</summary>
public sealed class MarketGoodsItem : OfferItem
{
    MarketGoodsInfo mMarketGoodsInfo;

    public void Init(MarketGoodsInfo offer)
    {
        // Kept because the tap needs its ID and the answer reads its isBuy again.
        mMarketGoodsInfo = offer;
        if (StaticDataInterface.Market.GetMarket(offer.marketGoodsID) is not { } row) return;
        // A reward may resolve to several goods; the card shows the first.
        if (GameFunction.GetGoodsInfo((GoodsType)row.RewardType, row.RewardID, row.RewardCount)?.FirstOrDefault() is { } goods)
        {
            mGoodsItem.Init(goods, true);
            if (StaticDataInterface.Props.GetProps(goods.ID) is { } item) ShowWords(item.Name, item.Des);
        }
        ShowPrice(row.CostID, row.CostCount);
        ShowBought(offer.isBuy);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "buyed") DialogManager.Instance.AddTipDialog("商品已售罄");
        else if (name == "buy") RunningManager.Instance.BuySailRouteMarketGoods(mMarketGoodsInfo.marketGoodsID, (code, goods) =>
        {
            if (code != ApiHelper.Done) return;
            // The bought mark follows the offer's own flag, not the mere success of the call.
            ShowBought(mMarketGoodsInfo.isBuy);
            GameFunction.OpenRewardDialog(goods);
        });
    }
}
