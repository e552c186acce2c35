/*
 * Answers questions about the objects at sea by scanning the shared mBattleObjectList anew on each
 * call, so an answer holds only for the moment it was asked. Counts, unit lists and the nearest
 * search run through Count, Select and GetNearest, which keep only BattleUnitObjectData and take
 * the condition as a delegate. Bullets, turrets, crew and buildings are picked out by BaseType or
 * class instead. AddBattleObjectData appends, so list order is order of arrival, and the direction
 * of a loop decides who wins when several match.
 */
using System.Numerics;

namespace Dragonship.Sea;

// Who is there. Lookups of one unit answer the one that came last, searches for the nearest the one that came first.
public partial class BattleManager
{
    /// <summary>
    /// Whatever is not PLAYER, NONE included, has PLAYER as its opponent, so the hostile lists for
    /// NONE hold the player's side.
    /// </summary>
    public BattleObjectCampType GetEnemyCampType(BattleObjectCampType cType) =>
        cType == BattleObjectCampType.PLAYER ? BattleObjectCampType.ENEMY : BattleObjectCampType.PLAYER;

    public int GetBattleEnemyNum() => Count(BattleObjectCampType.ENEMY, static unit => unit.IsActive);
    public int GetCanAttackBattleEnemyNum() => Count(BattleObjectCampType.ENEMY, static unit => unit.IsEnableAttacked());
    /// <summary>
    /// True also while enemies are in the list but none can be attacked just now, so it does not
    /// prove that they are dead or gone.
    /// </summary>
    public bool IsNotHaveEnemy() => GetCanAttackBattleEnemyNum() == 0;
    /// <summary>
    /// Asks only for IsDead, so an inactive enemy that is not dead still counts; the player's count
    /// below demands IsActive as well.
    /// </summary>
    public int GetNotDeadBattleEnemyNum() => Count(BattleObjectCampType.ENEMY, static unit => !unit.IsDead);
    public int GetNotDeadBattlePlayerNum() => Count(BattleObjectCampType.PLAYER, static unit => unit.IsActive && !unit.IsDead);

    /// <summary>
    /// Takes inactive and dead units too, and NONE matches only units whose own camp is NONE.
    /// </summary>
    public List<BattleUnitObjectData> GetAppointCampUnitList(BattleObjectCampType cType) => Select(unit => unit.CampType == cType);
    public List<BattleUnitObjectData> GetHostileUnitList(BattleObjectCampType cType) => GetAppointCampUnitList(GetEnemyCampType(cType));

    /// <summary>The active units of a side but one; NONE means every side.</summary>
    public List<BattleUnitObjectData> GetAppointCampUnitListWithoutTarget(BattleObjectCampType cType, BattleBaseObjectData? target) =>
        Select(unit => unit.IsActive && unit != target && (cType == BattleObjectCampType.NONE || unit.CampType == cType));

    /// <summary>
    /// Bullets are known by their BaseType, not their class, and inactive ones are included.
    /// </summary>
    public List<BattleBaseObjectData> GetAppointCampBulletList(BattleObjectCampType cType) =>
        mBattleObjectList.FindAll(data => data.BaseType == BattleBaseObjectType.BULLET && data.CampType == cType);

    public List<BattleBaseObjectData> GetHostileBulletList(BattleObjectCampType cType) => GetAppointCampBulletList(GetEnemyCampType(cType));

    /// <summary>
    /// Measures from the point to the unit's Pos. The limit is strict: with a range of 3, a unit
    /// exactly 3 away is left out.
    /// </summary>
    public List<BattleUnitObjectData> GetCanAttackBattleEnemyListInRangeWithoutTarget(
        Vector3 selfPos, float range, List<BattleBaseObjectData> alreadyAttackList, BattleObjectCampType cType) =>
        Select(unit => unit.CampType == cType && !IsUnitInList(unit, alreadyAttackList) && unit.IsEnableAttacked()
            && GameFunction.getDistanceByPoint(selfPos, unit.Pos) < range);

    /// <summary>
    /// Measures between the two body components instead of positions, so the same range can give
    /// another result than the overload above.
    /// </summary>
    public List<BattleUnitObjectData> GetCanAttackBattleEnemyListInRangeWithoutTarget(
        BattleBaseObjectData self, float range, List<BattleBaseObjectData> alreadyAttackList, BattleObjectCampType cType) =>
        Select(unit => unit.CampType == cType && !IsUnitInList(unit, alreadyAttackList) && unit.IsEnableAttacked()
            && GetDisByBodyComponent(self.BattleBodyComponent, unit.BattleBodyComponent) < range);

    public static bool IsUnitInList(BattleBaseObjectData unit, List<BattleBaseObjectData> list) => list.Contains(unit);

    /// <summary>
    /// Goes by mBattleUnitType, whereas GetTurretData goes by class; a unit that meets only one of
    /// the two tests is in only one of the lists.
    /// </summary>
    public List<BattleUnitObjectData> GetAllTurretData() => Select(static unit => unit.mBattleUnitType == BattleUnitType.TURRET);
    public List<BattleTurretObjectData> GetTurretData() => [.. mBattleObjectList.OfType<BattleTurretObjectData>()];
    public List<BattleCrewObjectData> GetCrewData() => [.. mBattleObjectList.OfType<BattleCrewObjectData>()];

    /// <summary>
    /// Does not look at IsActive, so an inactive turret can be returned, which
    /// GetUnitDataBySlotIndex would pass over.
    /// </summary>
    public BattleTurretObjectData? GetTurretDataBySlot(int slot)
    {
        for (var i = mBattleObjectList.Count - 1; i >= 0; i--)
            if (mBattleObjectList[i] is BattleTurretObjectData turret && turret.mSlot == slot) return turret;
        return null;
    }

    public BattleCrewObjectData? GetCrewDataByUid(long uid)
    {
        for (var i = mBattleObjectList.Count - 1; i >= 0; i--)
            if (mBattleObjectList[i] is BattleCrewObjectData crew && crew.mUid == uid) return crew;
        return null;
    }

    public BattleBuildingObjectData? GetBuildingDataByType(ShipBuildType t)
    {
        for (var i = mBattleObjectList.Count - 1; i >= 0; i--)
            if (mBattleObjectList[i] is BattleBuildingObjectData building && building.mShipBuildType == t) return building;
        return null;
    }

    /// <summary>
    /// Through GetPlayerUnit this sees only active units of the player; an inactive one gives null,
    /// as if it were not there.
    /// </summary>
    public BattleUnitObjectData? GetUnitDataBySlotIndex(int id) => GetPlayerUnit(unit => unit.mPosId == id);
    public BattleUnitObjectData? GetUnitDataByUid(long uid) => GetPlayerUnit(unit => unit.mUid == uid);

    /// <summary>The nearest unit of a side that can be hit.</summary>
    public BattleUnitObjectData? GetOneNearestEnemyByPos(Vector3 pos, BattleObjectCampType cType) => GetNearest(pos, cType, static (_, _) => true);

    /// <summary>The nearest one above (UP) or below.</summary>
    public BattleUnitObjectData? GetOneNearestEnemyByPosAndDir(Vector3 pos, BattleObjectCampType cType, BattleObjectDirectionType dir) =>
        GetNearest(pos, cType, dir == BattleObjectDirectionType.UP ? static (unit, from) => unit.Pos.Y > from.Y : static (unit, from) => unit.Pos.Y < from.Y);

    /// <summary>The nearest enemy in the upper (UP) or the lower half of the sea.</summary>
    public BattleUnitObjectData? GetNearestEnemyOnSide(Vector3 pos, BattleObjectDirectionType side) => GetNearest(pos, BattleObjectCampType.ENEMY,
        side == BattleObjectDirectionType.UP ? static (unit, _) => IsAboveShip(unit) : static (unit, _) => !IsAboveShip(unit));

    /// <summary>The ship's middle line parts the sea; who is right on it belongs to the upper half.</summary>
    public static bool IsAboveShip(BattleUnitObjectData unit) => unit.Pos.Y >= 0;

    /// <summary>
    /// With nobody to hit it returns 99999, so a caller comparing with an ordinary weapon range
    /// reads that as out of reach.
    /// </summary>
    public float GetNearestEnemyDis(Vector3 selfPos, BattleObjectCampType cType) =>
        GetOneNearestEnemyByPos(selfPos, cType) is { } unit ? GameFunction.getDistanceByPoint(selfPos, unit.Pos) : 99999;

    // Guns ask this every frame: no list, no closure.
    BattleUnitObjectData? GetNearest(Vector3 pos, BattleObjectCampType cType, Func<BattleUnitObjectData, Vector3, bool> isInSight)
    {
        BattleUnitObjectData? nearest = null;
        // Also the outer limit of the search: a unit this far away or farther is not chosen.
        var least = 999999f;
        for (var i = 0; i < mBattleObjectList.Count; i++)
        {
            if (mBattleObjectList[i] is not BattleUnitObjectData unit || unit.CampType != cType) continue;
            if (!isInSight(unit, pos)) continue;
            var distance = GameFunction.getDistanceByPoint(pos, unit.Pos);
            // A tie keeps the earlier unit: distances 5, 3, 3 give the second. Since least changes
            // only for a unit that can be attacked, a nearer one that cannot be does not hide one
            // behind it.
            if (distance >= least || !unit.IsEnableAttacked()) continue;
            (nearest, least) = (unit, distance);
        }
        return nearest;
    }

    int Count(BattleObjectCampType camp, Func<BattleUnitObjectData, bool> counts)
    {
        var count = 0;
        for (var i = 0; i < mBattleObjectList.Count; i++)
            if (mBattleObjectList[i] is BattleUnitObjectData unit && unit.CampType == camp && counts(unit)) count++;
        return count;
    }

    List<BattleUnitObjectData> Select(Func<BattleUnitObjectData, bool> isWanted)
    {
        // A fresh list for each call, so the caller may add or remove battle objects while walking
        // through it; the units in it are the live ones.
        var found = new List<BattleUnitObjectData>();
        for (var i = 0; i < mBattleObjectList.Count; i++)
            if (mBattleObjectList[i] is BattleUnitObjectData unit && isWanted(unit)) found.Add(unit);
        return found;
    }

    BattleUnitObjectData? GetPlayerUnit(Func<BattleUnitObjectData, bool> isWanted)
    {
        for (var i = mBattleObjectList.Count - 1; i >= 0; i--)
            if (mBattleObjectList[i] is BattleUnitObjectData { IsActive: true, CampType: BattleObjectCampType.PLAYER } unit && isWanted(unit)) return unit;
        return null;
    }
}
