namespace Dragonship.Data;

/// <summary>Puzzle</summary>
public sealed class Static_Puzzle_t
{
    public string ID;
    public int Column, Row;
    public string FinishRewardTypes, FinishRewardID, FinishRewardCounts;
    public int DisruptedCount;
    public int Weight;
}
