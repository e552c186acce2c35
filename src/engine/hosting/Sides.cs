/*
 * Fills the strips of the window that the game leaves free with a drifting, tiled picture over a
 * plain colour, and darkens the borders towards the game. Paint gets the game's corner and size in
 * window pixels, cuts the rest into four strips and has PaintSea fill each one. The sprite is
 * loaded at the first strip that has any area and is dropped when the assets are forgotten, so
 * that the next painting loads it again.
 */
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A calm sea beside the game, where the window is wider or higher than any shape that the game takes.</summary>
sealed class Sides
{
    static readonly Color tint = new(0.62f, 0.7f, 0.76f);
    static readonly Color edge = new(0.05f, 0.12f, 0.18f, 0.55f);
    const float Drift = 12;     // pixels a second
    const float EdgeWidth = 3;

    Sprite? picture;

    public Sides() => Assets.OnForget(() => picture = null);

    /// <summary>The path of a picture that repeats; it is read only once a window has sides.</summary>
    public string? Picture { get; set; }

    public void Paint(Painter painter, Vector2 corner, Vector2 size, Vector2 window)
    {
        if (size == window) return;
        ((BatchPainter)painter).SetView(Vector2.Zero, 1, 1);
        var far = corner + size;
        // Left and right take the full height, above and below only the width between them, so no
        // corner is painted twice. In a window of 2000 by 1000 with a game 1800 wide, the strips
        // are 0 to 100 and 1900 to 2000; the other two are empty.
        PaintSea(painter, Vector2.Zero, new(corner.X, window.Y));
        PaintSea(painter, new(far.X, 0), window);
        PaintSea(painter, new(corner.X, 0), new(far.X, corner.Y));
        PaintSea(painter, new(corner.X, far.Y), new(far.X, window.Y));
        // A narrower strip, such as one left by rounding, gets no edge, which would not fit into
        // it.
        if (corner.X >= EdgeWidth)
        {
            painter.Fill(Matrix3x2.Identity, new(corner.X - EdgeWidth, 0), new(corner.X, window.Y), edge);
            painter.Fill(Matrix3x2.Identity, new(far.X, 0), new(far.X + EdgeWidth, window.Y), edge);
        }
        if (corner.Y < EdgeWidth) return;
        painter.Fill(Matrix3x2.Identity, new(0, corner.Y - EdgeWidth), new(window.X, corner.Y), edge);
        painter.Fill(Matrix3x2.Identity, new(0, far.Y), new(window.X, far.Y + EdgeWidth), edge);
    }

    void PaintSea(Painter painter, Vector2 min, Vector2 max)
    {
        if (max.X <= min.X || max.Y <= min.Y) return;
        painter.Fill(Matrix3x2.Identity, min, max, new(0.13f, 0.33f, 0.42f));
        if (Picture != null) picture ??= Assets.LoadSprite(Picture, this);
        if (picture == null) return;
        painter.PushClip(min, max);
        var tile = picture.Size;
        // Stays below one tile's width, so starting at minus this leaves no gap on the left. With
        // a tile of 256 after 30 seconds, 360 % 256 = 104 and the first tile starts at -104.
        var shift = (float)(World.Time * Drift % tile.X);
        for (var y = 0f; y < max.Y; y += tile.Y)
            for (var x = -shift; x < max.X; x += tile.X)
                painter.Whole(picture, Matrix3x2.Identity, new(x, y), new Vector2(x, y) + tile, tint);
        painter.PopClip();
    }
}
