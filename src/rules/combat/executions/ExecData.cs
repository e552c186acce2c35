/*
 * Turns the finders and number settings of one piece of work into actual units, places, headings
 * and amounts. GetUnit picks by the finder's reason from the unit fields, which may be null.
 * GetPosition and GetDirection build on it and call each other, as a place can be shifted along a
 * heading and a heading can run between two places.
 */
using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Who takes part in a piece of work and where it was aimed; finders read it.</summary>
public sealed class ExecData
{
    /// <summary>
    /// Compared with a squared length, so it stands for a distance of 0.00001.
    /// </summary>
    const float Nothing = 1e-10f;

    public UnitEntity? mBehaviorExcutorUnit, mBehaviorInputUnit;
    public UnitEntity? mSkillReleaseUnit, mSkillAttackedUnit;
    public UnitEntity? mBuffBindUnit, mBuffTriggerUnit;
    public SkillAbilityEntity? mSkillAbilityEntity;
    public BuffAbilityEntity? mBuffAbilityEntity;
    public Vector3 mInputPoint;

    public UnitEntity? this[BehaviorSelectUnitType who] => who == BehaviorSelectUnitType.ExcutorUnit ? mBehaviorExcutorUnit : mBehaviorInputUnit;
    public UnitEntity? this[SkillReleaseSelectUnitType who] => who == SkillReleaseSelectUnitType.AttackedUnit ? mSkillAttackedUnit : mSkillReleaseUnit;
    public UnitEntity? this[BuffSelectUnitType who] => who == BuffSelectUnitType.BindUnit ? mBuffBindUnit : mBuffTriggerUnit;

    /// <summary>
    /// The specified unit wins over the reason; no finder, or a reason without an arm, gives null.
    /// </summary>
    public UnitEntity? GetUnit(UnitFinder? finder) => finder?.mSpecifyUnit ?? finder?.mReason switch
    {
        ActionExcutionReason.Behavior => this[finder.mBehaviorSelectUnitType],
        ActionExcutionReason.SkillRelease => this[finder.mSkillReleaseSelectUnitType],
        ActionExcutionReason.Buff => this[finder.mBuffSelectUnitType],
        _ => null,
    };

    public float GetNumber(NumberValue value, UnitEntity? attackUnit, UnitEntity? attckedUnit)
    {
        if (value.NumberValueType == NumberValueType.ConstantNumber) return value.ConstantNumber;
        // The formula needs an attacker and a buff with at least one parameter, else the number is
        // 0.
        if (value.BuiltInFormulaType != BuiltInFormulaType.B1XMaxHp || attackUnit == null) return 0;
        if (mBuffAbilityEntity is not { mBuffData.ParameterList: [var first, ..] } buff) return 0;
        // Level 1 takes Value alone. With Value 0.1, Grow 0.05, level 3 and MaxHP 200 it is (0.1 +
        // 0.1) * 200 = 40.
        return (first.Value + first.Grow * (buff.mLevel - 1)) * attackUnit.mAttributeComponent[AttributeType.MaxHP];
    }

    /// <summary>A place; where the finder's unit is missing, the executor stands in.</summary>
    public Vector3 GetPosition(UnitEntity excutor, PositionFinder finder)
    {
        var place = finder.mPositionFinderType switch
        {
            PositionFinderType.UnitPosition => (GetUnit(finder.mUnitFinder) ?? excutor).mPosition,
            PositionFinderType.Input => mInputPoint,
            _ => finder.mCustomPosition,
        };
        // An offset counts only when it is enabled and has a direction.
        if (finder.mOffsetPositionFinder is not { Enable: true, mOffsetDirectionFinder: { } direction } offset) return place;
        return place + MathHelper.GetDirectionByRotation(GetDirection(excutor, direction)) * offset.mOffsetLength;
    }

    /// <summary>A heading in degrees; where the finder's unit is missing, the executor stands in.</summary>
    public float GetDirection(UnitEntity excutor, DirectionFinder finder)
    {
        var way = mInputPoint - excutor.mPosition;
        // The angle offset is added to whichever heading the switch gives: a unit at 90 with
        // offset 30 gives 120, and a type without an arm gives the offset alone. TwoDotDirection
        // needs both of its position finders. An input point on the executor itself has no
        // direction, so the executor's own heading is kept.
        return finder.mAngelOffset + finder.mDirectionType switch
        {
            DirectionType.TwoDotDirection =>
                MathHelper.GetRotationByDirection(GetPosition(excutor, finder.mPositionFinderEnd!) - GetPosition(excutor, finder.mPositionFinderStart!)),
            DirectionType.UnitDirection => (GetUnit(finder.mUnitFinder) ?? excutor).mRotation,
            DirectionType.InputDirection => way.LengthSquared() < Nothing ? excutor.mRotation : MathHelper.GetRotationByDirection(way),
            _ => 0,
        };
    }
}
