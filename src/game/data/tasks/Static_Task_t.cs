namespace Dragonship.Data;

/// <summary>Task</summary>
public sealed class Static_Task_t
{
    public string ID;
    public string TaskNext;
    public int TaskKind;
    public int TaskType;
    public string CompleteCondition;
    public int CompleteNumber;
    public int UnlockType;
    public string Des;
    public string RewardTypes, RewardIDs, RewardCounts;
}
