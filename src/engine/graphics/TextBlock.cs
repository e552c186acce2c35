using System.Numerics;

namespace Dragonship.Engine;

public enum TextAlign { Left, Center, Right }

/// <summary>How a text looks. Sizes are em sizes in screen units.</summary>
public readonly record struct TextStyle(float Size, Color Color, float Outline = 0, Color OutlineColor = default, TextAlign Align = TextAlign.Left, float LineSpacing = 1);

/// <summary>
/// A text broken into lines and coloured runs, ready to be drawn. Made by <see cref="Fonts"/>, also without a window. The lines are
/// aligned within the block, which is as wide as its longest line.
/// </summary>
public sealed partial class TextBlock
{
    public Vector2 Size { get; internal set; }
    public int LineCount { get; internal set; }

    /// <summary>The em size; smaller than the style's own after a best fit.</summary>
    public float FontSize { get; internal set; }

    /// <summary>The colour of what is not marked otherwise. It may change without a new layout.</summary>
    public Color Color { get; set; } = Color.White;

    public Color OutlineColor { get; set; }
}
