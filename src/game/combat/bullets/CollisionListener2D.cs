/*
 * Adds nothing to CollisionListener, so a meeting is handled by the base class alone.
 */
namespace Zu.Combat;

public sealed class CollisionListener2D : CollisionListener;
