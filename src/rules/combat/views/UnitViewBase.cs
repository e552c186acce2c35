/*
 * Connects an object of the scene with a UnitEntity. OnStart calls InitUnit, which creates the
 * entity from the unit's record, attaches this view to it, copies the settings over and registers
 * it with the battle. After that the entity reaches the view through UnitViewComponent, and each
 * frame copies the entity's numbers back into the readable properties. Derived views override the
 * virtual methods to show a model.
 */
using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Brings a unit into the battle of its scene and shows it. This base stands still and plays nothing.</summary>
public abstract class UnitViewBase : CustomBehaviour
{
    /// <summary>
    /// Runs once, before the first view is made, and teaches ContentValues to turn a path into a
    /// unit record; a path without text gives null.
    /// </summary>
    static UnitViewBase() => ContentValues.Add<UnitDataObject>(path => Assets.HasText(path) ? DataFiles.Load<UnitDataObject>(path) : null);

    /// <summary>A template names the path of the unit's file.</summary>
    public UnitDataObject mUnitData = new();
    public GroupType mGroupType;
    public int mLevel;

    /// <summary>Whether it is the player's own unit.</summary>
    public bool mIsSelf;

    /// <summary>Seconds that the unit lives; without end from 0 down.</summary>
    public float mLeftTime = -1;

    /// <summary>The parent of the model.</summary>
    public SceneObject? mModelRoot;
    public List<AttributeValue> mAttributeModifyList = [];
    public UnitEntity? mParentUnit;

    /// <summary>
    /// Null until InitUnit has run.
    /// </summary>
    public UnitEntity? mUnitEntity { get; private set; }

    // The unit's numbers, to be read while the game runs.
    public int mHp { get; private set; }
    public int mMaxHp { get; private set; }
    public int mAttack { get; private set; }
    public float mMoveSpeed { get; private set; }
    public float mCritRate { get; private set; }
    public int mCritMulti { get; private set; }
    public float mAttackInterval { get; private set; }

    protected override void OnStart() => InitUnit();

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        UpdateProperty();
    }

    public virtual void InitUnit()
    {
        var battle = BattleContext.Instance;
        var unit = mUnitEntity = Entity.Create<UnitEntity>(mUnitData);
        // Passes this view as the component's init data, from which UnitViewComponent.mUnitView
        // reads it. It comes first because the unit's position and heading depend on it.
        unit.mUnitViewComponent = unit.AddComponent<UnitViewComponent>(this);
        unit.mGroupType = mGroupType;
        unit.mLevel = mLevel;
        unit.mParentUnit = mParentUnit;
        unit.mLeftTime = mLeftTime;
        // Written before the unit is registered, so that the battle and its listeners meet it with
        // its final numbers. If a type is listed twice, the later entry is written last.
        foreach (var change in mAttributeModifyList) unit.mAttributeComponent[change.AttributeType] = change.Value;

        battle.AddUnitEntity(unit);
        if (mIsSelf) battle.mPlayerUnit = unit;
        OnInitAfter();
        // A unit that joins a running battle gets its start here, after OnInitAfter and before the
        // listeners of OnUnitInitAfter.
        if (battle.mIsRunning) OnGameStart();
        battle.OnUnitInitAfter?.Invoke(unit);
    }

    public virtual void OnInitAfter() { }

    /// <summary>The battle begins, or the unit has just joined it.</summary>
    public virtual void OnGameStart() { }

    /// <summary>Puts another model in the place of the present one.</summary>
    public virtual void UpdateMode(string template, float scale)
    {
        // Walks a copy, because destroying a model can change the list of children. mModelRoot
        // must be set.
        foreach (var model in mModelRoot!.Children.ToArray()) model.Destroy();
        // If the template yields nothing, the old model has already been cleared and the root
        // stays without a new one.
        if (Templates.Create(template, mModelRoot, this) is not { } fresh) return;
        fresh.LocalPosition = default;
        fresh.LocalRotation = 0;
        fresh.LocalScale = new(scale);
    }

    public virtual void SetPosition(Vector3 position) => Object.Position = position;
    /// <summary>
    /// Reading drops the depth while SetPosition writes it: a unit put at Z = 2 reports Z = 0.
    /// </summary>
    public virtual Vector3 GetPosition() => GameFunction.ConvertViewToLogicPosition(Object.Position);
    public virtual void MovePosition(Vector3 position) => SetPosition(position);

    public void SetRotation(float heading)
    {
        // Ignores the heading while the unit's animation is locked. Before the entity exists the
        // pattern does not match, so the object can already be turned.
        if (mUnitEntity is not { mIsLockAnimation: true }) MathHelper.SetRotation(Object, heading);
    }

    public float GetRotation() => MathHelper.GetRotation(Object);

    public virtual float GetRaduis() => 1;
    public virtual SceneObject GetPointGameObject(ViewPointType point) => Object;
    public virtual NavAgent? GetNavMeshAgent() => GetComponent<NavAgent>();
    public virtual RigidBody? GetRigidbody() => GetComponent<RigidBody>();

    public virtual void PlayAnimation(AnimationType type, float speed) { }
    public virtual void SetAnimationSpeed(float speed) { }
    public virtual float GetAnimTotalTime(AnimationType type) => 0;
    public virtual float GetAnimKeyPointTime(AnimationType type) => 0;
    public virtual float GetAnimKeyPointLeftTime(AnimationType type) => 0;

    public virtual void OnHited() { }
    public virtual void OnDead() { }
    public virtual void OnDelete() { }
    public virtual void SetVisiable(bool isShown) { }

    void UpdateProperty()
    {
        // Until the entity exists the numbers keep their default of 0.
        if (mUnitEntity is not { mAttributeComponent: var numbers }) return;
        mHp = numbers[AttributeType.Hp];
        mMaxHp = numbers[AttributeType.MaxHP];
        mAttack = numbers[AttributeType.AttackPower];
        mMoveSpeed = numbers[AttributeType.MoveSpeed];
        // The attribute is a whole percentage: 25 becomes 0.25. The float divisor matters, as
        // dividing by a whole 100 would cut that to 0.
        mCritRate = numbers[AttributeType.CritProbability] / 100f;
        // The attribute holds the part above normal damage: 50 becomes 150 percent.
        mCritMulti = numbers[AttributeType.CritMultiplier] + 100;
        mAttackInterval = numbers.mAttackInterval;
    }
}
