namespace Zu.Combat;

/// <summary>A skill file: what all skills share, and the settings of the template that runs it.</summary>
[ConfigType("Skill")]
public sealed class SkillDataObject : CustomSerializedDataObject
{
    public const string NoTemplate = "(选择技能模板)";

    public List<BuffDataObject> ChildBuffs = [];

    /// <summary>Seconds until the first use.</summary>
    public float AwakeColdTime;
    public float ColdTime;
    public float SkillCheckRange;
    public AutoUseSkillTargetType mAutoUseSkillTargetType;

    /// <summary>The event that starts the skill; with None the unit chooses it by itself.</summary>
    public EventTriggerBaseType TriggerType;
    public string mTriggerKey = "";
    public bool mIsNeedTriggerCount;
    public float mTriggerCountValue;
    public float mTriggerNeedMoveDis;

    /// <summary>Out of 10000; 0 always fires, too.</summary>
    public int TriggerProbability = 10000;
    public float mNeedRage;
    public bool mIsNotCdWhenNoRage;
    public string mNeedItemId = "";
    public int mSkillUsePriority;
    [AssetPath(AssetKind.Sound)] public string? mSkillAudioClip;
    public float mAudioDelay;
    public bool mIsSkillUnique;
    public EffectConfig mSkillReleaseEffect = new();
    public string SkillTypeName = NoTemplate;
    public SkillConfigBase? SkillTemplateConfig;

    // A file may set these; the game does not read them.
    public string? SkillIcon;
    public string Description = "技能描述未设置";
    public BattleBaseSkillType mBattleBaseSkillType = BattleBaseSkillType.ACTIVE;
    public BattleSkillLabel mBattleSkillLabel = BattleSkillLabel.COMMON;
    public bool IsAICheckAffectTarget = true;
    public bool SpecialAICondition;
    public List<AIConditionBase> AIConditionBaseList = [];

    public bool IsShowSkillConfig => SkillTypeName != NoTemplate;

    /// <summary>The names of all templates, for a designer to choose from.</summary>
    public static List<string> SkillTypeSelect() => Registration.Labels<SkillConfigBase>();

    /// <summary>Gives the skill fresh settings of the chosen template, unless it has such already.</summary>
    public void CreateSkillConfig()
    {
        if (Registration.Find<SkillConfigBase>(SkillTypeName) is { } chosen && SkillTemplateConfig?.GetType() != chosen)
            SkillTemplateConfig = (SkillConfigBase)Activator.CreateInstance(chosen)!;
    }
}
