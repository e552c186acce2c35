namespace Dragonship.Data;

/// <summary>What the ship can wear: a row for each level of each part, from level 0 up.</summary>
public sealed class StaticShipPart() : StaticList<Static_ShipPart_t>("ShipPart")
{
    public List<Static_ShipPart_t> GetAllData() => mDatas;
    public Static_ShipPart_t? GetShipPartData(string? partID, int qualityLevel) =>
        mDatas.Find(row => row.PartID == partID && row.QualityLevel == qualityLevel);
    public List<string> GetAllDiffData() => [.. Rows.Select(row => row.PartID).Distinct()];

    // The first row of each part stands for the part.
    public List<Static_ShipPart_t> GetAllShipPartInfoByShipPartType(int shipPartType) =>
        [.. Rows.Where(row => row.PartType == shipPartType).DistinctBy(row => row.PartID)];
    public List<Static_ShipPart_t> GetOneSuitDatas(string suitID) => [.. Rows.Where(row => row.SuitId == suitID).DistinctBy(row => row.PartID)];
    public List<Static_ShipPart_t> GetAllOneSuitDatas() => [.. Rows.DistinctBy(row => row.PartID)];

    public Static_ShipPart_t? GetRandomShipPartDataByQuality(int quality) => RandomHelper.RandomItem(mDatas.FindAll(row => row.Quality == quality));
}
