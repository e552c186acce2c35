/*
 * Compares a measured enemy distance with a limit; the caller does the measuring and passes the
 * result in.
 */
using Dragonship.Framework;

namespace Zu.Combat;

[AICondition("敌人距离", (int)AIConditionType.EnemyDist)]
public sealed class AICondition_EnnemyDist : AIConditionBase
{
    public float Dist = 4;
    public JudgeType JudgeType = JudgeType.LTE;

    /// <summary>
    /// The measured value goes in first and the limit second; swapping them would turn a one-sided
    /// comparison round.
    /// </summary>
    public bool IsTrue(float enemyDist) => MathHelper.IsJudgeTrue(enemyDist, Dist, JudgeType);
}
