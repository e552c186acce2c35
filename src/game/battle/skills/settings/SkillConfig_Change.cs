namespace Dragonship.Battle;

/// <summary>Turns the caster into another enemy in the middle of the fight.</summary>
[Skill("通用切换形态配置", 2, typeof(BattleCommonChangeExecution))]
public sealed class SkillConfig_Change : CastConfig
{
    public float mCheckTime;

    /// <summary>The row of the new form in the table of enemies.</summary>
    public string mEnemyId = "";
    public bool mIsRecoverAllHp;
    public bool mIsRemoveAllBuff;
    public bool mIsHaveAdditionalEffect;
    public List<BattleAdditionalEffectConfig> mAdditionalEffectList = [];

    // A file may set it; the game does not read it.
    public SceneObject? mDefaultRes;
}
