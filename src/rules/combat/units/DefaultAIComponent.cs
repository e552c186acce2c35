namespace Zu.Combat;

/// <summary>Lets a unit do nothing by itself.</summary>
public sealed class DefaultAIComponent : AIComponent;
