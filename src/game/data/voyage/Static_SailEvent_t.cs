namespace Dragonship.Data;

/// <summary>Something that the compass can find.</summary>
public sealed class Static_SailEvent_t
{
    public int EventID;

    /// <summary>A SailRouteEventType.</summary>
    public int EventTypeId;
    public string EventName;
    public string EventIcon;

    /// <summary>The frame of its picture.</summary>
    public int EventQuality;
    public string Icon;

    /// <summary>1 = finding it pays coins.</summary>
    public int DiscoverRewards;

    /// <summary>How often an altar takes an offering.</summary>
    public int BuyTimes;
    public string Parameters;
    public string Des, Select1, Select2;
    public string Remark;
}
