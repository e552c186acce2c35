namespace Dragonship.Data;

/// <summary>Event</summary>
public sealed class Static_Event_t
{
    public int Id;
    public string Mod;
    public string Des;
    public int Type;
    public int Pos;
    public int Duration;
    public string BUFFType, BUFFTypeCounts;
    public string FinishRewardTypes, FinishRewardIDs, FinishRewardCounts;
    public string EndEffectType, EndEffectCounts;
    public string UnlockChapter;
    public string Remark;
}
