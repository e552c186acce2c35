namespace Dragonship.Data;

/// <summary>Three columns name what the player gets: kinds of goods, their ids and their numbers.</summary>
public sealed class GoodsAttribute(string types, string ids, string counts) : RowsRule
{
    /// <summary>A row may give nothing.</summary>
    public bool OrNone { get; init; }

    /// <summary>The player sees these goods and not what was in them, so boxes are out of place.</summary>
    public bool NoBoxes { get; init; }

    /// <summary>How many the screen has room for.</summary>
    public int Most { get; init; } = int.MaxValue;

    public override void Check(CheckedTable table)
    {
        foreach (var row in table.Rows)
        {
            var (kinds, goods, numbers) = (CheckedTable.List(row[types]), CheckedTable.List(row[ids]), CheckedTable.List(row[counts]));
            if (kinds.Length != goods.Length) table.Fault(row, types, $"{ids} has {goods.Length} entries");
            else if (numbers.Length != goods.Length) table.Fault(row, counts, $"{ids} has {goods.Length} entries");
            else if (goods.Length == 0 && !OrNone) table.Fault(row, ids, "gives nothing");
            else if (goods.Length > Most) table.Fault(row, ids, $"the screen shows only {Most}");
            else
            {
                for (var i = 0; i < goods.Length; i++)
                {
                    if (!Exists(kinds[i], goods[i])) table.Fault(row, ids, $"there is no {goods[i]} of kind {kinds[i]}");
                    else if (!(long.TryParse(numbers[i], out var count) && count > 0))
                        table.Fault(row, counts, $"{numbers[i]} is no number of goods");
                    else if (kinds[i] == "1" && StaticDataInterface.Props.GetProps(goods[i])!.IsBox)
                    {
                        if (NoBoxes) table.Fault(row, ids, $"nobody would see what was in {goods[i]}");
                        else if (count > 1) table.Fault(row, counts, $"{goods[i]} is always given once");
                    }
                }
            }
        }
    }

    // A second copy of a hero or a treasure becomes an item of the same id.
    static bool Exists(string kind, string id)
    {
        var isItem = StaticDataInterface.Props.GetProps(id) != null;
        return (GoodsType)Utils.IntParseByString(kind) switch
        {
            GoodsType.Props => isItem,
            GoodsType.Hero => isItem && StaticDataInterface.Hero.GetDataByTypeID(id) != null,
            GoodsType.Treasure => isItem && StaticDataInterface.Treasure.GetTreasure(id) != null,
            GoodsType.Collection => StaticDataInterface.Collectibles.GetCollectibles(id) != null,
            _ => false,
        };
    }
}
