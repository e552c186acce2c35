using System.Numerics;

namespace Dragonship.Sea;

/// <summary>A place on the ship: where something stands, and where those stand who work on it.</summary>
public sealed class ShipPlace(SceneObject obj, params SceneObject[] stands)
{
    public SceneObject Object => obj;
    public IReadOnlyList<SceneObject> Stands => stands;
    public SceneObject Stand => stands[0];
    public Vector3 GetStandPos() => Stand.Position;
}
