using System.Numerics;
using Range = Zu.Combat.Range;

namespace Dragonship.Battle;

/// <summary>
/// What one bullet of a skill does. Angles are degrees, times seconds, lengths world units. The skill's own settings may replace the
/// looks.
/// </summary>
public sealed class CommonBulletConfig
{
    /// <summary>The part of its parent's damage that a child bullet deals; 0 counts as 1.</summary>
    public float mAdditionalDamageRate = 1;

    /// <summary>How long it stays hidden at first.</summary>
    public float mDelayTime;
    public bool mIsRandomStartDir;
    public Range mStartDirRange;

    /// <summary>Added to the direction that the skill gives.</summary>
    public float mStartDir;
    public bool mIsAutoAimTarget;
    public bool mIsStartPosByAimTarget;
    public float mStartSpeed = 15;
    public bool mIsHaveAcceleration;

    // ---- steering towards a target
    public bool mIsUseAngleSpeed;
    public float mAngleSpeed;
    public float mAngleMoveStartTime;
    public float mAccelerationX;
    public float mAccelerationY;

    /// <summary>0 means 5 seconds.</summary>
    public float mDurationTime = 4;
    public float mDelayDamageTime;
    public float mIntervalDamageTime;

    // ---- looks
    public SceneObject? mBulletRes;
    public float mBulletScale = 1;
    public SceneObject? mBoomRes;
    public float mBoomScale = 1;

    // ---- damage
    public BulletDamageType mBulletDamageType;
    public int mBulletCanAttackEnemyNum = 1;
    public bool mCanAttackRepeatEnemy;
    public float mCollisionRange = 0.4f;

    // ---- where it flies
    /// <summary>Flies at the enemy nearest to who fired and hits no other.</summary>
    public bool mIsAppointTargetEnemy;
    public bool mIsMoveToTargetPos;
    public bool mIsDestroyWhenArrive;
    public bool mIsResRotate = true;
    public bool mImmuneLineAttack;
    public bool mIsDelayAim;
    public float mDelayAimTimer;
    public bool mIsFixX = true;
    public float mOffsetX;
    public Range mOffsetXRange;
    public bool mIsFixY = true;
    public float mOffsetY;
    public Range mOffsetYRange;

    // ---- circling who fired
    public bool mIsSurroundMode;
    public float mSurroundStartDir;
    public float mSurroundSpeedDir;
    public float mSurroundRange;
    public bool mIsChangeRange;

    /// <summary>The radius goes back and forth between these; 0 is no limit.</summary>
    public Range mChangeRangeLimit;
    public float mChangeRangeSpeed;
    public bool mIsSurroundSelfRotation;
    public float mSurroundSelfRotation;
    public bool mIsChangeRotationBySpeedDir;
    public bool mIsSelfSurround;
    public float mSelfSurroundSpeedDir;
    public float mSelfSurroundRange;
    public float mSelfSurroundStartDir;

    // ---- coming back
    public bool mIsBoomerangMode;

    /// <summary>Speed lost in each frame.</summary>
    public float mBoomerangSpeed;
    public float mBoomerangSelfRotation;

    // ---- leaping on to enemies nearby
    public bool mIsContagionMode;
    public int mCanContagionMaxNum = 3;
    public int mContagionTargetNum = 1;
    public float mContagionProbability = 1;
    public float mContagionRange = 1;
    public int mCanContagionMinNum = 1;
    public bool mIsContagionAutoAimTarget;
    public float mContagionDivisionProbability = 1;

    /// <summary>A beam: stretched back to where it came from.</summary>
    public bool mIsChainMode;
    public float mChainModeValue;

    public bool mIsDestroyWithCreater;

    // ---- bullets of its own
    public bool mIsUseTriggerBullets;
    public BattleObjectHierarchyType mBattleObjectHierarchyType = BattleObjectHierarchyType.DEFAULT;
    public TriggerBulletsType mTriggerBulletsType;
    public float mTriggerBulletsIntervalTime;

    /// <summary>0 and 1 both mean always.</summary>
    public float mTriggerBulletsProbability;
    public List<CommonBulletConfig> mBullets = [];

    // A file may set these; the game does not read them.
    public bool mIsTarget;
    public float mMoveLen;
    public float mScale = 1;
    public bool mBoomAngleByBullet;
    public int mBulletTriggerProbability = 10000;
    public Vector2 mTargetPos;
    public int mSelfSurroundNum = 2;
    public bool mIsUseYinYang;
    public SceneObject? mBulletYinRes;
    public SceneObject? mBulletYangRes;
    public bool mIsDestroyWhenReturnStartPoint;
    public bool mIsSpecialRes;
    public SceneObject? mSpecialBulletRes;
    public SceneObject? mSpecialBoomRes;

    /// <summary>A copy of its own that shares the list of child bullets.</summary>
    public CommonBulletConfig Clone() => (CommonBulletConfig)MemberwiseClone();
}
