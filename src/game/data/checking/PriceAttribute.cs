namespace Dragonship.Data;

/// <summary>Two columns name a price: items that the player can hold, and how many of each.</summary>
public sealed class PriceAttribute(string ids, string counts) : RowsRule
{
    // Items of other kinds turn into something else when they are granted, so nobody ever holds one.
    static readonly HashSet<PropType> held = [PropType.None, PropType.Prop, PropType.HeroSuiPian, PropType.TreasureSuiPian, PropType.Cargo, PropType.ResearchMaterials, PropType.ShipPart2];

    public string Ids => ids;

    public override void Check(CheckedTable table)
    {
        foreach (var row in table.Rows)
        {
            var (items, numbers) = (CheckedTable.List(row[ids]), CheckedTable.List(row[counts]));
            if (items.Length != numbers.Length) table.Fault(row, counts, $"{ids} has {items.Length} entries");
            else if (items.Distinct().Count() != items.Length) table.Fault(row, ids, "names an item twice");
            else if (Array.Find(items, id => StaticDataInterface.Props.GetProps(id) is not { } prop || !held.Contains((PropType)prop.Type)) is { } odd) table.Fault(row, ids, $"nobody can hold {odd} and pay with it");
            else if (Array.Find(numbers, number => !(long.TryParse(number, out var count) && count > 0)) is { } free) table.Fault(row, counts, $"{free} is no price");
        }
    }
}
