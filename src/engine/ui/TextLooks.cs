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
        if (!applied.TryGetValue(names, out var found)) applied[names] = found = [.. Words(names).Where(All.ContainsKey).Select(name => All[name])];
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
        var found = new Dictionary<string, Look>();
        if (!Assets.HasText(File)) return found;
        foreach (var line in XElement.Parse(Assets.LoadText(File)!).Elements("look"))
            found[(string)line.Attribute("name")!] = new((float?)line.Attribute("size"), Read(line.Attribute("color")), (float?)line.Attribute("outline"), Read(line.Attribute("outlineColor")));
        return found;
    }

    static Color? Read(XAttribute? attribute) => attribute != null && Color.TryParse(attribute.Value, out var color) ? color : null;

    sealed record Look(float? Size, Color? Color, float? Outline, Color? OutlineColor);
}
