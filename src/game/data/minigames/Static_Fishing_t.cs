namespace Dragonship.Data;

/// <summary>Fishing</summary>
public sealed class Static_Fishing_t
{
    public string ID;
    public int RippleWeight;
    public string PropId;
    public string PropWeight;
    public string PropValue;
    public string WaterTime;
    public float WaterSpreadSpeed;
}
