using System.Reflection;

namespace Zu.Combat;

/// <summary>
/// The files of skills, buffs, units and items, each read once and shared by all who name it. The beginning of a file's name tells its
/// kind: "Unit_Crab.asset".
/// </summary>
public static class DataFiles
{
    static readonly Dictionary<string, Type> kinds =
        new[] { typeof(SkillDataObject), typeof(BuffDataObject), typeof(UnitDataObject), typeof(PropDataObject) }.ToDictionary(kind => NameOf(kind) + "_");

    static readonly Dictionary<string, CustomSerializedDataObject?> loaded = [];
    static readonly HashSet<string> beingRead = [];

    static DataFiles() => Assets.OnForget(Forget);

    public static IEnumerable<string> Paths => ContentFiles.All(".asset");

    internal static IEnumerable<string> Prefixes => kinds.Keys;

    /// <summary>The record of a file, complete within the call; none without a file of this kind. What is missing or wrong is logged.</summary>
    public static T? Load<T>(string path) where T : CustomSerializedDataObject
    {
        if (!loaded.TryGetValue(path, out var data))
        {
            var faults = new ContentFaults();
            data = Load(path, faults);
            foreach (var fault in faults.Found) Log.Error(fault.ToString());
        }
        return data as T;
    }

    /// <summary>The same for any kind; the faults are told to whoever asks first.</summary>
    public static CustomSerializedDataObject? Load(string path, ContentFaults faults)
    {
        if (loaded.TryGetValue(path, out var known)) return known;
        beingRead.Add(path);
        try
        {
            return loaded[path] = Assets.LoadText(path, nameof(DataFiles)) is { } text ? DataFileReader.Read(path, text, faults) : null;
        }
        finally
        {
            beingRead.Remove(path);
        }
    }

    /// <summary>Reads every file afresh when it is next asked for.</summary>
    public static void Forget() => loaded.Clear();

    internal static bool IsBeingRead(string path) => beingRead.Contains(path);

    internal static string NameOf(Type kind) => kind.GetCustomAttribute<ConfigTypeAttribute>()!.TypeName;

    internal static Type? KindOf(string path)
    {
        var name = Path.GetFileName(path);
        return kinds.GetValueOrDefault(name[..(name.IndexOf('_') + 1)]);
    }
}
