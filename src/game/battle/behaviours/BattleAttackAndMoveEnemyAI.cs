/*
 * Steers a unit by its distance from the ship's middle line, the size of Owner.Pos.Y, and not by
 * the true distance. Each frame BattleUpdate takes the first branch that fits: approach, shoot,
 * rest or walk. mIsWantMove and mTargetPos keep the walk between frames, and mWaitTimer the rest
 * after an action or an arrival.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>"AttackAndMove": comes within range, then wanders about on its side of the ship between its shots.</summary>
public sealed class BattleAttackAndMoveEnemyAI : BattleBaseAI
{
    const float RestTime = 1, ArrivalRange = 1;

    bool mIsWantMove;
    Vector3 mTargetPos;
    float mWaitTimer;

    public override bool IsHaveEnemyIsRange(float range) => IsEnemyNear(range);

    public override void BattleUpdate(float time)
    {
        if (Owner.BaseAttackSkill is not { } attack) return;
        if (Math.Abs(Owner.Pos.Y) >= attack.mCheckRange) Approach(time);
        else if (Owner.CanBaseAttack())
        {
            // Gives up the present walk, so that a new place is drawn after the shot and the rest.
            mIsWantMove = false;
            var heading = HeadingToShip;
            Owner.ChangeDirectionByAngle(heading);
            StartBaseAttack(heading);
        }
        else if (Owner.IsHaveExecuteAction()) mWaitTimer = RestTime;
        else if (mWaitTimer > 0) mWaitTimer = Math.Max(mWaitTimer - time, 0);
        else
        {
            if (!mIsWantMove) (mIsWantMove, mTargetPos) = (true, DrawPlace());
            Owner.UpdateMoveToTarget(time, mTargetPos);
            CheckArrival();
        }
    }

    // Beyond the edge of the field it would never arrive.
    Vector3 DrawPlace()
    {
        // The sign keeps it on its own side of the ship; at exactly 0 it goes below.
        var (x, y) = (RandomHelper.RandomRange(-4.5f, 4.5f), (Owner.Pos.Y > 0 ? 1 : -1) * RandomHelper.RandomRange(4f, 7f));
        if (BattleManager.Instance.mScene is { } scene) y = Math.Clamp(y, scene.GetBattleDownBoundary(), scene.GetBattleUpBoundary());
        return new(x, y, 0);
    }

    // Goes on even while an action is running.
    void Approach(float time)
    {
        var goal = mIsWantMove ? mTargetPos : Vector3.Zero;
        var heading = BattleBaseObjectData.GetHeading(Owner.BodyPos, goal);
        // The goal was taken before this, so an arrival still moves towards the old place for this
        // frame.
        CheckArrival();
        Owner.UpdateMoveToTarget(time, goal);
        Owner.ChangeDirectionByAngle(heading);
    }

    void CheckArrival()
    {
        if (!mIsWantMove || GameFunction.getDistanceByPoint(Owner.BodyPos, mTargetPos) > ArrivalRange) return;
        mIsWantMove = false;
        mWaitTimer = RestTime;
    }
}
