namespace Zu.Combat;

/// <summary>An effect that is only looked at.</summary>
public sealed class EffectNormal : EffectBase;
