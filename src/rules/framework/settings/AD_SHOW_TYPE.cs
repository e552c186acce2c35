namespace Dragonship.Framework;

/// <summary>How rewarded videos are shown: skipped, simulated, or by the provider of the platform.</summary>
public enum AD_SHOW_TYPE { Pass, Simulation, Real }
