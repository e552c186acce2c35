/*
 * Turns the presses, moves and releases of one pointer into events for scene objects. Press
 * chooses who will hear of the press, click, drag and world tap; Move starts a drag once the
 * pointer has gone far enough; Release sends the endings and forgets the choices. Hover runs along
 * with all of them and keeps the list of entered objects in line with what lies under the pointer.
 * One event object serves every message, so its fields must be set before each sending.
 */
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>One finger, or the mouse, between its press and its release.</summary>
sealed class Pointer(int id)
{
    /// <summary>
    /// The same instance goes to all listeners and changes later, so a listener that needs a value
    /// afterwards must copy it.
    /// </summary>
    readonly PointerEvent e = new() { Pointer = id };
    readonly List<SceneObject> entered = [];
    SceneObject? pressed, clickable, draggable, worldTarget;
    bool isMeant;

    public int Id => id;
    public bool IsHeld { get; private set; }

    /// <summary>Answers whether the press is meant for what lies there.</summary>
    public bool Press(Vector2 place)
    {
        // A second press without a release first ends the old one as cancelled: its listeners get
        // Up and EndDrag, but no Click.
        if (IsHeld) Release(e.Place, isCancelled: true);
        e.PressPlace = e.Place = place;
        e.Delta = Vector2.Zero;
        // Reset before Down and PotentialDrag go out, so that DragsAtOnce, if set by then, holds
        // for this press only.
        e.IsDragging = e.DragsAtOnce = false;
        IsHeld = true;
        Hover(HitTest.Topmost(place));

        clickable = Pointers.FindListener(e.Hit, PointerEventKind.Click);
        draggable = Pointers.FindListener(e.Hit, PointerEventKind.Drag);
        // Without a listener for Down, the one for Click gets Down and Up.
        pressed = Pointers.FindListener(e.Hit, PointerEventKind.Down) ?? clickable;
        worldTarget = WorldTaps.Find(e.Place);
        isMeant = Pointers.IsMeant(place, e.Hit);
        // A press that is not meant can neither click nor tap the world, but the drag target
        // stays, so it can still scroll.
        if (!isMeant)
        {
            if (pressed == clickable) pressed = null;
            clickable = worldTarget = null;
        }
        InputField.FocusMoves(e.Hit);
        Pointers.Send(pressed, PointerEventKind.Down, e);
        Pointers.Send(draggable, PointerEventKind.PotentialDrag, e);
        return isMeant;
    }

    public void Move(Vector2 place)
    {
        if (place == e.Place) return;
        e.Delta = place - e.Place;
        e.Place = place;
        Hover(HitTest.Topmost(place));
        // A pointer that is not held only hovers.
        if (!IsHeld || !draggable.IsAlive()) return;
        if (!e.IsDragging)
        {
            // Measured from the press, not from the last move, so that many small moves add up to
            // a drag.
            if (!e.DragsAtOnce && Vector2.Distance(place, e.PressPlace) < Pointers.DragThreshold) return;
            e.IsDragging = true;
            draggable = Choose(draggable, place - e.PressPlace);
            Pointers.Send(draggable, PointerEventKind.BeginDrag, e);
            // What was pressed inside a list that now scrolls is not meant any more.
            if (pressed != draggable)
            {
                Pointers.Send(pressed, PointerEventKind.Up, e);
                pressed = clickable = null;
            }
        }
        Pointers.Send(draggable, PointerEventKind.Drag, e);
    }

    public void Release(Vector2 place, bool isCancelled)
    {
        // A cancelled pointer has no new place to trust, so it ends where it last was.
        if (!isCancelled) Move(place);
        if (!IsHeld) return;
        IsHeld = false;
        // Something may have come between since the last move.
        Hover(HitTest.Topmost(e.Place));
        // Noted before Up and Click go out, and only when no drag had begun.
        if (!e.IsDragging) Pointers.NoteTap(e.Place, clickable, isMeant);
        Pointers.Send(pressed, PointerEventKind.Up, e);
        if (!isCancelled)
        {
            // A click needs the release over the same listener as the press; a drop is looked for
            // only when there is no click.
            if (clickable.IsAlive() && Pointers.FindListener(e.Hit, PointerEventKind.Click) == clickable) Pointers.Send(clickable, PointerEventKind.Click, e);
            else if (e.IsDragging) Pointers.Send(Pointers.FindListener(e.Hit, PointerEventKind.Drop), PointerEventKind.Drop, e);
            if (worldTarget.IsAlive() && WorldTaps.Find(e.Place) == worldTarget) WorldTaps.Tap(worldTarget, e);
        }
        if (e.IsDragging) Pointers.Send(draggable, PointerEventKind.EndDrag, e);
        e.IsDragging = false;
        pressed = clickable = draggable = worldTarget = null;
        // A lifted finger is over nothing any more, while the mouse, pointer 0, goes on hovering.
        if (id != 0) Hover(null);
    }

    public void Turn(Vector2 place, float notches)
    {
        Move(place);
        e.Wheel = notches;
        Pointers.Send(Pointers.FindListener(HitTest.Topmost(place), PointerEventKind.Wheel), PointerEventKind.Wheel, e);
        // The event is shared, so the notches must not linger in later messages.
        e.Wheel = 0;
    }

    static SceneObject Choose(SceneObject nearest, Vector2 way)
    {
        // Climbs from the nearest drag listener to the first that takes this direction; one
        // without an IDragChoice takes any. If all refuse, the nearest gets the drag.
        for (var at = nearest; at != null; at = Pointers.FindListener(at.Parent, PointerEventKind.Drag))
            if (at.GetComponent<IDragChoice>() is not { } choice || choice.TakesDrag(way)) return at;
        return nearest;
    }

    /// <summary>Tells the objects, up to the top, whether the pointer came or left.</summary>
    void Hover(SceneObject? hit)
    {
        // A hit that has been destroyed meanwhile does not count as unchanged, so the entered list
        // is still brought up to date.
        if (e.Hit == hit && hit.IsAlive()) return;
        e.Hit = hit;
        // Runs backwards because entries are removed on the way. Going from one child to its
        // sibling sends Exit to the first and Enter to the second; their common parents hear
        // nothing.
        for (var i = entered.Count - 1; i >= 0; i--)
        {
            var left = entered[i];
            if (IsOnWay(left, hit)) continue;
            entered.RemoveAt(i);
            Pointers.Send(left, PointerEventKind.Exit, e);
        }
        for (var at = hit; at != null; at = at.Parent)
        {
            if (entered.Contains(at)) continue;
            entered.Add(at);
            Pointers.Send(at, PointerEventKind.Enter, e);
        }
    }

    static bool IsOnWay(SceneObject target, SceneObject? from)
    {
        for (var at = from; at != null; at = at.Parent)
            if (at == target) return true;
        return false;
    }
}
