namespace Dragonship.Data;

/// <summary>One facility at one level.</summary>
public sealed class Static_ShipBuild_t
{
    /// <summary>A ShipBuildType.</summary>
    public int BuildTypeId;
    public int Level;

    /// <summary>The chapter in which the level can be left.</summary>
    public int UnlcokChapterID;
    public string Name;

    /// <summary>The HeroJobType of its crew.</summary>
    public int Job;

    /// <summary>A BuildPageType.</summary>
    public int BuildPageType;

    /// <summary>Places for collectibles and for the crew at this level.</summary>
    public int CollectSlotCount;
    public int HeroSlotCount;

    /// <summary>Above 0, the next level waits for a building event on deck.</summary>
    public int BuildTime;

    /// <summary>Lower is suggested first.</summary>
    public int Priority;

    /// <summary>The look on the ship.</summary>
    public string Res;
    public string Icon;

    /// <summary>The whole bonus at this level, not what the level adds.</summary>
    public string AttributeTypes;
    public string AttributeValues;

    /// <summary>The price of the next level.</summary>
    public string UseGoodsIDs, UseGoodsCounts;
    public string Des;
    public string Remark;
}
