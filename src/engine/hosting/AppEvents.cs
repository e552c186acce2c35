namespace Dragonship.Engine;

/// <summary>What happens to the program as a whole; the hosts raise it between two frames.</summary>
public static class AppEvents
{
    static AppEvents() => World.OnReset(() => (Focus, Quitting) = (null, null));

    /// <summary>The window got (true) or lost (false) the player's attention.</summary>
    public static event Action<bool>? Focus;

    /// <summary>The program is about to end, for whatever reason: the last chance to save.</summary>
    public static event Action? Quitting;

    internal static void RaiseFocus(bool hasFocus) => Focus?.Invoke(hasFocus);
    internal static void RaiseQuitting() => Quitting?.Invoke();
}
