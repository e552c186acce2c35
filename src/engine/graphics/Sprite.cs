using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A picture as the content builder packed it. Sizes and places are in picture pixels, y up.</summary>
public sealed class Sprite
{
    public required string Path { get; init; }
    public required TexturePage Page { get; init; }

    /// <summary>The texels: left, top, right, bottom as fractions of the page.</summary>
    public required Vector4 Uv { get; init; }

    /// <summary>The native size.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>The point that stands on the object's place in the world, measured from the lower left corner.</summary>
    public required Vector2 Origin { get; init; }

    /// <summary>The borders of a 9-slice picture: left, bottom, right, top; all 0 without.</summary>
    public Vector4 Border { get; init; }

    /// <summary>The cells of a row of frames, each a sprite of its own; empty for a single picture.</summary>
    public IReadOnlyList<Sprite> Frames { get; init; } = [];

    /// <summary>Places for things on a ground, from the lower left corner.</summary>
    public IReadOnlyList<Vector2> Slots { get; init; } = [];

    /// <summary>Where the window keeps the texels: whole, at half their size, at a quarter, at an eighth.</summary>
    internal readonly Placement?[] Placements = new Placement?[4];

    /// <summary>Where the window keeps the light along the picture's edge, if that was ever asked for.</summary>
    internal Placement? Rim;

    public string Name => System.IO.Path.GetFileNameWithoutExtension(Path);
    public override string ToString() => Path;
}
