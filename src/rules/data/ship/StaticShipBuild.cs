/*
 * Keeps the facility rows in three shapes: the base list in file order, the levels grouped by
 * BuildTypeId, and the greatest production slot count of each type. Loading calls DeInit and then
 * Add for each row, which fills all three together; the lookups by type and level go through
 * Levels. The map of cabins is built when first asked for and kept until the next DeInit.
 */
namespace Dragonship.Data;

/// <summary>The facilities: a row for each level of each type, from level 0 up.</summary>
public sealed class StaticShipBuild() : StaticList<Static_ShipBuild_t>("ShipBuild")
{
    readonly OrderedDictionary<int, List<Static_ShipBuild_t>> mShipBuildData = [];
    readonly Dictionary<int, int> mShipBuildMaxSlotCountDic = [];
    OrderedDictionary<int, Static_ShipBuild_t>? cabins;

    public override void DeInit()
    {
        base.DeInit();
        // The groups must go with the rows, or a reload would append its levels behind the old
        // ones.
        mShipBuildData.Clear();
        mShipBuildMaxSlotCountDic.Clear();
        cabins = null;
    }

    public List<Static_ShipBuild_t> GetAllDatas() => mDatas;
    public List<int> GetAllShipBuildIDs() => [.. mShipBuildData.Keys];

    // The ship at sea asks this again and again: no closure.
    public Static_ShipBuild_t? GetShipBuildData(int buildTypeID, int buildLevel)
    {
        foreach (var row in Levels(buildTypeID))
            if (row.Level == buildLevel) return row;
        return null;
    }

    public Static_ShipBuild_t? GetDefaultShipBuildData(int buildTypeID) => Levels(buildTypeID).FirstOrDefault();
    /// <summary>
    /// Takes the last row of the type, not a maximum, so the file must list levels in rising order;
    /// an unknown type gives 0.
    /// </summary>
    public int GetShipBuildMaxLevel(int buildTypeID) => Levels(buildTypeID).LastOrDefault()?.Level ?? 0;
    public int GetMaxOnWarHeroCount(int buildTypeID) => Levels(buildTypeID).LastOrDefault()?.HeroSlotCount ?? 0;

    /// <summary>The level that opens a slot, -1 if none does. Slots count from 1; type 0 = those of the crew, 1 = those of the production.</summary>
    public int GetUnlockLv(int shipBuildType, int slotIndex, int type) =>
        Levels(shipBuildType).Find(row => (type == 0 ? row.HeroSlotCount : row.CollectSlotCount) >= slotIndex)?.Level ?? -1;

    /// <summary>
    /// An unknown type, or one without production slots, still answers 1.
    /// </summary>
    public int GetCollectionMaxSlotCount(int shipBuildType) => Math.Max(1, mShipBuildMaxSlotCountDic.GetValueOrDefault(shipBuildType));

    /// <summary>The first row of every facility on a page.</summary>
    public OrderedDictionary<int, Static_ShipBuild_t> GetAllOneShipBuildData(int buildPageType) =>
        ByType(Rows.Where(row => row.BuildPageType == buildPageType));

    /// <summary>The first row of every cabin.</summary>
    public OrderedDictionary<int, Static_ShipBuild_t> GetAllOneShipCabineBuildData() =>
        cabins ??= ByType(mShipBuildData.Values.Select(levels => levels[0]).Where(row => row.BuildPageType != (int)BuildPageType.Deck));

    public IReadOnlyList<string> GetCostPropIds(Static_ShipBuild_t row) => CellLists.Texts(row.UseGoodsIDs);
    public IReadOnlyList<long> GetCostPropCounts(Static_ShipBuild_t row) => CellLists.Counts(row.UseGoodsCounts);

    protected override string? Add(Static_ShipBuild_t row)
    {
        InitCache(row);
        return base.Add(row);
    }

    void InitCache(Static_ShipBuild_t row)
    {
        if (!mShipBuildData.TryGetValue(row.BuildTypeId, out var levels)) mShipBuildData.Add(row.BuildTypeId, levels = []);
        levels.Add(row);
        // The maximum over the levels read so far: counts of 1, 3 and 2 leave 3.
        mShipBuildMaxSlotCountDic[row.BuildTypeId] = Math.Max(row.CollectSlotCount, mShipBuildMaxSlotCountDic.GetValueOrDefault(row.BuildTypeId));
    }

    /// <summary>
    /// An unknown type gets an empty list, so the callers answer null, 0 or -1 instead of throwing.
    /// </summary>
    List<Static_ShipBuild_t> Levels(int type) => mShipBuildData.TryGetValue(type, out var levels) ? levels : [];

    static OrderedDictionary<int, Static_ShipBuild_t> ByType(IEnumerable<Static_ShipBuild_t> rows)
    {
        var first = new OrderedDictionary<int, Static_ShipBuild_t>();
        // The first row of a type wins; its later rows are passed over.
        foreach (var row in rows) first.TryAdd(row.BuildTypeId, row);
        return first;
    }
}
