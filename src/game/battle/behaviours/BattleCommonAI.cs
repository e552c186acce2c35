namespace Dragonship.Battle;

/// <summary>What every unit does that has no behaviour of its own: stands and strikes what comes into reach on its side of the ship.</summary>
public sealed class BattleCommonAI : BattleBaseAI
{
    const float Sight = 10000;

    public override bool IsHaveEnemyIsRange(float range) => IsEnemyNear(range);

    public override void BattleUpdate(float time)
    {
        if (Owner.IsHaveExecuteAction()) return;
        if (!Owner.IsHaveLockOnTarget()) Owner.CurLockOnTarget = GetWillLockOnTarget(Owner.Pos.Y, Sight);
        if (Owner.CurLockOnTarget is not { } target || !Owner.IsTargetInBaseAttackRange() || !Owner.mIsFinishRoadMove) return;
        var heading = BattleBaseObjectData.GetHeading(Owner.BodyPos, target.Pos);
        if (Owner.CanBaseAttack())
        {
            StartBaseAttack(heading, target);
            return;
        }
        Owner.ChangeDirectionByAngle(heading);
        Stand();
    }

    /// <summary>Of those on this side of the ship's middle line the one nearest to it.</summary>
    BattleUnitObjectData? GetWillLockOnTarget(float posY, float range)
    {
        BattleUnitObjectData? nearest = null;
        var manager = BattleManager.Instance;
        foreach (var other in manager.mBattleObjectList)
        {
            if (other is not BattleUnitObjectData unit || unit.CampType != manager.GetEnemyCampType(Owner.CampType)) continue;
            if (posY < 0 ? unit.Pos.Y >= 0 : unit.Pos.Y <= 0) continue;
            if (nearest != null && Math.Abs(unit.Pos.Y) >= Math.Abs(nearest.Pos.Y)) continue;
            if (unit.IsEnableAttacked() && GameFunction.getDistanceByPoint(Owner.Pos, unit.Pos) < range) nearest = unit;
        }
        return nearest;
    }
}
