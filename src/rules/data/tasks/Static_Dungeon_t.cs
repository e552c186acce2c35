namespace Dragonship.Data;

/// <summary>One difficulty of a dungeon.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardCounts))]
[Goods(nameof(SkipRewardTypes), nameof(SkipRewardIDs), nameof(SkipRewardCounts), Most = 2)]
[Goods(nameof(ShowRewardTypes), nameof(ShowRewardIDs), nameof(ShowRewardCounts))]
[Ladder(nameof(Difficult), 1, Of = nameof(Type))]
public sealed class Static_Dungeon_t
{
    [Needed] public int ID;

    /// <summary>A DungeonsType.</summary>
    [OneOf("DungeonType.Type")] public int Type;
    [AtLeast(1)] public int Difficult;
    [Shown] public string Name;

    /// <summary>From and to.</summary>
    [List<long>] public string RecommendFightPower;

    /// <summary>The first and the last wave.</summary>
    [List<int>] public string WaveIndex;
    [Picture("Dialog/DungeonsDialog/Res/{}.png")] public string BossIcon;
    [Shown, OrNone] public string BossName;

    /// <summary>Seconds to fight the boss.</summary>
    [AtLeast(0)] public int DownTime;
    [OneOf("Level.Id")] public int LevelID;

    /// <summary>The reward stages: one for each wave, or the damage that each takes.</summary>
    [List<long>] public string RewardStage;

    /// <summary>How much stronger the boss grows with each stage.</summary>
    [AtLeast(0.01)] public float EnemyAttackUp, EnemyHpUp;
    [List<int>] public string RewardTypes;
    [List<string>] public string RewardIDs;
    [List<long>] public string RewardCounts;

    /// <summary>The daily reward of a dungeon that is won.</summary>
    [List<int>] public string SkipRewardTypes;
    [List<string>] public string SkipRewardIDs;
    [List<long>] public string SkipRewardCounts;

    /// <summary>What the list of dungeons promises.</summary>
    [List<int>] public string ShowRewardTypes;
    [List<string>] public string ShowRewardIDs;
    [List<long>] public string ShowRewardCounts;
}
