namespace Dragonship.Data;

/// <summary>One fight.</summary>
[Goods(nameof(FirstRewardTypes), nameof(FirstRewardIDs), nameof(FirstRewardCounts), NoBoxes = true, Most = 3)]
public sealed class Static_Level_t
{
    [Rising] public int Id;
    [Shown(14)] public string Name;

    /// <summary>Percent of the sea explored at which it waits.</summary>
    [Between(0, 100)] public int LevelProgress;
    [List<string>, OneOf("ChapterWave.Id")] public string Waves;

    /// <summary>Factors of the first wave. Each wave multiplies them by the next entry of the matching list.</summary>
    [AtLeast(0.001)] public float EnemyInitialHPkPower, EnemyInitialAtkPower;

    /// <summary>The power that the ship should have.</summary>
    [AtLeast(1)] public long TargetAttributeScore;
    [List<float>] public string EnemyWavesHPkPower, EnemyWavesAtkPower, WaveSpeedPower;
    [AtLeast(0.01)] public float EnemyInitialSpeedPower;
    [List<float>] public string EnemyWavesSpeedPower;
    [AtLeast(0.01)] public float EnemyInitialCreateSpeedPower;
    [List<float>] public string EnemyWavesCreateSpeedPower;
    [List<int>] public string FirstRewardTypes;
    [List<string>] public string FirstRewardIDs;
    [List<long>] public string FirstRewardCounts;

    /// <summary>1 = an ordinary fight, else a boss.</summary>
    [AtLeast(1)] public int ChapterType;

    // Columns that the game does not read.
    public int MaxWaves;
    public float InitialDifficulty;
    public float EnemyInitialCDPower;
    public string EnemyWavesCDPower;
}
