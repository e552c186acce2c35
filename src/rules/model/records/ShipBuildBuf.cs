namespace Dragonship.Model;

/// <summary>The speed-up of a facility.</summary>
public sealed class ShipBuildBuf
{
    public ShipBuildType buildTypeID;

    /// <summary>Seconds left.</summary>
    public long bufDownTime;

    public int times;
}
