namespace Dragonship.Data;

/// <summary>One cup game.</summary>
[Goods(nameof(RewardType), nameof(RewardID), nameof(RewardCount))]
public sealed class Static_MiniGameSanXian_t
{
    [Rising] public int Count;
    [List<int>] public string RewardType;
    [List<string>] public string RewardID;
    [List<long>] public string RewardCount;
    [List<int>, SameLength(nameof(RewardType))] public string RewardWeight;

    /// <summary>How often the cups change places, and how fast.</summary>
    [AtLeast(1)] public int ExchangeNum;
    [AtLeast(0.01)] public float ExchangeSpeed;
    [AtLeast(1)] public int Weight;

    /// <summary>Weights of a plain swap and of one there and back.</summary>
    [List<int>] public string ActionWeight;

    // A column that the game does not read.
    public string Remark;
}
