namespace Zu.Combat;

/// <summary>A skill that consists of a list of actions.</summary>
[Skill("自定义通用技能", 2, typeof(SkillExecution_ActionList))]
public sealed class SkillConfig_ActionList : SkillConfigBase
{
    public override string InfoLabel { get; set; } = "通用技能：执行动作列表";
    public EventData mEventData = new(ActionExcutionReason.SkillRelease);
}
