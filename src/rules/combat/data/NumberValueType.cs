/*
 * ConstantNumber is the default, so a new NumberValue stands for the constant 0.
 */
namespace Zu.Combat;

public enum NumberValueType { ConstantNumber, BuiltInFormula }
