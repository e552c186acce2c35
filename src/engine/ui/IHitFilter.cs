using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A component that decides where its object, and what lies below it, takes touches.</summary>
public interface IHitFilter
{
    /// <summary>False lets the pointer through to what is behind. The place is in screen units: <see cref="Canvas.Contains"/> tests rectangles.</summary>
    bool IsHit(Vector2 place);
}
