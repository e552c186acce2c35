using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Dragonship.Engine;

/// <summary>Where a picture lies on the graphics card.</summary>
sealed class Placement
{
    /// <summary>Null for a picture that could not be read, or whose texture was dropped.</summary>
    public Texture2D? Texture;

    /// <summary>The picture's file cannot be read; it is not asked for again.</summary>
    public bool IsMissing;

    /// <summary>Left, top, right, bottom as fractions of the texture.</summary>
    public Vector4 Uv;

    /// <summary>What to draw instead of the whole, for large pictures with much emptiness.</summary>
    public Vector4[]? Strips;

    /// <summary>Which filling of the common sheet it belongs to.</summary>
    public int Filling;

    /// <summary>When it was last drawn, or about to come into sight.</summary>
    public long LastFrame;
}
