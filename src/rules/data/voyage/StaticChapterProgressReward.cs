/*
 * Finds rewards by the row's own Id, not by ChapterID, and lists all rows in a new list.
 */
namespace Dragonship.Data;

/// <summary>Rewards for reaching a chapter.</summary>
public sealed class StaticChapterProgressReward() : StaticMap<int, Static_ChapterProgressReward_t>("ChapterProgressReward", row => row.Id)
{
    public Static_ChapterProgressReward_t? GetChapterReward(int id) => Find(id);
    public List<Static_ChapterProgressReward_t> GetAllData() => [.. Rows];
}
