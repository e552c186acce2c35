namespace Dragonship.Battle;

/// <summary>When a bullet sends out others. Delay never does.</summary>
public enum TriggerBulletsType { None, Immediately, Delay, Interval, Hit }
