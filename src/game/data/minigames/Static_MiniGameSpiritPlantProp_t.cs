namespace Dragonship.Data;

/// <summary>MiniGameSpiritPlantProp</summary>
public sealed class Static_MiniGameSpiritPlantProp_t
{
    public int GameID;
    public string PropId;
    public string Res;
    public int AttributeType;
    public float AttributeVallue;
    public int Weights;
    public int LimitCount;
}
