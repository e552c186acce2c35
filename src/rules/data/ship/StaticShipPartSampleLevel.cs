namespace Dragonship.Data;

/// <summary>The bonus for the levels of all parts together.</summary>
public sealed class StaticShipPartSampleLevel() : StaticMap<int, Static_ShipPartSampleLevel_t>("ShipPartSampleLevel", row => row.QualityLevel)
{
    public Static_ShipPartSampleLevel_t? GetLevelData(int qualityLevel) => Find(qualityLevel);
}
