/*
 * Draws one badge offer on a card and buys it on a click. InitItem keeps the offer and a callback
 * and then has Refresh draw them, so it has to run before a click can be handled. A purchase sends
 * just the slot number, and the callback lets the owner redraw its cards.
 */
namespace Dragonship.UI.Shop;

/// <summary>A sailor who comes for badges, once.</summary>
public sealed class ExChangeHeroItem : OfferItem
{
    Text mHireTxt;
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
        ShowWords(row.Name, row.Des);
        mHireTxt.Value = GameFunction.IsAlreadyHasHero(row.HeroTypeID) ? "收名帖" : "请上船";
        ShowPrice(Constant.HeroBadge_ID, offer.price);
        ShowBought(offer.isBuy);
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
            // With a code other than Done the card stays as it is: no reward dialog and no redraw.
            if (code != ApiHelper.Done) return;
            GameFunction.OpenRewardDialog(hired);
            mCallBackAct();
        });
    }
}
