namespace Zu.Settings;

/// <summary>A block of settings outside a battle that can be switched on and off as a whole.</summary>
public abstract class ToggleClass
{
    public bool Enable;
}
