namespace Dragonship.Data;

/// <summary>The pool of the hero draw: one row for each hero quality, and items.</summary>
public sealed class StaticDrawCard() : StaticMap<int, Static_DrawCard_t>("DrawCard", row => row.DrawCardId)
{
    /// <summary>The type of the rows that give an item instead of a hero.</summary>
    public const int ItemType = 99;

    public Static_DrawCard_t? GetDrawData(int drawID) => Find(drawID);
    public IReadOnlyDictionary<int, Static_DrawCard_t> GetAllDatas() => mDatas;

    public Static_DrawCard_t? GetRandomPropList(int chapterID) =>
        RandomHelper.RandomItem(Rows.Where(row => row.Type == ItemType && row.AppearStartChapterID <= chapterID).ToList());

    /// <summary>The rows that promise their quality after so many draws.</summary>
    public List<Static_DrawCard_t> GetFloorDatas() => [.. Rows.Where(row => row.Floors > 0)];

    public Static_DrawCard_t? GetDrawDataByType(int type) => Rows.FirstOrDefault(row => row.Type == type);

    /// <summary>How many heroes of each quality the badge shop offers.</summary>
    public Dictionary<int, int> GetAllHeroDatas() =>
        Rows.Where(row => row.Type != ItemType).ToDictionary(row => row.Type, row => row.BadgeHeroQualityCount);
}
