namespace Dragonship.MiniGames;

/// <summary>Plays a game's own tune for as long as the game is open.</summary>
public sealed class GameMusic : Component
{
    const string Tune = "Sound/MiniGame.mp3";

    string former = "";

    protected override void OnEnable()
    {
        former = Sounds.Music;
        Sounds.PlayMusic(Tune);
    }

    protected override void OnDisable()
    {
        if (Sounds.Music == Tune) Sounds.PlayMusic(former);
    }
}
