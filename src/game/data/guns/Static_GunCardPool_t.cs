namespace Dragonship.Data;

/// <summary>One room of the gun draw.</summary>
public sealed class Static_GunCardPool_t
{
    public int ID;
    public string Name;
    public int CostTechnologyCount;

    /// <summary>The worst quality, which is the higher number, and the best.</summary>
    public int MinQuality, MaxQuality;

    /// <summary>Weights from the worst quality to the best, for points and after a video.</summary>
    public string QualityWeight, AdQualityWeight;

    /// <summary>The gun that only this room has.</summary>
    public string ExclusiveGunId;

    /// <summary>Its chance, and what each draw adds after VariantProbabilityRefresh draws.</summary>
    public float VariantBaseProbability, VariantIncrementalProbability;
    public int VariantProbabilityRefresh;

    /// <summary>After a video it is certain by this draw.</summary>
    public int VariantFloors;
}
