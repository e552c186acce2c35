namespace Zu.Combat;

/// <summary>Carries out one action; this one is over at once.</summary>
public class ActionExecutionEntity : ExecutionEntity
{
    public ExecutionIncomingData mData => (ExecutionIncomingData)InitData!;
    public ExecData mExecData => mData.mExecData;

    public override void Executing() => EndExecute();

    public virtual void InputAttack() { }
    public virtual void InputSkill(SkillDataObject skillData) { }
}
