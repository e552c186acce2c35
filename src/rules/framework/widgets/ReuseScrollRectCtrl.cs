using System.Numerics;

namespace Dragonship.Framework;

/// <summary>
/// A list of any length in a scroll view, with only as many cells as fill the view and two spare lines. Cell k always shows an entry
/// k, k + cells, k + 2 × cells …: which one follows from how far the view is scrolled.
/// </summary>
public sealed class ReuseScrollRectCtrl : Component
{
    const int SpareLines = 2;

    readonly List<SceneObject> cells = [];
    readonly List<int> shown = [];
    [SetByCode] IReuseScrollRect owner;
    ScrollView? scroll;
    Vector2 itemSize, step;
    int dataCount, eachLine, firstShown;
    float startSpace;

    /// <summary>Takes the cells that the list needs no more; without it they are destroyed.</summary>
    public Action<SceneObject>? OnDestroyAction { get; set; }

    /// <summary>Binds the list to the scroll view on its own object and to the owner of the data, and fills it.</summary>
    public void InitComponent(IReuseScrollRect reuseScroll)
    {
        owner = reuseScroll;
        scroll = GetComponent<ScrollView>();
        if (scroll?.Content == null || scroll.Horizontal == scroll.Vertical)
        {
            Log.Warning("该组件暂时只支持上下或者左右滑动");
            scroll = null;
            return;
        }
        scroll.Changed -= OnScrolled;
        scroll.Changed += OnScrolled;
        Clear();
        RefreshScroll(-1);
    }

    /// <summary>The data changed: counts again and shows every entry from this one on anew.</summary>
    public void RefreshScroll(int dataIndex)
    {
        if (scroll == null) return;
        var missing = Measure() - cells.Count;
        if (missing > 0)
        {
            cells.AddRange(owner.CreateUIItems(missing));
            while (shown.Count < cells.Count) shown.Add(-1);
        }
        Arrange(dataIndex);
    }

    /// <summary>Shows one entry anew, if it is in sight.</summary>
    public void RefreshOneItem(int dataIndex)
    {
        if (shown.IndexOf(dataIndex) is var cell and >= 0) owner.UpdateItem(cell, dataIndex);
    }

    protected override void OnDestroy() => Clear();

    void Clear()
    {
        cells.ForEach(OnDestroyAction ?? (static cell => cell.Destroy()));
        cells.Clear();
        shown.Clear();
    }

    void OnScrolled(Vector2 position) => Arrange(int.MaxValue);

    /// <summary>Reads the sizes, gives the content its length and answers how many cells are needed.</summary>
    int Measure()
    {
        var view = Object.Rect!.Size;
        var content = scroll!.Content!.Rect!;
        itemSize = owner.GetItemSize();
        step = itemSize + owner.GetItemGap();
        dataCount = owner.GetAllDataCount();
        int lines;
        if (scroll.Horizontal)
        {
            eachLine = 1;
            content.Width = step.X * dataCount;
            lines = (int)MathF.Ceiling(view.X / step.X);
        }
        else
        {
            eachLine = Math.Max(1, owner.GetEachLineCount());
            content.Height = (dataCount + eachLine - 1) / eachLine * step.Y + owner.GetTopSpace() + owner.GetBottomSpace();
            startSpace = (step.X - itemSize.X + view.X - step.X * eachLine) * 0.5f;
            lines = (int)MathF.Ceiling(view.Y / step.Y);
        }
        return Math.Clamp((lines + SpareLines) * eachLine, 0, dataCount);
    }

    /// <summary>Moves the cells to the entries in sight; binds those that changed and those from an entry on.</summary>
    void Arrange(int rebindFrom)
    {
        if (cells.Count == 0) return;
        var position = Vector2.Clamp(scroll!.Position, Vector2.Zero, Vector2.One);
        var room = Vector2.Max(scroll.Content!.Rect!.Size - Object.Rect!.Size, Vector2.Zero);
        var line = scroll.Horizontal ? position.X * room.X / step.X : (1 - position.Y) * room.Y / step.Y;
        var first = Math.Clamp(((int)line - 1) * eachLine, 0, Math.Max(0, dataCount - cells.Count));
        if (first == firstShown && rebindFrom == int.MaxValue) return;
        firstShown = first;
        for (var cell = 0; cell < cells.Count; cell++)
        {
            var entry = first + (cell - first % cells.Count + cells.Count) % cells.Count;
            if (shown[cell] == entry && entry < rebindFrom) continue;
            shown[cell] = entry;
            cells[cell].SetActive(entry < dataCount);
            if (entry >= dataCount) continue;
            Place(cells[cell].Rect!, entry);
            owner.UpdateItem(cell, entry);
        }
    }

    void Place(UiRect cell, int entry)
    {
        cell.Pivot = new(0.5f);
        cell.AnchorMin = cell.AnchorMax = new(0, scroll!.Horizontal ? 0.5f : 1);
        cell.AnchoredPosition = scroll.Horizontal
            ? new(step.X * entry + itemSize.X / 2, 0)
            : new(startSpace + step.X * (entry % eachLine + 0.5f), -itemSize.Y / 2 - step.Y * (entry / eachLine));
    }
}
