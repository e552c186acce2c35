namespace Dragonship.MiniGames;

/// <summary>What the hook does: it swings, runs out, has hit something, comes back.</summary>
public enum HangerStatus { None, Shoot, Hit, Back }
