namespace Dragonship.Data;

/// <summary>One little encounter.</summary>
public sealed class Static_MantisEvent_t
{
    public int BubbleId;
    public int EventType;
    public string Icon;
    public int TriggerWeight;

    /// <summary>The first chapter in which it comes.</summary>
    public int Unlock;

    /// <summary>A RewardType.</summary>
    public int RewardType;

    /// <summary>For saying yes.</summary>
    public int Reward1Types;
    public string Reward1IDs;
    public long Reward1Count;

    /// <summary>For saying no.</summary>
    public int Reward2Types;
    public string Reward2IDs;
    public long Reward2Count;

    /// <summary>Above 0, the button of a video shows RewardDes.</summary>
    public int IsShowAdsDes;
    public string RewardDes;
    public string UnlockDes;
    public string Describe;
    public string OptionDescribe1, OptionDescribe2;
    public string Remarks;
}
