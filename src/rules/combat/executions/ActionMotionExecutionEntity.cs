namespace Zu.Combat;

/// <summary>Carries out an action that moves its unit; a unit makes one such move at a time.</summary>
public abstract class ActionMotionExecutionEntity : ActionExecutionEntity
{
    public virtual void FixedUpdate(float dt) { }

    public override Completion BeginExecute()
    {
        var motion = mExecutor!.mMotionComponent;
        motion.StopMove();
        motion.ApplyMove(this);
        BattleContext.Instance.OnFixedUpdate += FixedUpdate;
        return base.BeginExecute();
    }

    public override void OnDestroy()
    {
        BattleContext.Instance.OnFixedUpdate -= FixedUpdate;
        if (mExecutor?.mMotionComponent is { } motion && motion.mCurMoveExecution == this)
        {
            motion.UnApplyMove();
            motion.SetNavStop(true);
        }
        base.OnDestroy();
    }
}
