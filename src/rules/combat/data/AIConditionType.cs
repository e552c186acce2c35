/*
 * Numbers the condition classes; the number also sorts their labels in Registration, so TargetNull
 * (1) comes before EnemyDist (3).
 */
namespace Zu.Combat;

public enum AIConditionType { None, TargetNull, TargetDist, EnemyDist }
