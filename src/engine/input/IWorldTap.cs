namespace Dragonship.Engine;

/// <summary>A component on an object of the world that has a shape: it hears of taps there that hit no user interface.</summary>
public interface IWorldTap
{
    /// <summary>The pointer went down and up on the shape.</summary>
    void OnWorldTap(PointerEvent e);

    /// <summary>True while taps count even though user interface lies over the shape.</summary>
    bool TapsThroughUi => false;
}
