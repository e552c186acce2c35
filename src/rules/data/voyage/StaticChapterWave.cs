/*
 * Finds waves by their string Id, which is what the Waves column of a fight lists.
 */
namespace Dragonship.Data;

/// <summary>The waves of the fights.</summary>
public sealed class StaticChapterWave() : StaticMap<string, Static_ChapterWave_t>("ChapterWave", row => row.Id)
{
    public Static_ChapterWave_t? GetChapterWave(string id) => Find(id);
    public IReadOnlyDictionary<string, Static_ChapterWave_t> GetAllDatas() => mDatas;
}
