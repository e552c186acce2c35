namespace Dragonship.Engine;

/// <summary>Something that fades with all below it.</summary>
public interface IFaded
{
    float Alpha { get; set; }
}
