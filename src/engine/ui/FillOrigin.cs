namespace Dragonship.Engine;

/// <summary>The side at which a fill begins.</summary>
public enum FillOrigin
{
    /// <summary>Left, bottom or, for radial fills, top.</summary>
    Usual,
    Left,
    Right,
    Bottom,
    Top,
}
