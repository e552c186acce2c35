namespace Zu.Combat;

/// <summary>Settings of a buff's extension.</summary>
public abstract class BuffExpandAbilityConfigBase
{
    /// <summary>The least time between two handled events, in seconds.</summary>
    public float mTriggerIntervalTime;
}
