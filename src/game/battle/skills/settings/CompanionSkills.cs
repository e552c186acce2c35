namespace Dragonship.Battle;

// Templates that are set aside for skills which bring a spirit or a turret along. They have no settings yet, so there is nothing to cast.

public class SkillConfig_Spirit : SkillConfigBase;
public class SkillConfig_Turretn : SkillConfigBase;
public sealed class TurretConfig;

[Skill("精灵体系技能配置", 2, typeof(BattleSpiritSystemExecution))]
public sealed class SkillConfig_SpiritSystem : SkillConfig_Spirit
{
    public SkillConfig_SpiritSystem() => InfoLabel = SkillTemplates.TitleOf(GetType());
}

[Skill("炮塔体系技能配置", 2, typeof(BattleTurretSystemExecution))]
public sealed class SkillConfig_TurretSystem : SkillConfig_Turretn
{
    public SkillConfig_TurretSystem() => InfoLabel = SkillTemplates.TitleOf(GetType());
}

public sealed class BattleSpiritSystemExecution : BattleSkillExecution;
public sealed class BattleTurretSystemExecution : BattleSkillExecution;
