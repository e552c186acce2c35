namespace Dragonship.Data;

/// <summary>One animal of the catch.</summary>
[Goods(nameof(RewardType), nameof(RewardIDs), nameof(RewardCount))]
[Unique(nameof(AnimalId))]
public sealed class Static_MiniGameAnimalCatchAnimal_t
{
    [Needed] public string AnimalId;

    /// <summary>1 = the boss.</summary>
    [Between(1, 2)] public int AnimalType;
    [AtLeast(0)] public int Weight;
    [AtLeast(1)] public int Hp;
    [AtLeast(0.01)] public float Scale, Speed;
    [Needed] public string RewardType;
    [Needed] public string RewardIDs;
    [Needed] public string RewardCount;

    // Columns that the game does not read.
    public int AiType, LeaveTime;
}
