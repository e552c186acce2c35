using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Shows a picture in the world, its origin on the object's place; 100 picture pixels are one unit.</summary>
public sealed class SpriteRenderer : Drawable, ITinted, IHasEffects
{
    public const float PixelsPerUnit = 100;

    [Content] public Sprite? Sprite { get; set; }
    [Content] public Color Color { get; set; } = Color.White;
    [Content] public bool FlipX { get; set; }

    /// <summary>The size in units for pictures that are stretched or repeated; 0 = the native size.</summary>
    [Content] public Vector2 Size { get; set; }

    /// <summary>Repeats the picture over <see cref="Size"/> instead of stretching it.</summary>
    [Content] public bool Tiled { get; set; }

    /// <summary>1 = added to what lies behind it, as light is.</summary>
    [Content] public float Light { get => effects.Light; set => effects.Light = value; }

    /// <summary>Flash, fade and the like, changed in place.</summary>
    public ref SpriteEffects Effects => ref effects;
    SpriteEffects effects;

    public override void Paint(Painter painter, float alpha)
    {
        if (Sprite == null || Color.A * alpha <= 0) return;
        var native = Sprite.Size / PixelsPerUnit;
        var size = Size == default ? native : Size;
        var min = -Sprite.Origin / Sprite.Size * size;
        var tint = Color.WithAlpha(Color.A * alpha);
        ref readonly var place = ref Object.ToWorldMatrix;
        var mirrored = FlipX ? Matrix3x2.CreateScale(-1, 1) * place : place;
        if (!Tiled || Size == default)
        {
            painter.Whole(Sprite, mirrored, min, min + size, tint, effects);
            return;
        }
        // Parts of pictures are painted in picture pixels.
        var inPixels = Matrix3x2.CreateScale(1 / PixelsPerUnit) * mirrored;
        Vector2 corner = min * PixelsPerUnit, whole = size * PixelsPerUnit, tile = Sprite.Size;
        for (var y = 0f; y < whole.Y; y += tile.Y)
            for (var x = 0f; x < whole.X; x += tile.X)
            {
                var rest = Vector2.Min(tile, whole - new Vector2(x, y));
                var from = corner + new Vector2(x, y);
                painter.Quad(Sprite, inPixels, from, from + rest, new(0, 0, rest.X / tile.X, rest.Y / tile.Y), tint, effects);
            }
    }
}
