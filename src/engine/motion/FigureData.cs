using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A jointed figure as the content builder took it apart. Places are picture pixels from the figure's origin, y up.</summary>
public sealed class FigureData
{
    public required string Path { get; init; }

    /// <summary>In drawing order: the first lies at the back.</summary>
    public required IReadOnlyList<FigureSlot> Slots { get; init; }

    /// <summary>Places without a picture, such as "gun1" and "gun1_stand" of a ship.</summary>
    public required IReadOnlyDictionary<string, Vector2> Anchors { get; init; }

    /// <summary>The corners of the whole drawing.</summary>
    public required Vector2 Min { get; init; }
    public required Vector2 Max { get; init; }

    public override string ToString() => Path;
}
