using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A round outline; stretched by its object, it takes the larger side.</summary>
public sealed class CircleShape : Shape
{
    [Content] public float Radius { get; set; } = 0.5f;

    internal override Outline Outline
    {
        get
        {
            ref readonly var place = ref Object.ToWorldMatrix;
            var scale = Math.Max(new Vector2(place.M11, place.M12).Length(), new Vector2(place.M21, place.M22).Length());
            return new(Vector2.Transform(Offset, place), Radius * scale);
        }
    }
}
