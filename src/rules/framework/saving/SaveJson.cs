using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Dragonship.Framework;

/// <summary>
/// How objects become text in saves: public fields and writable properties, except [NonSerialized] ones. No type names, so a file can
/// never decide which class is made.
/// </summary>
public static class SaveJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        // Ship attributes may become infinite; without this one such number would keep everything from being saved.
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new PlainValueConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { LeaveOutCaches } },
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, Options);
    public static T? Read<T>(string json) => JsonSerializer.Deserialize<T>(json, Options);

    /// <summary>
    /// Writes a type once on another thread. The first time takes longer than a frame, and the first save comes in the middle of the game.
    /// </summary>
    public static void Prepare<T>() where T : new() => Task.Run(static () => Write(new T()));

    static void LeaveOutCaches(JsonTypeInfo type)
    {
        for (var i = type.Properties.Count - 1; i >= 0; i--)
            if (type.Properties[i].AttributeProvider is FieldInfo field && field.IsDefined(typeof(NonSerializedAttribute)))
                type.Properties.RemoveAt(i);
    }

    /// <summary>Values of type object are flags, numbers and texts, nothing else.</summary>
    sealed class PlainValueConverter : JsonConverter<object>
    {
        public override object? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            switch (reader.TokenType)
            {
                case JsonTokenType.True: return true;
                case JsonTokenType.False: return false;
                case JsonTokenType.String: return reader.GetString();
                case JsonTokenType.Number: return reader.TryGetInt64(out var whole) ? (object)whole : reader.GetDouble();
                default:
                    reader.Skip();
                    return null;
            }
        }

        public override void Write(Utf8JsonWriter writer, object value, JsonSerializerOptions options)
        {
            switch (value)
            {
                case bool flag: writer.WriteBooleanValue(flag); break;
                case string text: writer.WriteStringValue(text); break;
                case int or long or short or byte: writer.WriteNumberValue(Convert.ToInt64(value)); break;
                case float or double: writer.WriteNumberValue(Convert.ToDouble(value)); break;
                default: throw new JsonException($"A {value.GetType().Name} cannot be kept as a plain value.");
            }
        }
    }
}
