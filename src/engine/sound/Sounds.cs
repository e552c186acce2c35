namespace Dragonship.Engine;

/// <summary>Music and effects by path ("Sound/Coin"). Silent where there is no device, and in headless runs.</summary>
public static class Sounds
{
    static Sounds() => World.OnReset(() =>
    {
        (Music, MusicVolume, EffectVolume) = ("", 1, 1);
        Device?.StopAll();
    });

    /// <summary>0 to 1 each.</summary>
    public static float MusicVolume { get; set; } = 1;
    public static float EffectVolume { get; set; } = 1;

    /// <summary>The path of the music that plays or fades in, "" for none.</summary>
    public static string Music { get; private set; } = "";

    /// <summary>What sounds; null without a window.</summary>
    internal static SoundDevice? Device { get; private set; }

    /// <summary>Plays an effect once; effects may overlap.</summary>
    public static void Play(string path, float volume = 1) => Device?.Play(path, volume * EffectVolume);

    /// <summary>Plays an effect until <see cref="StopLoop"/>.</summary>
    public static void PlayLoop(string path, float volume = 1) => Device?.PlayLoop(path, volume);
    public static void StopLoop(string path) => Device?.StopLoop(path);

    /// <summary>Changes the looped music; the same path again changes nothing.</summary>
    public static void PlayMusic(string path, float fadeSeconds = 0.5f)
    {
        if (Music == path) return;
        Music = path;
        Device?.ChangeMusic(path, fadeSeconds);
    }

    public static void StopMusic(float fadeSeconds = 0.5f) => PlayMusic("", fadeSeconds);

    /// <summary>Gives the sounds a device, which takes up the music that should play by now, or takes it away.</summary>
    internal static void Use(SoundDevice? device)
    {
        Device?.StopAll();
        Device = device;
        if (Music != "") Device?.ChangeMusic(Music, 0);
    }
}
