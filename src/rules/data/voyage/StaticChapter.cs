namespace Dragonship.Data;

/// <summary>The seas in the order of the voyage.</summary>
public sealed class StaticChapter() : StaticMap<int, Static_Chapter_t>("Chapter", row => row.Id)
{
    /// <summary>The row of a chapter. Past the last sea its row goes on.</summary>
    public Static_Chapter_t? GetChapter(int id) => Find(id) ?? (Rows.LastOrDefault() is { } last && last.Id < id ? last : null);

    public Static_Chapter_t GetLastChapter() => Rows[^1];
    public IReadOnlyDictionary<int, Static_Chapter_t> GetAllDatas() => mDatas;
    public List<Static_Chapter_t> GetAllChapter() => [.. Rows.Where(row => row.Id != -1)];
    public string? GetUnlockContent(int chapterID) => Find(chapterID)?.UnlockContent2;

    /// <summary>
    /// The finds of one exploration: each group of the chapter gives one that none before it gave. An exhausted group gives 0, which is no
    /// event.
    /// </summary>
    public List<int> GetRandomSailEventType(int chapterID)
    {
        var drawn = new List<int>();
        foreach (var id in Utils.ParseIntStrings(GetChapter(chapterID)?.SailEventGroupID))
        {
            if (StaticDataInterface.SailEventGroup.GetEventGroupData(id) is not { } group) continue;
            var events = Utils.ParseIntStrings(group.SailEventType);
            var weights = Utils.ParseIntStrings(group.SailEventTypeWeight);
            foreach (var taken in drawn)
            {
                var at = events.IndexOf(taken);
                if (at < 0) continue;
                events.RemoveAt(at);
                if (at < weights.Count) weights.RemoveAt(at);
            }
            drawn.Add(RandomHelper.RandomItemByWeights(events, weights));
        }
        return drawn;
    }

    /// <summary>The best gun card pool that a chapter offers.</summary>
    public int GetGunTechnologyQuality(int chapter) => GetChapter(chapter)?.GunTechnologyQuality ?? (int)QualityType.Q107;

    /// <summary>The first chapter whose best pool is the given one.</summary>
    public Static_Chapter_t? GetGunTechnologyUnlcokByQuality(int gunTechnologyQuality) =>
        Rows.FirstOrDefault(row => row.GunTechnologyQuality == gunTechnologyQuality);

    public string GetGunTechnologyUnlockChapterName(int gunTechnologyQuality) => GetGunTechnologyUnlcokByQuality(gunTechnologyQuality)?.Name ?? "";
}
