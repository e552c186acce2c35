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
