/*
 * Shows one good of a trading post and opens the deal for it. TradeDialog calls Init again at each
 * refresh, for buying and selling cells alike, and passes its own Refresh as the callback.
 * ButtonClick answers with a tip if there is nothing to sell or no room to buy, and otherwise
 * hands the good, the deal type and the callback to TradeDealDialog.
 */
namespace Dragonship.UI.Voyage;

/// <summary>A good of the trading post with its price and how many the ship carries.</summary>
public sealed class TradeBuyItem : Component
{
    public const int Buy = 1, Sell = 2;

    GoodsItem mGoodsItem;
    Text mPrice, mName, mCount;
    Image mPriceStatus;

    /// <summary>From a bargain to far too dear.</summary>
    Sprite[] mPriceStatusSprites;
    TradeGoodsInfo mTradeGoodsInfo;
    int mDealType;
    Action mCallBack;

    /// <summary>
    /// Looked up at each use, so a click judges by the present stock and not by the number drawn in
    /// Init; a good without an entry counts as 0.
    /// </summary>
    long Held => UserModel.Instance.mDealGoodsIDs.GetValueOrDefault(mTradeGoodsInfo.propsID);

    public void Init(TradeGoodsInfo goods, int dealType, Action callBack)
    {
        (mTradeGoodsInfo, mDealType, mCallBack) = (goods, dealType, callBack);
        mGoodsItem.InitProp(goods.propsID, 1, false);
        mGoodsItem.PropHideCount();
        mPrice.Value = $"{goods.price}";
        mName.Value = StaticDataInterface.Props.GetProps(goods.propsID)?.Name ?? "";
        // A status beyond the end of the sprites gives null instead of an exception.
        mPriceStatus.Sprite = mPriceStatusSprites.ElementAtOrDefault(GameFunction.GetTradePriceStatus(goods.propsID, goods.price));
        mCount.Value = $"{Held}";
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (mDealType == Sell && Held <= 0) DialogManager.Instance.AddTipDialog("该商品已售罄");
        else if (mDealType == Buy && GameFunction.GetCurCapacity() >= GameFunction.GetMaxCapacity()) DialogManager.Instance.AddTipDialog("船装不下更多货物了");
        else DialogManager.Instance.CreateDialog(Constant.TradeDealDialog, new() { ["dealType"] = mDealType, ["tradeGoodsInfo"] = mTradeGoodsInfo, ["callBack"] = mCallBack });
    }
}
