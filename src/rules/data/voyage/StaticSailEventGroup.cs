namespace Dragonship.Data;

/// <summary>Groups of finds; an exploration draws one of each group.</summary>
public sealed class StaticSailEventGroup() : StaticMap<int, Static_SailEventGroup_t>("SailEventGroup", row => row.GroupID)
{
    public Static_SailEventGroup_t? GetEventGroupData(int groupID) => Find(groupID);
}
