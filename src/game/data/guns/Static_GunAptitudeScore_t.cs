namespace Dragonship.Data;

/// <summary>GunAptitudeScore</summary>
public sealed class Static_GunAptitudeScore_t
{
    public int ID;
    public string Icon;
    public float Stage;
    public string Name;
    public string Remark;
}
