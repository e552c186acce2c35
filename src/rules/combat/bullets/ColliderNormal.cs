/*
 * A sealed variant of ColliderBase that adds no members of its own.
 */
namespace Zu.Combat;

public sealed class ColliderNormal : ColliderBase;
