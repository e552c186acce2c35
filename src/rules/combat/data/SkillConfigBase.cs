namespace Zu.Combat;

/// <summary>Base of the settings that a skill template reads. The record's own class decides how the skill runs.</summary>
public abstract class SkillConfigBase
{
    /// <summary>The id of the skill, set whenever the skill runs.</summary>
    public string Name = "";

    public virtual string InfoLabel { get; set; } = "模版说明";
    public virtual bool IsFixedTargetSelect => false;

    /// <summary>Prepares a cast for the combat runtime; the caller begins it.</summary>
    public SkillExecution CreateExecution(UnitEntity excutor, object initData)
    {
        var execution = (SkillExecution)Entity.CreateWithParent(Registration.Of<SkillAttribute>(this).ExcutionType, excutor, initData);
        execution.mExecutor = excutor;
        return execution;
    }
}
