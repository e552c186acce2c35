/*
 * Turns file paths into sound: effects go through Players, while loops and music hold their own
 * instances here. Effects and loops share the samples that Find caches, whereas each piece of
 * music loads its own in a background task and gives them back once it has faded out. Update has
 * to run each frame, since it moves the fades, applies the volumes, pauses the music and looks for
 * a lost device. Once isSilent is set, Find returns null and ChangeMusic starts nothing new.
 */
using Microsoft.Xna.Framework.Audio;

namespace Dragonship.Engine;

/// <summary>Plays sound files. Without sound hardware it says so once and stays silent.</summary>
sealed class SoundDevice
{
    const float SecondsBetweenChecks = 1;
    const double LeastDistance = 0.03; // seconds: the same effect twice at once is only louder

    /// <summary>A piece of music that plays, comes or goes.</summary>
    sealed class Voice(string path, float fadePerSecond)
    {
        public string Path { get; } = path;
        public SoundEffect? Effect { get; set; }
        public SoundEffectInstance? Instance { get; set; }
        public float Strength { get; set; }

        /// <summary>Negative while the music goes.</summary>
        public float FadePerSecond { get; set; } = fadePerSecond;

        /// <summary>
        /// Does nothing if the file could not be loaded. It starts at volume 0, and Update then
        /// sets the volume from Strength.
        /// </summary>
        public void Begin()
        {
            if ((Instance = Effect?.CreateInstance()) == null) return;
            Instance.IsLooped = Sounds.IsMusicLooped;
            Instance.Volume = 0;
            Instance.Play();
        }

        /// <summary>Gives the samples back too: a piece of music has fifteen megabytes of them.</summary>
        public void End()
        {
            Instance?.Dispose();
            Effect?.Dispose();
        }
    }

    readonly Dictionary<string, SoundEffect?> effects = [];
    readonly Dictionary<string, double> playedAt = [];
    readonly Dictionary<string, (SoundEffectInstance Instance, float Volume)> loops = [];
    readonly List<Voice> music = [];
    /// <summary>
    /// isOpen turns true with the first sound that loads; until then Update does not ask
    /// SoundServer about the connection.
    /// </summary>
    bool isSilent = !MayHaveHardware(), isOpen;
    float sinceCheck;

    public EffectPlayers Players { get; } = new();

    public void Play(string path, float volume)
    {
        // A dropped call leaves the stored time alone: after a play at 10.00, one at 10.02 is
        // dropped and one at 10.04 sounds. Abs lets an effect play again when the world's time has
        // jumped back.
        if (volume <= 0 || playedAt.TryGetValue(path, out var last) && Math.Abs(World.Time - last) < LeastDistance) return;
        playedAt[path] = World.Time;
        if (Find(path) is { } effect) Players.Play(path, effect, Math.Min(volume, 1));
    }

    public void PlayLoop(string path, float volume)
    {
        if (loops.ContainsKey(path) || Find(path) is not { } effect) return;
        var instance = effect.CreateInstance();
        instance.IsLooped = true;
        instance.Volume = Math.Clamp(volume * Sounds.EffectVolume, 0, 1);
        instance.Play();
        // Keeps the volume as it was asked for, so that Update can multiply it by the current
        // EffectVolume each frame.
        loops[path] = (instance, volume);
    }

    public void StopLoop(string path)
    {
        if (loops.Remove(path, out var loop)) loop.Instance.Dispose();
    }

    /// <summary>Fades what plays out and the new music in, after it was read beside the game.</summary>
    public void ChangeMusic(string path, float fadeSeconds)
    {
        // A fade of 2 seconds gives 0.5 per second. The lower bound avoids a division by zero: a
        // fade of 0 gives 100 per second, which is done within a frame of 0.01 seconds or more.
        var speed = 1 / Math.Max(fadeSeconds, 0.01f);
        foreach (var voice in music) voice.FadePerSecond = -speed;
        // An empty path only fades out what plays.
        if (path == "" || isSilent || Assets.FindSound(path, "Sounds") is not { } file) return;
        var next = new Voice(path, speed);
        music.Add(next);
        Task.Run(() =>
        {
            var effect = Load(file);
            World.Post(() =>
            {
                next.Effect = effect;
                // The voice may have left the list while its file was read, through a later change
                // or StopAll; then its samples are given back unplayed.
                if (music.Contains(next)) next.Begin();
                else next.End();
            });
        });
    }

    /// <summary>Called once a frame. While the game waits for its player, so does the music.</summary>
    public void Update(float time, bool isWaiting)
    {
        // Runs backwards, so that RemoveAt does not shift voices still to be visited.
        for (var i = music.Count - 1; i >= 0; i--)
        {
            var voice = music[i];
            voice.Strength = Math.Clamp(voice.Strength + voice.FadePerSecond * time, 0, 1);
            // A new voice also begins at strength 0, so only a falling one may be removed.
            if (voice.FadePerSecond < 0 && voice.Strength == 0)
            {
                voice.End();
                music.RemoveAt(i);
            }
            else if (voice.Instance is { } instance) instance.Volume = Math.Clamp(voice.Strength * Sounds.MusicVolume, 0, 1);
        }
        var isPaused = Sounds.IsMusicPaused || isWaiting;
        foreach (var voice in music)
        {
            // Music on its way out is not resumed: it stays paused while its strength runs down to
            // its removal.
            if (isPaused && voice.Instance?.State == SoundState.Playing) voice.Instance.Pause();
            else if (!isPaused && voice is { Instance.State: SoundState.Paused, FadePerSecond: > 0 }) voice.Instance.Resume();
        }
        foreach (var (instance, volume) in loops.Values) instance.Volume = Math.Clamp(volume * Sounds.EffectVolume, 0, 1);
        sinceCheck += time;
        if (!isOpen || sinceCheck < SecondsBetweenChecks) return;
        sinceCheck = 0;
        if (SoundServer.Return()) PlayOn();
    }

    /// <summary>
    /// The cached effects stay loaded for the next use.
    /// </summary>
    public void StopAll()
    {
        foreach (var voice in music) voice.End();
        foreach (var (instance, _) in loops.Values) instance.Dispose();
        music.Clear();
        loops.Clear();
        playedAt.Clear();
        Players.StopAll();
    }

    void PlayOn()
    {
        // Only looped instances start again, because a stopped one without a loop may simply have
        // reached its end.
        foreach (var instance in music.Select(static voice => voice.Instance).Concat(loops.Values.Select(static loop => loop.Instance)))
            if (instance is { IsLooped: true, State: SoundState.Stopped }) instance.Play();
    }

    /// <summary>Asks the system first, because its sound library fills the terminal with complaints where there is nothing to play on.</summary>
    static bool MayHaveHardware() =>
        !OperatingSystem.IsLinux() || Directory.Exists("/dev/snd")
        || new[] { "PULSE_SERVER", "PIPEWIRE_REMOTE", "ALSOFT_DRIVERS" }.Any(name => Environment.GetEnvironmentVariable(name) is { Length: > 0 })
        || Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is { } folder && (File.Exists($"{folder}/pulse/native") || File.Exists($"{folder}/pipewire-0"));

    SoundEffect? Find(string path)
    {
        if (isSilent) return null;
        // A null is cached too, so a missing or unreadable file is looked up and logged only once.
        if (!effects.TryGetValue(path, out var effect)) effects[path] = effect = Assets.FindSound(path, "Sounds") is { } file ? Load(file) : null;
        return effect;
    }

    /// <summary>
    /// An unreadable file costs only that one sound, whereas missing hardware silences the device
    /// from then on.
    /// </summary>
    SoundEffect? Load(string file)
    {
        try
        {
            using var stream = File.OpenRead(file);
            var effect = SoundEffect.FromStream(stream);
            isOpen = true;
            return effect;
        }
        catch (NoAudioHardwareException)
        {
            if (!isSilent) Log.Info("There is no sound device: the game plays silently");
            isSilent = true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Error($"{file}: this sound cannot be read: {e.Message}");
        }
        return null;
    }
}
