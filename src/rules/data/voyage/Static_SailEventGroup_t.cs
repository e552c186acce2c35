namespace Dragonship.Data;

/// <summary>Events of which an exploration finds one.</summary>
public sealed class Static_SailEventGroup_t
{
    [AtLeast(1)] public int GroupID;
    [List<int>, OneOf("SailEvent.EventID")] public string SailEventType;
    [List<int>, SameLength(nameof(SailEventType))] public string SailEventTypeWeight;

    // A column that the game does not read.
    public string Remark;
}
