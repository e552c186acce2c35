using System.Numerics;

namespace Dragonship.Engine;

public enum TextAlign { Left, Center, Right }

/// <summary>How a text looks. Sizes are em sizes in screen units.</summary>
public readonly record struct TextStyle(float Size, Color Color, float Outline = 0, Color OutlineColor = default, TextAlign Align = TextAlign.Left, float LineSpacing = 1);

/// <summary>A text broken into lines and coloured runs, ready to be drawn. Made by the font service, also without a window.</summary>
public sealed partial class TextBlock
{
    public Vector2 Size { get; internal set; }
    public int LineCount { get; internal set; }
}
