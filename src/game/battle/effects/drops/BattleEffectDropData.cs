using System.Numerics;

namespace Dragonship.Battle;

/// <summary>
/// Something that an enemy loses: flies out, rests, flies to the ship and is gone. The sea drops none of these kinds at present. They live
/// twice as fast as other effects.
/// </summary>
public abstract class BattleEffectDropData : BattleEffectObjectData
{
    protected const float Scatter = 3, Reach = 2, RestLength = 3, CheckInterval = 0.2f;

    int mBoxQuality;
    Vector3 mStartPos, mTargetPos;
    float checkTime;

    public int BoxQuality { get => mBoxQuality; set => mBoxQuality = value; }
    public Vector3 StartPos { get => mStartPos; set => mStartPos = value; }
    public Vector3 TargetPos { get => mTargetPos; set => mTargetPos = value; }

    /// <summary>1 flying out, 2 resting, 3 flying home, 4 arriving, 5 done.</summary>
    public int mBoxState;
    public float mFlySpeed = 10;

    protected virtual bool IsFast => true;
    protected bool IsNearShip => GameFunction.getDistanceByPoint(Pos, Vector3.Zero) <= Reach;

    public virtual void StartAnim()
    {
        TargetPos = StartPos + new Vector3(RandomHelper.RandomRange(-Scatter, Scatter), RandomHelper.RandomRange(-Scatter, Scatter), 0);
        Begin();
    }

    protected void KeepTargetInField()
    {
        var scene = BattleManager.Instance.mScene;
        TargetPos = Vector3.Clamp(TargetPos,
            new(scene.GetBattleLeftBoundary(), scene.GetBattleDownBoundary(), 0), new(scene.GetBattleRightBoundary(), scene.GetBattleUpBoundary(), 0));
    }

    protected void Begin()
    {
        mBoxState = 1;
        mBattleEffectTimer = 0;
        SetPos(StartPos);
    }

    public override void BattleUpdate(float time)
    {
        base.BattleUpdate(time);
        if (IsFast && AppearDelayTimer == 0) UpdateAI(time);
    }

    public override void UpdateAI(float time)
    {
        if (IsStatic || AppearDelayTimer > 0) return;
        switch (mBoxState)
        {
            case 1: Fly(TargetPos, time); break;
            case 2 when HasRested(time): Enter(3); break;
            case 3: Fly(Vector3.Zero, time); break;
            case 4:
                Disappear();
                mBoxState = 5;
                break;
        }
    }

    /// <summary>Whether it goes home now.</summary>
    protected abstract bool HasRested(float time);

    /// <summary>For those that the ship calls: waits for it. For the others: waits so long.</summary>
    protected bool HasWaited(float time)
    {
        if (!mIsNeedReturn) return (mBattleEffectTimer += time) >= RestLength;
        if (!mIsReturning) return false;
        mIsReturning = false;
        return true;
    }

    /// <summary>True five times a second.</summary>
    protected bool IsCheckDue(float time)
    {
        checkTime -= time;
        if (checkTime > 0) return false;
        checkTime = CheckInterval;
        return true;
    }

    protected void Enter(int state)
    {
        mBoxState = state;
        mBattleEffectTimer = 0;
    }

    void Fly(Vector3 goal, float time)
    {
        if (mFlySpeed * time < GameFunction.getDistanceByPoint(Pos, goal))
        {
            MoveAlong(GetHeading(Pos, goal), mFlySpeed * time);
            return;
        }
        SetPosWithOutZ(goal);
        Enter(mBoxState + 1);
    }
}
