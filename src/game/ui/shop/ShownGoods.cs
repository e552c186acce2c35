namespace Dragonship.UI.Shop;

/// <summary>Goods as the tables promise them. What they turn into, the rules say when the player gets them.</summary>
static class ShownGoods
{
    public static GoodsInfo Of(GoodsType type, string id, long count) => type == GoodsType.Hero ? GameFunction.GetGoodsInfo(type, id, count)![0] : new(type, id, count);
}
