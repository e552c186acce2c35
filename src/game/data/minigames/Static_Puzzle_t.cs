namespace Dragonship.Data;

/// <summary>One picture.</summary>
public sealed class Static_Puzzle_t
{
    /// <summary>Names the folder of its pieces.</summary>
    public string ID;
    public int Column, Row;
    public string FinishRewardTypes, FinishRewardID, FinishRewardCounts;

    /// <summary>Swaps that scramble it.</summary>
    public int DisruptedCount;
    public int Weight;
}
