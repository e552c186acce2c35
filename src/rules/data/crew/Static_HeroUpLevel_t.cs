namespace Dragonship.Data;

/// <summary>One hero level and the price to leave it.</summary>
[Price(nameof(UseGoodsIDs), nameof(UseGoodsCounts), Most = 1)]
[Ladder(nameof(LevelID), 1)]
public sealed class Static_HeroUpLevel_t
{
    [Needed] public int LevelID;
    [List<string>, OrNone] public string UseGoodsIDs;
    [List<long>, SameLength(nameof(UseGoodsIDs)), OrNone] public string UseGoodsCounts;

    /// <summary>The chapter in which the level can be left.</summary>
    [OneOf("Chapter.Id"), AtLeast(1), Rising] public int UnlcokChapterID;

    /// <summary>The attack of a hero of this level in fights.</summary>
    [AtLeast(0.001)] public float SkillHarmUp;
}
