namespace Dragonship.Data;

/// <summary>One level of a gun slot and the price to leave it. Level 0 is an empty slot.</summary>
public sealed class Static_GunUpLevel_t
{
    public int ID;

    /// <summary>The chapter in which the level can be left.</summary>
    public int UnlcokChapterID;
    public float BaseHurt;
    public string UseGoodsIDs, UseGoodsCounts;

    /// <summary>The worth in the ship's power.</summary>
    public float Attribute;
    public string Remarks;
}
