namespace Zu.Combat;

/// <summary>Names the kind of configuration that a class of data objects holds.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ConfigTypeAttribute(string typeName) : Attribute
{
    public string TypeName { get; } = typeName;
}
