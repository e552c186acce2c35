namespace Dragonship.Data;

/// <summary>Logistics</summary>
public sealed class Static_Logistics_t
{
    public int ID;
    public string BoatIDs;
    public string BoatWeights;
    public string RewardTypes, RewardIDs, RewardCounts;
    public float ObstaclesSpeed;
    public float BoatSpeed;
    public int GameTime;
}
