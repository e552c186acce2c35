namespace Dragonship.Engine;

/// <summary>Shows the frames of a picture one after another, in the world or in the user interface, from the first each time it is switched on.</summary>
public sealed class FrameRow : Drawable, ITinted
{
    /// <summary>A picture with several frames.</summary>
    [Content] public Sprite? Sprite { get; set; }
    [Content] public float FramesPerSecond { get; set; } = 12;
    [Content] public bool Loop { get; set; } = true;
    [Content] public Color Color { get; set; } = Color.White;

    /// <summary>The number of the present frame; writing it goes there.</summary>
    public int Frame { get; set; }

    /// <summary>Whether a row without loop has shown its last frame.</summary>
    public bool IsFinished { get; private set; }

    public void Restart() => (Frame, IsFinished) = (0, false);

    public override void Paint(Painter painter, float alpha) { }
}
