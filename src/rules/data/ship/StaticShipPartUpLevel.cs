namespace Dragonship.Data;

/// <summary>The pieces that it takes to leave each level of a ship part.</summary>
public sealed class StaticShipPartUpLevel() : StaticMap<int, Static_ShipPartUpLevel_t>("ShipPartUpLevel", row => row.QualityLevel)
{
    /// <summary>The highest level of all parts.</summary>
    public int mMaxQualityLv => Rows.LastOrDefault()?.QualityLevel ?? 0;

    public Static_ShipPartUpLevel_t? GetLevelData(int qualityLevel) => Find(qualityLevel);
    public int GetPartMaxLevel() => mMaxQualityLv;
    public bool IsMaxLevel(int qualityLevel) => qualityLevel >= mMaxQualityLv;
}
