using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Mouse and fingers: carries what they do to the components that listen, and answers where they are.</summary>
public static partial class Pointers
{
    /// <summary>How far a press may wander before it becomes a drag.</summary>
    public const float DragThreshold = 20;

    static readonly List<Pointer> pointers = [];
    static readonly List<Component> listeners = [];

    static Pointers() => World.OnReset(() =>
    {
        pointers.Clear();
        lastTaken = lastTap = double.NegativeInfinity;
    });

    /// <summary>The place of the mouse or the first finger, in screen units.</summary>
    public static Vector2 Place { get; private set; }

    /// <summary>Whether anything is pressed now, whatever lies under it.</summary>
    public static bool IsHeld => Count > 0;

    /// <summary>Whether something was pressed in this frame, and meant to be, or lifted. What was only taken away is not lifted.</summary>
    public static bool WentDown { get; private set; }
    public static bool WentUp { get; private set; }

    /// <summary>How many fingers, or the mouse, are pressed.</summary>
    public static int Count
    {
        get
        {
            var count = 0;
            foreach (var pointer in pointers) count += pointer.IsHeld ? 1 : 0;
            return count;
        }
    }

    /// <summary>Whether user interface lies under a pointer; in the frame of a release, under the place where it happened.</summary>
    public static bool IsOverUi() => HitTest.Topmost(Place) != null;

    /// <summary>The objects under a place of the screen, topmost first.</summary>
    public static List<SceneObject> RaycastAll(Vector2 place)
    {
        var found = new List<SceneObject>();
        HitTest.Collect(place, found);
        return found;
    }

    public static SceneObject? Raycast(Vector2 place) => HitTest.Topmost(place);

    /// <summary>Delivers an event to all listeners of one object; false when it has none.</summary>
    public static bool Send(SceneObject? target, PointerEventKind kind, PointerEvent e)
    {
        if (!target.IsAlive()) return false;
        // Listeners may destroy each other, or send events themselves, while this one is delivered.
        var first = listeners.Count;
        for (var i = 0; i < target.Components.Count; i++)
            if (Hears(target.Components[i], kind)) listeners.Add(target.Components[i]);
        var end = listeners.Count;
        for (var i = first; i < end; i++)
            if (listeners[i].IsRunning) Call(listeners[i], kind, e);
        listeners.RemoveRange(first, end - first);
        return end > first;
    }

    /// <summary>The nearest object, from this one upwards, that listens to a kind of event.</summary>
    public static SceneObject? FindListener(SceneObject? from, PointerEventKind kind)
    {
        for (var at = from; at != null; at = at.Parent)
            for (var i = 0; i < at.Components.Count; i++)
                if (Hears(at.Components[i], kind)) return at;
        return null;
    }

    internal static void BeginFrame() => WentDown = WentUp = false;

    internal static void Take(in InputEvent e)
    {
        var pointer = Find(e.Pointer);
        Place = e.Place;
        switch (e.Kind)
        {
            case InputKind.Down:
                WentDown |= pointer.Press(e.Place);
                break;
            case InputKind.Move: pointer.Move(e.Place); break;
            case InputKind.Up or InputKind.Cancel:
                WentUp |= e.Kind == InputKind.Up;
                pointer.Release(e.Place, isCancelled: e.Kind == InputKind.Cancel);
                if (e.Pointer != 0) pointers.Remove(pointer);
                break;
            case InputKind.Wheel: pointer.Turn(e.Place, e.Amount); break;
        }
    }

    static Pointer Find(int id)
    {
        foreach (var pointer in pointers)
            if (pointer.Id == id) return pointer;
        var added = new Pointer(id);
        pointers.Add(added);
        return added;
    }

    static bool Hears(Component component, PointerEventKind kind) => component.IsRunning && kind switch
    {
        PointerEventKind.Enter => component is IPointerEnter,
        PointerEventKind.Exit => component is IPointerExit,
        PointerEventKind.Down => component is IPointerDown,
        PointerEventKind.Up => component is IPointerUp,
        PointerEventKind.Click => component is IPointerClick,
        PointerEventKind.PotentialDrag => component is IPotentialDrag,
        PointerEventKind.BeginDrag => component is IBeginDrag,
        PointerEventKind.Drag => component is IDrag,
        PointerEventKind.EndDrag => component is IEndDrag,
        PointerEventKind.Drop => component is IDrop,
        _ => component is IWheel,
    };

    static void Call(Component component, PointerEventKind kind, PointerEvent e)
    {
        try
        {
            switch (kind)
            {
                case PointerEventKind.Enter: ((IPointerEnter)component).OnPointerEnter(e); break;
                case PointerEventKind.Exit: ((IPointerExit)component).OnPointerExit(e); break;
                case PointerEventKind.Down: ((IPointerDown)component).OnPointerDown(e); break;
                case PointerEventKind.Up: ((IPointerUp)component).OnPointerUp(e); break;
                case PointerEventKind.Click: ((IPointerClick)component).OnPointerClick(e); break;
                case PointerEventKind.PotentialDrag: ((IPotentialDrag)component).OnPotentialDrag(e); break;
                case PointerEventKind.BeginDrag: ((IBeginDrag)component).OnBeginDrag(e); break;
                case PointerEventKind.Drag: ((IDrag)component).OnDrag(e); break;
                case PointerEventKind.EndDrag: ((IEndDrag)component).OnEndDrag(e); break;
                case PointerEventKind.Drop: ((IDrop)component).OnDrop(e); break;
                case PointerEventKind.Wheel: ((IWheel)component).OnWheel(e); break;
            }
        }
        catch (Exception error)
        {
            Log.Error($"{component}: the answer to {kind} failed", error);
        }
    }
}
