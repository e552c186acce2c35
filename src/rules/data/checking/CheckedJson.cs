/*
 * Lets a content check walk through a JSON file and report each fault with its line and column.
 * Open reads the text twice: Places notes where every value starts, under a path such as
 * ".a[0].b", and the JSON parser supplies the values. Part, List and Holders hand out further
 * objects that look at a smaller value but share the file, the faults and the places. Fault turns
 * the path back into a position.
 */
using System.Text;
using System.Text.Json;

namespace Dragonship.Data;

/// <summary>A JSON content file under test, or a part of it, with a finger to point at each value.</summary>
sealed class CheckedJson
{
    readonly string file;
    readonly ContentFaults faults;
    readonly Dictionary<string, (int Line, int Column)> places;
    readonly JsonElement value;
    readonly string path;

    CheckedJson(string file, ContentFaults faults, Dictionary<string, (int, int)> places, JsonElement value, string path) =>
        (this.file, this.faults, this.places, this.value, this.path) = (file, faults, places, value, path);

    /// <summary>Reads a file; null and a fault if it is no JSON object, null alone if it is missing.</summary>
    public static CheckedJson? Open(string file, ContentFaults faults)
    {
        if (!Assets.HasText(file)) return null;
        var text = Encoding.UTF8.GetBytes(Assets.LoadText(file)!);
        try
        {
            // Places runs before the parser, so broken text is already met there; both throw
            // JsonException, which the one handler below turns into a fault.
            var json = new CheckedJson(file, faults, Places(text), JsonDocument.Parse(text).RootElement, "");
            if (json.value.ValueKind == JsonValueKind.Object) return json;
            faults.Add(file, json.places[""].Line, json.places[""].Column, "must be an object in { }");
            return null;
        }
        catch (JsonException e)
        {
            // The exception counts lines and positions from 0, the faults from 1.
            faults.Add(file, (int)(e.LineNumber ?? 0) + 1, (int)(e.BytePositionInLine ?? 0) + 1, e.Message);
            return null;
        }
    }

    public string Text(string key) => Has(key, out var found) ? found.ToString() : "";

    /// <summary>A number, or NaN if there is none.</summary>
    public double Number(string key) =>
        Has(key, out var found) && found.ValueKind == JsonValueKind.Number ? found.GetDouble() : double.NaN;

    public bool Is(string key) => Has(key, out var found) && found.ValueKind == JsonValueKind.True;

    public CheckedJson? Part(string key) => Has(key, out var found) ? At(found, $"{path}.{key}") : null;

    /// <summary>
    /// A missing key and a value that is no array both give an empty sequence, so callers can loop
    /// without a test.
    /// </summary>
    public IEnumerable<CheckedJson> List(string key) =>
        Has(key, out var found) && found.ValueKind == JsonValueKind.Array ? found.EnumerateArray().Select((entry, i) => At(entry, $"{path}.{key}[{i}]")) : [];

    /// <summary>All values with a name, however deep they lie, each with the part that holds it.</summary>
    public IEnumerable<CheckedJson> Holders(string key)
    {
        if (value.ValueKind == JsonValueKind.Array) return value.EnumerateArray().SelectMany((entry, i) => At(entry, $"{path}[{i}]").Holders(key));
        if (value.ValueKind != JsonValueKind.Object) return [];
        var inside = value.EnumerateObject().SelectMany(member => At(member.Value, $"{path}.{member.Name}").Holders(key));
        // The holder itself comes before those deeper inside it.
        return Has(key, out _) ? inside.Prepend(this) : inside;
    }

    /// <summary>Reports a value, or the part that should hold it.</summary>
    public void Fault(string key, string fault)
    {
        // A missing key has no place of its own, so the fault points at the start of the part that
        // lacks it.
        var (line, column) = places.TryGetValue($"{path}.{key}", out var place) ? place : places[path];
        faults.Add(file, line, column, $"{key} \"{Text(key)}\": {fault}");
    }

    bool Has(string key, out JsonElement found)
    {
        found = default;
        // TryGetProperty throws on anything but an object, so the kind is tested first.
        return value.ValueKind == JsonValueKind.Object && value.TryGetProperty(key, out found);
    }

    CheckedJson At(JsonElement element, string at) => new(file, faults, places, element, at);

    // The parser does not keep where a value stood, so a second look writes it down.
    static Dictionary<string, (int, int)> Places(byte[] text)
    {
        var places = new Dictionary<string, (int, int)>();
        // Index is the number of the next entry in an array, and -1 marks an object. For
        // {"a":[{"b":1}]} the paths noted are "", ".a", ".a[0]" and ".a[0].b".
        var open = new Stack<(string Path, int Index)>();
        var reader = new Utf8JsonReader(text);
        var name = "";
        int line = 1, start = 0, seen = 0;
        while (reader.Read())
        {
            for (; seen < reader.TokenStartIndex; seen++)
                if (text[seen] == '\n') (line, start) = (line + 1, seen + 1);
            // Must come before GetString below, which would throw a different exception that Open
            // does not catch. The line goes in counted from 0, because Open adds 1.
            if (reader.ValueIsEscaped && !IsWhole(reader)) throw new JsonException("the text holds half a letter", null, line - 1, seen - start);
            if (reader.TokenType == JsonTokenType.PropertyName)
            {
                name = $"{open.Peek().Path}.{reader.GetString()}";
                continue;
            }
            if (reader.TokenType is JsonTokenType.EndObject or JsonTokenType.EndArray)
            {
                open.Pop();
                continue;
            }
            if (open.TryPeek(out var list) && list.Index >= 0)
            {
                open.Pop();
                open.Push((list.Path, list.Index + 1));
                name = $"{list.Path}[{list.Index}]";
            }
            // Columns count characters, not bytes: an é before the value takes two bytes but moves
            // it by one. For a repeated key the last place stays, just as TryGetProperty finds the
            // last value.
            places[name] = (line, Encoding.UTF8.GetCharCount(text, start, seen - start) + 1);
            if (reader.TokenType is JsonTokenType.StartObject or JsonTokenType.StartArray)
                open.Push((name, reader.TokenType == JsonTokenType.StartArray ? 0 : -1));
        }
        return places;
    }

    /// <summary>
    /// The reader is a struct passed by value, so this trial works on a copy and the caller's
    /// reader stays where it is.
    /// </summary>
    static bool IsWhole(Utf8JsonReader text)
    {
        try
        {
            return text.GetString() != null;
        }
        catch (InvalidOperationException)
        {
            return false;
        }
    }
}
