namespace Dragonship.Data;

/// <summary>One word for a hero's growth.</summary>
public sealed class Static_HeroQuality_t
{
    /// <summary>The least growth a level.</summary>
    [Rising] public float UpLevelId;

    /// <summary>Names the picture behind the word.</summary>
    [Picture("Common/ImageRes/QualityImages/img_chuanyuan_shuxingfangdi{}.png")] public string Quality;
    [Shown] public string QualityName;

    // A column that the game does not read.
    public string Remark;
}
