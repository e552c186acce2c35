namespace Zu.Combat;

/// <summary>A block of settings that can be switched on and off as a whole.</summary>
public abstract class ToggleClass
{
    public bool Enable;
}
