namespace Dragonship.Framework;

/// <summary>The two angles of an object that a flat picture does not show, in degrees. The third is the object's own rotation.</summary>
public sealed class Attitude : Component
{
    /// <summary>About the x axis.</summary>
    public float Pitch;

    /// <summary>About the vertical axis.</summary>
    public float Heading;

    public static Attitude Of(SceneObject target) => target.GetComponent<Attitude>() ?? target.AddComponent<Attitude>();
}
