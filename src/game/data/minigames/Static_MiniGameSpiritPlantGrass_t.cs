namespace Dragonship.Data;

/// <summary>Something that grows in a spirit garden.</summary>
public sealed class Static_MiniGameSpiritPlantGrass_t
{
    public string GrassId;
    public string Res;

    /// <summary>1 = a spirit plant, 2 = grass.</summary>
    public int GrassType;
    public int Weights;
    public string RewardIDs;
    public string RewardCounts;

    /// <summary>The figure of a spirit plant.</summary>
    public int SpineIndex;
}
