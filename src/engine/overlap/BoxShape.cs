using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A rectangular outline that turns with its object.</summary>
public sealed class BoxShape : Shape
{
    /// <summary>Width and height; 0 = those of the object's rectangle.</summary>
    [Content] public Vector2 Size { get; set; }

    internal override Outline Outline
    {
        get
        {
            var (center, half) = (Offset, Size / 2);
            if (Size == default && Object.Rect is { } rect)
                (center, half) = (Offset + (rect.LocalMin + rect.LocalMax) / 2, rect.Size / 2);
            ref readonly var place = ref Object.ToWorldMatrix;
            return new(Vector2.Transform(center, place), new Vector2(place.M11, place.M12) * half.X, new Vector2(place.M21, place.M22) * half.Y);
        }
    }
}
