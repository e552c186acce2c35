/*
 * Finds offers by ID and filters them by chapter.
 */
namespace Dragonship.Data;

/// <summary>Offers of the market stop.</summary>
public sealed class StaticMarket() : StaticMap<string, Static_Market_t>("Market", row => row.ID)
{
    public Static_Market_t? GetMarket(string? marketID) => Find(marketID);
    /// <summary>
    /// An offer with UnlockChapter 3 is in the list from chapter 3 on.
    /// </summary>
    public List<Static_Market_t> GetUnlcokMarketGoods(int chapter) => [.. Rows.Where(row => row.UnlockChapter <= chapter)];
}
