/*
 * Converts single texts of content by a table with one reader for each type, which Add extends for
 * the whole program. TryRead is the way in: it handles enums itself and asks the table for the
 * rest, with null as the sign of failure. FaultOf and NameOf only word the message after a text
 * has failed; they do not read it again.
 */
using System.Globalization;
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Turns the words of content into values. Other parts of the engine add readers for types of their own.</summary>
public static class ContentValues
{
    /// <summary>
    /// Numbers use the invariant culture, so "0.5" means the same whatever the system's language. A
    /// Vector3 may leave out its depth: "4 7" becomes (4, 7, 0).
    /// </summary>
    static readonly Dictionary<Type, Func<string, object?>> readers = new()
    {
        [typeof(string)] = text => text.Replace("\\n", "\n"),
        [typeof(object)] = text => text,
        [typeof(bool)] = text => text switch { "true" => true, "false" => false, _ => null },
        [typeof(int)] = text => int.TryParse(text, CultureInfo.InvariantCulture, out var n) ? n : null,
        [typeof(long)] = text => long.TryParse(text, CultureInfo.InvariantCulture, out var n) ? n : null,
        [typeof(float)] = text => float.TryParse(text, CultureInfo.InvariantCulture, out var n) ? n : null,
        [typeof(double)] = text => double.TryParse(text, CultureInfo.InvariantCulture, out var n) ? n : null,
        [typeof(Color)] = text => Color.TryParse(text, out var color) ? color : null,
        [typeof(Vector2)] = text => Numbers(text, 2) is { } n ? new Vector2(n[0], n[1]) : null,
        [typeof(Vector3)] = text => Numbers(text, 3) is { } n ? new Vector3(n[0], n[1], n[2]) : Numbers(text, 2) is { } flat ? new Vector3(flat[0], flat[1], 0) : null,
        [typeof(Sprite)] = text => Assets.Pictures.FindSprite(text),
        [typeof(Curve)] = ReadCurve,
        [typeof(Vector4)] = text => Numbers(text, 4) is { } n ? new Vector4(n[0], n[1], n[2], n[3]) : null,
    };

    /// <summary>Adds a type that templates can write; <paramref name="read"/> answers null for a text that makes no sense.</summary>
    public static void Add<T>(Func<string, object?> read) => readers[typeof(T)] = read;

    /// <summary>
    /// Answers false, with a null value, both for a text that does not fit and for a type that has
    /// no reader.
    /// </summary>
    public static bool TryRead(Type type, string text, out object? value)
    {
        // A nullable type is read as the type inside it: int? takes the same texts as int.
        type = Nullable.GetUnderlyingType(type) ?? type;
        value = null;
        // Enums never reach the table, so a reader added for one would not be asked. Case is
        // ignored, and names joined by commas pass only for flags.
        if (type.IsEnum) return AreNames(type, text) && Enum.TryParse(type, text, ignoreCase: true, out value);
        if (!readers.TryGetValue(type, out var read)) return false;
        // A picture that is not found also comes back as null and so counts as a failure.
        return (value = read(text)) != null;
    }

    /// <summary>Why a text is no value of the type.</summary>
    internal static string FaultOf(Type type, string text)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsEnum) return $"unknown {type.Name} \"{text}\"{ContentFaults.DidYouMean(text, Enum.GetNames(type).Select(n => n.ToLowerInvariant()))}";
        if (type == typeof(Sprite)) return $"no picture \"{text}\"{ContentFaults.DidYouMean(text, AssetPathAttribute.PictureNames)}";
        // Tells a bad text from a type that has no reader at all, where no other text would help.
        return readers.ContainsKey(type) ? $"\"{text}\" is no {NameOf(type)}" : $"a template cannot write a {type.Name}";
    }

    /// <summary>
    /// The phrases complete a sentence such as "abc" is no whole number; a type without a phrase
    /// gives its class name.
    /// </summary>
    internal static string NameOf(Type type) => type switch
    {
        _ when type == typeof(int) || type == typeof(long) => "whole number",
        _ when type == typeof(float) || type == typeof(double) => "number",
        _ when type == typeof(bool) => "true or false",
        _ when type == typeof(Color) => "colour such as #ffe27a",
        _ when type == typeof(Vector2) => "pair of numbers",
        _ when type == typeof(Vector3) => "place of two or three numbers",
        _ when type == typeof(Curve) => "curve such as 0 0, 0.4 1.2, 1 1",
        _ when type == typeof(Vector4) => "set of four numbers",
        _ => type.Name,
    };

    /// <summary>
    /// Only a FormatException turns into null; any other exception passes on to the caller.
    /// </summary>
    static Curve? ReadCurve(string text)
    {
        try
        {
            return Curve.Parse(text);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    // The parser would take any number too, and add up the words of every list.
    static bool AreNames(Type words, string text) =>
        text.Length > 0 && char.IsLetter(text[0]) && (!text.Contains(',') || words.IsDefined(typeof(FlagsAttribute), false));

    /// <summary>
    /// Null unless there are exactly count words and each is a number; extra spaces do not matter.
    /// The strict count is what lets the Vector3 reader try three numbers and then two.
    /// </summary>
    static float[]? Numbers(string text, int count)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length != count) return null;
        var numbers = new float[count];
        for (var i = 0; i < count; i++)
            if (!float.TryParse(words[i], CultureInfo.InvariantCulture, out numbers[i])) return null;
        return numbers;
    }
}
