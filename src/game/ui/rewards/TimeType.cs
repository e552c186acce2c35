namespace Dragonship.UI.Rewards;

/// <summary>Which activity a <see cref="TimeItem"/> counts down.</summary>
public enum TimeType { None, OnlineReward, GoFish }
