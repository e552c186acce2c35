using System.Numerics;

namespace Dragonship.Framework;

/// <summary>An item of a sideways list that can be pulled out of it up or down; sideways drags still scroll.</summary>
public class IDragableScrollViewItem : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Where the item hangs while it is dragged, above everything else, and where it belongs.</summary>
    public SceneObject DragParent, OriginParent;
    public ScrollView? Scroll;

    /// <summary>The item moves in the plane of what lies under the pointer, else in its own.</summary>
    public bool dragOnSurfaces = true;
    bool isPulledOut;

    public void OnBeginDrag(PointerEvent e)
    {
        var way = e.Place - e.PressPlace;
        isPulledOut = Math.Abs(way.X) < Math.Abs(way.Y);
        if (isPulledOut) OnItemBeginDrag(e);
        else Scroll?.OnBeginDrag(e);
    }

    public void OnDrag(PointerEvent e)
    {
        if (isPulledOut) OnItemDrag(e);
        else Scroll?.OnDrag(e);
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (isPulledOut) OnItemEndDrag(e);
        else Scroll?.OnEndDrag(e);
    }

    protected override void OnCreate() => InitializeData();
    protected virtual void InitializeData() => isPulledOut = false;

    protected virtual void OnItemBeginDrag(PointerEvent e)
    {
        Object.SetParent(DragParent);
        Object.SetAsLastSibling();
        OnItemDrag(e);
    }

    protected virtual void OnItemDrag(PointerEvent e) => SetDraggedPosition(e);

    protected virtual void OnItemEndDrag(PointerEvent e)
    {
        Object.SetParent(OriginParent);
        Object.Rect!.AnchoredPosition = Vector2.Zero;
    }

    protected virtual void SetDraggedPosition(PointerEvent e)
    {
        var plane = Canvas.Of(dragOnSurfaces && e.Hit.IsAlive() ? e.Hit : Object);
        Object.Position = new(plane?.FromScreen(e.Place) ?? e.Place, 0);
    }
}
