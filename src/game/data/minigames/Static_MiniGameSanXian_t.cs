namespace Dragonship.Data;

/// <summary>One cup game.</summary>
public sealed class Static_MiniGameSanXian_t
{
    public int Count;
    public string RewardType, RewardID, RewardCount;
    public string RewardWeight;

    /// <summary>How often the cups change places, and how fast.</summary>
    public int ExchangeNum;
    public float ExchangeSpeed;
    public int Weight;

    /// <summary>Weights of a plain swap and of one there and back.</summary>
    public string ActionWeight;
    public string Remark;
}
