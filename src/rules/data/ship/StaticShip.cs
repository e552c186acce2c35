/*
 * Answers lookups over the plan's rows: by ID through the map, by stage or position through a scan
 * in file order.
 */
namespace Dragonship.Data;

/// <summary>An older plan of the ship's stages, which nothing loads.</summary>
public sealed class StaticShip() : StaticMap<string, Static_Ship_t>("Ship", row => row.ID)
{
    public Static_Ship_t? GetShipData(string ID) => Find(ID);
    /// <summary>
    /// Needs at least one row, or the index throws.
    /// </summary>
    public Static_Ship_t GetLastData() => Rows[^1];
    public Static_Ship_t? GetShipDataByPos(int shipStage, int pos) => Rows.FirstOrDefault(row => row.Stage == shipStage && row.BuildPos == pos);
    public string? GetShipModel(int shipStage) => Rows.FirstOrDefault(row => row.Stage == shipStage)?.Model;
    public List<string> GetShipBuildIDs(int shipStage) => [.. Rows.Where(row => row.Stage == shipStage).Select(row => row.ID)];
    /// <summary>
    /// The appended 1 keeps Max from throwing on an empty table.
    /// </summary>
    public int GetShipMaxStage() => Rows.Select(row => row.Stage).Append(1).Max();
}
