namespace Dragonship.Data;

/// <summary>Something that the compass can find.</summary>
public sealed class Static_SailEvent_t
{
    [AtLeast(1)] public int EventID;

    /// <summary>A SailRouteEventType.</summary>
    public int EventTypeId;
    [Shown(5)] public string EventName;
    [Picture("Common/ImageRes/EventPoint/{}.png")] public string EventIcon;

    /// <summary>The frame of its picture.</summary>
    [Between(100, 107), Picture("Common/ImageRes/EventPoint/img_luopan_qpys{}.png")] public int EventQuality;
    [Picture("Dialog/EventDialog/Res/{}.png"), OrNone] public string Icon;

    /// <summary>1 = finding it pays coins.</summary>
    [Between(0, 1)] public int DiscoverRewards;

    /// <summary>How often an altar takes an offering.</summary>
    [AtLeast(0)] public int BuyTimes;
    [Shown, OrNone] public string Des, Select1, Select2;

    // Columns that the game does not read.
    public string Parameters;
    public string Remark;
}
