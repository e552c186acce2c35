namespace Dragonship.Data;

/// <summary>What it costs to leave each hero level.</summary>
public sealed class StaticHeroUpLevel() : StaticMap<int, Static_HeroUpLevel_t>("HeroUpLevel", row => row.LevelID)
{
    public Static_HeroUpLevel_t? GetData(int level) => Find(level);
    public int GetMaxLv() => Rows[^1].LevelID;

    /// <summary>The level that heroes can reach, though not leave, in a chapter.</summary>
    public int GetCurMaxLv(int chapterID) => (Rows.FirstOrDefault(row => row.UnlcokChapterID > chapterID) ?? Rows.LastOrDefault())?.LevelID ?? 1;

    public IReadOnlyList<string> GetCostPropIds(int levelID) => CellLists.Texts(Find(levelID)?.UseGoodsIDs);
    public IReadOnlyList<long> GetCostPropCounts(int levelID) => CellLists.Counts(Find(levelID)?.UseGoodsCounts);
}
