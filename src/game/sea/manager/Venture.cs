namespace Dragonship.Sea;

/// <summary>What takes the ship from its sailing.</summary>
public enum Venture
{
    /// <summary>A fight that leads on to the next sea.</summary>
    Level,

    /// <summary>A dungeon or the fishing: afterwards the route goes on where it was.</summary>
    Outing,

    /// <summary>What waits at the stop where the ship lies.</summary>
    Stop,

    /// <summary>The fight that was just lost, once more.</summary>
    Retry,
}
