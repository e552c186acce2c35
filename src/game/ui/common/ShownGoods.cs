namespace Dragonship.UI.Common;

/// <summary>What a table promises, as the player would get it now: portions become the amount that they are worth in this sea.</summary>
static class ShownGoods
{
    public static GoodsInfo Of(GoodsType type, string id, long count) => GameFunction.GetGoodsInfo(type, id, count)?.FirstOrDefault() ?? new(type, id, count);
}
