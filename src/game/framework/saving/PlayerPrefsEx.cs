using System.Text.Json;

namespace Dragonship.Framework;

/// <summary>
/// The only door to what is kept on this machine. Values are there for the next read at once and on the disk moments later;
/// <see cref="Save"/> waits for that. Until a folder is opened everything stays in memory, which is what tests want.
/// </summary>
public static class PlayerPrefsEx
{
    static SaveFile file = new();

    static PlayerPrefsEx() => World.OnReset(() => Use(new()));

    /// <summary>Raised on the main thread with a text for the player when a save was damaged or cannot be written.</summary>
    public static event Action<string>? Trouble;

    /// <summary>
    /// Keeps everything in this folder from now on. False when another running copy of the game has it: then nothing changes, and the
    /// program should say so and end.
    /// </summary>
    public static bool Open(string folder)
    {
        file.Dispose();
        if (SaveFile.Open(folder) is not { } opened)
        {
            file = new();
            return false;
        }
        file = opened;
        return true;
    }

    static void Use(SaveFile other)
    {
        file.Dispose();
        file = other;
    }

    internal static void Report(string text) => World.Post(() => Trouble?.Invoke(text));

    public static string GetString(string key, string defaultValue = "") => file.Read(key, defaultValue);
    public static void SetString(string key, string value) => file.Write(key, value);
    public static int GetInt(string key, int defaultValue = 0) => file.Read(key, defaultValue);
    public static void SetInt(string key, int value) => file.Write(key, value);
    public static float GetFloat(string key, float defaultValue = 0) => file.Read(key, defaultValue);
    public static void SetFloat(string key, float value) => file.Write(key, value);

    /// <summary>The object under the key; null (0 for numbers) when there is none.</summary>
    public static T? GetObject<T>(string key) => file.Read<T?>(key, default);

    /// <summary>Stores an object with all its public fields and properties.</summary>
    public static void SetObject<T>(string key, T value) => file.Write(key, value);

    public static bool HasKey(string key) => file.Has(key);
    public static void DeleteKey(string key) => file.Remove(key);

    /// <summary>Forgets everything, the copy kept for emergencies included.</summary>
    public static void DeleteAll() => file.Clear();

    /// <summary>Waits until all is on the disk; false when it cannot be written.</summary>
    public static bool Save() => file.Flush();
}
