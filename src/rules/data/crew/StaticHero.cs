namespace Dragonship.Data;

/// <summary>The crew: a row for each star of each hero, the lowest star first. A hero is known by its type, a row by its id.</summary>
public sealed class StaticHero() : StaticMap<string, Static_Hero_t>("Hero", row => row.ID)
{
    public Static_Hero_t? GetData(string? heroID) => Find(heroID);

    /// <summary>The first row of a hero.</summary>
    public Static_Hero_t? GetDataByTypeID(string heroTypeID) => Rows.FirstOrDefault(row => row.HeroTypeID == heroTypeID);
    public Static_Hero_t? GetFirstDataByHeroTypeID(string heroTypeID) => GetDataByTypeID(heroTypeID);

    /// <summary>All rows of a hero, which is named by its type.</summary>
    public List<Static_Hero_t> GetDataByHeroID(string heroTypeID) => [.. Rows.Where(row => row.HeroTypeID == heroTypeID)];
    public List<string> GetDataIDByHeroID(string heroTypeID) => GetDataByHeroID(heroTypeID).ConvertAll(row => row.ID);

    /// <summary>The first row of every hero.</summary>
    public List<Static_Hero_t> GetAllDatas() => [.. Rows.DistinctBy(row => row.HeroTypeID)];

    public Static_Hero_t? GetMinStarDataByHeroID(string heroTypeID) => GetDataByHeroID(heroTypeID).MinBy(row => row.Star);
    public Static_Hero_t? GetCurLastHero(string heroTypeID) => GetDataByHeroID(heroTypeID).MaxBy(row => row.Star);

    /// <summary>The row of the next star, or null at the highest.</summary>
    public Static_Hero_t? GetNextHeroData(string? heroID) => Find(Find(heroID)?.NextID);

    public int GetHeroMaxStarByHeroTypeID(string heroTypeID) => Math.Max(1, GetCurLastHero(heroTypeID)?.Star ?? 1);
    public List<string> GetHeroStarAttrs(string heroTypeID) => GetDataByHeroID(heroTypeID).ConvertAll(row => row.StarText);
    public List<int> GetAllHeroQualitys() => [.. Rows.Select(row => row.Quality).Distinct()];

    public long GetHeroUpMaxStarUsePropCount(string heroTypeID, int startStar) =>
        GetDataByHeroID(heroTypeID).Where(row => row.Star >= startStar).Sum(row => Utils.LongParseByString(row.UsePropCounts));

    public IReadOnlyList<string> GetCostPropIds(string? id) => CellLists.Texts(Find(id)?.UsePropIDs);
    public IReadOnlyList<long> GetCostPropCounts(string? id) => CellLists.Counts(Find(id)?.UsePropCounts);
}
