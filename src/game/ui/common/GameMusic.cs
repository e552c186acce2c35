namespace Dragonship.UI.Common;

/// <summary>Plays a game's or a screen's own tune for as long as that is open.</summary>
public sealed class GameMusic : Component
{
    string former = "";

    [Content, AssetPath(AssetKind.Sound)] public string Tune { get; set; } = "Sound/MiniGame.mp3";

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
