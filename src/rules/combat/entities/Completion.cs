using System.Runtime.CompilerServices;

namespace Zu.Combat;

/// <summary>
/// The end of something, to be awaited. Who waits goes on within the very call that completes it, so all stays on the main thread and in
/// the same frame.
/// </summary>
public sealed class Completion : INotifyCompletion
{
    Action? waiting;
    bool result;

    public static Completion Done { get; } = new() { IsCompleted = true, result = true };

    public bool IsCompleted { get; private set; }
    public Completion GetAwaiter() => this;
    public bool GetResult() => result;

    /// <summary>Calls back at the end; at once, if that is over already.</summary>
    public void OnCompleted(Action continuation)
    {
        if (IsCompleted) continuation();
        else waiting += continuation;
    }

    public void Complete(bool value)
    {
        if (IsCompleted) return;
        (IsCompleted, result) = (true, value);
        waiting?.Invoke();
    }
}
