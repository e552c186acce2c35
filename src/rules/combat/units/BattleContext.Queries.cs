/*
 * Answers who stands near a place or inside an attack's area by going through the two team lists.
 * Searches for a unit pick the list by that unit's group and hand it to FindNearTarget.
 * GetTargetUnits first settles which teams are affected, then takes the units in the ring from
 * GetUnitsByCircleRange and, for a sector, drops those outside its angle. Results are worked out
 * afresh at each call and hold only until units move or leave.
 */
using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

// Who stands where.
public sealed partial class BattleContext
{
    /// <summary>
    /// Whatever is not SelfTeam is treated as the enemy side: its friends are mEnemyTeamList and
    /// its enemies mSelfTeamList.
    /// </summary>
    List<UnitEntity> Friends(GroupType group) => group == GroupType.SelfTeam ? mSelfTeamList : mEnemyTeamList;
    List<UnitEntity> Enemies(GroupType group) => group == GroupType.SelfTeam ? mEnemyTeamList : mSelfTeamList;

    /// <summary>
    /// Takes the first in list order, not the nearest; null when that list is empty.
    /// </summary>
    public static UnitEntity? FindFirstEnemyUnit(GroupType ownGroup) => Instance.Enemies(ownGroup).FirstOrDefault();

    /// <summary>The nearest unit that can be hurt, measured to its border.</summary>
    public static UnitEntity? FindNearTarget(List<UnitEntity> units, Vector3 center, Range range)
    {
        UnitEntity? nearest = null;
        var least = float.MaxValue;
        foreach (var unit in units)
        {
            if (unit.mIsImmuneDamage) continue;
            var distance = GameFunction.DistancePointToUnitBorder(center, unit);
            // The comparison is strict, so of two units equally near the one earlier in the list
            // stays.
            if (distance < least && range.ContainValue(distance)) (nearest, least) = (unit, distance);
        }
        return nearest;
    }

    public UnitEntity? FindNearEnemy(UnitEntity unit, Range range) =>
        range.End <= 0 ? null : FindNearTarget(Enemies(unit.mGroupType), unit.mPosition, range);

    /// <summary>The unit itself counts, too.</summary>
    public UnitEntity? FindNearFriend(UnitEntity unit, Range range) =>
        range.End <= 0 ? unit : FindNearTarget(Friends(unit.mGroupType), unit.mPosition, range);

    /// <summary>The nearest unit of a team as <paramref name="unit"/> sees it.</summary>
    public UnitEntity? FindNearUnit(UnitEntity unit, GroupType relativeGroup, Range range) => relativeGroup switch
    {
        GroupType.EnemyTeam => FindNearEnemy(unit, range),
        GroupType.SelfTeam => FindNearFriend(unit, range),
        _ => FindNearTarget([.. mSelfTeamList, .. mEnemyTeamList], unit.mPosition, range),
    };

    /// <summary>
    /// The list is new, so GetTargetUnits can remove units from it without touching the teams.
    /// </summary>
    public List<UnitEntity> GetUnitsByCircleRange(Vector3 center, float minRange, float maxRange, GroupType targets)
    {
        var range = new Range { Start = minRange, End = maxRange };
        var found = new List<UnitEntity>();
        if (targets.HasFlag(GroupType.SelfTeam)) found.AddRange(mSelfTeamList.Where(IsHit));
        if (targets.HasFlag(GroupType.EnemyTeam)) found.AddRange(mEnemyTeamList.Where(IsHit));
        return found;

        bool IsHit(UnitEntity unit) => !unit.mIsImmuneDamage && range.ContainValue(GameFunction.DistancePointToUnitBorder(center, unit));
    }

    /// <summary>Whom an attack hits that is aimed at a unit or lies around a place.</summary>
    public List<UnitEntity> GetTargetUnits(DamageRangeConfig area, UnitEntity? target, Vector3 center, float rotation, GroupType affected, GroupType attacker)
    {
        // From here on the group is matched against the units' own groups, so it must first be
        // converted from the attacker's view.
        affected = GameFunction.ConverGroup(attacker, affected);
        // A single target is checked by group alone; range and mIsImmuneDamage play no part.
        if (area.mDamageRangeType == DamageRangeType.Single) return target != null && (affected & target.mGroupType) != 0 ? [target] : [];

        if (area.mDamageRangeType is not (DamageRangeType.Circle or DamageRangeType.Sector)) return [];
        var found = GetUnitsByCircleRange(center, area.mMinRange, area.mMaxRange, affected);

        // The two edges of a full turn may round apart, which would leave a hair of it.
        if (area is { mDamageRangeType: DamageRangeType.Sector, mAngel: not 360 }) found.RemoveAll(unit => !IsInSector(unit));
        return found;

        bool IsInSector(UnitEntity unit)
        {
            var start = MathHelper.FixAngle(rotation - area.mAngel / 2);
            var end = MathHelper.FixAngle(rotation + area.mAngel / 2);
            var heading = MathHelper.GetRotationByDirection(unit.mPosition - center);
            // With edges 30 and 90 a heading must lie between them. With edges 325 and 55 the
            // sector crosses the turn's seam, so 340 and 20 pass while 180 fails.
            return start < end ? start <= heading && heading <= end : start <= heading || heading <= end;
        }
    }
}
