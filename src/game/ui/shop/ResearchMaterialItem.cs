/*
 * Shows one material with the player's count of it, or an empty place, and opens its details on a
 * click.
 */
namespace Dragonship.UI.Shop;

/// <summary>A material, or an empty place for one.</summary>
public sealed class ResearchMaterialItem : Component
{
    GoodsItem mGoodItem;

    string mPropID = "";
    long mPropCount;

    public void Init(string propID)
    {
        (mPropID, mPropCount) = (propID, UserModel.Instance.mProps.GetValueOrDefault(propID));
        mGoodItem.InitProp(mPropID, mPropCount, false);
    }

    /// <summary>
    /// A cell that is used again has to forget its last material, or a click would still open that
    /// one.
    /// </summary>
    public void SetNoData()
    {
        (mPropID, mPropCount) = ("", 0);
        mGoodItem.SetNoGood();
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (mPropID != "") GameFunction.OpenGoodsMsgDialog(new(GoodsType.Props, mPropID, mPropCount));
    }
}
