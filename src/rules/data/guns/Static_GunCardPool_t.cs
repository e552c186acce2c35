namespace Dragonship.Data;

/// <summary>One room of the gun draw.</summary>
[Ladder(nameof(ID), 1)]
public sealed class Static_GunCardPool_t
{
    [Needed] public int ID;
    [Shown] public string Name;
    [AtLeast(1), Rising] public int CostTechnologyCount;

    /// <summary>The worst quality, which is the higher number, and the best.</summary>
    [Between(101, 107)] public int MinQuality, MaxQuality;

    /// <summary>Weights from the worst quality to the best, for points and after a video.</summary>
    [List<int>] public string QualityWeight, AdQualityWeight;

    /// <summary>The gun that only this room has.</summary>
    [List<string>, OneOf("GunType.ID")] public string ExclusiveGunId;

    /// <summary>Its chance, and what each draw adds after VariantProbabilityRefresh draws.</summary>
    [Between(0, 1)] public float VariantBaseProbability, VariantIncrementalProbability;
    [AtLeast(0)] public int VariantProbabilityRefresh;

    /// <summary>After a video it is certain by this draw.</summary>
    [AtLeast(1)] public int VariantFloors;
}
