namespace Dragonship.Sea;

/// <summary>Whether the ship follows its route or stands.</summary>
public enum SailState { COMMON = 1, STOP }
