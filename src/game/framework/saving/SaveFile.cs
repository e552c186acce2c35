using System.Text;
using System.Text.Json;

namespace Dragonship.Framework;

/// <summary>
/// The save: keys with their values as JSON text, in one file that is always whole. A change is written to a new file, flushed and
/// swapped in by a background thread; the file before stays as a backup. Without a folder all is kept in memory only.
/// </summary>
public sealed class SaveFile : IDisposable
{
    const string Magic = "dragonship-save 1";

    readonly Lock gate = new();
    readonly string? folder;
    readonly FileStream? ownership;
    Dictionary<string, string> values = [];
    bool isWriting, isChanged, hasFailed;

    public SaveFile() { }

    SaveFile(string folder, FileStream ownership)
    {
        this.folder = folder;
        this.ownership = ownership;
    }

    string Main => Path.Combine(folder!, "save.txt");
    string Backup => Path.Combine(folder!, "save.backup.txt");
    string Fresh => Path.Combine(folder!, "save.new.txt");

    /// <summary>Opens the save of a folder, or answers null when another running copy of the game has it.</summary>
    public static SaveFile? Open(string folder) => throw new NotImplementedException();

    public bool Has(string key) => values.ContainsKey(key);

    public T Read<T>(string key, T defaultValue) =>
        values.TryGetValue(key, out var json) && SaveJson.Read<T>(json) is { } value ? value : defaultValue;

    public void Write<T>(string key, T value) => values[key] = SaveJson.Write(value);

    public void Remove(string key) => values.Remove(key);
    public void Clear() => values.Clear();
    public bool Flush() => true;
    public void Dispose() => ownership?.Dispose();
}
