namespace Zu.Combat;

/// <summary>How an effect is mirrored by its creator's team.</summary>
public enum EffectDirectionType { None, Froward, Backward }
