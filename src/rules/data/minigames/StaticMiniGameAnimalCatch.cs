namespace Dragonship.Data;

/// <summary>The rules of the animal catch.</summary>
public sealed class StaticMiniGameAnimalCatch() : StaticList<Static_MiniGameAnimalCatch_t>("MiniGameAnimalCatch")
{
    public Static_MiniGameAnimalCatch_t? GetCatchAnimalData(int id) => mDatas.FindLast(row => row.GameID == id);
}
