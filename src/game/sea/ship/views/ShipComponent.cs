using System.Numerics;

namespace Dragonship.Sea;

/// <summary>
/// Knows the places on a ship. The drawing of the hull names them all, "helm" and "helm_stand" and so on, so that a new ship needs no more
/// than a picture.
/// </summary>
public sealed class ShipComponent : CustomBehaviour
{
    const int FirstGunSlot = 1000, HookCount = 4;
    const float FireDepth = -5.5f, WakeDepth = 0.1f, FireSize = 0.36f, GrownFireSize = 0.5f;
    const string FireTemplate = "Common/Battle/Prefab/fire.prefab";

    static readonly Dictionary<ShipBuildType, string> names = new()
    {
        [ShipBuildType.Deck] = "site1",
        [ShipBuildType.Hull] = "site2",
        [ShipBuildType.Armor] = "site3",
        [ShipBuildType.OowderKeg] = "caisson",
        [ShipBuildType.SalvageGun] = "salvagegun",
        [ShipBuildType.Rudder] = "helm",
        [ShipBuildType.RepairKits] = "repairkits",
        [ShipBuildType.Food] = "food",
        [ShipBuildType.WarDurm] = "wardrum",
        [ShipBuildType.Warehouse] = "warehouse",
        [ShipBuildType.Fishing] = "fishing",
        [ShipBuildType.SalvageHold] = "salvagehold",
        [ShipBuildType.Decomposing] = "decomposing",
        [ShipBuildType.FishingBox] = "fishbox",
        [ShipBuildType.SalvageBox] = "salvagebox",
    };

    static readonly string[][] fireNames = [["fire1_1", "fire1_2"], ["fire2_1", "fire2_2", "fire2_3"]];

    readonly Dictionary<string, ShipPlace> places = [];
    readonly List<SceneObject>[] fires = [[], []];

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
    }

    /// <summary>The place of a facility, or of a gun slot from 1001 on; cabins lie below deck and have the ship's middle.</summary>
    public ShipPlace GetPlace(ShipBuildType type)
    {
        if (type == ShipBuildType.SalvageGun) return Find("salvagegun", HookCount);
        if (names.TryGetValue(type, out var name)) return Find(name);
        return type is >= ShipBuildType.Turret1 and <= ShipBuildType.Turret8 ? GetGunPlace((int)type - FirstGunSlot) : Find("site1");
    }

    public Vector3 GetStandPos(ShipBuildType type) => GetPlace(type).GetStandPos();

    /// <summary>Where a gun stands, counted from 1, and who fills it.</summary>
    public ShipPlace GetGunPlace(int slot) => Find($"gun{slot}");

    /// <summary>The same by the name that the drawing gives it, such as "gun3"; none when it has no such.</summary>
    public ShipPlace? GetShipPosComponentByKey(string key) => key.StartsWith("gun") && mHull.HasAnchor(key + "_stand") ? Find(key) : null;

    /// <summary>The last button on the ship with this number.</summary>
    public ShipBuildComponent? GetShipBuildComponentById(int id) => Object.GetComponentsInChildren<ShipBuildComponent>(true).LastOrDefault(button => button.mId == id);

    /// <summary>Odd slots stand on the upper rail, even ones on the lower.</summary>
    public static BattleObjectDirectionType GetGunSide(int slot) => slot % 2 == 1 ? BattleObjectDirectionType.UP : BattleObjectDirectionType.DOWN;

    public ShipPlace GetEventPlace(int id) => Find($"event{id}");

    /// <summary>0 no fires, 1 some, 2 many and the first ones grown.</summary>
    public void ShowFires(int damage)
    {
        for (var stage = 1; stage <= fires.Length; stage++)
        {
            var burning = fires[stage - 1];
            if (damage >= stage && burning.Count == 0)
                foreach (var name in fireNames[stage - 1])
                    if (Templates.Create(FireTemplate, mHull.Anchor(name)) is { } fire) burning.Add(fire);
            foreach (var fire in burning)
            {
                fire.SetActive(damage >= stage);
                fire.LocalScale = new(damage > stage ? GrownFireSize : FireSize);
                fire.LocalPosition = new(0, 0, FireDepth);
            }
        }
    }

    ShipPlace Find(string name, int stands = 0) => places.TryGetValue(name, out var place) ? place : FindNew(name, stands);

    ShipPlace FindNew(string name, int stands)
    {
        var objects = stands == 0 ? [mHull.Anchor(name + "_stand")] : Enumerable.Range(1, stands).Select(i => mHull.Anchor($"{name}_stand{i}")).ToArray();
        return places[name] = new(mHull.Anchor(name), objects);
    }
}
