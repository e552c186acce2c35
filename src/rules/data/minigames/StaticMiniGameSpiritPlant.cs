/*
 * Draws a garden by its Weight; the weights are listed in row order so that each matches its
 * garden.
 */
namespace Dragonship.Data;

/// <summary>The spirit gardens.</summary>
public sealed class StaticMiniGameSpiritPlant() : StaticMap<int, Static_MiniGameSpiritPlant_t>("MiniGameSpiritPlant", row => row.GameID)
{
    public Static_MiniGameSpiritPlant_t? GetRandomData() => RandomHelper.RandomItemByWeights(Rows, [.. Rows.Select(row => row.Weight)]);
}
