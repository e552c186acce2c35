namespace Dragonship.MiniGames;

/// <summary>Where the spirit garden stands.</summary>
public enum Game { None, Ready, Playing, End }
