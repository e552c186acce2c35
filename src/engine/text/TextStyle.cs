namespace Dragonship.Engine;

/// <summary>How a text looks. Sizes are em sizes in screen units.</summary>
public readonly record struct TextStyle(float Size, Color Color, float Outline = 0, Color OutlineColor = default, TextAlign Align = TextAlign.Left, float LineSpacing = 1);
