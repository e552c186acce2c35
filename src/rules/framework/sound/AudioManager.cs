namespace Dragonship.Framework;

/// <summary>The game's music and effects, with the player's two switches.</summary>
public sealed class AudioManager : Component
{
    public const string SAVE_KEY_GAME_BGM = nameof(SAVE_KEY_GAME_BGM);
    public const string SAVE_KEY_GAME_SOUND = nameof(SAVE_KEY_GAME_SOUND);
    const string ClickSound = "Sound/defaultButton.mp3";
    const float UsualMusicVolume = 0.5f;

    static AudioManager? instance;
    readonly HashSet<string> played = [];
    bool _BGMEnable = true;

    public static AudioManager Instance => Managers.Get(ref instance);

    public bool mSoundEnable = true;

    /// <summary>Switched off, the music goes on silently.</summary>
    public bool mBgmEnable
    {
        get => _BGMEnable;
        set
        {
            _BGMEnable = value;
            Sounds.MusicVolume = value ? UsualMusicVolume : 0;
        }
    }

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        Init();
    }

    /// <summary>Reads both switches from the save.</summary>
    public bool Init()
    {
        mBgmEnable = ReadSwitch(SAVE_KEY_GAME_BGM);
        mSoundEnable = ReadSwitch(SAVE_KEY_GAME_SOUND);
        return true;
    }

    /// <summary>Plays a piece in place of the one before.</summary>
    public void PlayBgMusic(string? audioPath, float volume = UsualMusicVolume, bool loop = true)
    {
        if (string.IsNullOrEmpty(audioPath)) return;
        Sounds.MusicVolume = _BGMEnable ? volume : 0;
        Sounds.PlayMusic(audioPath, loop: loop);
    }

    public void StopBgMusic() => Sounds.StopMusic();
    public void PauseMusic() => Sounds.IsMusicPaused = true;
    public void ResumePause() => Sounds.IsMusicPaused = false;

    /// <summary>Plays an effect; as a duplicate it may sound over itself.</summary>
    public void PlaySound(string? audioPath, float volume = 1, bool isDuplicate = true)
    {
        if (!mSoundEnable || string.IsNullOrEmpty(audioPath) || !isDuplicate && Sounds.IsPlaying(audioPath)) return;
        played.Add(audioPath);
        Sounds.Play(audioPath, volume);
    }

    public void StopSound(string? audioPath)
    {
        if (audioPath != null && played.Remove(audioPath)) Sounds.Stop(audioPath);
    }

    public void StopAllSound()
    {
        foreach (var path in played) Sounds.Stop(path);
        played.Clear();
    }

    /// <summary>Whether an effect has a player, sounding or idle. Its name is "Sound_" and the checksum of its path.</summary>
    public bool HasDuplicateSound(string soundName) => played.Any(path => $"Sound_{Crc32.GetCrc32(path)}" == soundName);

    public void PlayDefaultClickSound() => PlaySound(ClickSound);

    /// <summary>Writes both switches to the save.</summary>
    public void SetMusicVoice()
    {
        PlayerPrefsEx.SetString(SAVE_KEY_GAME_BGM, _BGMEnable.ToString());
        PlayerPrefsEx.SetString(SAVE_KEY_GAME_SOUND, mSoundEnable.ToString());
    }

    static bool ReadSwitch(string key) => !bool.TryParse(PlayerPrefsEx.GetString(key, bool.TrueString), out var isOn) || isOn;
}
