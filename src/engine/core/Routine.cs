using System.Collections;

namespace Dragonship.Engine;

/// <summary>A running routine; it can be waited for and stopped.</summary>
public sealed class Routine : IWait
{
    internal readonly Stack<IEnumerator> Steps = [];
    internal object? Waiting;
    internal Component Owner = null!;

    public bool IsFinished { get; internal set; }
    public void Stop() => IsFinished = true;
    bool IWait.IsOver(float time) => IsFinished;
}
