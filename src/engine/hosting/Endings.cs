using System.Runtime.InteropServices;

namespace Dragonship.Engine;

/// <summary>Turns the ways in which a program is ended from outside, or by a fault, into an orderly end.</summary>
sealed class Endings : IDisposable
{
    readonly List<PosixSignalRegistration> signals = [];

    public Endings()
    {
        foreach (var signal in new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }) signals.Add(PosixSignalRegistration.Create(signal, End));
        AppDomain.CurrentDomain.UnhandledException += Fail;
    }

    public void Dispose()
    {
        foreach (var signal in signals) signal.Dispose();
        AppDomain.CurrentDomain.UnhandledException -= Fail;
    }

    static void End(PosixSignalContext context)
    {
        context.Cancel = true;
        AppEvents.Quit();
    }

    static void Fail(object sender, UnhandledExceptionEventArgs e)
    {
        Log.Error("The program fails", (Exception)e.ExceptionObject);
        AppEvents.RaiseQuitting();
    }
}
