/*
 * Builds the views of enemies, floaters, ropes, deck events and effects, and puts most of them
 * into mBattleUnitList through AddBattleUnit. Enemies take their picture from the pool, while
 * named effects go through CreateEffect, which loads a template and yields null if there is none.
 * The methods for floaters, events and ropes then fill in the data object that the view carries,
 * and add the view last, when it is complete. CreateParticleUnit and the CreateEffectUnit that
 * takes an object leave the adding to their caller.
 */
using System.Numerics;

namespace Dragonship.Sea;

// Gives things at sea their pictures.
public partial class BattleScene
{
    // The numbers of the kinds of effect objects.
    const int Floater = 4, Rope = 6, SeaEvent = 7, WeatherKind = 9;

    /// <summary>
    /// Depths of the rope, for a floater below the middle line and for one on or above it.
    /// </summary>
    const float RopeBelow = -10, RopeAbove = -4.5f;

    static string PathOf(string name) => $"Common/Battle/Prefab/{name}.prefab";

    /// <summary>Shows a thing from now on.</summary>
    public BattleBaseObjectUnit AddBattleUnit(BattleBaseObjectUnit unit)
    {
        mBattleUnitList.Add(unit);
        return unit;
    }

    /// <summary>An enemy of no row, to try things on.</summary>
    public void AddEnemyUnit()
    {
        var enemy = mBattleManager.CreateEnemyData();
        enemy.UnitMod = "Enemy";
        AddEnemyUnitByData(enemy, 0);
    }

    /// <summary>Shows an enemy after some seconds. One without a picture leaves again, or its wave would never end.</summary>
    public void AddEnemyUnitByData(BattleBaseObjectData data, float needAppearTime)
    {
        // The data must be a BattleUnitObjectData, or the cast throws. The entry may be a used
        // one, set free earlier under the same path.
        var entry = GetObjectByKeyInPool(PathOf(((BattleUnitObjectData)data).UnitMod), null, true);
        if (entry.Object is not { } picture)
        {
            // Frees the entry, which GetObjectByKeyInPool has marked as in use, so that CleanPool
            // can drop it later. FindFree passes it over because it has no living object.
            DestroyObjectPoolData(entry);
            data.IsActive = false;
            return;
        }
        picture.SetParent(mBattleRootObject, keepWorldPlace: false);
        var view = new BattleBaseObjectUnit();
        view.Init(data, picture, needAppearTime);
        // The view gets the pool entry along with the picture, as the picture belongs to the pool
        // and not to the view alone.
        view.SetObjectPoolData(entry);
        view.UpdatePos(0);
        if (view.BattleUnitConfig is { } config)
        {
            // The boss is known by comparison with mBossData, so that has to be set before his
            // view is made.
            if (data == mBattleManager.mBossData) config.mNeedPaintHp = false; // his bar is at the top of the screen
            data.BattleBodyComponent.InitByConfig(config);
        }
        AddBattleUnit(view);
    }

    /// <summary>A floater. The tutorial's one waits where it is put.</summary>
    public BattleEffectGoldData? CreateGoldUnit(Vector3 startPos, float angele, float scale, string id, bool isGuide)
    {
        // An unknown row or a missing template ends this with null before anything is added, so
        // callers must expect null.
        if (StaticDataInterface.Drift.GetDrift(id) is not { } row || CreateEffect(row.Res, angele, scale, Floater) is not { } view) return null;
        // The cast relies on the kind passed to CreateEffect; kind and data type have to be
        // changed together. The same holds for events and ropes below.
        var floater = (BattleEffectGoldData)view.mBaseObjectData;
        floater.mDriftId = id;
        floater.BattleObjectHierarchyType = BattleObjectHierarchyType.COMMON_UNIT;
        floater.StartPos = startPos;
        if (isGuide) floater.StartAnim(startPos.X, startPos.Y);
        else floater.StartAnim(-1, -1);
        floater.mGoldComponent = view.mObj.GetComponentInChildren<GoldComponent>();
        if (floater.mGoldComponent != null) floater.mGoldComponent.mBattleEffectGoldData = floater;
        // Reads the place after StartAnim. Only floaters above the middle line get an extra depth;
        // at Y 0 or below it stays as it was.
        if (floater.Pos.Y > 0) floater.AdditionalPosZ = isGuide ? BattleEffectGoldData.BehindTheRail : BattleEffectGoldData.BehindTheSails;
        AddBattleUnit(view);
        return floater;
    }

    public BattleParticleObjectUnit CreateParticleUnit(string effectName, float angele, float scale)
    {
        var view = new BattleParticleObjectUnit();
        view.InitByEffectName(effectName, angele, scale);
        return view;
    }

    /// <summary>Trouble on deck, at the place that its row names.</summary>
    public BattleEffectEventData? CreateEventUnit(Vector3 startPos, float angele, float scale, int id)
    {
        var ship = mBattleManager.mBattleShipObjectData;
        // Without a ship there is no deck to place the event on, so nothing is made.
        if (ship == null || StaticDataInterface.Event.GetEvent(id) is not { } row || CreateEffect(row.Mod, angele, scale, SeaEvent) is not { } view) return null;
        var data = (BattleEffectEventData)view.mBaseObjectData;
        data.BattleObjectHierarchyType = BattleObjectHierarchyType.COMMON_UNIT;
        // The place comes from the ship and the row's Pos, as does the stand place set below.
        data.SetPosWithOutZ(ship.GetShipEventPos(row.Pos));
        data.InitEvent(id);
        data.mStandObject = ship.GetShipEventStandPos(row.Pos);
        if (ship.mShipComponent.mShipOffsetObject is { } offset) data.SetOffsetObject(offset);
        AddBattleUnit(view);
        return data;
    }

    /// <summary>The rope that fetches a floater.</summary>
    public BattleEffectLineData? CreateSalvageUnit(Vector3 startPos, BattleEffectGoldData targetData)
    {
        if (CreateEffect("Salvage", 0, 1, Rope) is not { } view) return null;
        var rope = (BattleEffectLineData)view.mBaseObjectData;
        // A floater at Y -1 gives -10, one at Y 0 or 2 gives -4.5.
        rope.AdditionalPosZ = targetData.Pos.Y < 0 ? RopeBelow : RopeAbove;
        rope.mShipSalvageComponent = view.mObj.GetComponentInChildren<ShipSalvageComponent>();
        rope.mTargetFloaterData = targetData;
        rope.BattleObjectHierarchyType = BattleObjectHierarchyType.BOTTOM_LAYER;
        // The rope starts at the ship's own salvage point; startPos serves only when there is no
        // ship or no such point. Start and target are both set before StartAnim.
        rope.StartPos = mBattleManager.mBattleShipObjectData?.mShipComponent.mSalvageStartObject?.Position ?? startPos;
        rope.StartAnim(-1, -1);
        AddBattleUnit(view);
        return rope;
    }

    /// <summary>Shows a one-off effect by the name of its template.</summary>
    public void CreateEffectUnit(string effectName, Vector3 pos, float angele, float scale)
    {
        // A missing template shows nothing and tells the caller nothing.
        if (CreateEffect(effectName, angele, scale, 1) is not { } view) return;
        view.mBaseObjectData.SetPos(pos);
        AddBattleUnit(view);
    }

    /// <summary>A pooled effect, which the caller places and adds.</summary>
    public BattleEffectObjectUnit CreateEffectUnit(SceneObject obj, float angele, float scale)
    {
        // The view comes from Take instead of being newly made, and it is not in mBattleUnitList
        // until the caller adds it.
        var view = BattleEffectObjectUnit.Take();
        view.InitByEffectObj(obj, angele, scale, 1, true, false);
        return view;
    }

    BattleEffectObjectUnit? CreateEffect(string name, float angle, float scale, int kind)
    {
        // Checked before the view is made, so no view exists without a template.
        if (Templates.Load(PathOf(name), this) is not { } template) return null;
        var view = new BattleEffectObjectUnit();
        view.InitByEffectObj(template, angle, scale, kind, false, true);
        return view;
    }
}
