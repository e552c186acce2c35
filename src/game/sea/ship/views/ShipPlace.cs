using System.Numerics;

namespace Dragonship.Sea;

/// <summary>A place that the drawing of a hull names: where something stands, and where those stand who work on it.</summary>
public class ShipPlace(Figure hull, string name, string stand = "_stand")
{
    public SceneObject Object { get; } = hull.Anchor(name);
    public SceneObject Stand { get; } = hull.Anchor(name + stand);

    public Vector3 GetStandPos() => Stand.Position;
}
