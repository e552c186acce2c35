/*
 * Names the moments in a unit's fight to which an event can be tied, mostly in pairs for the
 * acting and the receiving side. As listeners go by name, renaming a member cuts them off.
 */
namespace Zu.Combat;

/// <summary>The unit events that buffs can listen to; listeners are found by the member's name.</summary>
public enum EventTriggerType
{
    /// <summary>
    /// Values double from 2 up to 4194304; 0 names no event, yet a new EventData holds it until one
    /// is chosen.
    /// </summary>
    PreCauseDamage = 2,
    PreReceiveDamage = 4,
    PostCauseDamage = 8,
    PostReceiveDamage = 16,
    PreGiveAttack = 32,
    PostGiveAttack = 64,
    PreReceiveAttack = 128,
    PostReceiveAttack = 256,
    PostGiveFall = 512,
    PostReceiveFall = 1024,
    PreGiveSkillRelease = 2048,
    PostGiveSkillRelease = 4096,
    PreReceiveSkillRelease = 8192,
    PostReceiveSkillRelease = 16384,
    PostGiveCrit = 32768,
    PostReceiveCrit = 65536,
    PostSelfStand = 131072,
    PostEnemyStand = 262144,
    PreCauseSkillDamage = 524288,
    PreReceiveSkillDamage = 1048576,
    PostCauseSkillDamage = 2097152,
    PostReceiveSkillDamage = 4194304,
    /// <summary>
    /// One above the highest event, 4194304 + 1, so it is no further single bit.
    /// </summary>
    Max = 4194305,
}
