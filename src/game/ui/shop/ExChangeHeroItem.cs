namespace Dragonship.UI.Shop;

/// <summary>A sailor who comes for badges, once.</summary>
public sealed class ExChangeHeroItem : Component
{
    static readonly Color canPay = Color.FromBytes(235, 235, 228), cannotPay = Color.FromBytes(244, 69, 87);

    GoodsItem mGoodsItem;
    Text mNameTxt, mDesTxt, mCostCount;
    SceneObject mBuyObj, mNoBuyObj;
    ReadyLook mBuyLook;
    Image mCostIcon;
    HeroBadgeShopInfo mHeroBadgeShopInfo;
    Action mCallBackAct;

    public void InitItem(HeroBadgeShopInfo offer, Action callBack)
    {
        (mHeroBadgeShopInfo, mCallBackAct) = (offer, callBack);
        Refresh();
    }

    public void Refresh()
    {
        var offer = mHeroBadgeShopInfo;
        if (StaticDataInterface.Hero.GetData(offer.heroID) is not { } row) return;
        mGoodsItem.InitRole(row.HeroTypeID, true);
        (mNameTxt.Value, mDesTxt.Value) = (row.Name, row.Des);
        if (StaticDataInterface.Props.GetProps(Constant.HeroBadge_ID) is { } badge)
            EngineHelper.UpdateSprite($"Common/ImageRes/PropIcons/{badge.SmallIcon}.png", mCostIcon, isSetNativeSize: false);
        mCostCount.Value = GameFunction.GetScienceNumberNormalFont(offer.price);
        var isEnough = ApiHelper.PropsIsEnough(Constant.HeroBadge_ID, -offer.price, false);
        mCostCount.Color = isEnough ? canPay : cannotPay;
        mBuyLook.Show(isEnough);
        mBuyObj.SetActive(!offer.isBuy);
        mNoBuyObj.SetActive(offer.isBuy);
    }

    [ButtonCall]
    public void ButtonClickevent(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        var slot = mHeroBadgeShopInfo.slotIndex;
        if (name == "buyed") DialogManager.Instance.AddTipDialog("已雇佣该英雄");
        // Since midnight somebody else may stand there.
        else if (UserModel.Instance.mHeroBadgeShopInfos.GetValueOrDefault(slot) != mHeroBadgeShopInfo) mCallBackAct();
        else if (name == "buy") ApiHelper.BuyHeroBadgeShop(slot, (code, hired) =>
        {
            if (code != 0) return;
            GameFunction.OpenRewardDialog(hired);
            mCallBackAct();
        });
    }
}
