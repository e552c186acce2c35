namespace Zu.Combat;

/// <summary>Something special that a buff does; derived classes listen to the events that they need.</summary>
public abstract class BuffExpandAbilityEntity : AbilityEntity, IEventHandler
{
    float mTriggerIntervalTime;

    public BuffAbilityEntity mBuffAbility { get; internal set; } = null!;
    public int mLevel { get; private set; } = 1;

    public override void ActivateAbility() => mLevel = mBuffAbility.mLevel;
    public override void EndAbility() => mOwnerUnit?.mEventComponent.RemoveAllListener(this);

    public override void Update(float dt)
    {
        base.Update(dt);
        if (mTriggerIntervalTime > 0) mTriggerIntervalTime -= dt;
    }

    /// <summary>Handles the event, unless the last one was too short ago.</summary>
    public void EventHandler(string eventType, TriggerDataBase triggerData)
    {
        if (mTriggerIntervalTime > 0) return;
        ExecEventHandler(eventType, triggerData);
        mTriggerIntervalTime = ((BuffExpandAbilityConfigBase)mInitData!).mTriggerIntervalTime;
    }

    public virtual void ExecEventHandler(string eventType, TriggerDataBase triggerData) { }

    /// <summary>Runs an event on behalf of the buff; it may outlast it.</summary>
    public void ExecEvent(EventData eventData)
    {
        var roles = new ExecData { mBuffAbilityEntity = mBuffAbility, mBuffBindUnit = mOwnerUnit, mBuffTriggerUnit = mBuffAbility.mCasterUnit };
        EventExecution.Create(eventData, roles, mOwnerUnit!).BeginExecute();
    }
}
