namespace Dragonship.Data;

/// <summary>MantisEvent</summary>
public sealed class Static_MantisEvent_t
{
    public int BubbleId;
    public int EventType;
    public string Icon;
    public int TriggerWeight;
    public int Unlock;
    public int RewardType;
    public int Reward1Types;
    public string Reward1IDs;
    public long Reward1Count;
    public int Reward2Types;
    public string Reward2IDs;
    public long Reward2Count;
    public int IsShowAdsDes;
    public string RewardDes;
    public string UnlockDes;
    public string Describe;
    public string OptionDescribe1, OptionDescribe2;
    public string Remarks;
}
