namespace Dragonship.MiniGames;

/// <summary>Something that grows or lies in the garden, whether anyone sees it or not.</summary>
public sealed class GrassData(int positionIndex, SpiritPlantType type, string id)
{
    /// <summary>Its place within the cell.</summary>
    public int positionIndex { get; } = positionIndex;
    public SpiritPlantType type { get; } = type;

    /// <summary>The grass, plant or help that the tables describe.</summary>
    public string id { get; } = id;

    /// <summary>The object that shows it while the player is near.</summary>
    public SpiritPlantItem? grassObj { get; set; }
}
