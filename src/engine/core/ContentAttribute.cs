namespace Dragonship.Engine;

/// <summary>Marks a property that belongs to a component's content: templates may set it and copies take it over.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class ContentAttribute(string? name = null) : Attribute
{
    /// <summary>What templates call the property if not by its own name.</summary>
    public string? Name { get; } = name;
}
