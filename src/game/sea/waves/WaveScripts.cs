using System.Text.Json.Nodes;

namespace Dragonship.Sea;

/// <summary>Reads wave scripts: what is not written is 0 or empty.</summary>
static class WaveScripts
{
    public static bool Has(this JsonObject entry, string key) => entry[key] != null;
    public static float Number(this JsonObject entry, string key) => entry[key] is JsonValue value && value.TryGetValue(out double number) ? (float)number : 0;
    public static string Text(this JsonObject entry, string key) => entry[key]?.ToString() ?? "";

    /// <summary>A list of choices such as [{"EnemyId": "2", "Weight": 1}], each the place of its name in the wave's row.</summary>
    public static (List<string> Names, List<int> Weights) Choices(this JsonObject entry, string list, string key, List<string> names, string script)
    {
        var (chosen, weights) = (new List<string>(), new List<int>());
        foreach (var choice in (entry[list] as JsonArray ?? []).OfType<JsonObject>())
        {
            var place = Utils.IntParseByString(choice.Text(key)) - 1;
            if (place < 0 || place >= names.Count)
            {
                Log.Error($"StreamingAssets/{script}.json: {key} {place + 1}, but the wave has {names.Count}");
                continue;
            }
            chosen.Add(names[place]);
            weights.Add((int)choice.Number("Weight"));
        }
        return (chosen, weights);
    }
}
