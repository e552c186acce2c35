using System.Collections;
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>What a player's hand and eye do, one frame at each step, so that it runs in the window as well as headless.</summary>
static class Hand
{
    public const float Patience = 5;
    const int DragFrames = 12;

    public static IEnumerator Tap(string what, float patience = Patience) => Hold(what, 0, patience);

    public static IEnumerator Hold(string what, float seconds, float patience = Patience)
    {
        Vector2 place = default;
        for (var wait = Reach(what, patience, p => place = p); wait.MoveNext();) yield return null;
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
        for (var wait = Reach(from, Patience, p => start = p); wait.MoveNext();) yield return null;
        for (var wait = Reach(to, Patience, p => end = p); wait.MoveNext();) yield return null;
        for (var drag = DragAt(start, end); drag.MoveNext();) yield return null;
    }

    public static IEnumerator DragBy(string what, Vector2 way)
    {
        Vector2 start = default;
        for (var wait = Reach(what, Patience, p => start = p); wait.MoveNext();) yield return null;
        for (var drag = DragAt(start, start + way); drag.MoveNext();) yield return null;
    }

    public static IEnumerator DragAt(Vector2 from, Vector2 to)
    {
        Input.Push(new(InputKind.Down, 0, from));
        yield return null;
        for (var i = 1; i <= DragFrames; i++)
        {
            Input.Push(new(InputKind.Move, 0, Vector2.Lerp(from, to, i / (float)DragFrames)));
            yield return null;
        }
        Input.Push(new(InputKind.Up, 0, to));
        yield return null;
    }

    public static IEnumerator Type(string text)
    {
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
        for (var frames = MathF.Round(seconds / World.FrameTime); frames > 0; frames--) yield return null;
    }

    public static IEnumerator Until(string what, float patience = Patience, bool isThere = true)
    {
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

    static IEnumerator Reach(string what, float patience, Action<Vector2> found)
    {
        for (var left = patience; ; left -= World.FrameTime)
        {
            var targets = ScreenReader.Find(what);
            // The nearest one is what a player means.
            for (var i = targets.Count - 1; i >= 0; i--)
            {
                if (ScreenReader.Reach(targets[i]) is not { } place || Pointers.IsEcho(place)) continue;
                found(place);
                yield break;
            }
            if (left <= 0)
            {
                var trouble = targets.Count == 0 ? "is not there" : $"is covered by {Cover(targets[^1])}";
                throw new DriverException($"\"{what}\" {trouble}. {ScreenReader.Describe()}");
            }
            yield return null;
        }
    }

    static string Cover(SceneObject target) =>
        target.Rect is { } rect && Canvas.Of(target) is { } canvas && Pointers.Raycast(canvas.ToScreen(rect.WorldCenter)) is { } cover ? cover.Path : "nothing, but lies outside";
}
