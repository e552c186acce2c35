using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Everything that changes while a bullet is on its way. Bullets are used again, and each new flight begins with an empty one.</summary>
struct BulletProgress
{
    /// <summary>Seconds since it appeared, without and with the present frame.</summary>
    public float mBattleBulletTimer, mBaseTimer;
    public bool mIsAlreadyFirstInit;

    public float mCurSurroundDir, mCurSelfSurroundDir, mCurChangeRangeSpeed;
    public float? mCurSurroundRange;

    /// <summary>The speed that acceleration has added so far.</summary>
    public float mCurAccelerationX, mCurAccelerationY;
    public Vector3? mLastTargetPos;

    public float mDelayDamageTimer, mIntervalDamageTimer;
    public bool mIsAlreadyDelayDamage;
    public int mAlreadyAttackEnemyNum;

    /// <summary>How many leaps it is away from the bullet that was fired.</summary>
    public int mAlreadyContagionNum;
    public float mCurTriggerBulletsIntervalTime;

    /// <summary>Others look at it as their sender or share its victims, so that it must not be used again.</summary>
    public bool IsParent;
}
