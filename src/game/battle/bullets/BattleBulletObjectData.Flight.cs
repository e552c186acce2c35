/*
 * Moves a bullet once a frame, before its damage is worked out. UpdateAI settles standing still,
 * delayed aim and a lost sender, then picks one way of flight; the first setting that is on wins.
 * Each way moves by MoveAlong or StepTo and keeps what it must remember in the progress that Init
 * empties. StartOrbit must therefore come after Init and before the first update of a circling
 * bullet.
 */
using System.Numerics;

namespace Dragonship.Battle;

// How bullets move: straight on, in a curve after a target, to a place, round their sender, or there and back.
public sealed partial class BattleBulletObjectData
{
    const float NearlyRight = 3; // degrees

    /// <summary>The place that bullets with a destination fly to.</summary>
    public Vector2 mTargetPos;

    public void StartOrbit()
    {
        now.mCurSurroundDir = mCommonBulletConfig.mSurroundStartDir;
        now.mCurSelfSurroundDir = mCommonBulletConfig.mSelfSurroundStartDir;
    }

    public void UpdateAI(float time)
    {
        var config = mCommonBulletConfig;
        if (IsStatic)
        {
            if (config.mIsSurroundMode) UpdateSurround(0); // its sender may move on
            return;
        }
        if (config.mIsDelayAim && now.mBattleBulletTimer < config.mDelayAimTimer)
        {
            MoveDir = 180;
            return;
        }
        // Dead only marks the bullet, so the move below still runs in this frame. A missing sender
        // counts as a lost one.
        if (config.mIsDestroyWithCreater && Creater is not { IsActive: true }) Dead();

        if (config.mIsUseAngleSpeed) SteerToGoal(time);
        else if (config.mIsAppointTargetEnemy) ChaseTarget(time);
        else if (config.mIsMoveToTargetPos) FlyToPlace(time);
        else if (config.mIsSurroundMode) UpdateSurround(time);
        else FlyOn(time);
    }

    // The last known place of the target; a dead one keeps drawing the bullet.
    Vector3? FindGoal()
    {
        if (mTargetEnemy != null) now.mLastTargetPos = mTargetEnemy.BodyPos;
        return now.mLastTargetPos;
    }

    void SteerToGoal(float time)
    {
        if (FindGoal() is not { } goal) return;
        if (mCommonBulletConfig.mIsMoveToTargetPos) goal = new(mTargetPos, 0);
        if (now.mBaseTimer >= mCommonBulletConfig.mAngleMoveStartTime) MoveDir = Turn(MoveDir, GetHeading(Pos, goal), mCommonBulletConfig.mAngleSpeed * time);
        MoveAlong(MoveDir, MoveSpeed * time);
    }

    // Turns the shorter way, by so many degrees at most.
    static float Turn(float from, float to, float most)
    {
        // The remainder lies between -180 and 180: from 350 to 10 gives 20, not -340. With 5 as
        // the most, the result is 355.
        var rest = MathF.IEEERemainder(to - from, 360);
        if (Math.Abs(rest) <= Math.Max(most, NearlyRight)) return to;
        return Wrap(from + (rest > 0 ? most : -most));
    }

    void ChaseTarget(float time)
    {
        if (FindGoal() is not { } goal)
        {
            Dead();
            return;
        }
        MoveDir = GetHeading(Pos, goal);
        if (!StepTo(goal, MoveDir, time)) return;
        // Must come before Dead, since AttackEnemy hits nobody once the bullet is inactive.
        if (mCommonBulletConfig.mBulletDamageType == BulletDamageType.Delay) EndDelay();
        Dead();
    }

    void FlyToPlace(float time)
    {
        var goal = new Vector3(mTargetPos, 0);
        if (!StepTo(goal, GetHeading(Pos, goal), time)) return;
        if (mCommonBulletConfig.mBulletDamageType == BulletDamageType.Delay) EndDelay();
        if (mCommonBulletConfig.mIsDestroyWhenArrive) Dead();
    }

    // True on arrival.
    bool StepTo(Vector3 goal, float heading, float time)
    {
        // A step that would reach or pass the goal lands on it: speed 15 for 0.02 seconds is 0.3,
        // so a goal 0.25 away is reached now.
        if (MoveSpeed * time < GameFunction.getDistanceByPoint(Pos, goal))
        {
            MoveAlong(heading, MoveSpeed * time);
            return false;
        }
        SetPosWithOutZ(goal);
        return true;
    }

    void FlyOn(float time)
    {
        var config = mCommonBulletConfig;
        if (config.mIsBoomerangMode)
        {
            // The loss is given per frame, hence the division. The speed falls through zero and
            // turns negative, which carries the bullet back: from 15 with 0.5 lost, it turns after
            // 30 frames.
            MoveSpeed -= config.mBoomerangSpeed * time / World.FrameTime;
            mSelfRotationDir = Wrap(SelfRotationDir + config.mBoomerangSelfRotation * time);
        }
        if (config.mIsHaveAcceleration)
        {
            now.mCurAccelerationX += config.mAccelerationX * time;
            now.mCurAccelerationY += config.mAccelerationY * time;
            ChangePosWithOutZ(new(now.mCurAccelerationX * time, now.mCurAccelerationY * time, 0));
        }
        MoveAlong(MoveDir, MoveSpeed * time);
    }

    void UpdateSurround(float time)
    {
        var config = mCommonBulletConfig;
        now.mCurSurroundDir = Wrap(now.mCurSurroundDir + config.mSurroundSpeedDir * time);
        var heading = Wrap(now.mCurSurroundDir + 180);
        if (config.mIsSurroundSelfRotation) mSelfRotationDir = Wrap(SelfRotationDir + config.mSurroundSelfRotation * time);
        if (config.mIsChangeRotationBySpeedDir) mSelfRotationDir = heading + (config.mChangeRangeSpeed > 0 ? 90 : -90);
        // Starting again from the sender each frame keeps it the centre and stops the radius from
        // adding up.
        if (Creater != null) SetPosWithOutZ(Creater.Pos);
        MoveAlong(heading, UpdateOrbitRange(time));
        if (!config.mIsSelfSurround) return;
        now.mCurSelfSurroundDir = Wrap(now.mCurSelfSurroundDir + config.mSelfSurroundSpeedDir * time);
        var small = Wrap(now.mCurSelfSurroundDir + 180);
        mSelfRotationDir = small - 90;
        MoveAlong(small, config.mSelfSurroundRange);
    }

    float UpdateOrbitRange(float time)
    {
        var config = mCommonBulletConfig;
        if (!config.mIsChangeRange) return config.mSurroundRange;
        // An empty range marks the first call, which takes the speed from the settings; later
        // calls keep the sign that the last limit gave.
        if (now.mCurSurroundRange == null) now.mCurChangeRangeSpeed = config.mChangeRangeSpeed;
        var range = (now.mCurSurroundRange ?? config.mSurroundRange) + now.mCurChangeRangeSpeed * time;
        var limit = config.mChangeRangeLimit;
        if (limit.Start != 0 && range <= limit.Start) (range, now.mCurChangeRangeSpeed) = (limit.Start, Math.Abs(config.mChangeRangeSpeed));
        // With an end of 3, 2.98 + 0.05 is held at 3 and the radius shrinks from the next frame,
        // whichever sign the settings have.
        if (limit.End != 0 && range >= limit.End) (range, now.mCurChangeRangeSpeed) = (limit.End, -Math.Abs(config.mChangeRangeSpeed));
        now.mCurSurroundRange = range;
        return range;
    }

    /// <summary>
    /// Corrects one turn only, so the input must lie between -360 and 720; 360 itself stays.
    /// </summary>
    static float Wrap(float angle) => angle < 0 ? angle + 360 : angle > 360 ? angle - 360 : angle;
}
