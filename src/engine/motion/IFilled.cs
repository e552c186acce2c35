namespace Dragonship.Engine;

/// <summary>Something that shows a part of itself, 0 to 1.</summary>
public interface IFilled
{
    float FillAmount { get; set; }
}
