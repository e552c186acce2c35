namespace Dragonship.UI.Common;

/// <summary>Goods on a screen.</summary>
static class ShownGoods
{
    /// <summary>As many cells as there are goods.</summary>
    public static void Show(GoodsItem[] cells, List<GoodsInfo> goods)
    {
        for (var i = 0; i < cells.Length; i++)
        {
            cells[i].Object.SetActive(i < goods.Count);
            if (i < goods.Count) cells[i].Init(goods[i], true);
        }
    }

    /// <summary>What a table promises, as the player would get it now: portions become the amount that they are worth in this sea.</summary>
    public static GoodsInfo Of(GoodsType type, string id, long count) => GameFunction.GetGoodsInfo(type, id, count)?.FirstOrDefault() ?? new(type, id, count);
}
