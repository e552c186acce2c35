using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Puts the children of its object in order; hidden ones take no place. It works when something changed, so tweens may move a child in
/// between. Sizes stay those of the children.
/// </summary>
public abstract class Layout : Component
{
    int arranged;

    /// <summary>The free border: left, bottom, right, top.</summary>
    [Content] public Vector4 Padding { get; set; }

    /// <summary>Where the children stand in a larger rectangle: 0 0 = lower left, 1 1 = upper right.</summary>
    [Content] public Vector2 Align { get; set; } = new(0, 1);

    /// <summary>The size that holds all children.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            var inner = Place(Object.Rect!, false);
            return inner + new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W);
        }
    }

    protected internal override void OnCreate() => Object.AddRect();
    protected internal override void OnEnable() => Layouts.Add(this);
    protected internal override void OnDisable() => Layouts.Remove(this);

    /// <summary>Arranges the children if anything that matters is not as it was.</summary>
    internal bool ArrangeIfChanged()
    {
        var state = State();
        if (state == arranged) return false;
        Arrange();
        return true;
    }

    internal void Arrange()
    {
        Place(Object.Rect!, true);
        arranged = State();
    }

    /// <summary>Measures the children and, when asked, moves them; answers the size that they need together.</summary>
    protected abstract Vector2 Place(UiRect rect, bool moves);

    /// <summary>A number that changes with the layout's own settings.</summary>
    protected abstract int Settings { get; }

    /// <summary>The child's rectangle when it takes a place.</summary>
    protected static UiRect? Visible(SceneObject child) => child.ActiveSelf && !child.IsDestroyed ? child.Rect : null;

    /// <summary>Puts a child's upper left corner at a distance from that of the layout, x to the right and y down.</summary>
    protected static void Put(UiRect child, Vector2 place)
    {
        var size = child.Size;
        child.AnchorMin = child.AnchorMax = new(0, 1);
        child.SizeDelta = size;
        child.AnchoredPosition = new(place.X + size.X * child.Pivot.X, -place.Y - size.Y * (1 - child.Pivot.Y));
    }

    /// <summary>How far from the upper left corner the children begin when they need less than the rectangle offers.</summary>
    protected Vector2 Start(UiRect rect, Vector2 needed)
    {
        var free = rect.Size - needed - new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W);
        return new(Padding.X + free.X * Align.X, Padding.W + free.Y * (1 - Align.Y));
    }

    int State()
    {
        var state = new HashCode();
        state.Add(Settings);
        state.Add(Padding);
        state.Add(Align);
        state.Add(Object.Rect!.Size);
        var children = Object.Children;
        for (var i = 0; i < children.Count; i++)
        {
            if (Visible(children[i]) is not { } child) continue;
            state.Add(System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(child));
            state.Add(child.Size);
        }
        return state.ToHashCode();
    }
}
