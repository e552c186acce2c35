using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Darkens its rectangle but for a hole, and lets touches through only inside the rectangle of its target.</summary>
public sealed class HoleMask : Graphic, IHitFilter
{
    /// <summary>The object whose rectangle is the hole; none = no hole.</summary>
    [Content] public SceneObject? Hole { get; set; }

    /// <summary>What stays dark inside that rectangle, such as the corners around a circle; none = a plain rectangle.</summary>
    [Content] public Sprite? Edge { get; set; }

    /// <summary>The object that takes the touches through the hole; none = everything is blocked.</summary>
    [Content] public SceneObject? Target { get; set; }

    public bool IsHit(Vector2 place) => !Target.IsAlive() || !Canvas.Contains(Target, place);

    public override void Paint(Painter painter, float alpha)
    {
        var tint = Color.WithAlpha(Color.A * alpha);
        if (tint.A <= 0) return;
        Vector2 min = Rect.LocalMin, max = Rect.LocalMax;
        ref readonly var place = ref Object.ToWorldMatrix;
        if (!Hole.IsAlive() || Hole.Rect is not { } hole || !Hole.ActiveInHierarchy)
        {
            painter.Fill(place, min, max, tint);
            return;
        }
        Vector2 corner = Local(hole, hole.LocalMin), other = Local(hole, hole.LocalMax);
        Vector2 low = Vector2.Min(corner, other), high = Vector2.Max(corner, other);
        Vector2 from = Vector2.Clamp(low, min, max), to = Vector2.Clamp(high, min, max);
        painter.Fill(place, min, new(max.X, from.Y), tint);
        painter.Fill(place, new(min.X, to.Y), max, tint);
        painter.Fill(place, new(min.X, from.Y), new(from.X, to.Y), tint);
        painter.Fill(place, new(to.X, from.Y), new(max.X, to.Y), tint);
        if (Edge != null) ImageShapes.Slices(painter, Edge, place, low, high, FillMethod.Horizontal, FillOrigin.Usual, 1, tint, default);
    }

    Vector2 Local(UiRect hole, Vector2 corner)
    {
        var local = Object.ToLocal(hole.Object.ToWorld(new(corner, 0)));
        return new(local.X, local.Y);
    }
}
