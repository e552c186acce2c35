namespace Dragonship.Engine;

/// <summary>Children one below the other.</summary>
public sealed class VerticalLayout : LineLayout
{
    protected override bool IsVertical => true;
}
