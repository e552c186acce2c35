namespace Zu.Combat;

/// <summary>What a buff forbids or grants its unit; each flag is counted.</summary>
[Flags]
public enum StatusType
{
    None = 0,
    MoveForbid = 2,
    SkillForbid = 4,
    AttackForbid = 8,
    TurnAroundForbid = 16,
    ImmuneDamage = 32,
    BlinkForbid = 64,
    FroceBody = 128,
    LockAnimation = 256,
    Stun = 512,
}
