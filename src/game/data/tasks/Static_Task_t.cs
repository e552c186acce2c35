namespace Dragonship.Data;

/// <summary>One task.</summary>
public sealed class Static_Task_t
{
    /// <summary>Tasks of the challenge are called Challenge_round_nnn, where nnn is the day × 100 + a number.</summary>
    public string ID;

    /// <summary>The next task of the main chain.</summary>
    public string TaskNext;

    /// <summary>A TaskKind.</summary>
    public int TaskKind;

    /// <summary>A TaskType: what counts.</summary>
    public int TaskType;

    /// <summary>What exactly counts, such as an item or a hero; -1 = anything.</summary>
    public string CompleteCondition;
    public int CompleteNumber;

    /// <summary>1 = a challenge task that counts only from its day on.</summary>
    public int UnlockType;

    /// <summary>May hold &lt;CompleteCondition&gt; and &lt;CompleteNumber&gt;.</summary>
    public string Des;
    public string RewardTypes, RewardIDs, RewardCounts;
}
