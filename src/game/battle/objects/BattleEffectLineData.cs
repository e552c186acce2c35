/*
 * Flies a hook from StartPos to a floater and back, one step per UpdateAI. Pos stays at the start
 * while mCurPos is the hook; StartPos must be set before StartAnim, and without mTargetFloaterData
 * nothing moves. The rope disappears on the update after the floater's Get.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>The salvage rope: shoots its hook at a floater and drags it in.</summary>
public sealed class BattleEffectLineData : BattleEffectObjectData
{
    const float mFlySpeed = 20;

    enum Phase { Out, In, Got, Done }

    Phase mBoxState;
    Vector3 mStartPos, mCurPos;

    public Vector3 StartPos { get => mStartPos; set => mStartPos = value; }

    /// <summary>What draws the rope.</summary>
    public ShipSalvageComponent? mShipSalvageComponent;
    public BattleEffectGoldData? mTargetFloaterData;

    public void StartAnim(float px, float py)
    {
        mBoxState = Phase.Out;
        Pos = mCurPos = StartPos;
    }

    public override void UpdateAI(float time)
    {
        if (IsStatic || mTargetFloaterData is not { } floater) return;
        mShipSalvageComponent?.UpdateByPos(Pos, mCurPos);
        switch (mBoxState)
        {
            case Phase.Out:
                // The goal is read anew each time, so the hook follows a floater that still
                // drifts.
                if (!FlyTo(floater.Pos, time)) break;
                floater.Pick();
                mBoxState = Phase.In;
                break;
            case Phase.In:
                if (FlyTo(Pos, time))
                {
                    floater.Get();
                    mBoxState = Phase.Got;
                }
                floater.SetPosWithOutZ(mCurPos);
                break;
            case Phase.Got:
                Disappear();
                mBoxState = Phase.Done;
                break;
        }
    }

    /// <summary>Moves the hook; true once it has arrived.</summary>
    bool FlyTo(Vector3 goal, float time)
    {
        var way = new Vector2(goal.X - mCurPos.X, goal.Y - mCurPos.Y);
        // A step of 20 * 0.1 = 2 covers 2 of a way of 10, while a way of 1.5 ends on the goal
        // itself. A way of 0 counts as arrived, so the division below never meets it.
        var isThere = way.Length() <= mFlySpeed * time;
        if (!isThere) way *= mFlySpeed * time / way.Length();
        mCurPos += new Vector3(way, 0);
        return isThere;
    }
}
