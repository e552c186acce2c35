namespace Dragonship.Model;

/// <summary>An object on the gold miner's field.</summary>
public sealed class SalvageSundriesInfo
{
    public long UID;
    public SalvageType type;
    public string ID;

    /// <summary>Its place, 0 to 31.</summary>
    public int parentIndex;
}
