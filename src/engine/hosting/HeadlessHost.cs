namespace Dragonship.Engine;

/// <summary>Runs the same frames as the window, as fast as they go, without picture, sound or wall clock.</summary>
public static class HeadlessHost
{
    /// <summary>Runs until somebody quits or <paramref name="beforeFrame"/> answers false; returns the exit code.</summary>
    public static int Run(Func<bool> beforeFrame)
    {
        using var ending = new Endings();
        while (!AppEvents.IsQuitting && beforeFrame()) World.Step();
        AppEvents.RaiseQuitting();
        return AppEvents.ExitCode;
    }
}
