namespace Dragonship.UI.Ship;

/// <summary>One good of a price. Its amount is red while the player has too little.</summary>
public sealed class CostCell : Component
{
    static readonly Color enough = Color.FromBytes(237, 237, 229);
    static readonly Color tooLittle = Color.FromBytes(244, 69, 87);

    GoodsItem mGoods;
    Text mAmountTxt;

    /// <summary>Answers whether the player has so many.</summary>
    public bool Show(string propID, long count)
    {
        var isEnough = ApiHelper.PropsIsEnough(propID, -count, false);
        mGoods.Init(new(GoodsType.Props, propID, count), true);
        mGoods.PropHideCount();
        mAmountTxt.Value = GameFunction.GetScienceNumberNormalFont(count);
        mAmountTxt.Color = isEnough ? enough : tooLittle;
        return isEnough;
    }
}
