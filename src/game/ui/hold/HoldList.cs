using System.Numerics;

namespace Dragonship.UI.Hold;

/// <summary>What lies in a part of the ship's hold, four in a row. Free places show as empty ones.</summary>
public sealed class HoldList : Component, IReuseScrollRect
{
    const int small = 16, EachLine = 4, BottomSpace = 400;

    SceneObject mItem, mItemParent;
    ReuseScrollRectCtrl mReuseScrollRect;
    Vector2 mItemGrap = new(10, 10);

    readonly List<SalvageItems> mItems = [];
    List<GoodsInfo> goods = [];
    bool isCargo;
    Action? changed;

    /// <summary>Fills the list; what is to be done when the player threw something away, the owner says.</summary>
    public void Show(List<GoodsInfo> goods, bool isCargo, Action? changed = null)
    {
        (this.goods, this.isCargo, this.changed) = (goods, isCargo, changed);
        if (!IsFilled) mReuseScrollRect.InitComponent(this);
        else mReuseScrollRect.RefreshScroll(0);
    }

    /// <summary>Whether it has been filled before.</summary>
    public bool IsFilled => mItems.Count > 0;

    /// <summary>Whether so many things need more than the places that are always there.</summary>
    public static bool IsLong(int count) => count > small;

    public Vector2 GetItemSize() => mItem.Rect!.Size;
    public Vector2 GetItemGap() => mItemGrap;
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
