using System.Numerics;

namespace Dragonship.Engine;

public enum InputKind
{
    Down,
    Move,
    Up,
    /// <summary>The pointer was taken away without a release, such as by a system gesture.</summary>
    Cancel,
    /// <summary>The wheel turned by <see cref="InputEvent.Amount"/> notches, positive = away from the hand.</summary>
    Wheel,
    /// <summary>A key went down; its name stands in the text: Back, Delete, Left, Right, Home, End, Enter, Escape.</summary>
    Key,
    /// <summary>Typed or pasted words.</summary>
    Text,
    /// <summary>What an input method is still composing; an empty text ends it.</summary>
    Composition,
}

/// <summary>One thing that a hand did. Places are in screen units; a mouse is pointer 0, fingers count from 1.</summary>
public readonly record struct InputEvent(InputKind Kind, int Pointer = 0, Vector2 Place = default, float Amount = 0, string? Text = null);

/// <summary>Where windows and test drivers put in what hands do; the user interface takes it out once a frame.</summary>
public static class Input
{
    static readonly Queue<InputEvent> queue = [];

    static Input()
    {
        World.OnReset(() =>
        {
            queue.Clear();
            AnyDown = false;
        });
        World.AddSystem(-100, "input", static _ => TakeAll());
    }

    /// <summary>Whether any key, button or touch went down in this frame.</summary>
    public static bool AnyDown { get; private set; }

    /// <summary>Where the words go that are typed now, so that the window can place the input method there; null while nobody types.</summary>
    public static InputField? TextTarget => InputField.Focused;

    public static void Push(in InputEvent e) => queue.Enqueue(e);

    static void TakeAll()
    {
        AnyDown = false;
        Pointers.BeginFrame();
        // Handlers may push again, for the next frame.
        for (var left = queue.Count; left > 0 && queue.TryDequeue(out var e); left--)
        {
            AnyDown |= e.Kind is InputKind.Down or InputKind.Key;
            if (e.Kind is InputKind.Key or InputKind.Text or InputKind.Composition) InputField.Focused?.Take(e);
            else Pointers.Take(e);
        }
    }
}
