namespace Dragonship.Model;

/// <summary>The bonus of three worn parts of one suit.</summary>
public sealed class ShipSuitData
{
    public string suitID;

    /// <summary>That of the worst of the three.</summary>
    public int qualityLevel;

    public Dictionary<AttributeType, float> attributes = [];
}
