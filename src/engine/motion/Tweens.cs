/*
 * Advances the listed tweens as a world system and afterwards drops those that are finished or
 * have a parent. Add lists a tween only once by its IsListed flag, and Call keeps a failing
 * callback from breaking the pass.
 */
namespace Dragonship.Engine;

/// <summary>Moves all tweens once a frame.</summary>
static class Tweens
{
    static readonly List<Tween> running = [];

    static Tweens()
    {
        World.AddSystem(20, "tweens", Advance);
        World.OnReset(running.Clear);
    }

    public static void Add(Tween tween)
    {
        if (tween.IsListed) return;
        tween.IsListed = true;
        running.Add(tween);
    }

    public static void KillFor(object target)
    {
        foreach (var tween in running) tween.KillFor(target);
    }

    public static void Call(Action call, Tween caller)
    {
        try
        {
            call();
        }
        catch (Exception e)
        {
            Log.Error($"A call of a tween{(caller.Owner == null ? "" : " of " + caller.Owner.Path)} failed", e);
        }
    }

    static void Advance(float time)
    {
        var count = running.Count; // what begins now moves from the next frame on
        for (var i = 0; i < count; i++)
            if (running[i] is { Parent: null, IsFinished: false, IsPaused: false } tween && !World.StandsStill(tween.Owner)) tween.Advance(time);
        // The test also writes the flag: a tween that leaves gets IsListed = false, so Add can
        // list it again. Paused ones stay.
        running.RemoveAll(static tween => !(tween.IsListed = tween is { Parent: null, IsFinished: false }));
    }
}
