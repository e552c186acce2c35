namespace Dragonship.Data;

/// <summary>One little encounter.</summary>
[Goods(nameof(Reward1Types), nameof(Reward1IDs), nameof(Reward1Count))]
[Goods(nameof(Reward2Types), nameof(Reward2IDs), nameof(Reward2Count))]
public sealed class Static_MantisEvent_t
{
    [Needed] public int BubbleId;
    [Picture("Dialog/EventDialog/Res/{}.png")] public string Icon;
    [AtLeast(1)] public int TriggerWeight;

    /// <summary>The first chapter in which it comes.</summary>
    [AtLeast(1)] public int Unlock;

    /// <summary>A RewardType.</summary>
    [Between(1, 8)] public int RewardType;

    /// <summary>For saying yes.</summary>
    [Needed] public int Reward1Types;
    [Needed] public string Reward1IDs;
    [AtLeast(1)] public long Reward1Count;

    /// <summary>For saying no.</summary>
    [Needed] public int Reward2Types;
    [Needed] public string Reward2IDs;
    [AtLeast(1)] public long Reward2Count;

    /// <summary>Above 0, the button of a video shows RewardDes.</summary>
    public int IsShowAdsDes;
    [Shown, OrNone] public string RewardDes;
    [Shown(34)] public string Describe;
    [Shown(9)] public string OptionDescribe1, OptionDescribe2;

    // Columns that the game does not read.
    public int EventType;
    public string UnlockDes;
    public string Remarks;
}
