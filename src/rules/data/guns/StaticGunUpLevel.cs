namespace Dragonship.Data;

/// <summary>What it costs to leave each level of a gun slot.</summary>
public sealed class StaticGunUpLevel() : StaticMap<int, Static_GunUpLevel_t>("GunUpLevel", row => row.ID)
{
    public Static_GunUpLevel_t? GetGunData(int level) => Find(level);
    public int GetGunMaxLevel() => Rows[^1].ID;
    public IReadOnlyList<string> GetCostPropIds(int level) => CellLists.Texts(Find(level)?.UseGoodsIDs);
    public IReadOnlyList<long> GetCostPropCounts(int level) => CellLists.Counts(Find(level)?.UseGoodsCounts);
}
