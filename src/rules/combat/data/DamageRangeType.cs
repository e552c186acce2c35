/*
 * Single is the default; DamageRangeConfig shows a range for the other two and a direction for
 * Sector alone.
 */
namespace Zu.Combat;

public enum DamageRangeType { Single, Circle, Sector }
