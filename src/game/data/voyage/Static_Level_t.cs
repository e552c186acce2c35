namespace Dragonship.Data;

/// <summary>One fight.</summary>
public sealed class Static_Level_t
{
    public int Id;
    public string Name;

    /// <summary>Percent of the sea explored at which it waits.</summary>
    public int LevelProgress;
    public string Waves;
    public int MaxWaves;
    public float InitialDifficulty;

    /// <summary>Factors of the first wave. Each wave multiplies them by the next entry of the matching list.</summary>
    public float EnemyInitialHPkPower, EnemyInitialAtkPower;

    /// <summary>The power that the ship should have.</summary>
    public long TargetAttributeScore;
    public string EnemyWavesHPkPower, EnemyWavesAtkPower, WaveSpeedPower;
    public float EnemyInitialSpeedPower;
    public string EnemyWavesSpeedPower;
    public float EnemyInitialCDPower;
    public string EnemyWavesCDPower;
    public float EnemyInitialCreateSpeedPower;
    public string EnemyWavesCreateSpeedPower;
    public string FirstRewardTypes, FirstRewardIDs, FirstRewardCounts;

    /// <summary>1 = an ordinary fight, else a boss.</summary>
    public int ChapterType;
}
