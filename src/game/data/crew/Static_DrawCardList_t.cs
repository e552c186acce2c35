/*
 * One row that ties a DrawCount to a single reward.
 */
namespace Dragonship.Data;

/// <summary>DrawCardList</summary>
public sealed class Static_DrawCardList_t
{
    public int DrawCount;
    public int RewardType;
    public string RewardID;
    public long RewardCount;
}
