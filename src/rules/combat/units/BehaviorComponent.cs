/*
 * Holds the execution a unit is busy with and counts the locks on its behavior.
 */
namespace Zu.Combat;

/// <summary>What a unit is doing, and whether it may begin something else.</summary>
public class BehaviorComponent : Component
{
    /// <summary>
    /// A count rather than a flag: after two locks, two removals are needed before IsBehaviorLocked
    /// is false.
    /// </summary>
    int mBehaviorLockCount;

    public ExecutionEntity? mCurBehaviorExection { get; set; }
    public bool mIsCurBehaviorValid => Entity.IsVaild(mCurBehaviorExection);

    public bool IsBehaviorLocked() => mBehaviorLockCount > 0;

    public virtual void AddBehaviorLock(bool stopCurrent)
    {
        if (stopCurrent) StopBehavior();
        mBehaviorLockCount++;
    }

    public virtual void RemoveBehaviorLock() => mBehaviorLockCount--;

    public virtual void StopBehavior()
    {
        if (mIsCurBehaviorValid) mCurBehaviorExection!.EndExecute();
    }
}
