/*
 * Runs the skill's event as a child execution and ends the cast when that completes, or at once
 * when there is nothing to run.
 */
namespace Zu.Combat;

/// <summary>Casts a skill that consists of a list of actions.</summary>
public sealed class SkillExecution_ActionList : SkillExecution
{
    ExecutionEntity? mCurExecutionEntity;

    public SkillConfig_ActionList? mSkillConfig => mSkillData.SkillTemplateConfig as SkillConfig_ActionList;

    public override void SkillExecuting()
    {
        mCurExecutionEntity = CreateEventExecution(mSkillConfig!.mEventData, mExecutor!, mInputTarget, mInputPoint);
        if (mCurExecutionEntity == null) EndExecute();
        else mCurExecutionEntity.BeginExecute().OnCompleted(EndExecute);
    }

    public override void OnDestroy()
    {
        // A cast destroyed early has to end its child too, since nothing else in this class stops
        // it.
        mCurExecutionEntity?.EndExecute();
        mCurExecutionEntity = null;
        base.OnDestroy();
    }
}
