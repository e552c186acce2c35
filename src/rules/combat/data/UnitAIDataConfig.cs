namespace Zu.Combat;

/// <summary>How a unit thinks.</summary>
public sealed class UnitAIDataConfig
{
    public bool Enable;
    public StatusType FrobidType;

    // A file may set these; the game does not read them.
    public PatrolType PatrolType = PatrolType.Auto;
    public bool IsActiveAttack = true;
    public float WarningRange = -1;
    public float OutOfRange = -1;
    public bool CustomAIBehavior;
    public List<AIBehaviorConfig> AIBehaviorConfigList = [];
}
