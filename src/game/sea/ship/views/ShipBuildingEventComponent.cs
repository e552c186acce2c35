namespace Dragonship.Sea;

/// <summary>Where the site of an upgrade is shown, and where its worker stands.</summary>
public sealed class ShipBuildingEventComponent : Component
{
    /// <summary>What is built here: a <see cref="ShipBuildType"/>, 1000 + the number of a gun slot among them.</summary>
    public int mId;
    public SceneObject mBasePos = null!, mStandPos = null!;
}
