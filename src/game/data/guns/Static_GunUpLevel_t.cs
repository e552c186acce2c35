namespace Dragonship.Data;

/// <summary>GunUpLevel</summary>
public sealed class Static_GunUpLevel_t
{
    public int ID;
    public int UnlcokChapterID;
    public float BaseHurt;
    public string UseGoodsIDs, UseGoodsCounts;
    public float Attribute;
    public string Remarks;
}
