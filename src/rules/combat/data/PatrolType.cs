namespace Zu.Combat;

/// <summary>How a unit without a target walks about.</summary>
public enum PatrolType { None, Auto, MarkPath }
