namespace Dragonship.Data;

/// <summary>Collectibles</summary>
public sealed class Static_Collectibles_t
{
    public string CollectionID;
    public string Name;
    public int CollectType;
    public int BoxType;
    public int UnlockChapter;
    public int Weight;
    public int Quality;
    public long BasicProductionTime;
    public string RewardTypes, RewardIDs, RewardCounts;
    public string LvAddRewardCounts;
    public float SellFactor;
    public string SearchIcon;
    public string Icon, Res;
    public string Des;
}
