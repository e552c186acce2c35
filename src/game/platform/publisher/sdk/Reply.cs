using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace VornSDK_Core;

/// <summary>Reads replies. What is missing or of another kind is a <see cref="FormatException"/>, never a wrong value.</summary>
static class Reply
{
    static readonly JsonDocumentOptions options = new() { AllowDuplicateProperties = false };

    public static JsonObject Parse(string text)
    {
        try
        {
            return JsonNode.Parse(text, documentOptions: options) as JsonObject ?? throw new FormatException("no object");
        }
        catch (JsonException e)
        {
            throw new FormatException("no JSON", e);
        }
    }

    public static JsonObject Part(this JsonObject reply, string name) => reply[name] as JsonObject ?? throw new FormatException("no " + name);
    public static string Text(this JsonObject reply, string name) => (reply[name] as JsonValue)?.ToString() ?? throw new FormatException("no " + name);

    /// <summary>A whole number; the server writes some of them as texts.</summary>
    public static long Number(this JsonObject reply, string name) =>
        long.TryParse(reply.Text(name), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException("no number: " + name);
}
