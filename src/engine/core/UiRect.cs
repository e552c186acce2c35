using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// The rectangle of a user-interface object. The anchors are fractions of the parent's rectangle, the pivot is the fraction of its
/// own that stands on the object's place. Everything may be read and written at any time.
/// </summary>
public sealed class UiRect
{
    readonly SceneObject owner;
    Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), anchoredPosition, sizeDelta;
    Vector2 size;

    internal UiRect(SceneObject owner) => this.owner = owner;

    /// <summary>The pivot's place in the parent's local space; valid after the owner was refreshed.</summary>
    internal Vector2 LocalPivot { get; private set; }

    public SceneObject Object => owner;
    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>The pivot's distance from the anchors.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Set(ref anchoredPosition, value); }

    /// <summary>How much larger the rectangle is than the span of its anchors; with both anchors in one point, its size.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Set(ref sizeDelta, value); }

    /// <summary>The lower left corner's distance from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - pivot * sizeDelta;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - pivot);
        }
    }

    /// <summary>The upper right corner's distance from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + (Vector2.One - pivot) * sizeDelta;
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * pivot;
        }
    }

    /// <summary>Takes another pivot and leaves the rectangle where it is, to turn or scale about that point.</summary>
    public void MovePivot(Vector2 to)
    {
        var (min, max) = (OffsetMin, OffsetMax);
        Pivot = to;
        (OffsetMin, OffsetMax) = (min, max);
    }

    /// <summary>The size in units of the screen; writing it keeps anchors and place.</summary>
    public Vector2 Size
    {
        get
        {
            owner.Refresh();
            return size;
        }
        set
        {
            owner.Refresh();
            SizeDelta += value - size;
        }
    }

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

    /// <summary>The lower left corner in the object's own space, where the pivot is the origin.</summary>
    public Vector2 LocalMin => -pivot * Size;

    /// <summary>The upper right corner in the object's own space.</summary>
    public Vector2 LocalMax => (Vector2.One - pivot) * Size;

    /// <summary>Whether a place of the screen (or of the world, for a canvas there) lies inside.</summary>
    public bool Contains(Vector2 place)
    {
        if (!Matrix3x2.Invert(owner.ToWorldMatrix, out var back)) return false;
        var local = Vector2.Transform(place, back);
        Vector2 min = LocalMin, max = LocalMax;
        return local.X >= min.X && local.X <= max.X && local.Y >= min.Y && local.Y <= max.Y;
    }

    /// <summary>The middle of the rectangle in the world.</summary>
    public Vector2 WorldCenter => Vector2.Transform((LocalMin + LocalMax) / 2, owner.ToWorldMatrix);

    internal void Arrange(UiRect? parent)
    {
        var outer = parent?.size ?? Vector2.Zero;
        var start = parent == null ? Vector2.Zero : -parent.pivot * outer;
        size = outer * (anchorMax - anchorMin) + sizeDelta;
        LocalPivot = start + outer * (anchorMin + (anchorMax - anchorMin) * pivot) + anchoredPosition;
    }

    internal void CopyTo(UiRect copy)
    {
        copy.anchorMin = anchorMin;
        copy.anchorMax = anchorMax;
        copy.pivot = pivot;
        copy.anchoredPosition = anchoredPosition;
        copy.sizeDelta = sizeDelta;
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        owner.MarkStale();
    }
}
