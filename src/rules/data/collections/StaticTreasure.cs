namespace Dragonship.Data;

/// <summary>Treasures, put together from shards.</summary>
public sealed class StaticTreasure() : StaticMap<string, Static_Treasure_t>("Treasure", row => row.ID)
{
    public Static_Treasure_t? GetTreasure(string? treasureID) => Find(treasureID);
    public IReadOnlyDictionary<string, Static_Treasure_t> GetAllDatas() => mDatas;
    public List<Static_Treasure_t> GetAllDataList() => [.. Rows];

    /// <summary>The description with the values of a level, at most six digits each: a float's seventh is already noise.</summary>
    public string GetTreasureDes(string? treasureID, int level)
    {
        if (Find(treasureID) is not { } treasure) return "";
        var text = treasure.Des;
        var percentages = Utils.ParseIntStrings(treasure.IsPercentage);
        var number = 0;
        foreach (var value in GameFunction.GetTreasureAddValue(treasure.ID, level).Values)
        {
            var shown = percentages[number] == 0 ? value : value * 100;
            text = text.Replace($"<number{++number}>", shown.ToString("G6"));
        }
        return text;
    }
}
