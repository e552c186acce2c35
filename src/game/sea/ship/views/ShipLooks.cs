/*
 * Turns the player's facilities and worn ship parts into looks for the slots of the ship's
 * figures. Dress goes through the facilities first and then, from stage 8 on, through the worn
 * parts; both write to the same slots, so the later part wins. The tables say which slots belong
 * to the hull figure and which to the fronts, and all paths end in SetLook.
 */
namespace Dragonship.Sea;

/// <summary>Which drawing the parts of a ship and its facilities show.</summary>
static class ShipLooks
{
    /// <summary>Suits are numbered from here on.</summary>
    public const int FirstSuit = 100, StageWithParts = 8;

    static readonly Dictionary<ShipBuildType, (string[] Hull, string[] Front)> facilities = new()
    {
        [ShipBuildType.Deck] = (["dizuo", "wei", "tou", "chuanshen"], []),
        [ShipBuildType.Hull] = (["huban", "houban"], ["qianhuban", "qianban"]),
        [ShipBuildType.Armor] = (["2fengwei", "2longtou", "3fengwei", "3longtou"], ["1fengwei", "1longtou"]),
    };

    /// <summary>
    /// Comes on top of the table above and does not replace it: at the last stage a Hull facility
    /// sets its four usual slots and qianzhuangshi too.
    /// </summary>
    static readonly Dictionary<ShipBuildType, (string[] Hull, string[] Front)> facilitiesOfLastStage = new()
    {
        [ShipBuildType.Hull] = ([], ["qianzhuangshi"]),
        [ShipBuildType.Armor] = (["4fengwei"], []),
    };

    /// <summary>
    /// Cuts the slots of both tables above another way, each slot in exactly one part. ShipHead
    /// thus covers slots of Deck, Hull and Armor at once, and the order in which parts are put on
    /// does not matter.
    /// </summary>
    static readonly Dictionary<ShipPartType, (string[] Hull, string[] Front)> parts = new()
    {
        [ShipPartType.ShipHead] = (["dizuo", "tou", "huban", "2longtou", "3longtou"], ["1longtou"]),
        [ShipPartType.ShipBody] = (["chuanshen", "houban"], ["qianzhuangshi", "qianhuban", "qianban"]),
        [ShipPartType.ShipTail] = (["wei", "2fengwei", "3fengwei", "4fengwei"], ["1fengwei"]),
    };

    /// <summary>Dresses a ship as its facilities are built, and over that in the parts that it wears.</summary>
    public static void Dress(BattleUnitConfig ship) => Dress(ship.mSkeletonMecanim, ship.mSkeletonMecanimList);

    public static void Dress(Figure? hull, List<Figure> fronts)
    {
        var player = UserModel.Instance;
        var isLastStage = player.mShipStage >= StageWithParts;
        foreach (var facility in player.mShipBuildInfos.Values)
        {
            // Without a row or a numeric Res the facility is passed over, and its slots keep what
            // they show.
            if (!int.TryParse(facility.GetRow()?.Res, out var look)) continue;
            if (facilities.TryGetValue(facility.buildTypeID, out var slots)) Show(hull, fronts, slots, look);
            if (isLastStage && facilitiesOfLastStage.TryGetValue(facility.buildTypeID, out slots)) Show(hull, fronts, slots, look);
        }
        if (!isLastStage) return;
        foreach (var worn in player.mNewWearShipPartInfos.Values)
        {
            // A part that is hidden, unset or not owned leaves the facility's look in place.
            if (worn.isHide || string.IsNullOrEmpty(worn.partID) || !player.mNewShipPartInfos.TryGetValue(worn.partID, out var part)) continue;
            // SuitId "3" gives look 103, so tou shows "tou_103"; a SuitId that is no number
            // throws.
            if (StaticDataInterface.ShipPart.GetShipPartData(part.shipParID, part.qualityLevel) is { } row)
                ShowPart(hull, fronts, worn.shipPartType, FirstSuit + int.Parse(row.SuitId));
        }
    }

    /// <summary>Puts one part of a suit on.</summary>
    public static void ShowPart(BattleUnitConfig ship, ShipPartType part, int look) => ShowPart(ship.mSkeletonMecanim, ship.mSkeletonMecanimList, part, look);

    /// <summary>Shows the look of a number in each slot; 0 is the one at rest.</summary>
    public static void Show(Figure figure, string[] slots, int look)
    {
        foreach (var slot in slots) figure.SetLook(slot, look == 0 ? null : $"{slot}_{look}");
    }

    static void ShowPart(Figure? hull, List<Figure> fronts, ShipPartType part, int look)
    {
        if (parts.TryGetValue(part, out var slots)) Show(hull, fronts, slots, look);
    }

    static void Show(Figure? hull, List<Figure> fronts, (string[] Hull, string[] Front) slots, int look)
    {
        if (hull != null) Show(hull, slots.Hull, look);
        foreach (var front in fronts) Show(front, slots.Front, look);
    }
}
