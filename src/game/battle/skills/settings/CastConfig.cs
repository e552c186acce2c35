namespace Dragonship.Battle;

/// <summary>What every casting has: the wind-up, the act with its gesture and words, the recovery. Times are seconds.</summary>
public abstract class CastConfig : SkillConfigBase
{
    string? label;

    /// <summary>The name of the template, unless something else was written.</summary>
    public override string InfoLabel { get => label ?? SkillTemplates.TitleOf(GetType()); set => label = value; }

    public float mBehindShakeTime = 0.2f;
    public float mNeedTime;
    public float mAfterShakeTime = 0.3f;

    /// <summary>The animator trigger that starts the act.</summary>
    public string mActionName = "";

    public bool mIsTalk;
    public float mTalkDelayTime;
    public string mTalkString = "";
}
