namespace Dragonship.Battle;

/// <summary>How a bullet hurts: on touch (both first ones), once after a while, or again and again.</summary>
public enum BulletDamageType { None, CollisionAndDestroy, Delay, Interval }
