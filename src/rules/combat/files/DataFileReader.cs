/*
 * Builds a settings record from JSON by reflection. Read takes the root class from the file name
 * and calls ReadRecord, which finds each field through MembersOf and gets its value from
 * ReadValue; that chooses a reader by token and type, and nested values lead back to ReadRecord.
 * They share one forward-moving json reader, and each must stop on the last token of its value,
 * because the caller's next Read goes on from there. A faulty value is reported and comes back as
 * null, which leaves the default in place.
 */
using System.Collections;
using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Zu.Combat;

/// <summary>
/// Reads the file of a skill, buff, unit or item: JSON whose names are the fields of the records. What a file leaves out keeps its default,
/// words of a list are written by name or number, templates by their name, other such files by their path. Every fault is reported with its place,
/// and the rest of the file still counts.
/// </summary>
public ref struct DataFileReader
{
    const string TypeField = "$type";
    const string TemplateFolder = "Common/Battle/Prefab/";

    /// <summary>
    /// Filled once for each class and shared by all readers, so reflection does not run again for
    /// every record.
    /// </summary>
    static readonly Dictionary<Type, Dictionary<string, Member>> members = [];

    readonly string path;
    /// <summary>
    /// Kept beside the parser because faults are placed by their byte index in this array.
    /// </summary>
    readonly byte[] bytes;
    readonly ContentFaults faults;
    /// <summary>
    /// A struct with its own position: a copy marks a place to return to, and a method that moves
    /// it must not be readonly.
    /// </summary>
    Utf8JsonReader json;

    DataFileReader(string path, string text, ContentFaults faults)
    {
        this.path = path;
        this.faults = faults;
        bytes = Encoding.UTF8.GetBytes(text);
        json = new(bytes, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
    }

    /// <summary>The record of the kind that the file's name tells; null if there is nothing to be made of it.</summary>
    public static CustomSerializedDataObject? Read(string path, string text, ContentFaults faults)
    {
        if (DataFiles.KindOf(path) is not { } kind)
        {
            faults.Add(path, 1, 1, $"the name of the file must begin with one of {string.Join(", ", DataFiles.Prefixes)}");
            return null;
        }
        var reader = new DataFileReader(path, text, faults);
        try
        {
            reader.json.Read();
            // A root that is no object is reported and skipped, so the check for the end still
            // works.
            var data = reader.json.TokenType == JsonTokenType.StartObject ? reader.ReadRecord(kind, ActionExcutionReason.None) : reader.Refuse("the file");
            reader.json.Read(); // fails if anything stands behind the end
            return (CustomSerializedDataObject?)data;
        }
        catch (JsonException e)
        {
            // Broken syntax, empty text included, costs the whole record; other faults cost only
            // their own value.
            reader.Report(reader.IndexOf(e), "is no JSON here");
            return null;
        }
    }

    /// <summary>
    /// A value that fits no arm is refused, such as 1.5 for an int, a float too large to be finite,
    /// or a JSON null. The abstract arm must stand before the record arm, which would try to create
    /// the abstract class itself.
    /// </summary>
    object? ReadValue(Type type, string name, ActionExcutionReason reason) => json.TokenType switch
    {
        JsonTokenType.True or JsonTokenType.False when type == typeof(bool) => json.GetBoolean(),
        JsonTokenType.Number when type == typeof(float) && json.TryGetSingle(out var number) && float.IsFinite(number) => number,
        JsonTokenType.Number when type == typeof(int) && json.TryGetInt32(out var number) => number,
        JsonTokenType.Number when type == typeof(long) && json.TryGetInt64(out var number) => number,
        JsonTokenType.Number when type.IsEnum && json.TryGetInt32(out var number) && HasMeaning(type, number) => Enum.ToObject(type, number),
        JsonTokenType.String when type == typeof(string) => ReadText(),
        JsonTokenType.String when type.IsEnum => ReadWord(type),
        JsonTokenType.String when type == typeof(SceneObject) => ReadTemplate(),
        JsonTokenType.String when type.IsSubclassOf(typeof(CustomSerializedDataObject)) => ReadOtherFile(type),
        JsonTokenType.StartArray when type.IsGenericType => ReadList(type, name, reason),
        JsonTokenType.StartObject when type.IsAbstract => ReadRegistered(type, reason),
        JsonTokenType.StartObject when IsRecord(type) => ReadRecord(type, reason),
        _ => Refuse(name),
    };

    object? Refuse(string name)
    {
        // Reported before the skip, which moves the token on to the end of an object or list.
        Report(json.TokenStartIndex, $"\"{name}\" does not take {Encoding.UTF8.GetString(json.ValueSpan)}");
        json.Skip();
        return null;
    }

    string ReadText()
    {
        try
        {
            return json.GetString()!;
        }
        catch (InvalidOperationException)
        {
            Report(json.TokenStartIndex, "the text holds half a letter");
            return Encoding.UTF8.GetString(json.ValueSpan);
        }
    }

    object? ReadWord(Type words)
    {
        var word = ReadText();
        if (ContentValues.TryRead(words, word, out var value)) return value;
        ReportUnknown(words.Name, word, Enum.GetNames(words));
        return null;
    }

    IList ReadList(Type type, string name, ActionExcutionReason reason)
    {
        var list = (IList)Activator.CreateInstance(type)!;
        // A faulty item is left out and the later ones move up: [1, "x", 3] as whole numbers gives
        // 1 and 3.
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
            if (ReadValue(type.GenericTypeArguments[0], name, reason) is { } item) list.Add(item);
        return list;
    }

    // The class stands first, and only registered ones are made.
    object? ReadRegistered(Type kind, ActionExcutionReason reason)
    {
        // Marks the opening brace, so that a failure at any later point can still skip exactly
        // this object.
        var start = json;
        if (json.Read() && json.TokenType == JsonTokenType.PropertyName && ReadText() == TypeField && json.Read() && json.TokenType == JsonTokenType.String)
        {
            var name = ReadText();
            var known = Registration.Classes(kind);
            // The parser stands on the class name here, so ReadRecord goes on with the field
            // behind it.
            if (known.Find(type => type.Name == name) is { } chosen) return ReadRecord(chosen, reason);
            ReportUnknown(WordFor(kind), name, known.Select(type => type.Name));
        }
        else
        {
            Report(start.TokenStartIndex, $"the {WordFor(kind)} must begin with \"{TypeField}\" and its class");
        }
        json = start;
        json.Skip();
        return null;
    }

    // Actions and finders run for the reason of what holds them, so no file has to repeat it.
    object ReadRecord(Type type, ActionExcutionReason reason)
    {
        // Kept for faults found at the end, when the parser has moved past the record.
        var start = json.TokenStartIndex;
        // A class that can take the reason in its constructor gets it there, and may pass it to
        // its default parts.
        var record = reason != ActionExcutionReason.None && type.GetConstructor([typeof(ActionExcutionReason)]) is { } withReason
            ? withReason.Invoke([reason])
            : Activator.CreateInstance(type)!;
        // Whatever a buff contains runs for the buff, even where the buff itself is read inside
        // something else.
        if (record is BuffDataObject) reason = ActionExcutionReason.Buff;

        var known = MembersOf(type);
        var seen = new HashSet<string>();
        while (json.Read() && json.TokenType != JsonTokenType.EndObject)
        {
            var name = ReadText();
            // Only reported: the second value is still read and, if good, replaces the first.
            if (!seen.Add(name)) Report(json.TokenStartIndex, $"\"{name}\" stands here twice");
            if (!known.TryGetValue(name, out var member))
            {
                ReportUnknown("field", name, known.Keys);
                // On a field name, Skip passes over the value too.
                json.Skip();
                continue;
            }
            json.Read();
            // The reason comes from the default object already in the field, else from this
            // record, else from what holds it.
            var inner = (member.Get(record) as ExcutionReason ?? record as ExcutionReason)?.mReason ?? reason;
            if (ReadValue(member.Type, name, inner) is not { } value) continue;
            // A path to a missing asset is reported but still set.
            if (value is string { Length: > 0 } file && member.Names?.FindFault(file) is { } missing) Report(json.TokenStartIndex, missing);
            member.Set(record, value);
        }
        // Fields may stand in any order, so this has to wait until the last one is read.
        Complete(record, start);
        return record;
    }

    // What follows from the choices that a file has made.
    readonly void Complete(object record, long start)
    {
        switch (record)
        {
            case DirectionFinder finder: finder.OnValueChanged_DirectionType(); break;
            case PositionFinder finder: finder.OnValueChanged_PositionFinderType(); break;
            case SkillDataObject { SkillTemplateConfig: { } settings } skill:
                var label = Registration.Of<SkillAttribute>(settings).Type;
                // A wrong label is a fault only when IsShowSkillConfig is set; the label of the
                // settings' class is taken either way.
                if (skill.IsShowSkillConfig && skill.SkillTypeName != label) Report(start, $"SkillTypeName must be \"{label}\" as the settings are");
                skill.SkillTypeName = label;
                break;
        }
    }

    SceneObject? ReadTemplate()
    {
        var name = ReadText();
        var template = $"{TemplateFolder}{name}.prefab";
        // Only a bare name is accepted: "A" is looked up in the template folder, "B/A" is unknown.
        if (name == Path.GetFileName(name) && Templates.Exists(template)) return Templates.Load(template, path);
        ReportUnknown("template", name, Templates.Paths.Where(known => known.StartsWith(TemplateFolder)).Select(known => Path.GetFileNameWithoutExtension(known)!));
        return null;
    }

    CustomSerializedDataObject? ReadOtherFile(Type kind)
    {
        var other = ReadText();
        // The kind and existence are checked first, then circles: if A names B and B names A, the
        // inner A is reported and left out. Faults inside the other file go into the same
        // collection.
        if (DataFiles.KindOf(other) != kind || !Assets.HasText(other))
            ReportUnknown($"{DataFiles.NameOf(kind).ToLowerInvariant()} file", other, DataFiles.Paths.Where(known => DataFiles.KindOf(known) == kind));
        else if (DataFiles.IsBeingRead(other))
            Report(json.TokenStartIndex, $"\"{other}\" contains itself");
        else
            return DataFiles.Load(other, faults);
        return null;
    }

    static bool IsRecord(Type type) => !type.IsGenericType && !type.IsPrimitive && !type.IsEnum && type != typeof(string) && type != typeof(SceneObject);

    /// <summary>
    /// Flags pass if each bit belongs to some member: for StatusType 6 is MoveForbid with
    /// SkillForbid, while 1 fails. Other enums need an exact member. Both ways expect enums based
    /// on int.
    /// </summary>
    static bool HasMeaning(Type words, int number) => words.IsDefined(typeof(FlagsAttribute))
        ? (number & ~Enum.GetValuesAsUnderlyingType(words).Cast<int>().Aggregate((all, flag) => all | flag)) == 0
        : Enum.IsDefined(words, number);

    static string WordFor(Type kind) => kind.Name switch
    {
        nameof(SkillConfigBase) => "skill template",
        nameof(ActionBase) => "action",
        nameof(AIConditionBase) => "condition",
        nameof(BehaviorBase) => "behaviour",
        nameof(BuffExpandAbilityConfigBase) => "buff extension",
        _ => kind.Name,
    };

    // Entities exist only while a battle runs, so no file can name one.
    static Dictionary<string, Member> MembersOf(Type type)
    {
        const BindingFlags open = BindingFlags.Public | BindingFlags.Instance;
        if (members.TryGetValue(type, out var known)) return known;
        known = members[type] = [];
        // Names must match in letter case. An entity field is absent here, so a file that sets it
        // gets an unknown field fault.
        foreach (var field in type.GetFields(open).Where(field => !field.FieldType.IsAssignableTo(typeof(Entity))))
            known[field.Name] = new(field.FieldType, field.GetValue, field.SetValue, field.GetCustomAttribute<AssetPathAttribute>());
        // One parameter means a plain public setter; an indexer's setter has more.
        foreach (var property in type.GetProperties(open).Where(property => property.GetSetMethod()?.GetParameters().Length == 1))
            known[property.Name] = new(property.PropertyType, property.GetValue, property.SetValue);
        return known;
    }

    readonly void Report(long index, string text) => faults.Add(path, bytes, index, text);

    /// <summary>
    /// Points at the current token, so it must be called before the parser moves on.
    /// </summary>
    readonly void ReportUnknown(string kind, string name, IEnumerable<string> known) =>
        Report(json.TokenStartIndex, $"unknown {kind} \"{name}\"{ContentFaults.DidYouMean(name, known)}");

    // The parser counts bytes within a line, people count letters.
    readonly long IndexOf(JsonException fault)
    {
        var lineStart = 0;
        for (var line = 0; line < fault.LineNumber; line++) lineStart += bytes.AsSpan(lineStart).IndexOf((byte)'\n') + 1;
        return Math.Min(bytes.Length, lineStart + (fault.BytePositionInLine ?? 0));
    }

    /// <summary>
    /// Names is set only for fields that carry an AssetPathAttribute; other strings are not checked
    /// as paths.
    /// </summary>
    sealed record Member(Type Type, Func<object, object?> Get, Action<object, object> Set, AssetPathAttribute? Names = null);
}
