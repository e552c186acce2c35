namespace Dragonship.Engine;

/// <summary>Marks a small class that a template writes as one word for each public field, in their order: <c>Attack 1 0.5</c>, <c>Body #Chest</c>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ContentRowAttribute : Attribute;
