namespace Dragonship.Data;

/// <summary>Something that grows in a spirit garden.</summary>
public sealed class Static_MiniGameSpiritPlantGrass_t
{
    [Needed] public string GrassId;
    [Picture("Scene/SpiritPlantScene/Image/{}.png")] public string Res;

    /// <summary>1 = a spirit plant, 2 = grass.</summary>
    [Between(1, 2)] public int GrassType;
    [AtLeast(1)] public int Weights;
    [OneOf("Prop.Id"), OrNone] public string RewardIDs;
    public string RewardCounts;

    /// <summary>The figure of a spirit plant.</summary>
    public int SpineIndex;
}
