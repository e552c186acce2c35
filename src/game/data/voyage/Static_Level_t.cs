namespace Dragonship.Data;

/// <summary>Level</summary>
public sealed class Static_Level_t
{
    public int Id;
    public string Name;
    public int LevelProgress;
    public string Waves;
    public int MaxWaves;
    public float InitialDifficulty;
    public float EnemyInitialHPkPower, EnemyInitialAtkPower;
    public long TargetAttributeScore;
    public string EnemyWavesHPkPower, EnemyWavesAtkPower, WaveSpeedPower;
    public float EnemyInitialSpeedPower;
    public string EnemyWavesSpeedPower;
    public float EnemyInitialCDPower;
    public string EnemyWavesCDPower;
    public float EnemyInitialCreateSpeedPower;
    public string EnemyWavesCreateSpeedPower;
    public string FirstRewardTypes, FirstRewardIDs, FirstRewardCounts;
    public int ChapterType;
}
