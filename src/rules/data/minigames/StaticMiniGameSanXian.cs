namespace Dragonship.Data;

/// <summary>The cup game. Row 1 teaches it.</summary>
public sealed class StaticMiniGameSanXian() : StaticMap<int, Static_MiniGameSanXian_t>("MiniGameSanXian", row => row.Count)
{
    /// <summary>A fixed game, or a drawn one for -1.</summary>
    public Static_MiniGameSanXian_t? GetRandomMiniGameDataByWeight(int count)
    {
        if (count != -1) return Find(count);
        return Rows.Count == 0 ? null : Rows[RandomHelper.RandomWeightsIndex([.. Rows.Select(row => row.Weight)])];
    }

    public Static_MiniGameSanXian_t? GetMiniGameData(int count) =>
        Rows.Count == 0 ? null : count <= Rows[0].Count ? Rows[0] : count >= Rows[^1].Count ? Rows[^1] : Find(count);
}
