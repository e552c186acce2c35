namespace Dragonship.Data;

/// <summary>Chapter</summary>
public sealed class Static_Chapter_t
{
    public int Id;
    public string Name;
    public string SailEventGroupID;
    public int DiscoverRewardsCount;
    public string EventType, EventTypeWeight;
    public float ChapterRatio;
    public int Background;
    public string BattleLevelID;
    public string Points;
    public string BossAvatar;
    public string BossIcon;
    public float AddProgress;
    public int SailEventProgress;
    public string DriftIDs;
    public string FishIDs;
    public int DriftCD;
    public int DriftDifficulty;
    public string AltarCostPropIDs;
    public string AltarCostPropsCount;
    public long TimeGold, TimeWood, TimeFood, TimeDiamond, TimeTechnologyPoint;
    public string CollictibleLevel;
    public int GunTechnologyQuality;
    public string UnlockPropTypes, UnlockPropIDs, UnlockPropCounts;
    public string UnlockContent, UnlockContent2;
}
