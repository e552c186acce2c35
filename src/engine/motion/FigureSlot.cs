using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A part of a figure that turns about its own joint.</summary>
public sealed class FigureSlot
{
    public required string Name { get; init; }

    /// <summary>The index of the slot that this one moves with, or -1 for the figure itself. It may be drawn after this one.</summary>
    public required int Parent { get; init; }

    /// <summary>The joint's place at rest. The looks have it as their origin.</summary>
    public required Vector2 Pivot { get; init; }

    /// <summary>Only a clip or code brings it in.</summary>
    public bool Hidden { get; init; }

    /// <summary>Belongs to the part of the figure that stands in front of others, such as a ship's near rail.</summary>
    public bool Extra { get; init; }

    /// <summary>What it shows at rest; null shows nothing.</summary>
    public Sprite? Look { get; init; }

    /// <summary>The looks that it can change to, by name ("face_2"), without the one at rest. A null look shows nothing.</summary>
    public required IReadOnlyDictionary<string, Sprite?> Looks { get; init; }
}
