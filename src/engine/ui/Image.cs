using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A picture in the user interface; without a sprite a plain coloured rectangle.</summary>
public sealed class Image : Graphic, IFilled, IHasEffects
{
    float fillAmount = 1;
    SpriteEffects effects;

    [Content] public Sprite? Sprite { get; set; }
    [Content] public ImageType Type { get; set; }
    [Content] public FillMethod FillMethod { get; set; }
    [Content] public FillOrigin FillOrigin { get; set; }
    [Content] public bool Clockwise { get; set; } = true;
    [Content] public bool PreserveAspect { get; set; }

    /// <summary>How much shows, 0 to 1, when the image is filled or sliced.</summary>
    [Content] public float FillAmount { get => fillAmount; set => fillAmount = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1); }

    /// <summary>Shown in place of <see cref="Sprite"/> while it is set, such as the look of a pressed button.</summary>
    public Sprite? Replacement { get; set; }

    /// <summary>Flash, fade and the like, changed in place.</summary>
    public ref SpriteEffects Effects => ref effects;

    /// <summary>A second tint for the state of the control that the image belongs to.</summary>
    internal Color Shade { get; set; } = Color.White;

    public Sprite? Shown => Replacement ?? Sprite;
    public override Vector2 PreferredSize => Shown?.Size ?? Rect.Size;

    /// <summary>Gives the rectangle the size of the picture.</summary>
    public void SetNativeSize()
    {
        if (Shown is { } sprite) Rect.Size = sprite.Size;
    }

    public override void Paint(Painter painter, float alpha)
    {
        var tint = Color.WithAlpha(Color.A * alpha) * Shade;
        if (tint.A <= 0) return;
        Vector2 min = Rect.LocalMin, max = Rect.LocalMax;
        if (max.X <= min.X || max.Y <= min.Y) return;
        ref readonly var place = ref Object.ToWorldMatrix;
        if (Shown is not { } sprite)
        {
            if (Type != ImageType.Simple) (min, max) = ImageShapes.Cut(min, max, FillMethod, FillOrigin, fillAmount);
            painter.Fill(place, min, max, tint);
            return;
        }
        if (PreserveAspect) (min, max) = ImageShapes.KeepAspect(min, max, sprite.Size);
        if (effects.Sweep > 0) effects.SweepArea = new(min, max.X, max.Y);
        switch (Type)
        {
            case ImageType.Sliced: ImageShapes.Slices(painter, sprite, place, min, max, FillMethod, FillOrigin, fillAmount, tint, effects); break;
            case ImageType.Tiled: ImageShapes.Tiles(painter, sprite, place, min, max, tint, effects); break;
            case ImageType.Filled when FillMethod == FillMethod.Radial && fillAmount < 1:
                ImageShapes.Radial(painter, sprite, place, min, max, FillOrigin, Clockwise, fillAmount, tint);
                break;
            case ImageType.Filled:
                var (from, to) = ImageShapes.Cut(min, max, FillMethod, FillOrigin, fillAmount);
                if (to.X <= from.X || to.Y <= from.Y) break;
                Vector2 left = (from - min) / (max - min), right = (to - min) / (max - min);
                painter.Quad(sprite, place, from, to, new(left, right.X, right.Y), tint, effects);
                break;
            default: painter.Whole(sprite, place, min, max, tint, effects); break;
        }
    }
}
