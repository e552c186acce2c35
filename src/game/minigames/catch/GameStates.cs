namespace Dragonship.MiniGames;

/// <summary>Where the animal catch, or one of its animals, stands.</summary>
public enum GameStates
{
    GameOver = 0,
    End = 1,
    Start = 2,
    Die = 3,
    Pause = 4,
}
