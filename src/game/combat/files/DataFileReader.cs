/*
 * Turns the text of one skill file into a SkillDataObject, guided by the types of the fields it
 * fills. Read starts ReadValue on the root; ReadValue chooses by token and type, and ReadFields,
 * ReadList and ReadSettings call back into it for what is nested. All of them move the one
 * position in json, so each must finish its own value before the next is read. Faults are
 * collected in ContentFaults with line and column, while broken JSON ends the reading with null.
 */
using System.Collections;
using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Dragonship.Battle;

/// <summary>
/// Reads a skill file: JSON whose names are the fields of the records. What a file leaves out keeps its default, lists of words may be
/// written as numbers, templates by their name. Every fault is reported with its place, and the rest of the file still counts.
/// </summary>
public ref struct SkillFileReader
{
    const string TypeField = "$type";

    /// <summary>
    /// Shared by all readers and filled when a type is first met; it has no lock, so files are to
    /// be read on one thread at a time.
    /// </summary>
    static readonly Dictionary<Type, Dictionary<string, FieldInfo>> fields = [];

    readonly string path;
    /// <summary>
    /// Kept beside the reader because Place counts lines and columns in the same bytes that the
    /// token offsets refer to.
    /// </summary>
    readonly byte[] bytes;
    readonly ContentFaults faults;
    /// <summary>
    /// Must not become readonly: the reader is a struct, and Read would then advance a copy.
    /// </summary>
    Utf8JsonReader json;

    SkillFileReader(string path, string text, ContentFaults faults)
    {
        this.path = path;
        this.faults = faults;
        bytes = Encoding.UTF8.GetBytes(text);
        json = new(bytes, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
    }

    public static SkillDataObject? Read(string path, string text, ContentFaults faults)
    {
        var reader = new SkillFileReader(path, text, faults);
        try
        {
            reader.json.Read();
            return reader.ReadValue(typeof(SkillDataObject), "the file") as SkillDataObject;
        }
        catch (JsonException e)
        {
            // The exception counts lines and positions from 0, so a fault at the very start is
            // reported as 1, 1.
            faults.Add(path, (int)(e.LineNumber ?? 0) + 1, (int)(e.BytePositionInLine ?? 0) + 1, "is no JSON here");
            return null;
        }
    }

    /// <summary>
    /// Expects json on the first token of the value, not on the name before it. A number fits an
    /// enum only if it is defined there, and 3.5 for an int falls through to null and is reported.
    /// </summary>
    object? ReadValue(Type type, string name)
    {
        object? value = json.TokenType switch
        {
            JsonTokenType.True or JsonTokenType.False when type == typeof(bool) => json.GetBoolean(),
            JsonTokenType.Number when type == typeof(float) => json.GetSingle(),
            JsonTokenType.Number when type == typeof(int) && json.TryGetInt32(out var number) => number,
            JsonTokenType.Number when type.IsEnum && json.TryGetInt32(out var number) && Enum.IsDefined(type, number) => Enum.ToObject(type, number),
            JsonTokenType.String when type == typeof(string) => json.GetString(),
            JsonTokenType.String when type == typeof(SceneObject) => ReadTemplate(json.GetString()!),
            JsonTokenType.StartArray when type.IsGenericType => ReadList(type, name),
            JsonTokenType.StartObject when type == typeof(SkillConfigBase) => ReadSettings(),
            JsonTokenType.StartObject when !type.IsGenericType && type != typeof(string) && type != typeof(SceneObject) && !type.IsPrimitive && !type.IsEnum =>
                ReadFields(Activator.CreateInstance(type)!),
            _ => null,
        };
        if (value != null || type == typeof(SceneObject) || type == typeof(SkillConfigBase)) return value;
        // Comes before Skip, since both the place and the quoted text belong to the current token;
        // for a whole array that text is just its opening bracket.
        Report($"\"{name}\" does not take {Encoding.UTF8.GetString(json.ValueSpan)}");
        // Moves to the closing bracket of an array or object and does nothing on a single value,
        // so the caller goes on with the next entry.
        json.Skip();
        return null;
    }

    /// <summary>
    /// Entries that give null are left out and later ones move up: [1, "x", 3] read as a list of
    /// int becomes 1, 3.
    /// </summary>
    IList ReadList(Type type, string name)
    {
        var list = (IList)Activator.CreateInstance(type)!;
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
            if (ReadValue(type.GenericTypeArguments[0], name) is { } item) list.Add(item);
        return list;
    }

    // The class of the settings stands first, and only registered ones are made.
    object? ReadSettings()
    {
        // Copying the struct gives a second position, so looking ahead leaves json on the opening
        // brace.
        var ahead = json;
        ahead.Read();
        var isNamed = ahead.TokenType == JsonTokenType.PropertyName && ahead.ValueTextEquals(TypeField) && ahead.Read() && ahead.TokenType == JsonTokenType.String;
        var name = isNamed ? ahead.GetString()! : "";
        // Now json stands on the class name: a fault points at it, and ReadFields goes on with the
        // field behind it.
        if (isNamed) json = ahead;
        if (SkillTemplates.Find(name) is { } type) return ReadFields(Activator.CreateInstance(type)!);
        if (isNamed) ReportUnknown("skill template", name, SkillTemplates.Names);
        else Report($"the settings must begin with \"{TypeField}\"");
        // Passes over the remaining names and values up to the closing brace; otherwise the caller
        // would take them for fields of its own.
        while (json.Read() && json.TokenType != JsonTokenType.EndObject)
        {
            json.Read();
            json.Skip();
        }
        return null;
    }

    /// <summary>
    /// Works from the opening brace as well as from behind the class name, since a field name or
    /// the closing brace follows both. A value that comes back null leaves the default of the field
    /// in place, and a name given twice keeps the last usable value.
    /// </summary>
    object ReadFields(object target)
    {
        var known = FieldsOf(target.GetType());
        while (json.Read() && json.TokenType != JsonTokenType.EndObject)
        {
            var name = json.GetString()!;
            if (!known.TryGetValue(name, out var field))
            {
                // Reported before reading on, so that the place is that of the name and not of its
                // value.
                ReportUnknown("field", name, known.Keys);
                json.Read();
                json.Skip();
                continue;
            }
            json.Read();
            if (ReadValue(field.FieldType, name) is { } value) field.SetValue(target, value);
        }
        return target;
    }

    SceneObject? ReadTemplate(string name)
    {
        var template = $"Common/Battle/Prefab/{name}.prefab";
        // Only a bare file name passes: "Sub/Bolt" differs from its own last part "Bolt" and is
        // reported as unknown.
        if (name == Path.GetFileName(name) && Templates.Exists(template)) return Templates.Load(template, path);
        ReportUnknown("template", name, Templates.Paths.Where(known => known.StartsWith("Common/Battle/Prefab/")).Select(known => Path.GetFileNameWithoutExtension(known)!));
        return null;
    }

    static Dictionary<string, FieldInfo> FieldsOf(Type type)
    {
        if (!fields.TryGetValue(type, out var known))
            fields[type] = known = type.GetFields(BindingFlags.Public | BindingFlags.Instance).ToDictionary(field => field.Name);
        return known;
    }

    readonly void Report(string text)
    {
        var (line, column) = Place();
        faults.Add(path, line, column, text);
    }

    readonly void ReportUnknown(string kind, string name, IEnumerable<string> known)
    {
        var (line, column) = Place();
        faults.AddUnknown(path, line, column, kind, name, known);
    }

    readonly (int Line, int Column) Place()
    {
        var before = bytes.AsSpan(0, (int)json.TokenStartIndex);
        return (before.Count((byte)'\n') + 1, Encoding.UTF8.GetCharCount(before[(before.LastIndexOf((byte)'\n') + 1)..]) + 1);
    }
}
