namespace Dragonship.Data;

/// <summary>The ship's stages, each grander than the one before.</summary>
public sealed class StaticShipData() : StaticMap<int, Static_ShipData_t>("ShipData", row => row.ShipStage)
{
    public Static_ShipData_t? GetShipData(int shipStage) => Find(shipStage);
    public Static_ShipData_t GetLastData() => Rows[^1];
    public int GetMaxStage() => Rows[^1].ShipStage;
    public List<Static_ShipData_t> GetAllShipData() => [.. Rows];
    public Static_ShipData_t? GetShipDataByGunCount(int gunCount) => Rows.FirstOrDefault(row => row.GunCount >= gunCount);

    /// <summary>The facilities of a stage; past the last stage its facilities stay.</summary>
    public IReadOnlyList<int> GetUnlockShipBuildIds(int shipStage) =>
        CellLists.Numbers(Find(shipStage)?.UnlockBuildIDs) is { Count: > 0 } ids ? ids : CellLists.Numbers(Rows[^1].UnlockBuildIDs);

    /// <summary>The highest level of a facility at a stage; 0 while the stage does not have it.</summary>
    public int GetShipBuildIsMaxLevel(int buildType, int shipStage)
    {
        if (Find(shipStage) is not { } row) return 0;
        var at = CellLists.Numbers(row.UnlockBuildIDs).IndexOf(buildType);
        return at >= 0 ? CellLists.Numbers(row.BuildMaxLevels).ElementAtOrDefault(at) : 0;
    }

    public Static_ShipData_t? GetShipDataByShipModel(string shipModelID) => Rows.LastOrDefault(row => row.ShipModleID == shipModelID);
    public int GetShipMaxGunCount() => Rows.Select(row => row.GunCount).Append(1).Max();
}
