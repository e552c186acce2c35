/*
 * Holds a fighter's state, components, skills and buffs, and carries it from creation to removal.
 * Awake builds the components from the unit's record and then activates its abilities.
 * UnitViewBase.InitUnit attaches the view once Create has returned the unit; position and heading
 * live in that view, so they cannot be used earlier. Update turns a death or an expired lifetime
 * into OnDead or OnDelete, and both run through Leave, which takes effect once and destroys the
 * unit after a delay.
 */
using System.Numerics;

namespace Zu.Combat;

/// <summary>A fighter. Its view makes it from a unit's record and shows it.</summary>
public sealed class UnitEntity : Entity
{
    /// <summary>Seconds of battle for which a fallen unit still lies there.</summary>
    const float RemainsTime = 4;

    public GroupType mGroupType;
    public int mLevel;
    public UnitEntity? mParentUnit;

    /// <summary>Seconds left to live; without end from 0 down.</summary>
    public float mLeftTime = -1;

    /// <summary>The next update lets it fall.</summary>
    public bool mIsDead;
    public bool mIsFall;

    public UnitDataObject mUnitDataObject { get; private set; } = null!;
    public AttributeComponent mAttributeComponent { get; private set; } = null!;
    public EventComponent mEventComponent { get; private set; } = null!;
    public AttackComponent mAttackComponent { get; private set; } = null!;
    public MotionComponent mMotionComponent { get; private set; } = null!;
    public UnitViewComponent mUnitViewComponent { get; internal set; } = null!;
    public AIComponent? mAIComponent { get; private set; }
    public BehaviorComponent? mBehaviorComponent { get; private set; }
    public SkillAbilityEntity? mNormalAttackSKill { get; private set; }
    public List<SkillAbilityEntity> mSkillList { get; } = [];
    public List<BuffAbilityEntity> mBuffList { get; } = [];
    /// <summary>
    /// Statuses are counted, not flagged, so that overlapping buffs work: if two forbid moving, the
    /// count is 2, and after one ends it is 1 and the unit still cannot move.
    /// </summary>
    public Dictionary<StatusType, int> mBuffStatusCounts { get; } = Enum.GetValues<StatusType>().ToDictionary(status => status, _ => 0);
    /// <summary>
    /// Set by Leave and not reset; it marks the span in which the unit has left the battle but its
    /// body still lies there.
    /// </summary>
    public bool mIsDestorying { get; private set; }

    public Vector3 mPosition { get => mUnitViewComponent.GetPosition(); set => mUnitViewComponent.SetPosition(value); }

    /// <summary>The heading in degrees.</summary>
    public float mRotation { get => mUnitViewComponent.GetRotation(); set => mUnitViewComponent.SetRotation(value); }

    public bool mIsEnableMove => !Has(StatusType.MoveForbid);
    public bool mIsEnableAttack => !Has(StatusType.AttackForbid);
    public bool mIsEnableReleaseSkill => !Has(StatusType.SkillForbid);
    public bool mIsEnableBlink => !Has(StatusType.BlinkForbid);
    public bool mIsForceBody => Has(StatusType.FroceBody);
    public bool mIsLockAnimation => Has(StatusType.LockAnimation);
    public bool mIsImmuneDamage => Has(StatusType.ImmuneDamage);

    public override void Awake(object? initData)
    {
        base.Awake(initData);
        // The init data must be a UnitDataObject; anything else fails at this cast.
        mUnitDataObject = (UnitDataObject)initData!;
        // The components come before the abilities, so that an ability activated further down
        // finds them in place.
        mAttributeComponent = AddComponent<AttributeComponent>();
        mEventComponent = AddComponent<EventComponent>();
        mAttackComponent = AddComponent<AttackComponent>();
        mMotionComponent = AddComponent<MotionComponent>();
        var battle = BattleContext.Instance;
        // Both casts give null if the battle's configured type is of another kind, so users of
        // these two properties have to check for null.
        mAIComponent = AddComponent(battle.mAIComponentType) as AIComponent;
        mBehaviorComponent = AddComponent(battle.mBehaviorComponentType) as BehaviorComponent;
        foreach (var type in battle.mExpandComponentList) AddComponent(type);

        if (mUnitDataObject.DefaultNormalAttack is { } attack)
        {
            // The normal attack goes through AttachSkillAbility as well, so it also stands in
            // mSkillList and GetSkillAbility can find it.
            mNormalAttackSKill = AttachSkillAbility(attack);
            mNormalAttackSKill.ActivateAbility();
        }
        foreach (var skill in mUnitDataObject.SkillList) AttachSkillAbility(skill).ActivateAbility();
        foreach (var buff in mUnitDataObject.BuffList) AddBuff(buff, caster: null);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        // Tested after the base update, as the unit may have left the battle during it.
        if (mIsDestorying) return;
        // Death goes first, so a unit that dies in the update in which its time runs out still
        // falls. A lifetime of 0.05 with a step of 0.1 drops to -0.05 and removes the unit; one
        // that starts at -1 fails the first test and is not counted down.
        if (mIsDead) OnDead();
        else if (mLeftTime > 0 && (mLeftTime -= dt) <= 0) OnDelete();
    }

    /// <summary>Counts every status of the mask up or down.</summary>
    public void CountStatus(StatusType mask, int change)
    {
        // This overwrites the values of existing keys, which a Dictionary allows while its keys
        // are being walked; adding a key here would throw.
        foreach (var status in mBuffStatusCounts.Keys)
            if ((mask & status) != 0) mBuffStatusCounts[status] += change;
    }

    // ---- abilities; whoever attaches one activates it

    public T AttachAbility<T>(object settings) where T : AbilityEntity => CreateWithParent<T>(this, settings);

    public SkillAbilityEntity AttachSkillAbility(SkillDataObject skillData)
    {
        var skill = AttachAbility<SkillAbilityEntity>(skillData);
        mSkillList.Add(skill);
        return skill;
    }

    /// <summary>
    /// Takes the skill off the list and does nothing else; it does not end the ability.
    /// </summary>
    public void UnAttachSkillAbility(SkillAbilityEntity skill) => mSkillList.Remove(skill);
    /// <summary>
    /// Gives the earliest attached skill with this id, or null if there is none.
    /// </summary>
    public SkillAbilityEntity? GetSkillAbility(string skillId) => mSkillList.Find(skill => skill.mSkillData.Id == skillId);

    public BuffAbilityEntity AttachBuffAbility(BuffDataObject buffData)
    {
        // No search for a buff of the same id is made, so adding one twice gives two entries, of
        // which GetBuffAbility finds the earlier.
        var buff = AttachAbility<BuffAbilityEntity>(buffData);
        mBuffList.Add(buff);
        return buff;
    }

    /// <summary>Attaches a buff and puts it in force.</summary>
    public BuffAbilityEntity AddBuff(BuffDataObject buffData, UnitEntity? caster)
    {
        var buff = AttachBuffAbility(buffData);
        // The caster is set before activation, so that the buff's first effects can already refer
        // to it.
        buff.mCasterUnit = caster;
        buff.ActivateAbility();
        return buff;
    }

    public void UnAttackBuffAbility(BuffAbilityEntity buff) => mBuffList.Remove(buff);
    public BuffAbilityEntity? GetBuffAbility(string buffId) => mBuffList.Find(buff => buff.mBuffData.Id == buffId);

    public void TriggerEvent(string eventName, TriggerDataBase triggerData) => mEventComponent.TriggerEvent(eventName, triggerData);
    public void TriggerEvent(EventTriggerType eventType, TriggerDataBase triggerData) => mEventComponent.TriggerEvent(eventType, triggerData);

    // ---- the end

    /// <summary>Lets the unit fall.</summary>
    public void OnDead() => Leave(static view => view.OnDead());

    /// <summary>Takes the unit away without a fall.</summary>
    public void OnDelete() => Leave(static view => view.OnDelete());

    void Leave(Action<UnitViewComponent> show)
    {
        if (mIsDestorying) return;
        // Set before anything is called, so that an OnDead or OnDelete raised by the steps below
        // returns at once.
        mIsDestorying = true;
        mMotionComponent.StopMove();
        mBehaviorComponent?.StopBehavior();
        show(mUnitViewComponent);
        // The battle lets go of the unit right away, while the entity and its view stay for
        // RemainsTime. Destroying the entity then removes the view's object through
        // UnitViewComponent.OnDestroy.
        BattleContext.Instance.RemoveUnitEntity(this);
        StartSchedulerOnce(() => Destroy(this), RemainsTime);
    }

    /// <summary>
    /// Expects one defined status; a value without a counter throws.
    /// </summary>
    bool Has(StatusType status) => mBuffStatusCounts[status] > 0;
}
