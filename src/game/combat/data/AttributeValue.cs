namespace Zu.Combat;

/// <summary>An attribute's start value.</summary>
public sealed class AttributeValue
{
    public AttributeType AttributeType;
    public int Value;
}
