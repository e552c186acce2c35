namespace Dragonship.Data;

/// <summary>One kind of fish.</summary>
public sealed class Static_Fishing_t
{
    /// <summary>Names its ripple.</summary>
    [FileNamed("Scene/FishScene/Wave{}.prefab")] public string ID;
    [AtLeast(1)] public int RippleWeight;

    /// <summary>One of these is what it gives.</summary>
    [List<string>, OneOf("Prop.Id")] public string PropId;
    [List<int>, SameLength(nameof(PropId))] public string PropWeight;
    [List<long>, SameLength(nameof(PropId))] public string PropValue;

    /// <summary>Seconds that its ripple stays, from and to.</summary>
    [List<float>] public string WaterTime;

    // A column that the game does not read.
    public float WaterSpreadSpeed;
}
