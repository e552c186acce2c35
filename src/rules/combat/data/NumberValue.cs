namespace Zu.Combat;

/// <summary>A number that is given or worked out when it is needed.</summary>
public sealed class NumberValue
{
    public NumberValueType NumberValueType;
    public float ConstantNumber;
    public BuiltInFormulaType BuiltInFormulaType;
    public List<float> FormulaParameterList = [];
}
