namespace Dragonship.Data;

/// <summary>A help that lies in the grass.</summary>
public sealed class Static_MiniGameSpiritPlantProp_t
{
    [Needed] public string PropId;
    [Picture("Scene/SpiritPlantScene/Image/{}.png")] public string Res;

    /// <summary>1 = walk faster, 2 = reach further.</summary>
    [Between(1, 2)] public int AttributeType;
    [AtLeast(0.01)] public float AttributeVallue;
    [AtLeast(1)] public int Weights;

    /// <summary>One more than the number that has an effect.</summary>
    [AtLeast(2)] public int LimitCount;

    // A column that the game does not read.
    public int GameID;
}
