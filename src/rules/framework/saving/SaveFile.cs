using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Dragonship.Framework;

/// <summary>
/// The save: keys with their values as JSON, in one file that is whole at any moment. A background thread writes each change to a new
/// file, flushes it and swaps it in; the file before stays as a backup. Without a folder all is kept in memory only.
/// </summary>
public sealed class SaveFile : IDisposable
{
    const string Magic = "dragonship-save 1 ";
    const string WriteTrouble = "存档写入失败，请检查磁盘空间和文件夹权限。游戏会继续尝试保存。";
    const string BackupUsed = "存档文件已损坏，已恢复到上一次保存的进度。";
    const string AllDamaged = "存档文件已损坏，无法读取。损坏的文件已另外保留。";
    const int LockedOnLinux = 11, LockedOnMac = 35, LockedOnWindows = unchecked((int)0x80070020);

    readonly object gate = new();
    readonly string? folder;
    readonly FileStream? ownership;
    readonly Action<string> report;
    readonly HashSet<string> lostKeys = [];
    Dictionary<string, string> values = [];

    // The backup as it was found: the first small change of a run already replaces its file.
    Dictionary<string, string>? before;
    bool isWriting, isChanged, hasFailed, areFilesLost;

    /// <summary>A save that is forgotten with the program.</summary>
    public SaveFile() => report = static _ => { };

    SaveFile(string folder, FileStream ownership, Action<string> report)
    {
        this.folder = folder;
        this.ownership = ownership;
        this.report = report;
        Load();
    }

    string MainPath => Path.Combine(folder!, "save.txt");
    string BackupPath => Path.Combine(folder!, "save.backup.txt");
    string FreshPath => Path.Combine(folder!, "save.new.txt");

    /// <summary>
    /// Opens the save of a folder, or answers null when another running copy of the game has it. <paramref name="report"/> receives
    /// texts for the player, from any thread. A folder or file that cannot be read throws, because starting anew over it would be worse.
    /// </summary>
    public static SaveFile? Open(string folder, Action<string> report)
    {
        Directory.CreateDirectory(folder);
        FileStream ownership;
        try
        {
            ownership = new(Path.Combine(folder, "save.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException e) when (e.HResult is LockedOnLinux or LockedOnMac or LockedOnWindows)
        {
            return null;
        }
        return new(folder, ownership, report);
    }

    /// <summary>Whether the key may have held something that can no longer be read. That stays so at every start until it is given up.</summary>
    public bool IsLost(string key) => areFilesLost || lostKeys.Contains(key);

    /// <summary>Goes on without what is lost. While no file can be read, nothing is written before this.</summary>
    public void GiveUp(string key)
    {
        if (areFilesLost)
            foreach (var path in (string[])[MainPath, BackupPath])
                if (File.Exists(path)) SetAside(path);
        areFilesLost = false;
        if (lostKeys.Remove(key)) Remove(key);
    }

    // ---- values

    public bool Has(string key) => values.ContainsKey(key);

    /// <summary>The value, or the default when it is missing. One that cannot be read comes from the backup; the file is set aside then.</summary>
    public T Read<T>(string key, T defaultValue)
    {
        if (lostKeys.Contains(key) || !values.TryGetValue(key, out var json)) return defaultValue;
        if (TryParse<T>(key, json, out var value)) return value ?? defaultValue;
        if (folder == null) return defaultValue;
        Flush();
        SetAside(File.Exists(MainPath) ? MainPath : BackupPath, keep: true);
        if (before != null && before.TryGetValue(key, out var older) && TryParse(key, older, out value))
        {
            Change(() => values[key] = older);
            report(BackupUsed);
            return value ?? defaultValue;
        }
        lostKeys.Add(key);
        report(AllDamaged);
        return defaultValue;
    }

    public void Write<T>(string key, T value)
    {
        var json = SaveJson.Write(value);
        lostKeys.Remove(key);
        Change(() => values[key] = json);
    }

    public void Remove(string key) => Change(() => values.Remove(key));

    /// <summary>Deletes everything, the backup first: should the program end in between, the player is still there as a whole.</summary>
    public void Clear()
    {
        Flush();
        lock (gate) values.Clear();
        before = null;
        if (folder == null) return;
        File.Delete(BackupPath);
        File.Delete(MainPath);
    }

    /// <summary>Waits until all changes are on the disk; false when they cannot be written.</summary>
    public bool Flush()
    {
        lock (gate)
        {
            if (hasFailed) StartWriting();
            while (isWriting) Monitor.Wait(gate);
            return !hasFailed;
        }
    }

    public void Dispose()
    {
        Flush();
        ownership?.Dispose();
    }

    static bool TryParse<T>(string key, string json, out T? value)
    {
        value = default;
        try
        {
            value = SaveJson.Read<T>(json);
            return true;
        }
        catch (Exception e) when (e is JsonException or NotSupportedException)
        {
            Log.Error("存档反序列化失败 " + key, e);
            return false;
        }
    }

    // ---- writing

    void Change(Action change)
    {
        lock (gate)
        {
            change();
            StartWriting();
        }
    }

    void StartWriting()
    {
        if (folder == null || areFilesLost) return;
        isChanged = true;
        if (isWriting) return;
        isWriting = true;
        Task.Run(WriteChanges);
    }

    void WriteChanges()
    {
        while (true)
        {
            KeyValuePair<string, string>[] snapshot;
            lock (gate)
            {
                if (!isChanged)
                {
                    isWriting = false;
                    Monitor.PulseAll(gate);
                    return;
                }
                isChanged = false;
                snapshot = [.. values];
            }
            try
            {
                Store(snapshot);
                hasFailed = false;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                // The next change tries again; meanwhile the file on the disk stays as it is.
                if (!hasFailed) report(WriteTrouble);
                hasFailed = true;
            }
        }
    }

    void Store(KeyValuePair<string, string>[] snapshot)
    {
        var body = new StringBuilder("{");
        foreach (var (key, json) in snapshot) body.Append(body.Length > 1 ? ",\n" : "\n").Append(SaveJson.Write(key)).Append(": ").Append(json);
        var bytes = Encoding.UTF8.GetBytes(body.Append("\n}\n").ToString());
        using (var file = new FileStream(FreshPath, FileMode.Create, FileAccess.Write))
        {
            file.Write(Encoding.UTF8.GetBytes($"{Magic}{Crc32.GetCrc32(bytes):x8}\n"));
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(MainPath)) File.Replace(FreshPath, MainPath, BackupPath);
        else File.Move(FreshPath, MainPath);
    }

    // ---- reading

    void Load()
    {
        var loaded = TryLoad(MainPath);
        try
        {
            before = TryLoad(BackupPath);
        }
        catch (Exception e) when (loaded != null && e is IOException or UnauthorizedAccessException)
        {
            Log.Error(BackupPath, e); // the save itself is there, so the game goes on
        }
        if (loaded != null) values = loaded;
        else if (before == null) areFilesLost = File.Exists(MainPath) || File.Exists(BackupPath);
        else
        {
            values = new(before);
            if (!File.Exists(MainPath)) return;
            SetAside(MainPath);
            report(BackupUsed);
        }
    }

    /// <summary>What a file holds, or null when it is missing or not exactly what was written.</summary>
    static Dictionary<string, string>? TryLoad(string path)
    {
        if (!File.Exists(path)) return null;
        try
        {
            var bytes = File.ReadAllBytes(path);
            var start = Magic.Length + 9;
            if (bytes.Length < start || !bytes.AsSpan(0, Magic.Length).SequenceEqual(Encoding.UTF8.GetBytes(Magic))) return null;
            var sum = Encoding.UTF8.GetString(bytes, Magic.Length, 8);
            if (!uint.TryParse(sum, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var crc) || crc != Crc32.GetCrc32(bytes.AsSpan(start))) return null;
            using var json = JsonDocument.Parse(bytes.AsMemory(start));
            return json.RootElement.EnumerateObject().ToDictionary(entry => entry.Name, entry => entry.Value.GetRawText());
        }
        catch (JsonException e)
        {
            Log.Error(path, e);
            return null;
        }
    }

    // A damaged save may still be worth something to someone, so it is never overwritten.
    static void SetAside(string path, bool keep = false)
    {
        var aside = Path.ChangeExtension(path, $".damaged-{Clock.UtcNow:yyyyMMdd-HHmmss-fff}.txt");
        Log.Error($"{path}: damaged, kept as {aside}");
        if (keep) File.Copy(path, aside, overwrite: true);
        else File.Move(path, aside, overwrite: true);
    }
}
