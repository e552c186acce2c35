using System.Numerics;

namespace Dragonship.Framework;

/// <summary>
/// A list of any length in a scroll view, with only as many cells as fill the view and two spare lines. Cell k always shows an entry
/// k, k + cells, k + 2 × cells …: which one follows from how far the view is scrolled.
/// </summary>
public sealed class ReuseScrollRectCtrl : Component
{
    const int SpareLines = 2;

    readonly List<ItemStruct> itemStructs = [];
    [SetByCode] IReuseScrollRect reuseScroll;
    ScrollView? scrollRect;
    Vector2 itemSize, itemGap, viewSize;
    int allDataCount, eachLine, needCreateItemCount, firstShown;
    float startSpaceX;

    float widthAndGap => itemSize.X + itemGap.X;
    float heightAndGap => itemSize.Y + itemGap.Y;

    /// <summary>Takes the cells that the list needs no more; without it they are destroyed.</summary>
    public Action<SceneObject>? OnDestroyAction { get; set; }

    /// <summary>Binds the list to the scroll view on its own object and to the owner of the data, and fills it.</summary>
    public void InitComponent(IReuseScrollRect reuseScroll)
    {
        this.reuseScroll = reuseScroll;
        scrollRect = GetComponent<ScrollView>();
        if (scrollRect?.Content == null || scrollRect.Horizontal == scrollRect.Vertical)
        {
            Log.Warning("该组件暂时只支持上下或者左右滑动");
            scrollRect = null;
            return;
        }
        scrollRect.Changed -= OnScrolled;
        scrollRect.Changed += OnScrolled;
        Clear();
        RefreshScroll(-1);
    }

    /// <summary>The data changed: counts again and shows every entry from this one on anew.</summary>
    public void RefreshScroll(int dataIndex)
    {
        if (scrollRect == null) return;
        Measure();
        if (needCreateItemCount > itemStructs.Count)
        {
            var uiItems = reuseScroll.CreateUIItems(needCreateItemCount - itemStructs.Count);
            foreach (var cell in uiItems) itemStructs.Add(new(itemStructs.Count, cell));
        }
        Arrange(dataIndex);
    }

    /// <summary>Shows one entry anew, if it is in sight.</summary>
    public void RefreshOneItem(int dataIndex)
    {
        if (itemStructs.Find(item => item.dataIndex == dataIndex) is { } cell) reuseScroll.UpdateItem(cell.itemIndex, dataIndex);
    }

    // The window may change its shape while the list is open.
    protected override void OnFrame(float time)
    {
        if (scrollRect != null && viewSize != Object.Rect!.Size) RefreshScroll(-1);
    }

    protected override void OnDestroy() => Clear();

    void Clear()
    {
        var discard = OnDestroyAction ?? (static cell => cell.Destroy());
        foreach (var item in itemStructs) discard(item.transform);
        itemStructs.Clear();
    }

    void OnScrolled(Vector2 position) => Arrange(int.MaxValue);

    /// <summary>Reads the sizes, gives the content its length and works out how many cells are needed.</summary>
    void Measure()
    {
        viewSize = Object.Rect!.Size;
        var content = scrollRect!.Content!.Rect!;
        (itemSize, itemGap) = (reuseScroll.GetItemSize(), reuseScroll.GetItemGap());
        allDataCount = reuseScroll.GetAllDataCount();
        if (scrollRect.Horizontal)
        {
            eachLine = 1;
            content.Width = widthAndGap * allDataCount;
        }
        else
        {
            eachLine = Math.Max(1, reuseScroll.GetEachLineCount());
            var (topSpace, bottomSpace) = (reuseScroll.GetTopSpace(), reuseScroll.GetBottomSpace());
            content.Height = (allDataCount + eachLine - 1) / eachLine * heightAndGap + topSpace + bottomSpace;
            startSpaceX = (itemGap.X + viewSize.X - widthAndGap * eachLine) * 0.5f;
        }
        var lineCount = (int)MathF.Ceiling(scrollRect.Horizontal ? viewSize.X / widthAndGap : viewSize.Y / heightAndGap) + SpareLines;
        needCreateItemCount = Math.Clamp(lineCount * eachLine, 0, allDataCount);
    }

    /// <summary>Moves the cells to the entries in sight; binds those that changed and those from an entry on.</summary>
    void Arrange(int rebindFrom)
    {
        var cells = itemStructs.Count;
        if (cells == 0) return;
        var position = Vector2.Clamp(scrollRect!.Position, Vector2.Zero, Vector2.One);
        var room = Vector2.Max(scrollRect.Content!.Rect!.Size - Object.Rect!.Size, Vector2.Zero);
        var line = scrollRect.Horizontal ? position.X * room.X / widthAndGap : (1 - position.Y) * room.Y / heightAndGap;
        var first = Math.Clamp(((int)line - 1) * eachLine, 0, Math.Max(0, allDataCount - cells));
        if (first == firstShown && rebindFrom == int.MaxValue) return;
        firstShown = first;
        for (var i = 0; i < cells; i++)
        {
            var (item, entry) = (itemStructs[i], first + (i - first % cells + cells) % cells);
            if (item.dataIndex == entry && entry < rebindFrom) continue;
            (item.dataIndex, item.rankIndex) = (entry, entry % eachLine);
            item.transform.SetActive(entry < allDataCount);
            if (entry >= allDataCount) continue;
            Place(item);
            reuseScroll.UpdateItem(item.itemIndex, entry);
        }
    }

    void Place(ItemStruct item)
    {
        var cell = item.transform.Rect!;
        cell.Pivot = new(0.5f);
        cell.AnchorMin = cell.AnchorMax = new(0, scrollRect!.Horizontal ? 0.5f : 1);
        cell.AnchoredPosition = scrollRect.Horizontal
            ? new(widthAndGap * item.dataIndex + itemSize.X / 2, 0)
            : new(startSpaceX + widthAndGap * (item.rankIndex + 0.5f), -itemSize.Y / 2 - heightAndGap * (item.dataIndex / eachLine));
    }
}
