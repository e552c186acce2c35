namespace Dragonship.Battle;

/// <summary>A blow, a bite or a charge: hurts what is near, without bullets.</summary>
[Skill("Tovel通用普攻配置", 2, typeof(BattleCommonActionExecution))]
public sealed class SkillConfig_NormalAttack : ShownCastConfig
{
    public AttackType mAttackType;
    public float mDefaultDamageRate = 1;

    /// <summary>From then on it hits.</summary>
    public float mDamageCheckTime;
    public float mDamageRange = 1;
    public SceneObject? mDefaultHitRes;
    public bool mIsHitWithBeattacker;

    /// <summary>Charges at the ship until it hits something.</summary>
    public bool mIsTrackPlayer;
    public bool mIsNeedActionOver;
    public string mOverActionName = "";
    public float mStartMoveTime;
    public float mMoveSpeed;

    /// <summary>Hits nobody but the unit's own target, however far away.</summary>
    public bool mIsOnlyAttackTarget;
    public bool mIsMoveDirWithCreater;
    public float mMoveDir;

    /// <summary>The attack costs the attacker its life.</summary>
    public bool mIsExploder;
    public bool mIsTriggerKey;
    public string mTriggerKey = "";
    public bool mIsHaveAttackEffect;
    public SceneObject? mAttackEffectRes;
    public float mAttackEffectTime;
    public float mAttackEffectDis;

    // A file may set these; the game does not read them.
    public bool mIsHaveDeulMsg;
    public float mDeulBeatBackDis;
    public float mDeulHurtTimer;
}
