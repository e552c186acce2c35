using System.Numerics;

namespace Dragonship.Battle;

public partial class BattleUnitObjectData
{
    const float WanderRange = 9, RoadScatter = 0.2f;

    Vector3 mCurTargetMovePos, mCurRoadMoveTarget;
    bool mIsMoveToTargetPos;

    /// <summary>It stands on a square of the map, not between two.</summary>
    public bool mIsFinishRoadMove = true;

    /// <summary>A step towards a point, beyond it too.</summary>
    public virtual void UpdateMoveToTarget(float time, Vector3 targetPoint)
    {
        var heading = GetHeading(Pos, targetPoint);
        ChangeDirectionByAngle(heading);
        UpdateMoveForward(time, heading);
    }

    /// <summary>A step along a direction; -1 = ahead.</summary>
    public virtual void UpdateMoveForward(float time, float angle)
    {
        if (angle == -1) angle = CurDirection == BattleObjectDirectionType.LEFT ? 180 : 0;
        MoveAlong(angle, GetMoveSpeed() * time);
        BattleBaseObjectUnit?.SetMoveStatus(true);
    }

    /// <summary>Wanders from one place to another without end.</summary>
    public void UpdateRandomMove(float time)
    {
        if (mIsMoveToTargetPos)
        {
            mIsMoveToTargetPos = !StepOnto(time, mCurTargetMovePos);
            return;
        }
        mCurTargetMovePos = new(RandomHelper.RandomRange(-WanderRange, WanderRange), RandomHelper.RandomRange(-WanderRange, WanderRange), Pos.Z);
        mIsMoveToTargetPos = true;
    }

    /// <summary>For a unit whose attack does not reach the ship. The plain one stays where it is.</summary>
    public virtual void UpdateMoveToPlayer(float time) { }

    /// <summary>Goes round what stands in the way, from one square of the map to the next.</summary>
    public virtual void UpdateMoveToLockOnTargetByRoad(float time, BattleUnitObjectData? targetUnit = null)
    {
        if (mIsFinishRoadMove)
        {
            if ((targetUnit ?? CurLockOnTarget) is not { } target) return;
            var map = BattleManager.Instance.mMapMsg;
            if (!map.FindRoad(GetCurMapNodePos(), target.GetCurMapNodePos()).TryPop(out var square)) return;
            mCurRoadMoveTarget = new(map.GetWorldPosByMapNodePos(square._pos) + map.GetOffsetPos(RoadScatter), 0);
        }
        mIsFinishRoadMove = StepOnto(time, mCurRoadMoveTarget);
    }

    public Vector2 GetCurMapNodePos() => BattleManager.Instance.mMapMsg.GetMapNodePosByWorldPos(new(Pos.X, Pos.Y));

    /// <summary>The square that it is stepping onto, or -1 -1.</summary>
    public Vector2 GetTarMapNodePos() =>
        mIsFinishRoadMove ? new(-1, -1) : BattleManager.Instance.mMapMsg.GetMapNodePosByWorldPos(new(mCurRoadMoveTarget.X, mCurRoadMoveTarget.Y));

    /// <summary>A step that ends on the point; true when it is reached.</summary>
    bool StepOnto(float time, Vector3 target)
    {
        var isNear = GameFunction.getDistanceByPoint(Pos, target) <= GetMoveSpeed() * time;
        if (!isNear)
        {
            UpdateMoveToTarget(time, target);
            return false;
        }
        ChangeDirectionByAngle(GetHeading(Pos, target));
        SetPosWithOutZ(target);
        BattleBaseObjectUnit?.SetMoveStatus(true);
        return true;
    }

    // ---- what behaviours ask

    public bool IsHaveLockOnTarget() => CurLockOnTarget?.IsEnableAttacked() ?? false;

    public bool IsTargetInBaseAttackRange() => CurLockOnTarget != null && BaseAttackSkill != null
        && BattleManager.Instance.GetDisByBodyComponent(BattleBodyComponent, CurLockOnTarget.BattleBodyComponent) <= BaseAttackSkill.mCheckRange;

    public bool IsPlayerInBaseAttackRange() => BaseAttackSkill != null && IsPlayerInSkillRange(BaseAttackSkill.mCheckRange);

    /// <summary>A skill that reaches 2 units reaches the ship from anywhere.</summary>
    public static bool IsPlayerInSkillRange(float range) => range >= 2;
    public bool CanBaseAttack() => BaseAttackSkill?.CanUse() ?? false;

    // ---- bubbles in the water

    public void AddSwimBubble() => AddBubble(
        Pos.X + RandomHelper.RandomRange(-0.2f, 0.2f), Pos.Y + RandomHelper.RandomRange(-0.2f, 0.2f),
        RandomHelper.RandomRange(0.3f, 0.6f), 90 + RandomHelper.RandomRange(-10f, 10), 0, 1.5f);

    public void AddBubble(float px, float py, float scale, float angle, float delay, float speed)
    {
        if (BattleManager.Instance.mScene is not { } scene || scene.CreateParticleUnit("Particle1", 0, scale) is not { } view) return;
        var bubble = (BattleParticleObjectData)view.mBaseObjectData;
        bubble.Pos = new(px, py, Pos.Z);
        bubble.AppearDelayTimer = delay;
        bubble.mCurMoveDir = angle;
        bubble.mCurMoveSpeed = speed;
        bubble.mNeedDisappearTime = 1.5f;
        bubble.BattleObjectHierarchyType = BattleObjectHierarchyType.BOTTOM_LAYER;
        scene.AddBattleUnit(view);
    }
}
