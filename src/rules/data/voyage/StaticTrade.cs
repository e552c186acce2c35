/*
 * Finds trade goods by ID and filters them by chapter.
 */
namespace Dragonship.Data;

/// <summary>Trade goods and their prices.</summary>
public sealed class StaticTrade() : StaticMap<string, Static_Trade_t>("Trade", row => row.ID)
{
    public Static_Trade_t? GetTrade(string? tradeID) => Find(tradeID);
    public List<Static_Trade_t> GetAllDatas() => [.. Rows];
    /// <summary>
    /// The limit is inclusive: chapter 3 gives goods whose UnlockChapter is 3 or lower.
    /// </summary>
    public List<Static_Trade_t> GetUnlockTrade(int chapter) => [.. Rows.Where(row => row.UnlockChapter <= chapter)];
}
