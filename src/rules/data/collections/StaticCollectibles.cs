namespace Dragonship.Data;

/// <summary>Animals, plants and curios that live and work in the cabins.</summary>
public sealed class StaticCollectibles() : StaticMap<string, Static_Collectibles_t>("Collectibles", row => row.CollectionID)
{
    public Static_Collectibles_t? GetCollectibles(string? collectID) => Find(collectID);
    public List<Static_Collectibles_t> GetCollectibles(CollectType collectType) => [.. Rows.Where(row => row.CollectType == (int)collectType)];
    public List<Static_Collectibles_t> GetAllDatas() => [.. Rows];
    public IReadOnlyDictionary<string, Static_Collectibles_t> GetAllCollectibles() => mDatas;

    /// <summary>Opens a box of a family and level; "" when nothing is in it yet.</summary>
    public string GetRewardCollectibles(CollectType collectType, int rewardLevel, int chapterID)
    {
        var rows = Rows.Where(row => row.CollectType == (int)collectType && row.BoxType == rewardLevel && row.UnlockChapter <= chapterID).ToList();
        return RandomHelper.RandomItemByWeights(rows, rows.ConvertAll(row => row.Weight))?.CollectionID ?? "";
    }
}
