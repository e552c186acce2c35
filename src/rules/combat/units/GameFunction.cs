/*
 * Answers the questions of place and team that a cast raises: how far units are apart, which teams
 * a mask means, and which unit, place or heading a finder stands for. The finder methods build on
 * each other: GetDirectionRotation gets its end points from GetPosition, and both get units from
 * GetUnitWithSkillRelease. The class holds no state, and a missing target leads to a fallback
 * instead of an error.
 */
using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Distances between units, teams seen from either side, and what the finders of a cast mean.</summary>
public static class GameFunction
{
    /// <summary>Masks are written for the own team; for an enemy they point the other way.</summary>
    public static GroupType ConverGroup(GroupType unitGroup, GroupType affected)
    {
        // For an enemy, EnemyTeam | NeutralTeam (4 + 8) becomes SelfTeam | NeutralTeam (1 + 8),
        // and SelfTeam alone becomes EnemyTeam. The neutral bit stays as it is.
        if (unitGroup != GroupType.EnemyTeam) return affected;
        if (affected.HasFlag(GroupType.EnemyTeam)) return affected & ~GroupType.EnemyTeam | GroupType.SelfTeam;
        return affected.HasFlag(GroupType.SelfTeam) ? affected & ~GroupType.SelfTeam | GroupType.EnemyTeam : affected;
    }

    /// <summary>The gap between two units; below 0 where they overlap.</summary>
    public static float UnitDistance(UnitEntity? a, UnitEntity? b) => a == null || b == null
        ? float.MaxValue
        : MathHelper.Vector3DistanceXZ(a.mPosition, b.mPosition) - a.mUnitViewComponent.GetRaduis() - b.mUnitViewComponent.GetRaduis();

    /// <summary>
    /// Measures to the unit's edge: a point 3 away from a unit of radius 1 gives 2, and a point
    /// inside gives 0, where UnitDistance would go negative. A null unit counts as out of reach.
    /// </summary>
    public static float DistancePointToUnitBorder(Vector3 point, UnitEntity? unit) => unit == null
        ? float.MaxValue
        : Math.Max(0, MathHelper.Vector3DistanceXZ(point, unit.mPosition) - unit.mUnitViewComponent.GetRaduis());

    public static Vector3 ConvertLogicToViewPosition(Vector3 place) => place;
    public static Vector3 ConvertViewToLogicPosition(Vector3 place) => place with { Z = 0 };

    public static UnitEntity? GetUnitWithSkillRelease(UnitFinder? finder, UnitEntity attacker, UnitEntity? attacked)
    {
        // A null finder fails this test too, so callers need their own fallback for null.
        if (finder?.mReason != ActionExcutionReason.SkillRelease) return null;
        return finder.mSkillReleaseSelectUnitType == SkillReleaseSelectUnitType.AttackedUnit ? attacked ?? attacker : attacker;
    }

    public static Vector3 GetPosition(PositionFinder finder, UnitEntity attacker, UnitEntity? attacked, Vector3 inputPosition) => finder.mPositionFinderType switch
    {
        PositionFinderType.Custom => finder.mCustomPosition,
        PositionFinderType.UnitPosition => GetUnitWithSkillRelease(finder.mUnitFinder, attacker, attacked)?.mPosition ?? inputPosition,
        _ => inputPosition,
    };

    /// <summary>A heading in degrees; where the finder picks no unit, the attacker's counts.</summary>
    public static float GetDirectionRotation(DirectionFinder finder, UnitEntity attacker, UnitEntity? target, Vector3 point)
    {
        // The switch binds tighter than the plus, so the offset is added to whichever heading is
        // chosen: 90 with an offset of 15 gives 105. TwoDotDirection needs both position finders
        // set. InputDirection keeps the attacker's heading if the point is its own place, since no
        // direction can be drawn from there.
        return finder.mAngelOffset + finder.mDirectionType switch
        {
            DirectionType.TwoDotDirection => MathHelper.GetRotationByDirection(PlaceOf(finder.mPositionFinderEnd!) - PlaceOf(finder.mPositionFinderStart!)),
            DirectionType.UnitDirection => (GetUnitWithSkillRelease(finder.mUnitFinder, attacker, target) ?? attacker).mRotation,
            DirectionType.InputDirection => MathHelper.IsVectorEqual(point, attacker.mPosition)
                ? attacker.mRotation
                : MathHelper.GetRotationByDirection(point - attacker.mPosition),
            _ => 0,
        };

        Vector3 PlaceOf(PositionFinder place) => GetPosition(place, attacker, target, point);
    }
}
