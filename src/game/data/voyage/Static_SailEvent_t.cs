namespace Dragonship.Data;

/// <summary>SailEvent</summary>
public sealed class Static_SailEvent_t
{
    public int EventID;
    public int EventTypeId;
    public string EventName;
    public string EventIcon;
    public int EventQuality;
    public string Icon;
    public int DiscoverRewards;
    public int BuyTimes;
    public string Parameters;
    public string Des, Select1, Select2;
    public string Remark;
}
