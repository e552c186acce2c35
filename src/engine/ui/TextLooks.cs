/*
 * Turns a string of look names into sizes and colours on a text. The table is read from the asset
 * at first use and kept in looks, while applied keeps the resolved looks for each whole string of
 * names. Apply copies their values to the text, Unknown serves the content check, and LookCheck
 * runs the same reading only to collect faults. Both caches are emptied together when the assets
 * are forgotten, so the next use reads again.
 */
using System.Xml;
using System.Xml.Linq;

namespace Dragonship.Engine;

/// <summary>
/// The named looks of texts, so that all screens share a few sizes and colours. They stand in Common/TextLooks.xml; a text names one or
/// several, such as "title light", and each sets what it knows.
/// </summary>
public static class TextLooks
{
    const string File = "Common/TextLooks.xml";

    static readonly Dictionary<string, Look[]> applied = [];
    static Dictionary<string, Look>? looks;

    static TextLooks() => Assets.OnForget(() =>
    {
        looks = null;
        applied.Clear();
    });

    public static IEnumerable<string> Names => All.Keys;

    static Dictionary<string, Look> All => looks ??= Read();

    internal static IEnumerable<string> Unknown(string names) => Words(names).Where(n => !All.ContainsKey(n));

    internal static void Apply(string names, Text text)
    {
        // Unknown names are dropped here without a report; Unknown finds them for the check.
        if (!applied.TryGetValue(names, out var found)) applied[names] = found = [.. Words(names).Where(All.ContainsKey).Select(name => All[name])];
        // Later names win: with "title light" a size in light replaces that of title, and a value
        // that a look leaves out keeps what the text had.
        foreach (var look in found)
        {
            text.Size = look.Size ?? text.Size;
            text.Color = look.Color ?? text.Color;
            text.Outline = look.Outline ?? text.Outline;
            text.OutlineColor = look.OutlineColor ?? text.OutlineColor;
        }
    }

    static string[] Words(string names) => names.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    static Dictionary<string, Look> Read()
    {
        var faults = new ContentFaults();
        var found = Read(faults);
        foreach (var fault in faults.Found) Log.Error(fault.ToString());
        return found;
    }

    static Dictionary<string, Look> Read(ContentFaults faults)
    {
        var found = new Dictionary<string, Look>();
        // Without a readable file the table is empty, and it is kept like a full one until the
        // assets are forgotten.
        if (!Assets.HasText(File) || TemplateReader.Parse(File, Assets.LoadText(File)!, faults) is not { } top) return found;
        foreach (var line in top.Elements("look"))
        {
            if (line.Attribute("name") is not { } name) Report(line, "a look needs a name");
            else found[name.Value] = new(Value<float>(line, "size"), Value<Color>(line, "color"), Value<float>(line, "outline"), Value<Color>(line, "outlineColor"));
        }
        return found;

        T? Value<T>(XElement line, string name) where T : struct
        {
            if (line.Attribute(name) is not { } attribute) return null;
            if (!ContentValues.TryRead(typeof(T), attribute.Value, out var value)) Report(attribute, ContentValues.FaultOf(typeof(T), attribute.Value));
            return (T?)value;
        }

        void Report(IXmlLineInfo place, string text) => faults.Add(File, place.LineNumber, place.LinePosition, text);
    }

    sealed class LookCheck : IContentRule
    {
        public void Check(ContentFaults faults) => Read(faults);
    }

    sealed record Look(float? Size, Color? Color, float? Outline, Color? OutlineColor);
}
