namespace Dragonship.Data;

/// <summary>The fixed result of one early draw.</summary>
public sealed class Static_DrawCardList_t
{
    [AtLeast(1), Rising] public int DrawCount;

    /// <summary>2 = a hero, 1 = an item, else any item of the pool.</summary>
    [Needed] public int RewardType;
    public string RewardID;
    public long RewardCount;
}
