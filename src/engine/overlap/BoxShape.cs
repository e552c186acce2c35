using System.Numerics;

namespace Dragonship.Engine;

public sealed class BoxShape : Shape
{
    /// <summary>Width and height; 0 = those of the object's rectangle.</summary>
    [Content] public Vector2 Size { get; set; }

    public override bool Contains(Vector2 place) => false;
}
