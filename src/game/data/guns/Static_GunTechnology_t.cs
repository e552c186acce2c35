namespace Dragonship.Data;

/// <summary>What a gun can do from one grade on.</summary>
public sealed class Static_GunTechnology_t
{
    public string GunId;

    /// <summary>The grade.</summary>
    public int UnlockGunAptitudeScoreID;
    public string AttributeTypes;
    public string AttributeValues;
    public string Des;
    public string Remark;
    public float AttributeRatio;
}
