namespace Dragonship.Data;

/// <summary>ShipData</summary>
public sealed class Static_ShipData_t
{
    public int ShipStage;
    public string ShipModleID;
    public string Name;
    public float Camera;
    public float UpBackgroundPos, DownBackgroundPos;
    public float UpPos, DownPos;
    public string Icon;
    public string UnlockBuildIDs;
    public string BuildMaxLevels;
    public int CabinBGIndex;
    public int GunCount;
    public int SailorCount;
    public string UseGoodsIDs, UseGoodsCounts;
    public int UnlcokChapterID;
    public string Des;
    public string Remark;
}
