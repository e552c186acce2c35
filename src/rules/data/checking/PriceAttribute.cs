namespace Dragonship.Data;

/// <summary>Two columns name a price: items that the player can hold, and how many of each.</summary>
public sealed class PriceAttribute(string ids, string counts) : RowsRule
{
    public string Ids => ids;

    /// <summary>How many items the screen has room for.</summary>
    public int Most { get; init; } = 4;

    public override void Check(CheckedTable table)
    {
        foreach (var row in table.Rows)
        {
            var (items, numbers) = (CheckedTable.List(row[ids]), CheckedTable.List(row[counts]));
            if (items.Length != numbers.Length) table.Fault(row, counts, $"{ids} has {items.Length} entries");
            else if (items.Length > Most) table.Fault(row, ids, $"the screen shows only {Most}");
            else if (items.Distinct().Count() != items.Length) table.Fault(row, ids, "names an item twice");
            else if (Array.Find(items, id => !CanBeHeld(id)) is { } odd)
                table.Fault(row, ids, $"nobody can hold {odd} and pay with it");
            else if (Array.Find(numbers, number => !(long.TryParse(number, out var count) && count > 0)) is { } free)
                table.Fault(row, counts, $"{free} is no price");
        }
    }

    // Items of other kinds turn into something else when they are granted.
    static bool CanBeHeld(string id) => StaticDataInterface.Props.GetProps(id) is { } item && (PropType)item.Type
        is PropType.None or PropType.Prop or PropType.ShipPart2 or >= PropType.HeroSuiPian and <= PropType.ResearchMaterials;
}
