namespace Dragonship.Data;

/// <summary>One stage of the ship.</summary>
public sealed class Static_ShipData_t
{
    public int ShipStage;
    public string ShipModleID;
    public string Name;

    /// <summary>How much of the sea the camera sees.</summary>
    public float Camera;

    /// <summary>Where the scenery begins above and below the ship.</summary>
    public float UpBackgroundPos, DownBackgroundPos;

    /// <summary>The two lanes of the floaters.</summary>
    public float UpPos, DownPos;
    public string Icon;

    /// <summary>The facilities of the stage and their highest levels.</summary>
    public string UnlockBuildIDs;
    public string BuildMaxLevels;

    /// <summary>1 = the wide cabin.</summary>
    public int CabinBGIndex;
    public int GunCount;

    /// <summary>Heroes on deck.</summary>
    public int SailorCount;

    /// <summary>The price of the next stage.</summary>
    public string UseGoodsIDs, UseGoodsCounts;

    /// <summary>The chapter in which the stage can be left.</summary>
    public int UnlcokChapterID;
    public string Des;
    public string Remark;
}
