using System.Text.Json.Nodes;

namespace Dragonship.Sea;

/// <summary>Reads wave scripts: what is not written is 0 or empty.</summary>
static class WaveScripts
{
    public static bool Has(this JsonObject entry, string key) => entry[key] != null;
    public static float Number(this JsonObject entry, string key) => entry[key] is JsonValue value && value.TryGetValue(out double number) ? (float)number : 0;
    public static string Text(this JsonObject entry, string key) => entry[key]?.ToString() ?? "";

    /// <summary>A list of choices such as [{"EnemyId": "2", "Weight": 1}], each the place of its name in the wave's row.</summary>
    public static (List<string> Places, List<int> Weights) Choices(this JsonObject entry, string list, string key)
    {
        var choices = (entry[list] as JsonArray ?? []).OfType<JsonObject>().ToList();
        return (choices.ConvertAll(choice => choice.Text(key)), choices.ConvertAll(choice => (int)choice.Number("Weight")));
    }

    /// <summary>The name that such a place stands for; nothing where the row has none.</summary>
    public static string? NameAt(string place, List<string> names) => names.ElementAtOrDefault(Utils.IntParseByString(place) - 1);
}
