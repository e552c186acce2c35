using System.Numerics;

namespace Zu.Combat;

/// <summary>
/// Keeps a unit's target and knows how far it and the nearest enemy are. What the unit does about them is for derived classes to decide.
/// </summary>
public abstract class AIComponent : Component
{
    const float Unknown = float.MaxValue;

    float _targetDistance = Unknown, _enemyDistance = Unknown;

    public UnitEntity? mTargetUnit { get; set; }
    public UnitAIDataConfig? mAIData { get; private set; }
    public bool mAIEnable { get; set; } = true;
    protected UnitEntity mOwnerUnit => (UnitEntity)Entity;

    /// <summary>The gap to the target.</summary>
    public float mTargetDistance => _targetDistance == Unknown ? _targetDistance = GameFunction.UnitDistance(mTargetUnit, mOwnerUnit) : _targetDistance;

    /// <summary>The way to the middle of the nearest enemy.</summary>
    public float mEnemyDistance
    {
        get
        {
            if (_enemyDistance == Unknown && BattleContext.Instance.FindNearUnit(mOwnerUnit, GroupType.EnemyTeam, Range.Max) is { } enemy)
                _enemyDistance = Vector3.Distance(enemy.mPosition, mOwnerUnit.mPosition);
            return _enemyDistance;
        }
    }

    public override void Setup(object? initData)
    {
        base.Setup(initData);
        if (mOwnerUnit.mUnitDataObject.AIData is { Enable: true } settings)
        {
            mAIData = settings;
            mOwnerUnit.CountStatus(settings.FrobidType, 1);
        }
        BattleContext.Instance.OnFixedUpdate += FixedUpdate;
    }

    public override void Update(float dt)
    {
        FixedUpdate(dt);
        if (mTargetUnit is { mIsDead: true } or { mIsDestorying: true }) mTargetUnit = null;
        if (mAIEnable && mAIData != null && BattleContext.Instance is { mIsRunning: true, mIsAIEnable: true }) Decide();
    }

    /// <summary>Forgets the distances, since everybody may have moved.</summary>
    public void FixedUpdate(float dt) => _targetDistance = _enemyDistance = Unknown;

    public override void OnDestroy() => BattleContext.Instance.OnFixedUpdate -= FixedUpdate;

    /// <summary>Chooses what to do next, once a frame while units may think.</summary>
    protected virtual void Decide() { }
}
