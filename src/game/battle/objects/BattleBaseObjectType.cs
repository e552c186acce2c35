namespace Dragonship.Battle;

public enum BattleBaseObjectType { UNIT = 1, BULLET, EFFECT, ORNAMENT, PARTICLE }
