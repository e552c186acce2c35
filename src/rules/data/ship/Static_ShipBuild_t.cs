namespace Dragonship.Data;

/// <summary>One facility at one level.</summary>
[Price(nameof(UseGoodsIDs), nameof(UseGoodsCounts))]
[Ladder(nameof(Level), 0, Of = nameof(BuildTypeId))]
public sealed class Static_ShipBuild_t
{
    /// <summary>A ShipBuildType.</summary>
    [Needed] public int BuildTypeId;
    [Needed] public int Level;

    /// <summary>The chapter in which the level can be left.</summary>
    [OneOf("Chapter.Id"), Rising(Of = nameof(BuildTypeId))] public int UnlcokChapterID;
    [Shown(5)] public string Name;

    /// <summary>The HeroJobType of its crew.</summary>
    [OneOf("Job.JobId")] public int Job;

    /// <summary>A BuildPageType.</summary>
    [Between(1, 3)] public int BuildPageType;

    /// <summary>Places for collectibles and for the crew at this level.</summary>
    [AtLeast(0)] public int CollectSlotCount;
    [AtLeast(0)] public int HeroSlotCount;

    /// <summary>Above 0, the next level waits for a building event on deck.</summary>
    [AtLeast(0)] public int BuildTime;

    /// <summary>Lower is suggested first.</summary>
    [AtLeast(1)] public int Priority;

    /// <summary>The look on the ship.</summary>
    [Between(1, 3)] public string Res;
    [Needed] public string Icon;

    /// <summary>The whole bonus at this level, not what the level adds.</summary>
    [List<int>, AttributePart, OrNone] public string AttributeTypes;
    [List<float>, SameLength(nameof(AttributeTypes)), OrNone] public string AttributeValues;

    /// <summary>The price of the next level.</summary>
    [List<string>, OrNone] public string UseGoodsIDs;
    [List<long>, SameLength(nameof(UseGoodsIDs)), OrNone] public string UseGoodsCounts;
    [Shown(30)] public string Des;

    // A column that the game does not read.
    public string Remark;
}
