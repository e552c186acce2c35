namespace Dragonship.Data;

/// <summary>HeroQuality</summary>
public sealed class Static_HeroQuality_t
{
    public float UpLevelId;
    public string Quality;
    public string QualityName;
    public string Remark;
}
