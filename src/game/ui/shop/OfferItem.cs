namespace Dragonship.UI.Shop;

/// <summary>A card with something for sale. Its price is red while the player has too little.</summary>
public abstract class OfferItem : Component
{
    static readonly Color canPay = Color.FromBytes(237, 237, 229), cannotPay = Color.FromBytes(244, 69, 87);

    protected GoodsItem mGoodsItem;
    Text mNameTxt, mDesTxt, mCostCount;
    Image mCostIcon;

    /// <summary>The button, and what stands there afterwards.</summary>
    SceneObject mBuyObj, mNoBuyObj;

    protected void ShowWords(string name, string description) => (mNameTxt.Value, mDesTxt.Value) = (name, description);

    protected void ShowPrice(string propID, long count)
    {
        if (StaticDataInterface.Props.GetProps(propID) is { } cost)
            Icons.Show("PropIcons/" + cost.SmallIcon, mCostIcon);
        var isEnough = ApiHelper.PropsIsEnough(propID, -count, false);
        mCostCount.Value = GameFunction.GetScienceNumberNormalFont(count);
        mCostCount.Color = isEnough ? canPay : cannotPay;
        mBuyObj.GetComponent<ReadyLook>()!.Show(isEnough);
    }

    protected void ShowBought(bool isBought)
    {
        mBuyObj.SetActive(!isBought);
        mNoBuyObj.SetActive(isBought);
    }
}
