using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// An outline that touches and overlap questions hit; it pushes nothing. The object's tag tells what it is. Shapes of the user interface
/// and of the world do not meet.
/// </summary>
public abstract class Shape : Component
{
    /// <summary>The middle, from the object's place.</summary>
    [Content] public Vector2 Offset { get; set; }

    public string Tag => Object.Tag;

    /// <summary>Whether a place of its world lies inside.</summary>
    public abstract bool Contains(Vector2 place);
}
