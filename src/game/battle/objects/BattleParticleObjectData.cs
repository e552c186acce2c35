/*
 * Moves a particle along one heading and changes its size until it ends, either when
 * mNeedDisappearTime is over or when it has shrunk to 0, whichever comes first. The size goes to
 * the unit's object on each update, and Disappear only switches the data off and marks the unit
 * for removal.
 */
namespace Dragonship.Battle;

/// <summary>A small thing that drifts, shrinks and is gone, such as a bubble.</summary>
public sealed class BattleParticleObjectData : BattleBaseObjectData
{
    float mBattleEffectTimer;

    /// <summary>The name of its template.</summary>
    public string mEffectId = "";
    public float mNeedDisappearTime = 3;

    public float mCurMoveDir, mCurMoveSpeed;
    public float mCurBubbleScale, mCurScaleSpeed = 1;

    /// <summary>It grows to the target scale first.</summary>
    public bool mNeedAppear;
    public float mTargetScale;

    public override void Init()
    {
        base.Init();
        BaseType = BattleBaseObjectType.PARTICLE;
        mBattleEffectTimer = 0;
    }

    public override void BattleUpdate(float time)
    {
        if (IsDelayed(ref time)) return;
        if (!IsStatic) UpdateAI(time);
    }

    void UpdateAI(float time)
    {
        mBattleEffectTimer += time;
        if (mBattleEffectTimer >= mNeedDisappearTime) Disappear();
        MoveAlong(mCurMoveDir, mCurMoveSpeed * time);

        // At speed 1, growing from 0 to 0.5 takes half a second and shrinking as long again, well
        // within the default 3 seconds.
        var change = mCurScaleSpeed * time;
        if (mNeedAppear)
        {
            mCurBubbleScale = Math.Min(mCurBubbleScale + change, mTargetScale);
            // Shrinking begins only with the update after the target is reached.
            mNeedAppear = mCurBubbleScale < mTargetScale;
        }
        else if ((mCurBubbleScale = Math.Max(mCurBubbleScale - change, 0)) == 0) Disappear();
        if (BattleBaseObjectUnit != null) BattleBaseObjectUnit.mObj.LocalScale = new(mCurBubbleScale);
    }

    void Disappear()
    {
        IsActive = false;
        if (BattleBaseObjectUnit != null) BattleBaseObjectUnit.NeedDestroy = true;
    }
}
