using Microsoft.Xna.Framework.Audio;

namespace Dragonship.Engine;

/// <summary>The players of the effects: one more where an effect sounds over itself, and those that are done serve again.</summary>
sealed class EffectPlayers
{
    // So that all effects together leave voices of the device for the music.
    const int MostAtOnce = 5;

    readonly Dictionary<string, List<SoundEffectInstance>> players = [];

    public bool IsPlaying(string path) => players.GetValueOrDefault(path)?.Exists(static player => player.State == SoundState.Playing) ?? false;

    public void Play(string path, SoundEffect effect, float volume)
    {
        if (!players.TryGetValue(path, out var own)) players[path] = own = [];
        var player = own.Find(static player => player.State == SoundState.Stopped);
        if (player == null && own.Count == MostAtOnce) return;
        if (player == null) own.Add(player = effect.CreateInstance());
        player.Volume = volume;
        try
        {
            player.Play();
        }
        catch (InstancePlayLimitException)
        {
            // All voices of the device are taken: nobody misses one more in such a din.
        }
    }

    public void Stop(string path)
    {
        if (players.Remove(path, out var own)) own.ForEach(static player => player.Dispose());
    }

    public void StopAll()
    {
        foreach (var path in players.Keys) Stop(path);
    }
}
