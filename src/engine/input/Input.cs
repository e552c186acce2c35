using System.Numerics;

namespace Dragonship.Engine;

public enum InputKind { Down, Move, Up, Wheel, Key, Text }

/// <summary>One thing that a hand did. Places are in screen units; a mouse is pointer 0, fingers count from 1.</summary>
public readonly record struct InputEvent(InputKind Kind, int Pointer = 0, Vector2 Place = default, float Amount = 0, string? Text = null);

/// <summary>Where windows and test drivers put in what hands do; the user interface takes it out once a frame.</summary>
public static class Input
{
    static readonly Queue<InputEvent> queue = [];

    static Input() => World.OnReset(queue.Clear);

    /// <summary>Whether any key, button or touch went down in this frame.</summary>
    public static bool AnyDown { get; private set; }

    public static void Push(in InputEvent e) => queue.Enqueue(e);

    /// <summary>Called once, at the start of each frame.</summary>
    internal static void BeginFrame()
    {
        AnyDown = false;
        foreach (var e in queue) AnyDown |= e.Kind is InputKind.Down or InputKind.Key;
    }

    internal static bool TryTake(out InputEvent e) => queue.TryDequeue(out e);
}
