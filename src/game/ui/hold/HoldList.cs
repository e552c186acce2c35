using System.Numerics;

namespace Dragonship.UI.Hold;

/// <summary>What lies in a part of the ship's hold, four in a row. Free places show as empty ones.</summary>
public sealed class HoldList : Component, IReuseScrollRect
{
    const int small = 16, EachLine = 4, Gap = 10, BottomSpace = 400;

    SceneObject mItem, mItemParent;
    ReuseScrollRectCtrl mReuseScrollRect;

    readonly List<SalvageItems> mItems = [];
    List<GoodsInfo> goods = [];
    bool isCargo;
    Action? changed;

    /// <summary>Fills the list; what is to be done when the player threw something away, the owner says.</summary>
    public void Show(List<GoodsInfo> goods, bool isCargo, Action? changed = null)
    {
        (this.goods, this.isCargo, this.changed) = (goods, isCargo, changed);
        if (mItems.Count == 0) mReuseScrollRect.InitComponent(this);
        else mReuseScrollRect.RefreshScroll(0);
    }

    public Vector2 GetItemSize() => mItem.Rect!.Size;
    public Vector2 GetItemGap() => new(Gap);
    public int GetEachLineCount() => EachLine;
    public int GetAllDataCount() => Math.Max(small, (goods.Count + EachLine - 1) / EachLine * EachLine);
    public int GetTopSpace() => 0;
    public int GetBottomSpace() => BottomSpace;

    public List<SceneObject> CreateUIItems(int count)
    {
        var cells = new List<SceneObject>();
        for (var i = 0; i < count; i++)
        {
            var cell = mItem.Instantiate(mItemParent);
            mItems.Add(cell.GetComponent<SalvageItems>()!);
            cells.Add(cell);
        }
        return cells;
    }

    public void UpdateItem(int itemIndex, int dataIndex) => mItems[itemIndex].Init(goods.ElementAtOrDefault(dataIndex), dataIndex, isCargo, changed);
}
