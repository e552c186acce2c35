namespace Dragonship.Data;

/// <summary>Something that happens on board.</summary>
public sealed class Static_Event_t
{
    public int Id;
    public string Mod;
    public string Des;

    /// <summary>1 = at sea, 2 = in fights.</summary>
    public int Type;

    /// <summary>Its place on the ship.</summary>
    public int Pos;

    /// <summary>Seconds; 0 = until somebody deals with it.</summary>
    public int Duration;
    public string BUFFType, BUFFTypeCounts;
    public string FinishRewardTypes, FinishRewardIDs, FinishRewardCounts;
    public string EndEffectType, EndEffectCounts;

    /// <summary>The first chapter in which it happens.</summary>
    public string UnlockChapter;
    public string Remark;
}
