namespace Dragonship.UI.Ship;

/// <summary>A price, one cell for each good: the parents of the pictures are the cells. An amount is red while the player has too little.</summary>
readonly record struct CostCells(GoodsItem[] Pictures, Text[] Amounts)
{
    static readonly Color enough = Color.FromBytes(237, 237, 229), tooLittle = Color.FromBytes(244, 69, 87);

    SceneObject Row => Pictures[0].Object.Parent!.Parent!;

    /// <summary>Shows a price, two list cells side by side; answers whether the player can pay it.</summary>
    public bool Show(string goodsIDs, string goodsCounts)
    {
        var (ids, counts) = (CellLists.Texts(goodsIDs), CellLists.Counts(goodsCounts));
        Row.SetActive(true);
        for (var i = 0; i < Pictures.Length; i++)
        {
            Pictures[i].Object.Parent!.SetActive(i < ids.Count);
            if (i >= ids.Count) continue;
            if (StaticDataInterface.Props.GetProps(ids[i]) == null)
            {
                Log.Error("Props表中不存在" + ids[i]);
                return false;
            }
            Pictures[i].Init(new(GoodsType.Props, ids[i], counts[i]), true);
            Pictures[i].PropHideCount();
            Amounts[i].Value = GameFunction.GetScienceNumberNormalFont(counts[i]);
            Amounts[i].Color = ApiHelper.PropsIsEnough(ids[i], -counts[i], false) ? enough : tooLittle;
        }
        return ApiHelper.PropsCostIsEnough(ids, counts, false);
    }

    public void Hide() => Row.SetActive(false);
}
