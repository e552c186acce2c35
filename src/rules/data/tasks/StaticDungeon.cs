namespace Dragonship.Data;

/// <summary>The dungeons, by type and rising difficulty.</summary>
public sealed class StaticDungeon() : StaticMap<int, Static_Dungeon_t>("Dungeon", row => row.ID)
{
    public Static_Dungeon_t? GetDungeonData(int id) => Find(id);
    public IReadOnlyDictionary<int, Static_Dungeon_t> GetAllDatas() => mDatas;
    public List<Static_Dungeon_t> GetAllDungeonDataByType(int dungeonsType) => [.. Rows.Where(row => row.Type == dungeonsType)];
    public List<int> GetDungeonIDsByTypeAndDiff(int type, int unlockDiff) => [.. Cleared(type, unlockDiff).Select(row => row.ID)];

    /// <summary>The reward stages of all difficulties below one.</summary>
    public int GetDungeonRewardByStage(int dungeonTypeID, int unlockDiff) =>
        Cleared(dungeonTypeID, unlockDiff).Sum(row => Utils.ParseStrings(row.RewardStage).Count);

    /// <summary>The dungeon before one of the same type, or null.</summary>
    public Static_Dungeon_t? GetUpDungeonData(int id) =>
        Find(id) is { } dungeon ? Rows.TakeWhile(row => row != dungeon).LastOrDefault(row => row.Type == dungeon.Type) : null;

    public IReadOnlyList<long> GetDungenoRePower(int id) => CellLists.Counts(Find(id)?.RecommendFightPower);
    public IReadOnlyList<int> GetDungenoWaveIndexs(int id) => CellLists.Numbers(Find(id)?.WaveIndex);

    IEnumerable<Static_Dungeon_t> Cleared(int type, int difficult) => Rows.Where(row => row.Type == type && row.Difficult < difficult);

    /// <summary>The goods of the daily sweep.</summary>
    public List<GoodsInfo> GetRewardInfos(int id) =>
        Find(id) is { } row ? GameFunction.GetGoodsInfo(row.SkipRewardTypes, row.SkipRewardIDs, row.SkipRewardCounts) : [];
}
