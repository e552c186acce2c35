namespace Dragonship.Data;

/// <summary>A help that lies in the grass.</summary>
public sealed class Static_MiniGameSpiritPlantProp_t
{
    public int GameID;
    public string PropId;
    public string Res;

    /// <summary>1 = walk faster, 2 = reach further.</summary>
    public int AttributeType;
    public float AttributeVallue;
    public int Weights;

    /// <summary>One more than the number that has an effect.</summary>
    public int LimitCount;
}
