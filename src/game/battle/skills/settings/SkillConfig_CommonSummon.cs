namespace Dragonship.Battle;

/// <summary>Calls further enemies into the fight.</summary>
[Skill("Tovel通用召唤配置", 2, typeof(BattleCommonSummonExecution))]
public sealed class SkillConfig_CommonSummon : CastConfig
{
    public float mSummonDelayTime;
    public bool mIsSetPosByCreater;

    /// <summary>Copies of the first entry, scattered in a square around the ship.</summary>
    public bool mIsRandomSummonMode;

    /// <summary>Half the width of that square.</summary>
    public float mRandomSummonRange;
    public int mRandomSummonNum = 10;
    public List<CommonSummonConfig> mSummons = [];
}
