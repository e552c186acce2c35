namespace Dragonship.Engine;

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
