namespace Dragonship.Battle;

/// <summary>The shape by which distances are measured: only point to point and point to rectangle count, all others are 0.</summary>
public enum BattleBodyType { None, Point, Circular, Square, Rectangle, Max = 10000 }
