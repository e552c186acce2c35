/*
 * Trades a price, CostID and CostCount, for one reward given by its type, id and count.
 */
namespace Dragonship.Data;

/// <summary>One offer.</summary>
[Goods(nameof(RewardType), nameof(RewardID), nameof(RewardCount))]
[Price(nameof(CostID), nameof(CostCount))]
public sealed class Static_Market_t
{
    [Needed] public string ID;
    /// <summary>
    /// StaticMarket compares this with &lt;=, so 2 lets the offer in from chapter 2 on.
    /// </summary>
    [AtLeast(1)] public int UnlockChapter;
    [AtLeast(1)] public int Weight;
    [Needed] public int RewardType;
    [Needed] public string RewardID;
    [AtLeast(1)] public long RewardCount;
    [Needed] public string CostID;
    [AtLeast(1)] public long CostCount;

    // Columns that the game does not read.
    public string Icon;
    public string Remark;
}
