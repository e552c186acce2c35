using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Shows the frames of a picture one after another, in the world or in the user interface, from the first each time it is switched on.
/// Without loop it shows nothing more after the last.
/// </summary>
public sealed class FrameRow : Drawable, ITinted, IHasEffects
{
    float time;
    SpriteEffects effects;

    /// <summary>A picture with several frames.</summary>
    [Content] public Sprite? Sprite { get; set; }
    [Content] public float FramesPerSecond { get; set; } = 12;
    [Content] public bool Loop { get; set; } = true;
    [Content] public Color Color { get; set; } = Color.White;

    /// <summary>Flash, fade and the like, changed in place.</summary>
    public ref SpriteEffects Effects => ref effects;

    /// <summary>The number of the present frame; writing it goes there.</summary>
    public int Frame
    {
        get
        {
            var passed = (int)(time * FramesPerSecond + Tween.Tiny);
            return Loop ? passed % Count : Math.Min(passed, Count - 1);
        }
        set => time = value / FramesPerSecond;
    }

    /// <summary>Whether a row without loop has shown its last frame for its whole time.</summary>
    public bool IsFinished => !Loop && time * FramesPerSecond + Tween.Tiny >= Count;

    int Count => Math.Max(1, Sprite?.Frames.Count ?? 0);

    public void Restart() => time = 0;

    protected internal override void OnEnable() => Restart();
    protected internal override void OnFrame(float frame) => time += frame;

    public override void Paint(Painter painter, float alpha)
    {
        if (Sprite == null || IsFinished) return;
        var picture = Sprite.Frames.Count > 0 ? Sprite.Frames[Frame] : Sprite;
        var (min, max) = Object.Rect is { } rect
            ? (rect.LocalMin, rect.LocalMax)
            : (-picture.Origin / SpriteRenderer.PixelsPerUnit, (picture.Size - picture.Origin) / SpriteRenderer.PixelsPerUnit);
        painter.Whole(picture, Object.ToWorldMatrix, min, max, Color.WithAlpha(Color.A * alpha), effects);
    }
}
