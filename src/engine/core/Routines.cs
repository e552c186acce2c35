using System.Collections;

namespace Dragonship.Engine;

/// <summary>What a routine may yield besides null (the next frame), another routine and an IEnumerator.</summary>
public interface IWait
{
    /// <summary>Asked once a frame; true lets the routine go on.</summary>
    bool IsOver(float time);
}

/// <summary>The usual waits: <c>yield return Wait.Seconds(2);</c></summary>
public static class Wait
{
    public static IWait Seconds(float seconds) => new Countdown { Left = seconds };
    public static IWait Until(Func<bool> condition) => new Condition { Test = condition };

    sealed class Countdown : IWait
    {
        public float Left;
        public bool IsOver(float time) => (Left -= time) <= 1e-5f;
    }

    sealed class Condition : IWait
    {
        public Func<bool> Test = null!;
        public bool IsOver(float time) => Test();
    }
}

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

/// <summary>Runs the resumable routines. One rests while its owner is inactive and ends with it.</summary>
static class Routines
{
    static readonly List<Routine> running = [];

    static Routines()
    {
        World.AddSystem(10, "routines", RunAll);
        World.OnReset(running.Clear);
    }

    public static Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine { Owner = owner };
        routine.Steps.Push(steps);
        Advance(routine);
        if (!routine.IsFinished) running.Add(routine);
        return routine;
    }

    static void RunAll(float time)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = running[i];
            if (routine.Owner.IsDestroyed) routine.Stop();
            if (routine.IsFinished || !routine.Owner.IsRunning || World.StandsStill(routine.Owner.Object)) continue;
            if (routine.Waiting is IWait wait && !IsOver(routine, wait, time)) continue;
            Advance(routine);
        }
        running.RemoveAll(static r => r.IsFinished);
    }

    static bool IsOver(Routine routine, IWait wait, float time)
    {
        try
        {
            return wait.IsOver(time);
        }
        catch (Exception e)
        {
            Fail(routine, e);
            return false;
        }
    }

    static void Advance(Routine routine)
    {
        try
        {
            while (!routine.IsFinished && routine.Steps.TryPeek(out var steps))
            {
                if (!steps.MoveNext())
                {
                    routine.Steps.Pop();
                    continue;
                }
                routine.Waiting = steps.Current;
                if (routine.Waiting is not IEnumerator inner) return;
                routine.Steps.Push(inner);
            }
            routine.IsFinished = true;
        }
        catch (Exception e)
        {
            Fail(routine, e);
        }
    }

    static void Fail(Routine routine, Exception e)
    {
        Log.Error($"{routine.Owner}: a routine failed", e);
        routine.Stop();
    }
}
