namespace Dragonship.Engine;

/// <summary>Marks a field for an object or a component that the program fills before it is used, so that no template has to.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SetByCodeAttribute : Attribute;
