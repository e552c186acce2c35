namespace Zu.Combat;

/// <summary>The events of a fight that can start a skill or an additional effect.</summary>
public enum EventTriggerBaseType
{
    None, ActiveUseAce, LineAttackStart, LineAttackEnd, LineAttackHurt, LineAttackMove, OnHurt, Dead, Always, Kill, GetItem,
    ActiveUseSkill, BattleStart, Attack, SelfDead, EnemyDead, CommonDead, Crit, NotCrit, Hit, Key, SkillStart, Max = 10000,
}
