namespace Dragonship.Engine;

/// <summary>
/// Music and effects by path ("Sound/Coin"). Silent where there is no device, and in headless runs; a missing file is reported all the same.
/// </summary>
public static class Sounds
{
    static Sounds() => World.OnReset(() =>
    {
        (Music, MusicVolume, EffectVolume, IsMusicPaused) = ("", 1, 1, false);
        Device?.StopAll();
    });

    /// <summary>0 to 1 each.</summary>
    public static float MusicVolume { get; set; } = 1;
    public static float EffectVolume { get; set; } = 1;

    /// <summary>The path of the music that plays or fades in, "" for none.</summary>
    public static string Music { get; private set; } = "";

    public static bool IsMusicLooped { get; private set; } = true;

    /// <summary>Holds the music where it is; another piece ends the pause.</summary>
    public static bool IsMusicPaused { get; set; }

    /// <summary>What sounds; null without a window.</summary>
    internal static SoundDevice? Device { get; private set; }

    /// <summary>Plays an effect once; effects may overlap.</summary>
    public static void Play(string path, float volume = 1)
    {
        LookFor(path);
        Device?.Play(path, volume * EffectVolume);
    }

    public static bool IsPlaying(string path) => Device?.Players.IsPlaying(path) ?? false;

    /// <summary>Breaks an effect off wherever it sounds.</summary>
    public static void Stop(string path) => Device?.Players.Stop(path);

    /// <summary>Plays an effect until <see cref="StopLoop"/>.</summary>
    public static void PlayLoop(string path, float volume = 1)
    {
        LookFor(path);
        Device?.PlayLoop(path, volume);
    }

    public static void StopLoop(string path) => Device?.StopLoop(path);

    /// <summary>Changes the music; a looped piece that is asked for again just goes on.</summary>
    public static void PlayMusic(string path, float fadeSeconds = 0.5f, bool loop = true)
    {
        if (Music == path && loop && IsMusicLooped && !IsMusicPaused) return;
        (Music, IsMusicLooped, IsMusicPaused) = (path, loop, false);
        LookFor(path);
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

    static void LookFor(string path)
    {
        if (path != "") Assets.FindSound(path, nameof(Sounds));
    }
}
