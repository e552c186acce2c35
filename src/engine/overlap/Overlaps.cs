using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Questions about the shapes that are switched on at this very moment, and the news of new meetings and partings at the end of each frame.
/// </summary>
public static class Overlaps
{
    internal static readonly Roster<Shape> Present = new();

    static readonly List<Shape> fromLeft = [];
    static HashSet<(Shape, Shape)> meeting = [], metBefore = [];
    static readonly List<(Shape, Shape)> news = [];

    static Overlaps()
    {
        World.AddSystem(50, "overlaps", FindMeetings);
        World.OnReset(() => { fromLeft.Clear(); meeting.Clear(); metBefore.Clear(); news.Clear(); });
    }

    /// <summary>Adds all shapes of the world that a circle touches.</summary>
    public static void FindInCircle(Vector2 center, float radius, List<Shape> found)
    {
        // Looking at each shape afresh takes some ten microseconds for a thousand, and is right in the very frame in which they move.
        var area = new Outline(center, radius);
        foreach (var shape in Present.Present)
            if (shape is { IsOnScreen: false } && Outline.Touch(shape.Outline, area)) found.Add(shape);
    }

    /// <summary>The nearest shape of the world (by z) under a place that belongs to a component of the type.</summary>
    public static Shape? Topmost<T>(Vector2 place) where T : class
    {
        Shape? top = null;
        foreach (var shape in Present.Present)
        {
            if (shape is not { IsOnScreen: false } || top != null && shape.Object.Position.Z >= top.Object.Position.Z) continue;
            if (shape.Contains(place) && shape.Object.GetComponentInParent<T>() != null) top = shape;
        }
        return top;
    }

    // Shapes sorted by their left edge: each is compared only with those that begin before its right edge.
    static void FindMeetings(float time)
    {
        (meeting, metBefore) = (metBefore, meeting);
        meeting.Clear();
        if (!SortFromLeft()) return;
        for (var i = 0; i < fromLeft.Count; i++)
        {
            var a = fromLeft[i];
            for (var j = i + 1; j < fromLeft.Count && fromLeft[j].Seen.Left <= a.Seen.Right; j++)
            {
                var b = fromLeft[j];
                if (!a.Listens && !b.Listens || a.IsOnScreen != b.IsOnScreen || a.Object == b.Object || !Outline.Touch(a.Seen, b.Seen)) continue;
                // The order from the left changes while they pass each other, the pair stays the same.
                var pair = a.Number < b.Number ? (a, b) : (b, a);
                meeting.Add(pair);
                if (!metBefore.Contains(pair)) news.Add(pair);
            }
        }
        TellAll(static (handler, own, other) => handler.OnOverlapEnter(own, other));
        foreach (var pair in metBefore)
            if (!meeting.Contains(pair)) news.Add(pair);
        TellAll(static (handler, own, other) => handler.OnOverlapExit(own, other));
    }

    static bool SortFromLeft()
    {
        fromLeft.Clear();
        var anyListens = false;
        foreach (var shape in Present.Present)
        {
            if (shape == null) continue;
            anyListens |= shape.Listens;
            fromLeft.Add(shape);
        }
        if (!anyListens) return false;
        foreach (var shape in fromLeft) shape.Seen = shape.Outline;
        fromLeft.Sort(static (a, b) => a.Seen.Left.CompareTo(b.Seen.Left));
        return true;
    }

    static void TellAll(Action<IOverlapHandler, Shape, Shape> call)
    {
        for (var i = 0; i < news.Count; i++)
        {
            Tell(news[i].Item1, news[i].Item2, call);
            Tell(news[i].Item2, news[i].Item1, call);
        }
        news.Clear();
    }

    static void Tell(Shape own, Shape other, Action<IOverlapHandler, Shape, Shape> call)
    {
        if (!own.Listens) return;
        var components = own.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (!own.IsRunning || !other.IsRunning) return; // an answer may have ended the meeting
            if (components[i] is not IOverlapHandler handler) continue;
            try
            {
                call(handler, own, other);
            }
            catch (Exception e)
            {
                Log.Error($"{components[i]}: the answer to an overlap failed", e);
            }
        }
    }
}
