/*
 * Pairs settings classes with execution classes through the Skill attribute, so that a skill file
 * can name a family of its own. SkillTemplates collects the pairs by reflection and, for given
 * settings, creates the execution named in their attribute. The executions are empty and inherit
 * the whole cast from BattleSkillExecution: wind-up, bullets on the first frame of the act,
 * recovery. A new family takes both classes; no other list has to be extended.
 */
namespace Dragonship.Battle;

// Fixed names for families of bullet skills, there for skill files to come. All of them run as the common one does.

[Skill("鞭炮技能配置", 2, typeof(BattleBianPaoExecution))] public sealed class SkillConfig_BianPao : SkillConfig_Common;
/// <summary>
/// The exact type of the settings is the key in SkillTemplates, so a family is found by its class
/// and not by its title. Two settings classes may name the same execution without a clash.
/// </summary>
[Skill("刃系爆裂刃技能配置", 2, typeof(BattleBladeSystemBurstExecution))] public sealed class SkillConfig_BladeSystemBurst : SkillConfig_Common;
[Skill("刃系散刃技能配置", 2, typeof(BattleBladeSystemScatterExecution))] public sealed class SkillConfig_BladeSystemScatter : SkillConfig_Common;
[Skill("刃系碎刃斩技能配置", 2, typeof(BattleBladeSystemSuRenZhanExecution))] public sealed class SkillConfig_BladeSystemSuRenZhan : SkillConfig_Common;
/// <summary>
/// The inherited act reads its settings as SkillConfig_Common. An execution that wants the two
/// fields below has to cast mSkillConfig to this class, as the Config property of the other
/// executions does.
/// </summary>
[Skill("传染体系技能配置", 2, typeof(BattleContagionSystemExecution))]
public sealed class SkillConfig_ContagionSystem : SkillConfig_Common
{
    public int mCanContagionMinNumByLevel;
    public FormulaType mCanContagionMinNumFormulaType;
}
/// <summary>
/// Settings and execution are spelled differently here, which does no harm: typeof ties them
/// together, not their names.
/// </summary>
[Skill("地火技能配置", 2, typeof(BattleDiHuoExecution))] public sealed class SkillConfig_Dihuo : SkillConfig_Common;
[Skill("飞石技能配置", 2, typeof(BattleFeiShiExecution))] public sealed class SkillConfig_FeiShi : SkillConfig_Common;
[Skill("火系鞭炮技能配置", 2, typeof(BattleFireSystemBianPaoExecution))] public sealed class SkillConfig_FireSystemBianPao : SkillConfig_Common;
[Skill("火系炎龙技能配置", 2, typeof(BattleFireSystemDragonExecution))] public sealed class SkillConfig_FireSystemDragon : SkillConfig_Common;
[Skill("火系油桶技能配置", 2, typeof(BattleFireSystemYouTongExecution))] public sealed class SkillConfig_FireSystemYouTong : SkillConfig_Common;
[Skill("剑罡斩技能配置", 2, typeof(BattleJianQiExecution))] public sealed class SkillConfig_JianQi : SkillConfig_Common;
/// <summary>
/// As an example of the path: settings of this class make CreateExecution return a new
/// BattleLeiQiuExecution, InitByConfig hands them over, and the first frame of the act fires what
/// mBullets lists.
/// </summary>
[Skill("雷球斩技能配置", 2, typeof(BattleLeiQiuExecution))] public sealed class SkillConfig_LeiQiu : SkillConfig_Common;
[Skill("必杀雷霆万钧技能配置", 2, typeof(BattleLeiTingWanJunExecution))] public sealed class SkillConfig_LeiTingWanJun : SkillConfig_Common;
[Skill("雷斩技能配置", 2, typeof(BattleLeiZhanExecution))] public sealed class SkillConfig_LeiZhan : SkillConfig_Common;
[Skill("必杀喵喵爆弹技能配置", 2, typeof(BattleMiaoMiaoBaoDanExecution))] public sealed class SkillConfig_MiaoMiaoBaoDan : SkillConfig_Common;
[Skill("必杀秘剑绝影技能配置", 2, typeof(BattleMiJianJueYingExecution))] public sealed class SkillConfig_MiJianJueYing : SkillConfig_Common;
[Skill("散魂技能配置", 2, typeof(BattleSanHunExecution))] public sealed class SkillConfig_SanHun : SkillConfig_Common;
[Skill("残影施法技能配置", 2, typeof(BattleShanowMagicExecution))]
public sealed class SkillConfig_ShanowMagic : SkillConfig_Common
{
    public SceneObject? mShadowMagicRes;
    public string mMagicActionName = "";
    public float mMagicActionTime;
    public float mMagicNeedTime;
    public float mMagicKeyTime;

    /// <summary>
    /// A label set here takes the place of the title in the attribute, which CastConfig falls back
    /// on while no label is set. A later assignment still replaces it.
    /// </summary>
    public SkillConfig_ShanowMagic() => InfoLabel = "残影施法技能";
}
[Skill("环绕系统技能配置", 2, typeof(BattleSurroundSystemExecution))] public sealed class SkillConfig_SurroundSystem : SkillConfig_Common;
[Skill("雷系奔雷斩技能配置", 2, typeof(BattleThunderSystemBenLeiZhanExecution))] public sealed class SkillConfig_ThunderSystemBenLeiZhan : SkillConfig_Common;
[Skill("雷系净魂之雷技能配置", 2, typeof(BattleThunderSystemJingHunExecution))] public sealed class SkillConfig_ThunderSystemJingHun : SkillConfig_Common;
[Skill("雷系雷霆招来技能配置", 2, typeof(BattleThunderSystemLeiTingExecution))] public sealed class SkillConfig_ThunderSystemLeiTing : SkillConfig_Common;
[Skill("风系飓风斩技能配置", 2, typeof(BattleWindSystemBladeExecution))] public sealed class SkillConfig_WindSystemBlade : SkillConfig_Common;
[Skill("风系乱风斩技能配置", 2, typeof(BattleWindSystemConfusionExecution))] public sealed class SkillConfig_WindSystemConfusion : SkillConfig_Common;
[Skill("风系旋风斩技能配置", 2, typeof(BattleWindSystemCycloneExecution))] public sealed class SkillConfig_WindSystemCyclone : SkillConfig_Common;
[Skill("旋风技能配置", 2, typeof(BattleXuanFengExecution))] public sealed class SkillConfig_XuanFeng : SkillConfig_Common;
[Skill("必杀旋风乱舞技能配置", 2, typeof(BattleXuanFengLuanWuExecution))] public sealed class SkillConfig_XuanFengLuanWu : SkillConfig_Common;
[Skill("油桶技能配置", 2, typeof(BattleYouTongExecution))] public sealed class SkillConfig_YouTong : SkillConfig_Common;
[Skill("砸地技能配置", 2, typeof(BattleZaDiExecution))] public sealed class SkillConfig_ZaDi : SkillConfig_Common;

/// <summary>
/// These classes need a public constructor without parameters, because SkillTemplates creates them
/// through a new() constraint. It builds its table in a static initializer, so one class that
/// breaks this rule would stop every skill from being created, not just its own.
/// </summary>
public sealed class BattleBianPaoExecution : BattleSkillExecution;
public sealed class BattleBladeSystemBurstExecution : BattleSkillExecution;
public sealed class BattleBladeSystemScatterExecution : BattleSkillExecution;
public sealed class BattleBladeSystemSuRenZhanExecution : BattleSkillExecution;
public sealed class BattleContagionSystemExecution : BattleSkillExecution;
public sealed class BattleDiHuoExecution : BattleSkillExecution;
/// <summary>
/// To give a family an act of its own, override ExecuteUpdate in its class and leave it through
/// Enter or FinishExecution, or the cast does not end by itself. An override of Init has to call
/// the base, or the additional effects are not set up.
/// </summary>
public sealed class BattleFeiShiExecution : BattleSkillExecution;
public sealed class BattleFireSystemBianPaoExecution : BattleSkillExecution;
public sealed class BattleFireSystemDragonExecution : BattleSkillExecution;
public sealed class BattleFireSystemYouTongExecution : BattleSkillExecution;
public sealed class BattleJianQiExecution : BattleSkillExecution;
public sealed class BattleLeiQiuExecution : BattleSkillExecution;
public sealed class BattleLeiTingWanJunExecution : BattleSkillExecution;
public sealed class BattleLeiZhanExecution : BattleSkillExecution;
public sealed class BattleMiaoMiaoBaoDanExecution : BattleSkillExecution;
public sealed class BattleMiJianJueYingExecution : BattleSkillExecution;
public sealed class BattleSanHunExecution : BattleSkillExecution;
/// <summary>
/// Each cast gets its own object, so fields added to such a class are not shared between casters.
/// </summary>
public sealed class BattleShanowMagicExecution : BattleSkillExecution;
public sealed class BattleSurroundSystemExecution : BattleSkillExecution;
public sealed class BattleThunderSystemBenLeiZhanExecution : BattleSkillExecution;
public sealed class BattleThunderSystemJingHunExecution : BattleSkillExecution;
public sealed class BattleThunderSystemLeiTingExecution : BattleSkillExecution;
public sealed class BattleWindSystemBladeExecution : BattleSkillExecution;
public sealed class BattleWindSystemConfusionExecution : BattleSkillExecution;
public sealed class BattleWindSystemCycloneExecution : BattleSkillExecution;
public sealed class BattleXuanFengExecution : BattleSkillExecution;
/// <summary>
/// State added to one of these classes also needs an override of Renew that calls the base, which
/// clears just its own timers and flags when a finished cast is used again.
/// </summary>
public sealed class BattleXuanFengLuanWuExecution : BattleSkillExecution;
public sealed class BattleYouTongExecution : BattleSkillExecution;
public sealed class BattleZaDiExecution : BattleSkillExecution;
