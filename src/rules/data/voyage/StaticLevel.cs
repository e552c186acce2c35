namespace Dragonship.Data;

/// <summary>The fights. Their queries speak of chapters but mean fights.</summary>
public sealed class StaticLevel() : StaticMap<int, Static_Level_t>("Level", row => row.Id)
{
    public Static_Level_t? GetChapter(int id) => Find(id);
    public Static_Level_t GetLastChapter() => Rows[^1];
    public int GetMaxChapterID() => Rows[^1].Id;
    public IReadOnlyDictionary<int, Static_Level_t> GetAllDatas() => mDatas;
}
