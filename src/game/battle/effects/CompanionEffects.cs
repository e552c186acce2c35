namespace Dragonship.Battle;

// The spirit and the turret that a skill may one day bring along. Until then they are effects like any other.

public sealed class BattleEffectSpiritData : BattleEffectObjectData;
public sealed class BattleEffectTurretData : BattleEffectObjectData;
public sealed class BattleEffectSpiritUnit : BattleEffectObjectUnit;
public sealed class BattleEffectTurretUnit : BattleEffectObjectUnit;
