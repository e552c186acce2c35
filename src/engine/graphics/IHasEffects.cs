namespace Dragonship.Engine;

/// <summary>A drawable whose pictures can flash, fade and the like.</summary>
public interface IHasEffects
{
    /// <summary>Changed in place.</summary>
    ref SpriteEffects Effects { get; }
}
