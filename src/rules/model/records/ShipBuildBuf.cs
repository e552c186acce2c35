namespace Dragonship.Model;

/// <summary>The speed-up of a facility.</summary>
public sealed class ShipBuildBuf
{
    /// <summary>Seconds left.</summary>
    public long bufDownTime;

    public int times;

    // Kept in saves; the game does not read it.
    public ShipBuildType buildTypeID;
}
