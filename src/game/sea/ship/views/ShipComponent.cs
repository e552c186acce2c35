namespace Dragonship.Sea;

/// <summary>
/// Knows the places on a ship. The template says what each is for and the drawing of the hull where it lies, "helm" and "helm_stand" and
/// so on, so that a new ship needs no more than a picture.
/// </summary>
public sealed class ShipComponent : CustomBehaviour
{
    /// <summary>The hull, and the objects that go to the places of their names in its drawing.</summary>
    public Figure mHull = null!;
    public List<SceneObject> mPlaces = [];

    /// <summary>The buttons on the ship; the first is the one that shows.</summary>
    public List<ShipBuildComponent> mShipBuildComponentList = [];
    public List<ShipPosComponent> mShipPosComponentList = [];
    public List<ShipCaissonComponent> mShipCaissonComponentList = [];
    public List<ShipSalvageGunComponent> mShipSalvageGunComponentList = [];
    public List<ShipHelmComponent> mShipHelmComponentList = [];
    public List<ShipWarehouseComponent> mShipWarehouseComponentList = [];
    public List<ShipRepairKitsComponent> mShipRepairKitsComponentList = [];
    public List<ShipFoodComponent> mShipFoodComponentList = [];
    public List<ShipSalvageHoldComponent> mShipSalvageHoldComponentList = [];
    public List<ShipWarDurmComponent> mShipWarDurmComponentList = [];
    public List<ShipFishingComponent> mShipFishingComponentList = [];
    public List<ShipFishingBoxComponent> mShipFishingBoxComponentList = [];
    public List<ShipSalvageBoxComponent> mShipSalvageBoxComponentList = [];
    public List<ShipDecomposingComponent> mShipDecomposingComponentList = [];
    public List<ShipBuildingEventComponent> mShipBuildingEventComponentList = [];
    public List<ShipFireComponent> mShipFireComponentList = [];

    /// <summary>Where trouble on deck appears, and where he stands who sees to it.</summary>
    public List<SceneObject> mShipEventPosList = [], mShipEventStandPosList = [];

    /// <summary>What the places of crew and events count from.</summary>
    public SceneObject mShipOffsetObject = null!;

    /// <summary>Where the ropes begin.</summary>
    public SceneObject mSalvageStartObject = null!;

    /// <summary>The water behind a ship that moves, and what is seen while it rushes.</summary>
    public SceneObject mWakeObject = null!, mJiaSuObject = null!;

    public void Init()
    {
        foreach (var place in mPlaces) mHull.Pin(place);
    }

    public ShipCaissonComponent? GetShipCaissonComponent() => mShipCaissonComponentList.FirstOrDefault();

    /// <summary>The place of a gun slot, counted from 1; none when the ship has no such.</summary>
    public ShipPosComponent? GetShipPosComponentById(int id) => mShipPosComponentList.FindLast(place => place.mId == id);
    public ShipPosComponent? GetShipPosComponentByKey(string key) => mShipPosComponentList.FindLast(place => place.mKey == key);

    /// <summary>The site of a facility, or of a gun slot with 1000 + its number.</summary>
    public ShipBuildingEventComponent? GetShipBuildingEventComponentByKey(int key) => mShipBuildingEventComponentList.FindLast(site => site.mId == key);
    public ShipBuildComponent? GetShipBuildComponentById(int id) => mShipBuildComponentList.FindLast(button => button.mId == id);

    /// <summary>0 no fires, 1 some, 2 many and the first ones grown.</summary>
    public void ShowFires(int damage)
    {
        foreach (var fire in mShipFireComponentList) fire.Show(damage);
    }
}
