namespace Zu.Combat;

/// <summary>A change of one attribute.</summary>
public sealed class AttributeModify
{
    public AttributeType NumericType;
    public OperatorType OperatorType;
    public int Value;
}
