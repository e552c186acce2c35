namespace Dragonship.Data;

/// <summary>One stage of the ship.</summary>
[Price(nameof(UseGoodsIDs), nameof(UseGoodsCounts))]
[Ladder(nameof(ShipStage), 1)]
public sealed class Static_ShipData_t
{
    [Needed] public int ShipStage;
    [FileNamed("Common/Battle/Prefab/{}.prefab")] public string ShipModleID;
    [Shown(5)] public string Name;

    /// <summary>How much of the sea the camera sees.</summary>
    [Between(5, 12)] public float Camera;

    /// <summary>Where the scenery begins above and below the ship.</summary>
    [Needed] public float UpBackgroundPos, DownBackgroundPos;

    /// <summary>The two lanes of the floaters.</summary>
    [Needed] public float UpPos, DownPos;
    [Picture("Common/ImageRes/CabinOutShipBuild/{}.png")] public string Icon;

    /// <summary>The facilities of the stage and their highest levels.</summary>
    [List<int>, OneOf("ShipBuild.BuildTypeId")] public string UnlockBuildIDs;
    [List<int>, SameLength(nameof(UnlockBuildIDs))] public string BuildMaxLevels;

    /// <summary>1 = the wide cabin.</summary>
    public int CabinBGIndex;
    [Between(1, 8), Rising] public int GunCount;

    /// <summary>Heroes on deck.</summary>
    [Between(1, 6), Rising] public int SailorCount;

    /// <summary>The price of the next stage.</summary>
    [List<string>, OrNone] public string UseGoodsIDs;
    [List<long>, SameLength(nameof(UseGoodsIDs)), OrNone] public string UseGoodsCounts;

    /// <summary>The chapter in which the stage can be left.</summary>
    [OneOf("Chapter.Id"), Rising] public int UnlcokChapterID;
    [Shown(24), OrNone] public string Des;

    // A column that the game does not read.
    public string Remark;
}
