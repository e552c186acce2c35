namespace Dragonship.Engine;

public enum ImageType
{
    /// <summary>Stretched over the rectangle.</summary>
    Simple,
    /// <summary>Keeps the borders of the picture and stretches only between them; a fill makes it narrower, never under its borders.</summary>
    Sliced,
    /// <summary>Repeated at its native size.</summary>
    Tiled,
    /// <summary>Stretched, but only the filled part shows.</summary>
    Filled,
}
