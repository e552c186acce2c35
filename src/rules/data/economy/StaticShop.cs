namespace Dragonship.Data;

/// <summary>The shop's boxes by chapter.</summary>
public sealed class StaticShop() : StaticMap<int, Static_Shop_t>("Shop", row => row.LevelID)
{
    /// <summary>The row of a chapter; the last row serves all chapters above it.</summary>
    public Static_Shop_t? GetShopData(int chapterID) => Rows.FirstOrDefault(row => row.LevelID >= chapterID) ?? Rows.LastOrDefault();
}
