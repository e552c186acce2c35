namespace Dragonship.Data;

/// <summary>HuangJinKuangGongSundries</summary>
public sealed class Static_HuangJinKuangGongSundries_t
{
    public string ID;
    public string Name;
    public string Prefab;
    public int ParentRootLevel;
    public float Scale;
    public int Angle;
    public int MoveRange;
    public float EventProbability;
    public string RewardTypes, RewardIDs, RewardCounts;
}
