using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Darkens its rectangle but for a hole, and lets touches through only inside the rectangle of its target.</summary>
public sealed class HoleMask : Graphic, IHitFilter
{
    const int Steps = 48;

    /// <summary>The object whose rectangle is the hole; none = no hole.</summary>
    [Content] public SceneObject? Hole { get; set; }

    [Content] public bool IsRound { get; set; }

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
        var low = Local(hole, hole.LocalMin);
        var high = Local(hole, hole.LocalMax);
        Vector2 from = Vector2.Clamp(Vector2.Min(low, high), min, max), to = Vector2.Clamp(Vector2.Max(low, high), min, max);
        painter.Fill(place, min, new(max.X, from.Y), tint);
        painter.Fill(place, new(min.X, to.Y), max, tint);
        if (!IsRound)
        {
            painter.Fill(place, new(min.X, from.Y), new(from.X, to.Y), tint);
            painter.Fill(place, new(to.X, from.Y), new(max.X, to.Y), tint);
            return;
        }
        // The circle is closed in by flat strips, thinner where it is flatter.
        Vector2 middle = (low + high) / 2, radius = Vector2.Abs(high - low) / 2;
        for (var i = 0; i < Steps; i++)
        {
            var (y0, y1) = (Height(i), Height(i + 1));
            var half = MathF.Cos((i + 0.5f) / Steps * MathF.PI - MathF.PI / 2) * radius.X;
            if (y1 <= y0) continue;
            painter.Fill(place, new(min.X, y0), new(Math.Clamp(middle.X - half, min.X, max.X), y1), tint);
            painter.Fill(place, new(Math.Clamp(middle.X + half, min.X, max.X), y0), new(max.X, y1), tint);
        }

        float Height(int step) => Math.Clamp(middle.Y + MathF.Sin(step / (float)Steps * MathF.PI - MathF.PI / 2) * radius.Y, from.Y, to.Y);
    }

    Vector2 Local(UiRect hole, Vector2 corner)
    {
        var local = Object.ToLocal(hole.Object.ToWorld(new(corner, 0)));
        return new(local.X, local.Y);
    }
}
