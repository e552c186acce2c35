namespace Dragonship.Data;

/// <summary>Dungeon</summary>
public sealed class Static_Dungeon_t
{
    public int ID;
    public int Type;
    public int Difficult;
    public string Name;
    public string RecommendFightPower;
    public string WaveIndex;
    public string BossIcon;
    public string BossName;
    public int DownTime;
    public int LevelID;
    public string RewardStage;
    public float EnemyAttackUp, EnemyHpUp;
    public string RewardTypes, RewardIDs, RewardCounts;
    public string SkipRewardTypes, SkipRewardIDs, SkipRewardCounts;
    public string ShowRewardTypes, ShowRewardIDs, ShowRewardCounts;
}
