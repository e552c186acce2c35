/*
 * Finds a help by its PropId and shares a garden's number of helps out by weight.
 */
namespace Dragonship.Data;

/// <summary>What lies in the grass of a spirit garden.</summary>
public sealed class StaticMiniGameSpiritPlantProp() : StaticMap<string, Static_MiniGameSpiritPlantProp_t>("MiniGameSpiritPlantProp", row =>
    row.PropId)
{
    public Static_MiniGameSpiritPlantProp_t? GetSpiritPlantPropData(string? id) => Find(id);

    /// <summary>
    /// Row order matters, as the last row takes the rounding rest: weights 1, 1, 1 and total 4 give
    /// 1, 1, 2.
    /// </summary>
    public OrderedDictionary<string, int> GetAllPropCounts(int total) =>
        StaticMiniGameSpiritGrass.CalculateRandomDistribution(total, new OrderedDictionary<string, int>(Rows.Select(row => KeyValuePair.Create(row.PropId, row.Weights))));
}
