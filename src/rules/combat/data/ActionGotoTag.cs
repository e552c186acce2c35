namespace Zu.Combat;

/// <summary>Goes on behind the tag of the same name.</summary>
[Action("跳转标签", (int)ActionType.GotoTag, typeof(ActionExecutionEntity))]
public sealed class ActionGotoTag : ActionTag
{
    public ActionGotoTag() { }
    public ActionGotoTag(ActionExcutionReason reason) : base(reason) { }
}
