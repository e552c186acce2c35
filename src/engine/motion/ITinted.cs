namespace Dragonship.Engine;

/// <summary>Something with a colour that tweens and clips may change.</summary>
public interface ITinted
{
    Color Color { get; set; }
}
