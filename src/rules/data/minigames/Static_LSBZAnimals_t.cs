namespace Dragonship.Data;

/// <summary>The animals of the animal catch in an older plan.</summary>
public sealed class Static_LSBZAnimals_t
{
    public int ID;
    public string Blood, AnimalWeights;
    public float RefreshSpeed;
    public string IDs;
    public float AnimalSpeed;
    public int BossId;
    public float BossBlood, BossSpeed;
}
