namespace Dragonship.Battle;

/// <summary>Changes attributes of the caster, its mates, the ship or the guns: heals, drills, freezes.</summary>
[Skill("通用属性技能配置", 2, typeof(BattleCommonBuffExecution))]
public sealed class SkillConfig_CommonBuff : ShownCastConfig
{
    /// <summary>0 means 1.</summary>
    public float mSelfEffectScale;
    public BattleObjectHierarchyType mSelfEffectHierarchyType = BattleObjectHierarchyType.DEFAULT;
    public float mAttributeBuffDataTime;
    public List<AttributeBuffData> mAttributeBuffDataList = [];

    /// <summary>Whether the act shows the caster's gesture.</summary>
    public bool mIsChangeAnim;

    public SkillConfig_CommonBuff() => mActionName = "Attack";
}
