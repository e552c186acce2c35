using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Something of the user interface that is drawn into its object's rectangle and stops touches there, however faint it is.</summary>
public abstract class Graphic : Drawable, ITinted
{
    [Content] public Color Color { get; set; } = Color.White;

    /// <summary>Whether touches hit it; off, they reach what lies behind.</summary>
    [Content] public bool RaycastTarget { get; set; } = true;

    public UiRect Rect => Object.Rect ?? Object.AddRect();

    /// <summary>The size that a content fitter gives the object.</summary>
    public virtual Vector2 PreferredSize => Rect.Size;

    /// <summary>The corners in the object's own space between which it draws, to skip what cannot be seen.</summary>
    protected internal virtual (Vector2 Min, Vector2 Max) Bounds => (Rect.LocalMin, Rect.LocalMax);
}
