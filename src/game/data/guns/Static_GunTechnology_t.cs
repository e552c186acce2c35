namespace Dragonship.Data;

/// <summary>GunTechnology</summary>
public sealed class Static_GunTechnology_t
{
    public string GunId;
    public int UnlockGunAptitudeScoreID;
    public string AttributeTypes;
    public string AttributeValues;
    public string Des;
    public string Remark;
    public float AttributeRatio;
}
