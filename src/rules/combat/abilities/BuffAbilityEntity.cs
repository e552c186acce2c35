/*
 * Applies a buff's changes to its owner and undoes them at the end. ActivateAbility counts the
 * status, changes attributes, adds child buffs and expansions, and then runs or schedules the
 * events; EndAbility, reached through OnDestroy, reverses this. Update destroys the buff when its
 * time is up. Events from the owner come in through EventHandler and run, like the immediate and
 * timed ones, through ExecEvent.
 */
namespace Zu.Combat;

/// <summary>A buff in force. Its end takes back all that it changed.</summary>
public sealed class BuffAbilityEntity : AbilityEntity, IEventHandler
{
    readonly List<BuffAbilityEntity> mChildBuffs = [];
    readonly List<BuffExpandAbilityEntity> mBuffExpandAbilityList = [];

    /// <summary>Who put it there.</summary>
    public UnitEntity? mCasterUnit;
    public bool mIsTanlent;

    /// <summary>Seconds left; without end from 0 down.</summary>
    public float mLifeTime = -1;
    public int mLevel = 1;

    public BuffDataObject mBuffData => (BuffDataObject)mInitData!;

    public override void Awake(object? initData)
    {
        base.Awake(initData);
        // Taken from the data here, before activation, so whoever attaches the buff can still set
        // another time afterwards.
        mLifeTime = mBuffData.DefaultContinueTime;
    }

    public override void ActivateAbility()
    {
        Log.Info("添加buff:" + mBuffData.Name);
        var owner = mOwnerUnit!;
        // The status is counted, not switched, so one buff's end does not cancel the same status
        // held by another; EndAbility must take back exactly this one.
        owner.CountStatus(mBuffData.StatusType, 1);
        ModifyAttributes(owner, 1);
        foreach (var data in mBuffData.ChildBuffList)
            if (data != null) mChildBuffs.Add(owner.AddBuff(data, mCasterUnit));
        foreach (var config in mBuffData.BuffExpandAbilityList)
        {
            var expansion = config.CreateExecution(owner, this);
            // The expansion copies the buff's mLevel at this moment, so the level has to be set
            // before the buff is activated.
            expansion.ActivateAbility();
            mBuffExpandAbilityList.Add(expansion);
        }
        foreach (var eventData in mBuffData.EventDataList)
        {
            // The events come last, so an immediate one already finds the attributes, child buffs
            // and expansions in place.
            if (eventData.EventExecType == EventExecType.Now) ExecEvent(eventData);
            else if (eventData.EventExecType == EventExecType.Interval) StartScheduler(() => ExecEvent(eventData), eventData.ExecInterval, -1);
            else if (eventData.EventExecType == EventExecType.Event) owner.mEventComponent.AddListener(eventData.EventTriggerType, this);
        }
    }

    public override void EndAbility()
    {
        if (IsDisposed || mOwnerUnit is not { } owner) return;
        // Child buffs live no longer than the buff that brought them, even if their own time is
        // not up.
        foreach (var child in mChildBuffs) Destroy(child);
        mChildBuffs.Clear();
        owner.CountStatus(mBuffData.StatusType, -1);
        ModifyAttributes(owner, -1);
        foreach (var expansion in mBuffExpandAbilityList) Destroy(expansion);
        mBuffExpandAbilityList.Clear();
        owner.mEventComponent.RemoveAllListener(this);
        owner.UnAttackBuffAbility(this);
        Log.Info("移除buff:" + mBuffData.Name);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        // Only a positive time runs down: 0.25 seconds with steps of 0.1 ends on the third step,
        // while a buff that starts at 0 or -1 is left alone.
        if (mLifeTime > 0 && (mLifeTime -= dt) <= 0) Destroy(this);
    }

    /// <summary>Runs one of the buff's events now; it ends with the buff at the latest.</summary>
    public void ExecEvent(EventData eventData)
    {
        var roles = new ExecData { mBuffAbilityEntity = this, mBuffBindUnit = mOwnerUnit, mBuffTriggerUnit = mCasterUnit };
        EventExecution.Create(eventData, roles, this).BeginExecute();
    }

    public void EventHandler(string eventType, TriggerDataBase triggerData)
    {
        // Works on a copy of the list, and checks before each event whether the one before it has
        // ended this buff.
        foreach (var eventData in mBuffData.EventDataList.ToArray())
        {
            if (IsDisposed) return;
            if (eventData.EventExecType == EventExecType.Event && eventData.EventTriggerType.ToString() == eventType) ExecEvent(eventData);
        }
    }

    /// <summary>
    /// The sign is 1 at the start and -1 at the end, so both calls must see the same values. A
    /// Reduce of 10 first takes 10 away and later subtracts -10, which gives it back. Other
    /// operators change nothing and are logged.
    /// </summary>
    void ModifyAttributes(UnitEntity owner, int sign)
    {
        foreach (var change in mBuffData.AttributeModifyList)
        {
            if (change.OperatorType == OperatorType.Increase) owner.mAttributeComponent[change.NumericType] += sign * change.Value;
            else if (change.OperatorType == OperatorType.Reduce) owner.mAttributeComponent[change.NumericType] -= sign * change.Value;
            else Log.Warning("属性修改只支持加减: buff=" + mBuffData.Name);
        }
    }
}
