namespace Dragonship.Data;

/// <summary>One animal of the catch.</summary>
public sealed class Static_MiniGameAnimalCatchAnimal_t
{
    public string AnimalId;

    /// <summary>1 = the boss.</summary>
    public int AnimalType;
    public int Weight;
    public int AiType, LeaveTime;
    public int Hp;
    public float Scale, Speed;
    public string RewardType;
    public string RewardIDs;
    public string RewardCount;
}
