namespace Dragonship.Engine;

/// <summary>Music and effects by path ("Sound/Coin"). Silent where there is no device, and in headless runs.</summary>
public static partial class Sounds
{
    /// <summary>0 to 1 each.</summary>
    public static float MusicVolume { get; set; } = 1;
    public static float EffectVolume { get; set; } = 1;

    /// <summary>The path of the music that plays or fades in, "" for none.</summary>
    public static string Music { get; private set; } = "";

    /// <summary>Plays an effect once; effects may overlap.</summary>
    public static void Play(string path, float volume = 1) { }

    /// <summary>Plays an effect until <see cref="StopLoop"/>.</summary>
    public static void PlayLoop(string path, float volume = 1) { }
    public static void StopLoop(string path) { }

    /// <summary>Changes the looped music; the same path again changes nothing.</summary>
    public static void PlayMusic(string path, float fadeSeconds = 0.5f) => Music = path;
    public static void StopMusic(float fadeSeconds = 0.5f) => Music = "";
}
