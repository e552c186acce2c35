/*
 * Tests that each item has a use and a picture, and that heroes, treasures, ship parts and goods
 * have the items that stand for them. Check works in both directions: WhyUseless goes from an item
 * to what it belongs to, and MustBeItem from the owner back to an item with the same id. The rest
 * covers prices, texts, maps, the boxes of collectibles and the ways to get things, with IsBoxOpen
 * and Leads as helpers that only answer yes or no.
 */
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>Items, treasures, collectibles, trade and presents.</summary>
sealed class ItemRules : TableRules
{
    // With a family of collectibles added, this is the PropType of its boxes.
    const int Boxes = 600;

    protected override void Check()
    {
        foreach (var row in All.Props.Rows)
        {
            // The pattern matches only when there is a fault, and then takes it apart into the
            // column and the text.
            if (WhyUseless(row) is var (column, fault)) Must(false, row, column, fault);
            // Cards and shards show the picture of their hero or treasure; any other type has its
            // own among the items.
            var folder = (PropType)row.Type switch { PropType.HeroSuiPian => "HeroIcon", PropType.TreasureSuiPian => "Treasure", _ => "PropIcons" };
            if (PictureAttribute.Missing($"Common/ImageRes/{folder}/{row.BigIcon}.png") is { } missing)
                Must(false, row, nameof(row.BigIcon), missing);
        }
        // GoodsAttribute accepts a hero or treasure as a gift only if an item has the same id,
        // because a second copy turns into that item.
        foreach (var row in All.Hero.GetAllDatas()) MustBeItem(row, nameof(row.HeroTypeID), row.HeroTypeID, PropType.HeroSuiPian);
        foreach (var row in All.Treasure.Rows) MustBeItem(row, nameof(row.ID), row.ID, PropType.TreasureSuiPian);
        foreach (var row in All.ShipPart.GetAllOneSuitDatas()) MustBeItem(row, nameof(row.PartID), row.PartID, PropType.ShipPart2);
        foreach (var row in All.Trade.Rows)
        {
            MustBeItem(row, nameof(row.ID), row.ID, PropType.Cargo);
            // Equal prices are allowed: the good then has a fixed price.
            Must(row.MinBuyPrice <= row.MaxBuyPrice, row, nameof(row.MaxBuyPrice), "is below MinBuyPrice");
            Must(row.MinSellPrice <= row.MaxSellPrice, row, nameof(row.MaxSellPrice), "is below MinSellPrice");
        }
        foreach (var row in All.Treasure.Rows)
        {
            var attributes = Texts(row.AttributeTypes);
            Must(attributes.Distinct().Count() == attributes.Length, row, nameof(row.AttributeTypes), "names an attribute twice");
            // The marks count from 1, so a treasure with three attributes must show number1,
            // number2 and number3 in its text.
            for (var i = 1; i <= attributes.Length; i++) Must(row.Des.Contains($"<number{i}>"), row, nameof(row.Des), $"does not show <number{i}>");
        }
        foreach (var row in All.SeaMap.Rows)
            Must(row.RewardGoodsTypes == "1", row, nameof(row.RewardGoodsTypes), "a map leads to one treasure's shards, of kind 1");
        foreach (var row in All.Collectibles.Rows)
        {
            // For CollectType 1 and BoxType 2 this looks for an item of type 601 whose Parameter
            // is the text 2.
            Must(All.Props.Rows.Any(box => box.Type == Boxes + row.CollectType && box.Parameter == $"{row.BoxType}"),
                row, nameof(row.BoxType), "there is no such box, so nobody ever gets this");
            // TechnologyPoint alone passes, as does TechnologyPoint with one other; an empty cell
            // fails.
            Must(Texts(row.RewardIDs) is { Length: <= 2 } harvest && harvest.Contains(Constant.TechnologyPoint),
                row, nameof(row.RewardIDs), "the harvest is TechnologyPoint and at most one thing more");
        }
        foreach (var row in All.MantisEvent.Rows.Where(row => row.RewardType > (int)RewardType.GetTechnology))
        {
            // The distance from the first collection reward is added to the first box type, so the
            // families must stand in the same order in RewardType and PropType. Reordering one
            // enum alone would ask for the wrong boxes.
            var box = PropType.CollectionBoxByAnimal + (row.RewardType - (int)RewardType.GetCollectionAnimal);
            Must(All.Props.GetProps(row.Reward1IDs)?.Type == (int)box, row, nameof(row.Reward1IDs), $"is no box of RewardType {row.RewardType}");
        }
        foreach (var row in All.GetFunction.Rows)
        {
            // Ways and ids belong together by position: the second id is the target of the second
            // way.
            var ways = Ints(row.GetType);
            Must(ways.Distinct().Count() == ways.Count, row, nameof(row.GetType), "names a way twice");
            foreach (var (way, id) in ways.Zip(Ints(row.GetTypeID)))
                Must(Leads((GetFunctionType)way, id), row, nameof(row.GetTypeID), $"way {way} does not lead to {id}");
        }
    }

    /// <summary>
    /// A missing item gives null, which equals no type, so it is reported like an item of the wrong
    /// type.
    /// </summary>
    void MustBeItem(object row, string column, string id, PropType type) =>
        Must(All.Props.GetProps(id)?.Type == (int)type, row, column, $"needs an item of the same id and type {(int)type}");

    /// <summary>
    /// An id of -1 names no target. Exploring may have one or not, dungeons must name a type that
    /// exists, and the ways after them up to ExchangeShop must have -1. The range depends on the
    /// order of the enum, and a way beyond it is refused until it gets a case here.
    /// </summary>
    static bool Leads(GetFunctionType way, int id) => way switch
    {
        GetFunctionType.ExploreType => id == -1 || All.SailEvent.GetSailEvent(id) != null,
        GetFunctionType.Dungeons => All.DungeonType.GetDungeonTypeTypeData(id) != null,
        > GetFunctionType.Dungeons and <= GetFunctionType.ExchangeShop => id == -1,
        _ => false,
    };

    /// <summary>
    /// One collectible from chapter 1 is enough for the box to count as filled.
    /// </summary>
    static bool IsBoxOpen(CollectType family, int box) =>
        All.Collectibles.GetCollectibles(family).Exists(row => row.BoxType == box && row.UnlockChapter <= 1);

    /// <summary>
    /// Gives null for a useful item, or else the column to blame and the reason. The type is blamed
    /// when nothing belongs to the item's id, the parameter when its own value leads nowhere.
    /// </summary>
    static (string Column, string Fault)? WhyUseless(Static_Prop_t row)
    {
        const string type = nameof(row.Type), parameter = nameof(row.Parameter);
        // What the number means depends on the type: units of time, the box of a family or the
        // quality of a ship part. The other cases ignore it.
        var number = Utils.IntParseByString(row.Parameter);
        // The last case catches the types not named before it, so a new PropType is reported as
        // useless until it gets a case of its own.
        return (PropType)row.Type switch
        {
            PropType.None or PropType.Prop or PropType.ResearchMaterials => null,
            PropType.Ticket => row.Id == Constant.ShipCompassTicket ? null : (type, "only the compass takes tickets"),
            >= PropType.TimeGold and <= PropType.TimeTechnology => number > 0 ? null : (parameter, "must say how many units of time the item is worth"),
            PropType.HeroSuiPian => All.Hero.GetDataByTypeID(row.Id) != null ? null : (type, "there is no hero for this card"),
            PropType.TreasureSuiPian => All.Treasure.GetTreasure(row.Id) != null ? null : (type, "there is no treasure for this shard"),
            PropType.Cargo => All.Trade.GetTrade(row.Id) != null ? null : (type, "nobody trades this good"),
            PropType.GunTechnology => All.GunType.GetGunTypeData(row.Parameter) != null ? null : (parameter, "must name a gun"),
            PropType.CollectionBoxByAnimal or PropType.CollectionBoxByPlant or PropType.CollectionBoxByTreasure =>
                IsBoxOpen((CollectType)(row.Type - Boxes), number) ? null : (parameter, "the box is empty in the first sea"),
            PropType.ShipPart => All.ShipPart.Rows.Any(part => part.Quality == number) ? null : (parameter, "no ship part has this quality"),
            PropType.ShipPart2 => All.ShipPart.Rows.Any(part => part.PartID == row.Id) ? null : (type, "there is no ship part for these pieces"),
            _ => (type, "items of this type do nothing"),
        };
    }
}
