using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// An outline that touches and overlap questions hit; it pushes nothing. The object's tag tells what it is. Shapes of the user interface
/// and of the world do not meet.
/// </summary>
public abstract class Shape : Component
{
    static int made;

    /// <summary>Tells shapes apart in a fixed order.</summary>
    internal readonly int Number = ++made;

    /// <summary>The middle, from the object's place.</summary>
    [Content] public Vector2 Offset { get; set; }

    public string Tag => Object.Tag;

    /// <summary>Whether it lies on the screen instead of in the world.</summary>
    public bool IsOnScreen { get; private set; }

    /// <summary>The outline as the last search for meetings saw it.</summary>
    internal Outline Seen;

    /// <summary>Whether its object wants to know of meetings; found out at the first search after each switching on.</summary>
    internal bool Listens => listens ??= GetComponent<IOverlapHandler>() != null;
    bool? listens;

    /// <summary>Whether a place of its world lies inside.</summary>
    public bool Contains(Vector2 place) => Outline.Touch(Outline, new(place, 0));

    /// <summary>The point of it that lies nearest to a place of its world; the place itself, if that lies inside.</summary>
    public Vector2 NearestPoint(Vector2 place) => Outline.Nearest(place);

    internal abstract Outline Outline { get; }

    protected internal override void OnEnable()
    {
        IsOnScreen = Object.GetComponentInParent<ICanvas>() is { } canvas ? !canvas.IsInWorld : Object.Rect != null;
        listens = null;
        Overlaps.Present.Add(this);
    }

    protected internal override void OnDisable() => Overlaps.Present.Remove(this);
}
