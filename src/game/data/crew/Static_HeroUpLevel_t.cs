namespace Dragonship.Data;

/// <summary>One hero level and the price to leave it.</summary>
public sealed class Static_HeroUpLevel_t
{
    public int LevelID;
    public string UseGoodsIDs;
    public string UseGoodsCounts;

    /// <summary>The chapter in which the level can be left.</summary>
    public int UnlcokChapterID;

    /// <summary>The attack of a hero of this level in fights.</summary>
    public float SkillHarmUp;
}
