/*
 * Lets the player choose an amount of one good and sends the deal. OnStart takes the good and the
 * deal type from the dialog's parameters, the slider changes mCurDealCount through SetCount, and
 * ButtonClick sends that count to RunningManager, directly or after an advertisement. The reply
 * reaches OnDone, which refreshes the trading post through the callBack parameter and closes the
 * dialog.
 */
namespace Dragonship.UI.Voyage;

/// <summary>How many of a good to buy or to sell.</summary>
public sealed class TradeDealDialog : BaseDialog
{
    SceneObject mBuyRoot, mSellRoot;
    GoodsItem mGoodsItem;
    Text mGoodsPrice, mGoodsName, mDealCount, mDealPrice;
    Image mPriceStatus;
    Sprite[] mPriceStatusSprites;
    TradeGoodsInfo mTradeGoodsInfo = new();
    int mDealType;
    long mCurDealCount;

    static long Held(string id) => UserModel.Instance.mDealGoodsIDs.GetValueOrDefault(id);

    protected override void OnStart()
    {
        mDealType = GetParameter<int>("dealType");
        if (GetParameter<TradeGoodsInfo>("tradeGoodsInfo") is not { } goods) return;
        mTradeGoodsInfo = goods;
        // Any deal type other than Buy is laid out as a sale.
        mBuyRoot.SetActive(mDealType == TradeBuyItem.Buy);
        mSellRoot.SetActive(mDealType != TradeBuyItem.Buy);
        mGoodsItem.InitProp(goods.propsID, 1, false);
        mGoodsItem.PropHideCount();
        mGoodsPrice.Value = $"{goods.price}";
        mPriceStatus.Sprite = mPriceStatusSprites.ElementAtOrDefault(GameFunction.GetTradePriceStatus(goods.propsID, goods.price));
        mGoodsName.Value = StaticDataInterface.Props.GetProps(goods.propsID)?.Name ?? "";
        // Comes after mTradeGoodsInfo is set, because SetCount multiplies by its price.
        SetCount(1);
    }

    void SetCount(long count)
    {
        mCurDealCount = count;
        mDealCount.Value = $"{count}";
        mDealPrice.Value = $"{count * mTradeGoodsInfo.price}";
    }

    [ButtonCall]
    public void OnSliderChange(float value)
    {
        // The slider's value is a share of the free room when buying and of the stock when
        // selling. With 40 of 50 places taken, 0.5 gives 5; 0.05 gives 0.5, which is cut to 0 and
        // raised to 1, so the count never falls below one.
        var most = mDealType == TradeBuyItem.Buy ? GameFunction.GetMaxCapacity() - GameFunction.GetCurCapacity() : Held(mTradeGoodsInfo.propsID);
        SetCount(Math.Max(1, (long)(most * value)));
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        var (id, running) = (mTradeGoodsInfo.propsID, RunningManager.Instance);
        switch (name)
        {
            case "close": DialogManager.Instance.DestroyDialog(this); break;
            case "buy" when CanBuy(1): running.BuySailRouteTrade(id, mCurDealCount, false, OnDone); break;
            // After the advertisement the purchase needs half the gold, so the check divides the
            // cost by 2; the flag true in the request marks this kind of deal.
            case "buyAds" when CanBuy(2):
                GameFunction.ShowRewardAd(DataConstant.AdPosition_Event_Trade_Ads_Buy, () => running.BuySailRouteTrade(id, mCurDealCount, true, OnDone));
                break;
            case "sell": running.SellSailRouteTrade(id, mCurDealCount, false, OnDone); break;
            case "sellAds": GameFunction.ShowRewardAd(DataConstant.AdPosition_Event_Trade_Ads_Sell, () => running.SellSailRouteTrade(id, mCurDealCount, true, OnDone)); break;
        }
    }

    /// <summary>
    /// Checks the room first and then the gold, with the cost divided by part and passed as a
    /// negative amount. Four goods at 25 ask for -100 with part 1 and -50 with part 2.
    /// </summary>
    bool CanBuy(int part)
    {
        if (Held(mTradeGoodsInfo.propsID) + mCurDealCount <= GameFunction.GetMaxCapacity())
            return ApiHelper.PropsIsEnough(Constant.Gold_ID, -mCurDealCount * mTradeGoodsInfo.price / part, true);
        DialogManager.Instance.AddTipDialog("购入数量过多");
        return false;
    }

    void OnDone(int code, List<GoodsInfo> goods)
    {
        // After a failure the dialog stays open with the chosen count, so the player can try
        // again.
        if (code != ApiHelper.Done) return;
        // The trading post is refreshed before the reward dialog opens, so it shows the new stock
        // and capacity underneath.
        GetParameter<Action>("callBack")?.Invoke();
        GameFunction.OpenRewardDialog(goods);
        DialogManager.Instance.DestroyDialog(this);
    }
}
