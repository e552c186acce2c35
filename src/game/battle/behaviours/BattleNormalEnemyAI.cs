/*
 * Keeps one locked target from frame to frame and looks for another only when Owner no longer has
 * one. While no action runs, it walks until its base attack reaches the target, then strikes or
 * stands. Without a target it just stands.
 */
namespace Dragonship.Battle;

/// <summary>"Normal": goes for the nearest opponent and strikes it.</summary>
public sealed class BattleNormalEnemyAI : BattleBaseAI
{
    public override bool IsHaveEnemyIsRange(float range) =>
        BattleManager.Instance.GetCanAttackBattleEnemyListInRangeWithoutTarget(Owner, range, [], BattleObjectCampType.ENEMY).Count > 0;

    public override void BattleUpdate(float time)
    {
        if (Owner.IsHaveExecuteAction()) return;
        if (!Owner.IsHaveLockOnTarget()) Owner.CurLockOnTarget = GetWillLockOnTarget();
        if (Owner.CurLockOnTarget is not { } target)
        {
            Stand();
            return;
        }
        var heading = BattleBaseObjectData.GetHeading(Owner.BodyPos, target.BodyPos);
        if (!Owner.IsTargetInBaseAttackRange()) Owner.UpdateMoveToTarget(time, target.BodyPos);
        else if (Owner.CanBaseAttack()) StartBaseAttack(heading, target);
        else Stand();
        // The heading was measured before the move, so it points from where the unit stood at the
        // start of the frame.
        Owner.ChangeDirectionByAngle(heading);
    }

    BattleUnitObjectData? GetWillLockOnTarget()
    {
        var manager = BattleManager.Instance;
        return manager.GetOneNearestEnemyByPos(Owner.Pos, manager.GetEnemyCampType(Owner.CampType));
    }
}
