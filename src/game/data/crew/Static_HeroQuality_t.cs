namespace Dragonship.Data;

/// <summary>One word for a hero's growth.</summary>
public sealed class Static_HeroQuality_t
{
    /// <summary>The least growth a level.</summary>
    public float UpLevelId;

    /// <summary>Names the picture behind the word.</summary>
    public string Quality;
    public string QualityName;
    public string Remark;
}
