/*
 * Lines up the visible children along one axis and reports the sum of their lengths with gaps, and
 * the largest size across. Subclasses only choose the axis.
 */
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Children one after another.</summary>
public abstract class LineLayout : Layout
{
    [Content] public float Gap { get; set; }

    protected abstract bool IsVertical { get; }
    protected override int Settings => Gap.GetHashCode();

    protected override Vector2 Place(UiRect rect, bool moves)
    {
        // Moving needs the total first, since alignment depends on the free space, so the method
        // measures by calling itself without moving.
        var needed = moves ? Place(rect, false) : Vector2.Zero;
        var start = moves ? Start(rect, needed) : Vector2.Zero;
        float along = 0, across = 0;
        var children = Object.Children;
        var isFirst = true;
        for (var i = 0; i < children.Count; i++)
        {
            if (Visible(children[i]) is not { } child) continue;
            // Gaps come only between visible children: three of 100 with a gap of 10 need 320.
            if (!isFirst) along += Gap;
            isFirst = false;
            var size = child.Size;
            if (moves)
                Put(child, start + (IsVertical ? new Vector2((needed.X - size.X) * Align.X, along) : new Vector2(along, (needed.Y - size.Y) * (1 - Align.Y))));
            along += IsVertical ? size.Y : size.X;
            across = Math.Max(across, IsVertical ? size.X : size.Y);
        }
        return IsVertical ? new(across, along) : new(along, across);
    }
}
