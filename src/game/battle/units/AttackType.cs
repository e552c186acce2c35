namespace Dragonship.Battle;

/// <summary>The kind of a hit. It is carried along and changes nothing.</summary>
public enum AttackType { NONE, PHYSICS, MAGIC, TRUTH }
