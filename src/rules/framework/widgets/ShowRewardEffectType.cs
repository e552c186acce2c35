namespace Dragonship.Framework;

/// <summary>How a grant shows itself: icons fly to their counters, or a number rises where the goods came from.</summary>
public enum ShowRewardEffectType { None, Fly, Slip }
