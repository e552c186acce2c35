using System.Numerics;

namespace Dragonship.Framework;

/// <summary>An item of a sideways list that can be pulled out of it up or down; sideways drags still scroll.</summary>
public class DragableScrollViewItem : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Where the item hangs while it is dragged, above everything else, and where it belongs.</summary>
    public SceneObject DragParent, OriginParent;
    public ScrollView? Scroll;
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

    protected virtual void OnItemBeginDrag(PointerEvent e)
    {
        Object.SetParent(DragParent);
        OnItemDrag(e);
    }

    protected virtual void OnItemDrag(PointerEvent e) => Object.Position = new(e.Place, 0);

    protected virtual void OnItemEndDrag(PointerEvent e)
    {
        Object.SetParent(OriginParent);
        Object.Rect!.AnchoredPosition = Vector2.Zero;
    }
}
