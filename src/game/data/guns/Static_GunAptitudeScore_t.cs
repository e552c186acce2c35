namespace Dragonship.Data;

/// <summary>One grade.</summary>
public sealed class Static_GunAptitudeScore_t
{
    public int ID;
    public string Icon;

    /// <summary>The least share of the full aptitude.</summary>
    public float Stage;
    public string Name;
    public string Remark;
}
