namespace Dragonship.Data;

/// <summary>One level of a gun slot and the price to leave it. Level 0 is an empty slot.</summary>
[Price(nameof(UseGoodsIDs), nameof(UseGoodsCounts))]
[Ladder(nameof(ID), 0)]
public sealed class Static_GunUpLevel_t
{
    [Needed] public int ID;

    /// <summary>The chapter in which the level can be left.</summary>
    [OneOf("Chapter.Id"), Rising] public int UnlcokChapterID;
    [AtLeast(0), Rising] public float BaseHurt;
    [List<string>, OrNone] public string UseGoodsIDs;
    [List<long>, SameLength(nameof(UseGoodsIDs)), OrNone] public string UseGoodsCounts;

    /// <summary>The worth in the ship's power.</summary>
    [AtLeast(0), Rising] public float Attribute;

    // A column that the game does not read.
    public string Remarks;
}
