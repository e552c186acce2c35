namespace Dragonship.Data;

/// <summary>MiniGameAnimalCatchAnimal</summary>
public sealed class Static_MiniGameAnimalCatchAnimal_t
{
    public string AnimalId;
    public int AnimalType;
    public int Weight;
    public int AiType, LeaveTime;
    public int Hp;
    public float Scale, Speed;
    public string RewardType;
    public string RewardIDs;
    public string RewardCount;
}
