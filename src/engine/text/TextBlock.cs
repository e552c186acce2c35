using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A character with the place of its pen in the block and the colour of its run; null = the block's own.</summary>
readonly record struct TextGlyph(int Character, Vector2 Pen, Color? Color);

/// <summary>
/// A text broken into lines and coloured runs, ready to be drawn. Made by <see cref="Fonts"/>, also without a window. The lines are
/// aligned within the block, which is as wide as its longest line.
/// </summary>
public sealed class TextBlock
{
    internal readonly TextGlyph[] Glyphs;

    internal TextBlock(TextGlyph[] glyphs) => Glyphs = glyphs;

    public Vector2 Size { get; internal init; }
    public int LineCount { get; internal init; }

    /// <summary>The em size; smaller than the style's own after a best fit.</summary>
    public float FontSize { get; internal init; }

    /// <summary>The thickness of the outline in screen units.</summary>
    public float Outline { get; internal init; }

    /// <summary>The colour of what is not marked otherwise. It may change without a new layout.</summary>
    public Color Color { get; set; }

    public Color OutlineColor { get; set; }

    /// <summary>What the window's painter remembers about the block.</summary>
    internal object? Drawn;
}
