using Dragonship.Engine;
using static System.Math;

namespace Dragonship.Builder;

/// <summary>Turns sound recipes into sound. The same recipe always gives the same sound; content/Sound/SOUNDS.md explains how to write one.</summary>
static class Synth
{
    public const int Rate = 44100;
    const int LongestSeconds = 600;

    /// <summary>Rises whenever the same recipe sounds different.</summary>
    public const int Version = 1;

    /// <summary>Renders one recipe; left and right samples in turn. null if it has faults.</summary>
    public static float[]? Render(string folder, string path, ContentFaults faults)
    {
        var recipe = new Recipe(folder, path, faults);
        var notes = recipe.Score();
        var seconds = recipe.Loop > 0 ? recipe.Loop : notes.Select(n => n.Start + n.Sounding).DefaultIfEmpty().Max();
        if (notes.Count == 0) faults.Add(path, 1, 1, "has no notes");
        else if (!(seconds + recipe.Room < LongestSeconds)) faults.Add(path, 1, 1, $"lasts {seconds + recipe.Room:0} s, more than {LongestSeconds}");
        if (faults.Found.Count > 0) return null;

        var length = (int)Round(seconds * Rate);
        var mix = new Mix(length + (int)((recipe.Room + 2) * Rate));
        for (var i = 0; i < notes.Count; i++) mix.Play(notes[i], new Jitter((uint)i + 1));
        mix.AddRoom(recipe.Room);
        mix.AddEcho(recipe.EchoTime, recipe.EchoShare);
        var samples = mix.Finish(recipe.Loudness, recipe.Loop > 0 ? length : 0);
        if (samples.Length > 0) return samples;
        faults.Add(path, 1, 1, "cannot be heard");
        return null;
    }

    /// <summary>The file of a sound: 44.1 kHz, 16 bits, stereo, not compressed, so that it plays at once.</summary>
    public static byte[] ToWave(float[] samples)
    {
        var file = new MemoryStream();
        using var w = new BinaryWriter(file);
        w.Write("RIFF"u8); w.Write(36 + samples.Length * 2); w.Write("WAVEfmt "u8); w.Write(16);
        w.Write((short)1); w.Write((short)2); w.Write(Rate); w.Write(Rate * 4); w.Write((short)4); w.Write((short)16);
        w.Write("data"u8); w.Write(samples.Length * 2);
        foreach (var s in samples) w.Write((short)Round(s * 32767));
        return file.ToArray();
    }

    /// <summary>What one sample leaves of a sound that is silent (-60 dB) after the given time.</summary>
    internal static double Fade(double seconds) => Exp(-6.9 / Max(1, seconds * Rate));
    internal static double Decibel(double db) => Pow(10, db / 20);
    internal static double Hz(double pitch) => 440 * Pow(2, (pitch - 69) / 12); // pitches count semitones, A4 is 69
}
