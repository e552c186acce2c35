namespace Dragonship.Battle;

/// <summary>What every casting has: the wind-up, the act with its gesture and words, the recovery. Times are seconds.</summary>
public abstract class CastConfig : SkillConfigBase
{
    public float mBehindShakeTime = 0.2f;
    public float mNeedTime;
    public float mAfterShakeTime = 0.3f;

    /// <summary>The animator trigger that starts the act.</summary>
    public string mActionName = "";

    public bool mIsTalk;
    public float mTalkDelayTime;
    public string mTalkString = "";
}
