/*
 * Drives routines as stacks of enumerators: Start runs one up to its first wait, and RunAll,
 * registered as a system of the World, takes the rest further each frame. Advance leaves what was
 * yielded in Waiting, which RunAll asks before it advances again. An exception ends only the
 * routine that threw it.
 */
using System.Collections;

namespace Dragonship.Engine;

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
        // Routines started during the loop land beyond this count; they have already taken their
        // first step and go on next frame.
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

    /// <summary>
    /// Runs until something other than an IEnumerator is yielded or the stack is empty. A nested
    /// enumerator starts at once, and when it ends its caller resumes within the same call, without
    /// losing a frame.
    /// </summary>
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
