namespace Dragonship.Data;

/// <summary>One picture.</summary>
[Goods(nameof(FinishRewardTypes), nameof(FinishRewardID), nameof(FinishRewardCounts), Most = 2)]
public sealed class Static_Puzzle_t
{
    /// <summary>Names the folder of its pieces.</summary>
    [Picture("Dialog/PuzzleDialog/Res/{}/{}_1.png")] public string ID;
    [AtLeast(2)] public int Column, Row;
    [List<int>] public string FinishRewardTypes;
    [List<string>] public string FinishRewardID;
    [List<long>] public string FinishRewardCounts;

    /// <summary>Swaps that scramble it.</summary>
    [AtLeast(1)] public int DisruptedCount;
    [AtLeast(1)] public int Weight;
}
