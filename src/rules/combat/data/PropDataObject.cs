/*
 * Plain data of an item: its looks, prices, ranks and fighting values, plus the skills and buffs
 * listed with it. Id and Name come from the base class.
 */
namespace Zu.Combat;

/// <summary>An item of the combat framework.</summary>
[ConfigType("Prop")]
public sealed class PropDataObject : CustomSerializedDataObject
{
    /// <summary>
    /// May be null, as may BattleModel; the lists below start out empty instead.
    /// </summary>
    public string? Icon;
    public string Description = "道具描述未设置";
    public string? BattleModel;
    public int SellPrice = 1, StrengthGold = 1, RequireRank = 1, UnLockRank = 1;
    public int HP = 100;
    public int Attack = 1, CritRate = 1, CritDamage = 1, MoveSpeed = 1, CoolDownSpeed = 1, MinAttackRange = 1, MaxAttackRange = 1;
    public List<SkillDataObject> SkillList = [];
    public List<BuffDataObject> BuffList = [];
}
