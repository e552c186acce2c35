namespace Dragonship.Battle;

/// <summary>Chooses an element and a spot near the caster.</summary>
[Skill("Tovel元素掌握技能配置", 2, typeof(BattleElementMasteryExecution))]
public sealed class SkillConfig_ElementMastery : CastConfig
{
    /// <summary>The least and greatest distance from the caster on each axis.</summary>
    public float mCreateMinRange = 1;
    public float mCreateMaxRange = 1;
    public List<ElementConfig> mCanCreateItemList = [];

    // A file may set it; the game does not read it.
    public int mMaxExistNum = 10;
}
