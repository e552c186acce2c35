namespace Dragonship.UI.Ship;

/// <summary>A price, one cell for each good.</summary>
public sealed class CostCells : Component
{
    CostCell[] mCells;

    /// <summary>Shows a price, two list cells side by side; answers whether the player can pay it.</summary>
    public bool Show(string goodsIDs, string goodsCounts)
    {
        var (ids, counts) = (CellLists.Texts(goodsIDs), CellLists.Counts(goodsCounts));
        var isEnough = ApiHelper.PropsCostIsEnough(ids, counts, false);
        Object.SetActive(true);
        for (var i = 0; i < mCells.Length; i++)
        {
            mCells[i].Object.SetActive(i < ids.Count);
            if (i >= ids.Count) continue;
            if (StaticDataInterface.Props.GetProps(ids[i]) == null)
            {
                Log.Error("Props表中不存在" + ids[i]);
                return false;
            }
            mCells[i].Show(ids[i], counts[i]);
        }
        return isEnough;
    }

    public void Hide() => Object.SetActive(false);
}
