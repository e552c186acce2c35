namespace Dragonship.Data;

/// <summary>GunCardPool</summary>
public sealed class Static_GunCardPool_t
{
    public int ID;
    public string Name;
    public int CostTechnologyCount;
    public int MinQuality, MaxQuality;
    public string QualityWeight, AdQualityWeight;
    public string ExclusiveGunId;
    public float VariantBaseProbability, VariantIncrementalProbability;
    public int VariantProbabilityRefresh;
    public int VariantFloors;
}
