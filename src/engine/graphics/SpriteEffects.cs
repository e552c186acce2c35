using System.Numerics;

namespace Dragonship.Engine;

/// <summary>What a sprite carries beside its tint. All 0 = drawn plainly.</summary>
public struct SpriteEffects
{
    /// <summary>The colour of a hit flash and how much of it shows.</summary>
    public Color FlashColor;
    public float Flash;
    public float Fade;
    public float Negative;
    /// <summary>A light along the inner edge: it grows with the thickness up to 3, sooner with more glow. Without a colour it is warm white.</summary>
    public float OutlineThickness;
    public float OutlineGlow;
    public Color OutlineColor;
    /// <summary>1 = added to what lies behind it, as light is; 0 = laid over it.</summary>
    public float Light;
    /// <summary>Where the band of light of a sweep stands, 0 to 1 across the sprite; 0 = none.</summary>
    public float Sweep;

    /// <summary>What the band runs across where a picture is painted in pieces: left, bottom, right, top. All 0 = the piece itself.</summary>
    internal Vector4 SweepArea;
}
