namespace Dragonship.MiniGames;

/// <summary>How the rescue goes. Pause: a boat is casting off.</summary>
public enum GameTate { None, Playing, Finish, Pause, GameOver }
