/*
 * Turns taps, holds, drags, typing and waits into input events spread over frames. What takes time
 * is an iterator: nothing happens until the caller moves it on, and each yield ends one frame, so
 * the world must run between two moves. Whatever aims at a name first goes through Reach, which
 * asks ScreenReader for a place and waits until it can be touched. What fails throws a
 * DriverException, which ScriptDriver keeps as the script's failure.
 */
using System.Collections;
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>What a player's hand and eye do, one frame at each step, so that it runs in the window as well as headless.</summary>
static class Hand
{
    /// <summary>
    /// In seconds. The script commands until and until-gone also fall back on it when no time is
    /// given.
    /// </summary>
    public const float Patience = 5;
    /// <summary>
    /// Seconds for which a target may be seen moving before it is touched in spite of that.
    /// </summary>
    const float LongestFlight = 1;
    const int DragFrames = 12;

    /// <summary>What is optional is only tapped if a finger reaches it now.</summary>
    public static IEnumerator Tap(string what, bool isOptional = false) => Hold(what, 0, isOptional);

    /// <summary>
    /// Down and up go to the same place, even if the target moves meanwhile. Zero seconds still
    /// leave one frame between them, which makes it a tap.
    /// </summary>
    public static IEnumerator Hold(string what, float seconds, bool isOptional = false)
    {
        Vector2? reached = null;
        // Inner iterators are moved on by hand, because ScriptDriver only calls MoveNext and
        // ignores what is yielded.
        for (var wait = Reach(what, p => reached = p, isOptional); wait.MoveNext();) yield return null;
        // Only an optional target leaves this empty; for a needed one Reach throws instead of
        // ending.
        if (reached is not { } place) yield break;
        Input.Push(new(InputKind.Down, 0, place));
        yield return null;
        for (var wait = Wait(seconds); wait.MoveNext();) yield return null;
        Input.Push(new(InputKind.Up, 0, place));
        yield return null;
    }

    public static IEnumerator TapAt(Vector2 place)
    {
        Input.Push(new(InputKind.Down, 0, place));
        yield return null;
        Input.Push(new(InputKind.Up, 0, place));
        yield return null;
    }

    public static IEnumerator Drag(string from, string to)
    {
        Vector2 start = default, end = default;
        for (var wait = Reach(from, p => start = p); wait.MoveNext();) yield return null;
        // Both places are found before the finger goes down, so a missing goal throws without
        // leaving it pressed.
        for (var wait = Reach(to, p => end = p); wait.MoveNext();) yield return null;
        for (var drag = DragAt(start, end); drag.MoveNext();) yield return null;
    }

    public static IEnumerator DragBy(string what, Vector2 way)
    {
        Vector2 start = default;
        for (var wait = Reach(what, p => start = p); wait.MoveNext();) yield return null;
        for (var drag = DragAt(start, start + way); drag.MoveNext();) yield return null;
    }

    public static IEnumerator DragAt(Vector2 from, Vector2 to)
    {
        Input.Push(new(InputKind.Down, 0, from));
        yield return null;
        for (var i = 1; i <= DragFrames; i++)
        {
            // The cast keeps the fraction: from x 0 to 120 the finger moves to 10, 20 and so on,
            // and the twelfth move lands on the goal before it is lifted there.
            Input.Push(new(InputKind.Move, 0, Vector2.Lerp(from, to, i / (float)DragFrames)));
            yield return null;
        }
        Input.Push(new(InputKind.Up, 0, to));
        yield return null;
    }

    public static IEnumerator Type(string text)
    {
        // Checked at the first MoveNext, not when the iterator is made, so a field focused by the
        // command before counts.
        if (InputField.Focused == null) throw new DriverException($"no field is there to type \"{text}\" into. {ScreenReader.Describe()}");
        Input.Push(new(InputKind.Text, Text: text));
        yield return null;
    }

    public static IEnumerator Key(string name)
    {
        Input.Push(new(InputKind.Key, Text: name));
        yield return null;
    }

    public static IEnumerator Wait(float seconds)
    {
        // Rounds to whole frames; a time below half a frame yields nothing.
        for (var frames = MathF.Round(seconds / World.FrameTime); frames > 0; frames--) yield return null;
    }

    public static IEnumerator Until(string what, float patience = Patience, bool isThere = true)
    {
        // Looks before it counts: what already holds costs no frame, and a patience of 0 still
        // gets one look.
        for (var left = patience; ScreenReader.Find(what).Count > 0 != isThere; left -= World.FrameTime)
        {
            if (left <= 0) throw new DriverException($"\"{what}\" {(isThere ? "did not come" : "did not go")} within {patience} s. {ScreenReader.Describe()}");
            yield return null;
        }
    }

    public static void Expect(string what, bool isThere = true)
    {
        if (ScreenReader.Find(what).Count > 0 != isThere) throw new DriverException($"\"{what}\" is {(isThere ? "not" : "still")} there. {ScreenReader.Describe()}");
    }

    /// <summary>
    /// Calls found once, with the place, then ends. An optional target ends it without that call as
    /// soon as no finger can reach it.
    /// </summary>
    static IEnumerator Reach(string what, Action<Vector2> found, bool isOptional = false)
    {
        SceneObject? seen = null;
        Vector2 before = default;
        var flight = 0f;
        for (var left = Patience; ; left -= World.FrameTime)
        {
            var targets = ScreenReader.Find(what);
            if (FindReachable(targets, out var place) is { } target)
            {
                // What still flies in would be gone from under the finger; what never rests is touched all the same.
                var isStill = target.Rect == null || flight >= LongestFlight || target == seen && Vector2.Distance(before, place) < 1;
                // Something with a Rect is never still at first sight, as there is no earlier
                // place to compare with; it takes a second look with less than 1 of movement
                // between the two.
                if (isStill && Pointers.IsMeant(place, Pointers.Raycast(place)))
                {
                    found(place);
                    yield break;
                }
                // Adds up over all moving frames, even if the target rests or changes in between.
                if (!isStill) flight += World.FrameTime;
                (seen, before) = (target, place);
            }
            else if (isOptional) yield break;
            else if (left <= 0)
            {
                var trouble = targets.Count == 0 ? "is not there" : $"is covered by {Cover(targets[^1])}";
                throw new DriverException($"\"{what}\" {trouble}. {ScreenReader.Describe()}");
            }
            yield return null;
        }
    }

    // The nearest one is what a player means.
    static SceneObject? FindReachable(List<SceneObject> targets, out Vector2 place)
    {
        // The list runs from back to front, so the search starts at its end; hidden or covered
        // ones are passed over.
        for (var i = targets.Count - 1; i >= 0; i--)
        {
            if (ScreenReader.Reach(targets[i]) is not { } reached) continue;
            place = reached;
            return targets[i];
        }
        place = default;
        return null;
    }

    static string Cover(SceneObject target) =>
        target.Rect is { } rect && Canvas.Of(target) is { } canvas && Pointers.Raycast(canvas.ToScreen(rect.WorldCenter)) is { } cover ? cover.Path : "nothing, but lies outside";
}
