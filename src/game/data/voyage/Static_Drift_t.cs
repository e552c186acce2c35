namespace Dragonship.Data;

/// <summary>Drift</summary>
public sealed class Static_Drift_t
{
    public string ID;
    public string Name;
    public string Icon;
    public int Quality;
    public string Des;
    public int AddType;
    public string Res;
    public string DeckRes;
    public int Weight;
    public string RewardTypes, RewardIDs, RewardCounts;
    public string RewardWeight;
    public string Remark;
}
