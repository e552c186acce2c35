using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Shows what lies below its object only inside its own rectangle, and lets touches reach it only there.</summary>
public sealed class ClipMask : Component
{
    /// <summary>How much narrower the window is than the rectangle, so that a frame stays free: left, bottom, right, top.</summary>
    [Content] public Vector4 Inset { get; set; }

    internal Vector2 LocalMin => Object.Rect!.LocalMin + new Vector2(Inset.X, Inset.Y);
    internal Vector2 LocalMax => Object.Rect!.LocalMax - new Vector2(Inset.Z, Inset.W);

    /// <summary>Whether a place of the canvas lies in the window.</summary>
    internal bool Contains(Vector2 place)
    {
        var local = Object.ToLocal(new(place, 0));
        Vector2 min = LocalMin, max = LocalMax;
        return local.X >= min.X && local.X <= max.X && local.Y >= min.Y && local.Y <= max.Y;
    }

    protected internal override void OnCreate() => Object.AddRect();
}
