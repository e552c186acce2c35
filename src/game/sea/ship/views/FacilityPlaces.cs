namespace Dragonship.Sea;

// The places of the facilities, by the names that they have in the drawing of every hull.
public sealed class ShipHelmComponent(Figure hull) : ShipPlace(hull, "helm");
public sealed class ShipCaissonComponent(Figure hull) : ShipPlace(hull, "caisson");
public sealed class ShipFoodComponent(Figure hull) : ShipPlace(hull, "food");
public sealed class ShipFishingComponent(Figure hull) : ShipPlace(hull, "fishing");
public sealed class ShipFishingBoxComponent(Figure hull) : ShipPlace(hull, "fishbox");
public sealed class ShipSalvageBoxComponent(Figure hull) : ShipPlace(hull, "salvagebox");
public sealed class ShipDecomposingComponent(Figure hull) : ShipPlace(hull, "decomposing");
public sealed class ShipWarehouseComponent(Figure hull) : ShipPlace(hull, "warehouse");
public sealed class ShipRepairKitsComponent(Figure hull) : ShipPlace(hull, "repairkits");
public sealed class ShipWarDurmComponent(Figure hull) : ShipPlace(hull, "wardrum");
public sealed class ShipSalvageHoldComponent(Figure hull) : ShipPlace(hull, "salvagehold");

/// <summary>The salvage gun is worked from as many sides as it has hooks.</summary>
public sealed class ShipSalvageGunComponent(Figure hull) : ShipPlace(hull, "salvagegun", "_stand1")
{
    public IReadOnlyList<SceneObject> mSalvageGunStandObjectList { get; } =
        [.. Enumerable.Range(1, BattleBuildingSalvageGunObjectData.HookCount).Select(hook => hull.Anchor($"salvagegun_stand{hook}"))];
}
