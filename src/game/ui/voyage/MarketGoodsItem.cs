namespace Dragonship.UI.Voyage;

/// <summary>An offer of the night market.</summary>
public sealed class MarketGoodsItem : Component
{
    static readonly Color canPay = Color.FromBytes(237, 237, 229), cannotPay = Color.FromBytes(244, 69, 87);

    GoodsItem mGoodsItem;
    Text mNameTxt, mDesTxt, mCostCount;
    Image mCostIcon;
    SceneObject mBuyObj, mNoBuyObj;
    ReadyLook mBuyLook;
    MarketGoodsInfo mMarketGoodsInfo;

    public void Init(MarketGoodsInfo offer)
    {
        mMarketGoodsInfo = offer;
        if (StaticDataInterface.Market.GetMarket(offer.marketGoodsID) is not { } row) return;
        if (GameFunction.GetGoodsInfo((GoodsType)row.RewardType, row.RewardID, row.RewardCount)?.FirstOrDefault() is { } goods)
        {
            mGoodsItem.Init(goods, true);
            if (StaticDataInterface.Props.GetProps(goods.ID) is { } item) (mNameTxt.Value, mDesTxt.Value) = (item.Name, item.Des);
        }
        if (StaticDataInterface.Props.GetProps(row.CostID) is { } cost)
            EngineHelper.UpdateSprite($"Common/ImageRes/PropIcons/{cost.SmallIcon}.png", mCostIcon, isSetNativeSize: false);
        mCostCount.Value = GameFunction.GetScienceNumberNormalFont(row.CostCount);
        var isEnough = ApiHelper.PropsIsEnough(row.CostID, -row.CostCount, false);
        mCostCount.Color = isEnough ? canPay : cannotPay;
        mBuyLook.Show(isEnough);
        ShowBought();
    }

    void ShowBought()
    {
        mBuyObj.SetActive(!mMarketGoodsInfo.isBuy);
        mNoBuyObj.SetActive(mMarketGoodsInfo.isBuy);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "buyed") DialogManager.Instance.AddTipDialog("商品已售罄");
        else if (name == "buy") RunningManager.Instance.BuySailRouteMarketGoods(mMarketGoodsInfo.marketGoodsID, (code, goods) =>
        {
            if (code != 0) return;
            ShowBought();
            GameFunction.OpenRewardDialog(goods);
        });
    }
}
