namespace Zu.Combat;

/// <summary>Formulas of a number: S1 is the skill's first parameter, B1 the buff's.</summary>
public enum BuiltInFormulaType { S1, S1XAttack, B1XAttack, S1XMaxHp, B1XMaxHp }
