namespace Zu.Combat;

/// <summary>An attribute's start value.</summary>
[ContentRow]
public sealed class AttributeValue
{
    public AttributeType AttributeType;
    public int Value;
}
