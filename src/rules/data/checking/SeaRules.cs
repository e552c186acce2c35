/*
 * Checks that the seas follow on from one another and that the compass can fill its places with
 * events that exist. Check walks the seas in table order, carrying the last fight of each to the
 * next, and calls CheckGroups for each sea. CheckFinds then serves the two tables that list finds,
 * and CheckEvents looks the other way, from each event back to the groups that name it.
 * CheckDeckPictures comes last and compares the drift table with the figures that show its things.
 */
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>The seas, and what the compass finds in them.</summary>
sealed class SeaRules : TableRules
{
    /// <summary>
    /// Limits both the groups of a sea and the finds in one row of ShipCompassList.
    /// </summary>
    const int MaxGroups = 3;

    protected override void Check()
    {
        // The last fight of the sea before. Starting at 0 makes the very first fight a positive
        // number.
        var before = 0;
        foreach (var row in All.Chapter.Rows)
        {
            var fights = Ints(row.BattleLevelID);
            // After a sea that ends with 10, "11;12;13" passes, and so does a start at 15, but
            // "11;13" and "10;11" fail. The cell must hold at least one fight, for the first and
            // last are read by index.
            Must(fights[0] > before && fights.SequenceEqual(Enumerable.Range(fights[0], fights.Count)),
                row, nameof(row.BattleLevelID), "must count up without a gap, above the sea before");
            before = fights[^1];
            // A fight that Level does not know counts as progress 0.
            Must(IsRising(fights.Select(id => All.Level.GetChapter(id)?.LevelProgress ?? 0)),
                row, nameof(row.BattleLevelID), "LevelProgress must rise from fight to fight");
            Must(IsDistinct(row.Points), row, nameof(row.Points), "puts two fights into one place");
            Must(IsRange(row.CollictibleLevel), row, nameof(row.CollictibleLevel), "must be two rising numbers");
            Must(All.SailEventLevel.mDatas.ContainsKey(row.Id), row, nameof(row.Id), "has no row in SailEventLevel");
            // This reads as (Id is 1) == (cell is empty): both must be true or both false, so the
            // first sea may have no present and the others need one.
            Must(row.Id == 1 == (row.UnlockPropIDs == ""), row, nameof(row.UnlockPropIDs), "every sea but the first begins with a present");
            Must(Ints(row.UnlockPropTypes).TrueForAll(type => type == (int)GoodsType.Props),
                row, nameof(row.UnlockPropTypes), "only items (1) can be shown here");
            Must(IsDistinct(row.DriftIDs), row, nameof(row.DriftIDs), "names something twice");
            Must(IsDistinct(row.FishIDs), row, nameof(row.FishIDs), "names something twice");
            foreach (var fish in Texts(row.FishIDs))
                Must(IsFood(fish), row, nameof(row.FishIDs), $"the fish box adds to whatever a fish gives, so {fish} may give only food");
            CheckGroups(row);
        }
        foreach (var row in All.SailEventGroup.Rows) CheckFinds(row, nameof(row.SailEventType), row.SailEventType);
        foreach (var row in All.ShipCompassList.Rows)
        {
            CheckFinds(row, nameof(row.SailEventType), row.SailEventType);
            Must(Ints(row.SailEventType).Count <= MaxGroups, row, nameof(row.SailEventType), "the compass shows three finds");
        }
        CheckEvents();
        CheckDeckPictures();
    }

    // Fish and what is to be taken apart lie in a box on deck, which has fewer pictures than the crew has.
    void CheckDeckPictures()
    {
        if (Assets.Pictures.Sprites.Count == 0) return;
        // A drift row does not say that it is a fish; only the seas' FishIDs do.
        var fish = All.Chapter.Rows.SelectMany(row => Texts(row.FishIDs)).ToHashSet();
        foreach (var row in All.Drift.Rows)
        {
            // Fish are asked for first, so a fish with AddType 3 still belongs to the fishing box.
            var holder = fish.Contains(row.ID) ? "Building/ShipFishingBox" : row.AddType == 3 ? "Building/ShipSalvageBox" : "Crew/navigator";
            // It is enough that one slot of the figure has the look; DeckRes 7 needs wupin_7.
            Must(Assets.LoadFigure($"Common/Battle/{holder}")!.Slots.Any(slot => slot.Looks.ContainsKey($"wupin_{row.DeckRes}")),
                row, nameof(row.DeckRes), $"Common/Battle/{holder}.svg has no wupin_{row.DeckRes}");
        }
    }

    // A group must hold more than the groups before it can take away, or the compass shows an empty place.
    void CheckGroups(Static_Chapter_t row)
    {
        var groups = Ints(row.SailEventGroupID);
        Must(groups.Count <= MaxGroups, row, nameof(row.SailEventGroupID), "the compass shows three finds");
        // At worst each earlier group has taken one event out of this one, so the third group (i =
        // 2) needs at least three. A group that is not in the table is read as an empty cell.
        for (var i = 0; i < groups.Count; i++)
            Must(Ints(All.SailEventGroup.GetEventGroupData(groups[i])?.SailEventType ?? "").Count > i,
                row, nameof(row.SailEventGroupID), $"group {groups[i]} can run empty");
    }

    /// <summary>
    /// The row is an object because rows of two tables come here.
    /// </summary>
    void CheckFinds(object row, string column, string cell)
    {
        Must(IsDistinct(cell), row, column, "names an event twice");
        // The cell holds event ids, yet a type number is looked for. That works for event 22
        // because CheckEvents ties its type to its id.
        Must(!Ints(cell).Contains((int)SailRouteEventType.ChapterFinish), row, column, "the end of a chapter (22) cannot be found");
    }

    void CheckEvents()
    {
        // Only the groups count here; an event that ShipCompassList alone names is reported as
        // shown by no sea.
        var found = All.SailEventGroup.Rows.SelectMany(row => Ints(row.SailEventType)).ToHashSet();
        foreach (var row in All.SailEvent.Rows)
        {
            var type = (SailRouteEventType)row.EventTypeId;
            // The screens ask for these by their own id.
            if ((SailRouteEventType)row.EventID is SailRouteEventType.DriftingGroup or SailRouteEventType.CatchAnimal or SailRouteEventType.CutGrass or SailRouteEventType.ChapterFinish)
                Must(row.EventTypeId == row.EventID, row, nameof(row.EventTypeId), $"event {row.EventID} must have the type of the same number");
            // The cast above takes any number, so IsDefined has to turn away those without a name.
            Must(Enum.IsDefined(type) && type is not (SailRouteEventType.None or SailRouteEventType.Island or SailRouteEventType.BattleBoss),
                row, nameof(row.EventTypeId), "nothing opens for this type");
            Must(type != SailRouteEventType.Altar || row.BuyTimes > 0, row, nameof(row.BuyTimes), "an altar must take an offering");
            // ChapterFinish is exempt because CheckFinds forbids it in the groups.
            Must(type == SailRouteEventType.ChapterFinish || found.Contains(row.EventID), row, nameof(row.EventID), "no sea shows this event");
        }
    }

    static bool IsDistinct(string cell) => Texts(cell) is var entries && entries.Distinct().Count() == entries.Length;

    /// <summary>
    /// A fish without a drift row is not food, and one reward of another kind is enough to fail. A
    /// reward that Props does not know has no type and fails too, unless it is Food_ID itself.
    /// </summary>
    static bool IsFood(string fish) =>
        All.Drift.GetDrift(fish) is { } row
        && Texts(row.RewardIDs).All(id => id == Constant.Food_ID || All.Props.GetProps(id)?.Type == (int)PropType.TimeFood);
}
