namespace Dragonship.Data;

/// <summary>HeroUpLevel</summary>
public sealed class Static_HeroUpLevel_t
{
    public int LevelID;
    public string UseGoodsIDs;
    public string UseGoodsCounts;
    public int UnlcokChapterID;
    public float SkillHarmUp;
}
