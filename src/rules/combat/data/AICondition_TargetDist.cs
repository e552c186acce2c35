/*
 * Compares the distance to the target with a limit, both handed to MathHelper together with the
 * chosen JudgeType.
 */
using Dragonship.Framework;

namespace Zu.Combat;

[AICondition("目标距离", (int)AIConditionType.TargetDist)]
public sealed class AICondition_TargetDist : AIConditionBase
{
    public float Dist = 4;
    public JudgeType JudgeType = JudgeType.LTE;

    public bool IsTrue(float targetDist) => MathHelper.IsJudgeTrue(targetDist, Dist, JudgeType);
}
