namespace Dragonship.Data;

/// <summary>ShipBuild</summary>
public sealed class Static_ShipBuild_t
{
    public int BuildTypeId;
    public int Level;
    public int UnlcokChapterID;
    public string Name;
    public int Job;
    public int BuildPageType;
    public int CollectSlotCount;
    public int HeroSlotCount;
    public int BuildTime;
    public int Priority;
    public string Res;
    public string Icon;
    public string AttributeTypes;
    public string AttributeValues;
    public string UseGoodsIDs, UseGoodsCounts;
    public string Des;
    public string Remark;
}
