namespace Dragonship.Data;

/// <summary>One task.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardCounts))]
public sealed class Static_Task_t
{
    /// <summary>Tasks of the challenge are called Challenge_round_nnn, where nnn is the day × 100 + a number.</summary>
    [Needed] public string ID;

    /// <summary>The next task of the main chain.</summary>
    [OneOf("Task.ID"), OrNone] public string TaskNext;

    /// <summary>A TaskKind.</summary>
    [Needed] public int TaskKind;

    /// <summary>A TaskType: what counts.</summary>
    [Between(1, 29)] public int TaskType;

    /// <summary>What exactly counts, such as an item or a hero; -1 = anything.</summary>
    [Needed] public string CompleteCondition;
    [AtLeast(1)] public int CompleteNumber;

    /// <summary>1 = a challenge task that counts only from its day on.</summary>
    public int UnlockType;

    /// <summary>May hold &lt;CompleteCondition&gt; and &lt;CompleteNumber&gt;.</summary>
    [Shown(25)] public string Des;
    [List<int>] public string RewardTypes;
    [List<string>] public string RewardIDs;
    [List<long>] public string RewardCounts;
}
