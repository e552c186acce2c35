namespace Dragonship.Framework;

/// <summary>A comparison chosen by data.</summary>
public enum JudgeType { GT = 1, LT, E, GTE, LTE, NE }
