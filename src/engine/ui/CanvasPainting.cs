/*
 * Draws a canvas's tree depth first: Paint draws an object, then PaintChildren calls Paint again
 * for each child, so later siblings cover earlier ones. Opacity goes down as an argument, while
 * the visible box lives in two fields that a ClipMask narrows for its children and that are put
 * back afterwards. The box starts infinite, which stands for no mask so far.
 */
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>One walk over a canvas: parents before children, first children first, nothing that cannot be seen.</summary>
ref struct CanvasPainting(Painter painter)
{
    Vector2 seenMin = new(float.NegativeInfinity), seenMax = new(float.PositiveInfinity);

    public void Paint(SceneObject at, float alpha)
    {
        if (!at.ActiveInHierarchy) return;
        var components = at.Components;
        ClipMask? mask = null;
        // Groups are read before anything is drawn, so one that comes after a drawable in the list
        // still fades it.
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is CanvasGroup { Enabled: true } group) alpha *= Math.Clamp(group.Alpha, 0, 1);
            else if (components[i] is ClipMask { Enabled: true } found) mask = found;
        }
        if (alpha <= 0) return;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Drawable { IsRunning: true } drawable && IsSeen(drawable)) drawable.Paint(painter, alpha);
        if (at.Children.Count == 0) return;
        if (mask == null)
        {
            PaintChildren(at, alpha);
            return;
        }

        var (outerMin, outerMax) = (seenMin, seenMax);
        var (min, max) = Span(at, mask.LocalMin, mask.LocalMax);
        // Masks within masks only narrow the box; once it is empty, the children are skipped.
        seenMin = Vector2.Max(seenMin, min);
        seenMax = Vector2.Min(seenMax, max);
        if (seenMin.X < seenMax.X && seenMin.Y < seenMax.Y)
        {
            painter.PushClip(min, max);
            PaintChildren(at, alpha);
            painter.PopClip();
        }
        (seenMin, seenMax) = (outerMin, outerMax);
    }

    void PaintChildren(SceneObject at, float alpha)
    {
        var children = at.Children;
        for (var i = 0; i < children.Count; i++) Paint(children[i], alpha);
    }

    readonly bool IsSeen(Drawable drawable)
    {
        // Without a mask there is nothing to test against, and only a Graphic has bounds to test.
        if (float.IsInfinity(seenMin.X) || drawable is not Graphic graphic) return true;
        var (low, high) = graphic.Bounds;
        var (min, max) = Span(drawable.Object, low, high);
        return max.X > seenMin.X && max.Y > seenMin.Y && min.X < seenMax.X && min.Y < seenMax.Y;
    }

    /// <summary>The upright box around a rectangle that may be turned.</summary>
    static (Vector2 Min, Vector2 Max) Span(SceneObject at, Vector2 min, Vector2 max)
    {
        ref readonly var place = ref at.ToWorldMatrix;
        var middle = Vector2.Transform((min + max) / 2, place);
        var half = (max - min) / 2;
        // A half size of 50 by 10, turned by 90 degrees, reaches 10 by 50.
        var reach = new Vector2(Math.Abs(place.M11) * half.X + Math.Abs(place.M21) * half.Y, Math.Abs(place.M12) * half.X + Math.Abs(place.M22) * half.Y);
        return (middle - reach, middle + reach);
    }
}
