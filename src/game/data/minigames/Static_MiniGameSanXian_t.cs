namespace Dragonship.Data;

/// <summary>MiniGameSanXian</summary>
public sealed class Static_MiniGameSanXian_t
{
    public int Count;
    public string RewardType, RewardID, RewardCount;
    public string RewardWeight;
    public int ExchangeNum;
    public float ExchangeSpeed;
    public int Weight;
    public string ActionWeight;
    public string Remark;
}
