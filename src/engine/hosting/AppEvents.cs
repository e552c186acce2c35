namespace Dragonship.Engine;

/// <summary>What happens to the program as a whole; the hosts raise it between two frames.</summary>
public static class AppEvents
{
    static AppEvents() => World.OnReset(() => (Focus, Settling, Quitting, IsQuitting, ExitCode) = (null, null, null, false, 0));

    /// <summary>The window got (true) or lost (false) the player's attention.</summary>
    public static event Action<bool>? Focus;

    /// <summary>
    /// The program is about to end, and all is saved after this: whoever has promised the player something gives it now. The last promise
    /// comes first, for a film that was seen may raise what an earlier screen has to pay.
    /// </summary>
    public static event Action? Settling;

    /// <summary>The program is about to end, for whatever reason: the last chance to save.</summary>
    public static event Action? Quitting;

    /// <summary>Whether the program ends after this frame.</summary>
    public static bool IsQuitting { get; private set; }
    public static int ExitCode { get; private set; }

    /// <summary>Ends the program after the present frame. May be called on any thread.</summary>
    public static void Quit(int exitCode = 0)
    {
        ExitCode = Math.Max(ExitCode, exitCode);
        IsQuitting = true;
    }

    /// <summary>Ends the game as a closed window does and forgets all of it, so that it can begin again in this process.</summary>
    public static void EndRun()
    {
        RaiseQuitting();
        World.Reset();
    }

    internal static void RaiseFocus(bool hasFocus) => Focus?.Invoke(hasFocus);

    /// <summary>Tells everybody once, each of them even if another one fails.</summary>
    internal static void RaiseQuitting()
    {
        var (promises, listeners) = (Interlocked.Exchange(ref Settling, null), Interlocked.Exchange(ref Quitting, null));
        foreach (var listener in Split(promises).Reverse().Concat(Split(listeners)))
        {
            try
            {
                listener();
            }
            catch (Exception e)
            {
                Log.Error("Something failed while the program ended", e);
            }
        }
    }

    static IEnumerable<Action> Split(Action? listeners) => listeners?.GetInvocationList().Cast<Action>() ?? [];
}
