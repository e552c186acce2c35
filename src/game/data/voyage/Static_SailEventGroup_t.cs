namespace Dragonship.Data;

/// <summary>Events of which an exploration finds one.</summary>
public sealed class Static_SailEventGroup_t
{
    public int GroupID;
    public string SailEventType;
    public string SailEventTypeWeight;
    public string Remark;
}
