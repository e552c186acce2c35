using System.Numerics;
using Range = Zu.Combat.Range;

namespace Dragonship.Battle;

/// <summary>A skill that sends out bullets.</summary>
[Skill("通用Tovel技能配置", 2, typeof(BattleSkillExecution))]
public class SkillConfig_Common : ShownCastConfig
{
    public float mDefaultDamageRate = 1;

    // ---- the caster moves
    public float mStartMoveTime;
    public float mMoveSpeed;
    public float mMoveDir;

    // ---- looks of all bullets; scales replace those of the single bullets unless they are -1
    public SceneObject? mDefaultBulletRes;
    public float mDefaultBulletScale = 1;
    public SceneObject? mDefaultBoomRes;
    public float mDefaultBoomScale = 1;
    public bool mDefaultBoomAngleByBullet;

    // ---- where bullets start and go
    public bool mIsStartWithCreater = true;
    public bool mIsSetPosByCreater;
    public bool mIsSameDirWithCreater = true;
    public Vector2 mDefaultBulletStartPos;

    /// <summary>How far ahead along its way a bullet starts: the length of the barrel.</summary>
    public float mShiftDisByDir;
    public bool mIsBulletMoveDirWithCreater;
    public bool mIsBulletPosWithEnemy;
    public bool mIsBulletMoveTargetPosWithCreater;
    public float mDefaultBulletMoveDir;

    /// <summary>Whether the act shows the caster's gesture.</summary>
    public bool mIsChangeAnim;

    /// <summary>An effect where each bullet starts, such as the flash at the muzzle.</summary>
    public bool mIsOtherRes;
    public SceneObject? mOtherRes;
    public float mOtherResTime;
    public float mOtherResScale = 1;

    // ---- more bullets by the caster's attributes; only these extra sets follow the layouts below
    public bool mIsAffectedByBulletCreateNumAddition;
    public bool mIsAffectFirstLevelBullet;
    public bool mIsAffectSecondLevelBullet;
    public bool mIsDelayCreateMode;
    public float mFixedDelayTime;
    public float mMaxDelayTime;
    public bool mIsAutoSurroundMode;
    public bool mIsAutoScatterMode;
    public bool mIsScatterInRange;
    public Range mScatterRange;
    public bool mIsScatterWithIntervalAngle;
    public float mScatterIntervalAngle;

    public bool mIsHaveAdditionalEffect;
    public bool mIsEffectAllBullet;
    public List<BattleAdditionalEffectConfig> mAdditionalEffectList = [];

    public List<CommonBulletConfig> mBullets = [];

    // A file may set these; the game does not read them.
    public float mDefaultDamageRateByLevel;
    public FormulaType mDefaultDamageRateFormulaType;
    public bool mIsShowOtherLevelValue;
    public float mScaleByLevel;
    public FormulaType mScaleFormulaType;
    public float mSurroundSpeedByLevel;
    public FormulaType mSurroundSpeedFormulaType;
    public float mSurroundNumByLevel;
    public FormulaType mSurroundNumFormulaType;
    public float mDamageRange = 1;
    public BulletDamageType mDefaultBulletDamageType;
    public bool mIsBulletMoveTargetPosIsStartPos;
    public bool mIsEffectSkillSelf;

    /// <summary>What the bullets follow that these bullets send out.</summary>
    internal SkillConfig_Common? ChildSkill;

    public SkillConfig_Common() => mActionName = "Attack";
}
