namespace Dragonship.UI.Shop;

/// <summary>A material, or an empty place for one.</summary>
public sealed class ResearchMaterialItem : Component
{
    GoodsItem mGoodItem;
    GoodsInfo? material;

    public void Init(string propID)
    {
        material = new(GoodsType.Props, propID, UserModel.Instance.mProps.GetValueOrDefault(propID));
        mGoodItem.Init(material, false);
    }

    public void SetNoData()
    {
        material = null;
        mGoodItem.SetNoGood();
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (material != null) GameFunction.OpenGoodsMsgDialog(material);
    }
}
