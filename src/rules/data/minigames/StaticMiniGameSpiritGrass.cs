namespace Dragonship.Data;

/// <summary>What grows in a spirit garden: plants (1) and grass (2).</summary>
public sealed class StaticMiniGameSpiritGrass() : StaticMap<string, Static_MiniGameSpiritPlantGrass_t>("MiniGameSpiritPlantGrass", row => row.GrassId)
{
    public Static_MiniGameSpiritPlantGrass_t? GetSpiritPlantGrassData(string? id) => Find(id);

    /// <summary>The weights of one type by id.</summary>
    public OrderedDictionary<string, int> GetSpiritPlantTypeData(int type) =>
        new(Rows.Where(row => row.GrassType == type).Select(row => KeyValuePair.Create(row.GrassId, row.Weights)));

    /// <summary>How many of each plant a garden with so many plants holds.</summary>
    public OrderedDictionary<string, int> GetAllSpiritCount(int n) => CalculateRandomDistribution(n, GetSpiritPlantTypeData(1));

    /// <summary>The same for the grass, which fills what the other things leave free.</summary>
    public OrderedDictionary<string, int> GetAllGrassCount(int x, int y, int n) => CalculateRandomDistribution(x * y - n, GetSpiritPlantTypeData(2));

    /// <summary>Shares a number out by weight. The last share takes what rounding leaves over, which can push it below 0: read that as none.</summary>
    public static OrderedDictionary<string, int> CalculateRandomDistribution(int total, IReadOnlyDictionary<string, int> weights)
    {
        var sum = weights.Values.Sum();
        var shares = new OrderedDictionary<string, int>();
        foreach (var (id, weight) in weights) shares.Add(id, sum == 0 ? 0 : (int)Math.Round((double)weight / sum * total, MidpointRounding.ToEven));
        if (shares.Count > 0) shares.SetAt(shares.Count - 1, shares.GetAt(shares.Count - 1).Value + total - shares.Values.Sum());
        return shares;
    }

    public Static_MiniGameSpiritPlantGrass_t? GetRandomGrassData()
    {
        var grass = Rows.Where(row => row.GrassType == 2).ToList();
        return RandomHelper.RandomItemByWeights(grass, grass.ConvertAll(row => row.Weights));
    }
}
