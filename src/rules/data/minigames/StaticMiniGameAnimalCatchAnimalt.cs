namespace Dragonship.Data;

/// <summary>The animals of the animal catch.</summary>
public sealed class StaticMiniGameAnimalCatchAnimalt() : StaticList<Static_MiniGameAnimalCatchAnimal_t>("MiniGameAnimalCatchAnimal")
{
    const int BossType = 1;

    public Static_MiniGameAnimalCatchAnimal_t? GetAnimalData(string AnimalId) => mDatas.Find(row => row.AnimalId == AnimalId);
    public Static_MiniGameAnimalCatchAnimal_t? GetBossData() => mDatas.Find(row => row.AnimalType == BossType);

    // Two lists side by side, for a draw by weight.
    public List<string> GetAnimalAllId() => [.. Rows.Where(row => row.AnimalType != BossType).Select(row => row.AnimalId)];
    public List<int> GetAnimalWeight() => [.. Rows.Where(row => row.AnimalType != BossType).Select(row => row.Weight)];
}
