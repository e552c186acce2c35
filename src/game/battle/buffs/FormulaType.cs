namespace Dragonship.Battle;

/// <summary>How a value grows with each level above the first.</summary>
public enum FormulaType { None, Addition, Multiplication }
