namespace Dragonship.Data;

/// <summary>What a gun can do from one grade on.</summary>
[Unique(nameof(GunId), nameof(UnlockGunAptitudeScoreID))]
public sealed class Static_GunTechnology_t
{
    [OneOf("GunType.ID")] public string GunId;

    /// <summary>The grade.</summary>
    [OneOf("GunAptitudeScore.ID")] public int UnlockGunAptitudeScoreID;
    [List<int>] public string AttributeTypes;
    [List<float>, SameLength(nameof(AttributeTypes))] public string AttributeValues;
    [Shown(18)] public string Des;
    [AtLeast(0.01)] public float AttributeRatio;

    // A column that the game does not read.
    public string Remark;
}
