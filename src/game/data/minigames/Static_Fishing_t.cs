namespace Dragonship.Data;

/// <summary>One kind of fish.</summary>
public sealed class Static_Fishing_t
{
    public string ID;
    public int RippleWeight;

    /// <summary>One of these is what it gives.</summary>
    public string PropId;
    public string PropWeight;
    public string PropValue;

    /// <summary>Seconds that its ripple stays, from and to.</summary>
    public string WaterTime;
    public float WaterSpreadSpeed;
}
