namespace Zu.Combat;

/// <summary>Moments of an animation.</summary>
public enum AnimationPointType { Start, KeyPoint, End }
