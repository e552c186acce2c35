/*
 * Tests whether a target is missing or present, whichever IsNull asks for.
 */
namespace Zu.Combat;

[AICondition("目标是否为空", (int)AIConditionType.TargetNull)]
public sealed class AICondition_TargetNull : AIConditionBase
{
    public bool IsNull = true;

    /// <summary>
    /// Reads as (targetUnit == null) == IsNull: with IsNull false, a null target gives true ==
    /// false, so the condition fails.
    /// </summary>
    public bool IsTrue(UnitEntity? targetUnit) => targetUnit == null == IsNull;
}
