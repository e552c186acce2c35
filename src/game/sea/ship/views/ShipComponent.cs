using System.Numerics;

namespace Dragonship.Sea;

/// <summary>
/// Knows the places on a ship. The drawing of the hull names them all, "helm" and "helm_stand" and so on, so that a new ship needs no more
/// than a picture.
/// </summary>
public sealed class ShipComponent : CustomBehaviour
{
    const int FirstGunSlot = 1000;
    const float WakeDepth = 0.1f;
    const string FireTemplate = "Common/Battle/Prefab/fire.prefab";

    static readonly (string Place, int BrokenState)[] firePlaces = [("fire1_1", 1), ("fire1_2", 1), ("fire2_1", 2), ("fire2_2", 2), ("fire2_3", 2)];

    readonly Dictionary<ShipBuildType, ShipPlace> places = [];
    readonly List<ShipPosComponent> mShipPosComponentList = [];
    readonly List<ShipFireComponent> mShipFireComponentList = [];

    /// <summary>The hull, whose drawing has the places.</summary>
    public Figure mHull = null!;

    /// <summary>The water behind a ship that moves, and what is seen while it rushes.</summary>
    public SceneObject mWakeObject = null!, mJiaSuObject = null!;
    public ShipBuildComponent mFastBuild = null!;
    public List<ShipHeroComponent> mShipHeroComponentList = [];

    /// <summary>What the places of crew and events count from.</summary>
    public SceneObject mShipOffsetObject => mHull.Anchor("origin");

    /// <summary>Where the ropes begin.</summary>
    public SceneObject mSalvageStartObject => mHull.Anchor("salvage_start");

    /// <summary>Puts what belongs to this ship's size in its place.</summary>
    public void Init()
    {
        mWakeObject.SetParent(mHull.Anchor("speed"), keepWorldPlace: false);
        mWakeObject.LocalPosition = new(0, 0, WakeDepth);
        for (var id = 1; mHull.HasAnchor(ShipPosComponent.KeyOf(id)); id++) mShipPosComponentList.Add(new(mHull, id));
    }

    /// <summary>The place of a facility; cabins lie below deck and have the ship's middle.</summary>
    public ShipPlace GetPlace(ShipBuildType type) => places.TryGetValue(type, out var place) ? place : places[type] = type switch
    {
        ShipBuildType.Rudder => new ShipHelmComponent(mHull),
        ShipBuildType.OowderKeg => new ShipCaissonComponent(mHull),
        ShipBuildType.Food => new ShipFoodComponent(mHull),
        ShipBuildType.Fishing => new ShipFishingComponent(mHull),
        ShipBuildType.FishingBox => new ShipFishingBoxComponent(mHull),
        ShipBuildType.SalvageBox => new ShipSalvageBoxComponent(mHull),
        ShipBuildType.Decomposing => new ShipDecomposingComponent(mHull),
        ShipBuildType.Warehouse => new ShipWarehouseComponent(mHull),
        ShipBuildType.RepairKits => new ShipRepairKitsComponent(mHull),
        ShipBuildType.WarDurm => new ShipWarDurmComponent(mHull),
        ShipBuildType.SalvageHold => new ShipSalvageHoldComponent(mHull),
        ShipBuildType.SalvageGun => new ShipSalvageGunComponent(mHull),
        ShipBuildType.Hull => new ShipPlace(mHull, "site2"),
        ShipBuildType.Armor => new ShipPlace(mHull, "site3"),
        _ => new ShipPlace(mHull, "site1"),
    };

    public Vector3 GetStandPos(ShipBuildType type) => GetPlace(type).GetStandPos();

    public ShipCaissonComponent GetShipCaissonComponent() => (ShipCaissonComponent)GetPlace(ShipBuildType.OowderKeg);

    /// <summary>The place of a gun slot, counted from 1; none when the ship has no such.</summary>
    public ShipPosComponent? GetShipPosComponentById(int id) => mShipPosComponentList.Find(place => place.mId == id);

    /// <summary>The same by the name that the drawing gives it, such as "gun3".</summary>
    public ShipPosComponent? GetShipPosComponentByKey(string key) => mShipPosComponentList.Find(place => place.mKey == key);

    /// <summary>The site of a facility, or of a gun slot with 1000 + its number: where the thing itself will stand.</summary>
    public ShipBuildingEventComponent GetShipBuildingEventComponentByKey(int key)
    {
        if (GetShipPosComponentById(key - FirstGunSlot) is { } gun) return new(gun.mPosObject, gun.mWaitPosObject);
        var place = GetPlace((ShipBuildType)key);
        return new(place.Object, place.Stand);
    }

    /// <summary>The last button on the ship with this number.</summary>
    public ShipBuildComponent? GetShipBuildComponentById(int id) => Object.GetComponentsInChildren<ShipBuildComponent>(true).LastOrDefault(button => button.mId == id);

    public ShipPlace GetEventPlace(int id) => new(mHull, $"event{id}");

    /// <summary>0 no fires, 1 some, 2 many and the first ones grown.</summary>
    public void ShowFires(int damage)
    {
        if (damage > 0 && mShipFireComponentList.Count == 0) LayFires();
        foreach (var fire in mShipFireComponentList) fire.Show(damage);
    }

    void LayFires()
    {
        foreach (var (place, state) in firePlaces)
        {
            if (Templates.Create(FireTemplate, mHull.Anchor(place))?.AddComponent<ShipFireComponent>() is not { } fire) continue;
            fire.mBrokenState = state;
            mShipFireComponentList.Add(fire);
        }
    }
}
