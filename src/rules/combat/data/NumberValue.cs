namespace Zu.Combat;

/// <summary>A number that is given or worked out when it is needed.</summary>
public sealed class NumberValue
{
    public NumberValueType NumberValueType;
    public float ConstantNumber;
    public BuiltInFormulaType BuiltInFormulaType;

    // A file may set it; the game does not read it.
    public List<float> FormulaParameterList = [];
}
