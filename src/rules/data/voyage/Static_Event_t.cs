namespace Dragonship.Data;

/// <summary>Something that happens on board.</summary>
[Goods(nameof(FinishRewardTypes), nameof(FinishRewardIDs), nameof(FinishRewardCounts), OrNone = true)]
public sealed class Static_Event_t
{
    [AtLeast(1)] public int Id;
    [FileNamed("Common/Battle/Prefab/{}.prefab")] public string Mod;

    /// <summary>1 = at sea, 2 = in fights.</summary>
    [Between(0, 2)] public int Type;

    /// <summary>Its place on the ship.</summary>
    [Between(1, 6)] public int Pos;

    /// <summary>Seconds; 0 = until somebody deals with it.</summary>
    [AtLeast(0)] public int Duration;
    [List<string>, OrNone] public string FinishRewardTypes, FinishRewardIDs, FinishRewardCounts;

    /// <summary>The first chapter in which it happens.</summary>
    [AtLeast(1)] public string UnlockChapter;

    // Columns that the game does not read.
    public string Des;
    public string BUFFType, BUFFTypeCounts;
    public string EndEffectType, EndEffectCounts;
    public string Remark;
}
