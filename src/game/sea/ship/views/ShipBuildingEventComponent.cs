namespace Dragonship.Sea;

/// <summary>Where the site of an upgrade is shown, and where its worker stands.</summary>
public sealed record ShipBuildingEventComponent(SceneObject mBasePos, SceneObject mStandPos);
