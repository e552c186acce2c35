namespace Dragonship.Data;

/// <summary>One difficulty of a dungeon.</summary>
public sealed class Static_Dungeon_t
{
    public int ID;

    /// <summary>A DungeonsType.</summary>
    public int Type;
    public int Difficult;
    public string Name;

    /// <summary>From and to.</summary>
    public string RecommendFightPower;

    /// <summary>The first and the last wave.</summary>
    public string WaveIndex;
    public string BossIcon;
    public string BossName;

    /// <summary>Seconds to fight the boss.</summary>
    public int DownTime;
    public int LevelID;

    /// <summary>The reward stages: one for each wave, or the damage that each takes.</summary>
    public string RewardStage;

    /// <summary>How much stronger the boss grows with each stage.</summary>
    public float EnemyAttackUp, EnemyHpUp;
    public string RewardTypes, RewardIDs, RewardCounts;

    /// <summary>The daily reward of a dungeon that is won.</summary>
    public string SkipRewardTypes, SkipRewardIDs, SkipRewardCounts;

    /// <summary>What the list of dungeons promises.</summary>
    public string ShowRewardTypes, ShowRewardIDs, ShowRewardCounts;
}
