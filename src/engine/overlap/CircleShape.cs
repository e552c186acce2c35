using System.Numerics;

namespace Dragonship.Engine;

public sealed class CircleShape : Shape
{
    [Content] public float Radius { get; set; } = 0.5f;

    public override bool Contains(Vector2 place) => false;
}
