using System.Collections.Concurrent;

namespace Dragonship.Framework;

/// <summary>
/// The only door to what is kept on this machine. A value is there for the next read at once and on the disk moments later;
/// <see cref="Save"/> waits for that. Until a folder is opened all stays in memory, which is what tests want.
/// </summary>
public static class PlayerPrefsEx
{
    static readonly ConcurrentQueue<string> troubles = [];
    static SaveFile file = new();

    static PlayerPrefsEx() => World.OnReset(() =>
    {
        Use(new());
        troubles.Clear();
    });

    /// <summary>
    /// Keeps everything in this folder from now on. False when another running copy of the game has it: the program should say so and
    /// end, as it should when an IOException says that the folder cannot be read.
    /// </summary>
    public static bool Open(string folder)
    {
        Use(new());
        if (SaveFile.Open(folder, troubles.Enqueue) is not { } opened) return false;
        file = opened;
        return true;
    }

    /// <summary>A text for the player when the save was damaged or cannot be written, or null.</summary>
    public static string? TakeTrouble() => troubles.TryDequeue(out var text) ? text : null;

    /// <inheritdoc cref="SaveFile.IsLost"/>
    public static bool IsLost(string key) => file.IsLost(key);

    /// <inheritdoc cref="SaveFile.GiveUp"/>
    public static void GiveUp(string key) => file.GiveUp(key);

    public static string GetString(string key, string defaultValue = "") => file.Read(key, defaultValue);
    public static void SetString(string key, string value) => file.Write(key, value);
    public static int GetInt(string key, int defaultValue = 0) => file.Read(key, defaultValue);
    public static void SetInt(string key, int value) => file.Write(key, value);
    public static float GetFloat(string key, float defaultValue = 0) => file.Read(key, defaultValue);
    public static void SetFloat(string key, float value) => file.Write(key, value);

    /// <summary>The object under the key; null (0 for numbers) when there is none.</summary>
    public static T? GetObject<T>(string key) => file.Read<T?>(key, default);

    /// <summary>Stores an object with its public fields and writable properties.</summary>
    public static void SetObject<T>(string key, T value) => file.Write(key, value);

    public static bool HasKey(string key) => file.Has(key);
    public static void DeleteKey(string key) => file.Remove(key);

    /// <summary>Forgets everything, the copy kept for emergencies included.</summary>
    public static void DeleteAll() => file.Clear();

    /// <summary>Waits until all is on the disk; false when it cannot be written.</summary>
    public static bool Save() => file.Flush();

    /// <summary>Lets the store outlive what is done here, as a disk outlives the program; for a new run in the same process.</summary>
    public static void KeepOver(Action reset)
    {
        (var kept, file) = (file, new());
        reset();
        Use(kept);
    }

    static void Use(SaveFile other)
    {
        file.Dispose();
        file = other;
    }
}
