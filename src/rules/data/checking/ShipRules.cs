/*
 * Checks that the ship can grow from its first stage to its last without losing anything, and that
 * its screens have room and pictures for what the tables name. CheckStages compares each stage
 * with the one before, CheckFacilities each level of a facility with the level before, and
 * CheckParts measures parts against their suits. The three share no state and can run in any
 * order. Within the first two, the order of the table rows is what "before" means, so moving rows
 * changes the result.
 */
using System.Text.RegularExpressions;
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>The ship's stages, facilities and parts.</summary>
sealed partial class ShipRules : TableRules
{
    // The last stage is where ship parts are worn, and the sea draws them on this one only.
    const int LastStage = 8;
    /// <summary>
    /// CabinPlaces limits CollectSlotCount in cabins, CrewPlaces limits HeroSlotCount everywhere.
    /// </summary>
    const int CabinPlaces = 4, CrewPlaces = 3;

    protected override void Check()
    {
        CheckStages();
        CheckFacilities();
        CheckParts();
    }

    void CheckStages()
    {
        // The highest level of each facility at the stage before; empty for the first stage, which
        // therefore has nothing to fall below.
        var before = new Dictionary<int, int>();
        foreach (var row in All.ShipData.Rows)
        {
            // The two lists are paired by position: "5;6" with "2;3" lets facility 5 reach 2 and
            // facility 6 reach 3. Zip stops at the shorter list, and ToDictionary throws if a
            // facility is named twice.
            var levels = Ints(row.UnlockBuildIDs).Zip(Ints(row.BuildMaxLevels)).ToDictionary();
            // A facility that is gone from this stage counts as -1, so dropping it fails just as
            // lowering it from 3 to 2 does.
            foreach (var (type, level) in before)
                Must(levels.GetValueOrDefault(type, -1) >= level,
                    row, nameof(row.BuildMaxLevels), $"facility {type} reached {level} at the stage before");
            // A stage may not promise a level that the facility's own table does not reach.
            foreach (var (type, level) in levels)
                Must(All.ShipBuild.GetShipBuildMaxLevel(type) >= level, row, nameof(row.BuildMaxLevels), $"facility {type} has no level {level}");
            before = levels;
        }
        Must(All.ShipData.GetMaxStage() == LastStage, All.ShipData, $"the last stage must be {LastStage}, where ship parts are worn");
        var last = All.ShipData.GetLastData();
        Must(last.GunCount == 8, last, nameof(last.GunCount), "the last stage has all eight guns");
        var start = All.ShipData.Rows[0];
        Must(Ints(start.UnlockBuildIDs) is var first && first.Contains((int)ShipBuildType.Deck) && first.Contains((int)ShipBuildType.Rudder),
            start, nameof(start.UnlockBuildIDs), "without deck (1) and rudder (6) the ship never moves");
    }

    void CheckFacilities()
    {
        // Facilities of all stages together, since one may be unlocked late.
        var built = All.ShipData.Rows.SelectMany(row => Ints(row.UnlockBuildIDs)).ToHashSet();
        // GroupBy keeps the rows of a facility in table order, and a group has at least one row,
        // so levels[0] exists.
        foreach (var levels in All.ShipBuild.Rows.GroupBy(row => row.BuildTypeId).Select(rows => rows.ToList()))
        {
            Must(built.Contains(levels[0].BuildTypeId), levels[0], "BuildTypeId", "no stage of the ship has this facility");
            for (var i = 0; i < levels.Count; i++)
            {
                // The first level is compared with itself and passes. Since each level must equal
                // the one before in page, name, job and icon, all equal the first, which is why
                // CheckIcons needs only levels[0].
                var (row, before) = (levels[i], levels[Math.Max(0, i - 1)]);
                Must(row.BuildPageType == before.BuildPageType, row, nameof(row.BuildPageType), "differs from the level before");
                Must(row.Name == before.Name, row, nameof(row.Name), "differs from the level before");
                Must(row.Job == before.Job, row, nameof(row.Job), "differs from the level before");
                Must(row.Icon == before.Icon, row, nameof(row.Icon), "differs from the level before");
                Must(row.CollectSlotCount >= before.CollectSlotCount, row, nameof(row.CollectSlotCount), "falls");
                Must(row.HeroSlotCount >= before.HeroSlotCount, row, nameof(row.HeroSlotCount), "falls");
                // The comparison ends at the question mark: on deck the time must be above 0,
                // elsewhere exactly 0.
                Must(row.BuildPageType == (int)BuildPageType.Deck ? row.BuildTime > 0 : row.BuildTime == 0,
                    row, nameof(row.BuildTime), "the crew builds on deck (1), cabins are done at once (0)");
            }
            CheckSlots(levels);
            CheckIcons(levels[0]);
        }
    }

    // The cabin screen has so many places; a room of the third page has one for its crew's work from the first level on.
    void CheckSlots(List<Static_ShipBuild_t> levels)
    {
        foreach (var row in levels)
        {
            var isSound = (BuildPageType)row.BuildPageType switch
            {
                BuildPageType.Deck => row.CollectSlotCount == 0,
                BuildPageType.Cabin => row.CollectSlotCount <= CabinPlaces,
                _ => row.CollectSlotCount == Math.Min(1, row.Level),
            };
            Must(isSound, row, nameof(row.CollectSlotCount), $"must be 0 on deck, up to {CabinPlaces} in cabins, 1 in rooms that are built");
            Must(row.HeroSlotCount <= CrewPlaces, row, nameof(row.HeroSlotCount), $"the screen has {CrewPlaces} places for the crew");
        }
    }

    void CheckIcons(Static_ShipBuild_t row)
    {
        // A facility on deck needs one picture, one of the other pages needs four: two for the
        // common icon and two for the build dialog.
        string[] pictures = row.BuildPageType == (int)BuildPageType.Deck
            ? [$"Common/ImageRes/CabinOutShipBuild/{row.Icon}.png"]
            :
            [
                $"Common/ImageRes/CabinShipBuild/{row.Icon}_tubiao.png", $"Common/ImageRes/CabinShipBuild/{row.Icon}_tubiao_hui.png",
                $"Dialog/CabinBuildDialog/Res/{row.Icon}.png", $"Dialog/CabinBuildDialog/Res/{row.Icon}_lock.png",
            ];
        foreach (var picture in pictures)
            if (PictureAttribute.Missing(picture) is { } missing) Must(false, row, nameof(row.Icon), missing);
    }

    void CheckParts()
    {
        var parts = All.ShipPart.GetAllOneSuitDatas();
        foreach (var row in All.ShipPart.Rows)
        {
            // The entry with the same PartID is the measure for each row. The lookup counts on
            // parts holding every PartID of the table.
            var first = parts.Find(part => part.PartID == row.PartID)!;
            Must(row.SuitId == first.SuitId, row, nameof(row.SuitId), "differs from the part's first level");
            Must(row.PartType == first.PartType, row, nameof(row.PartType), "differs from the part's first level");
            Must(row.Quality == first.Quality, row, nameof(row.Quality), "differs from the part's first level");
            Must(row.Des.Contains("<0>"), row, nameof(row.Des), "does not show <0>");
        }
        // Four suits, for example, need 12 parts, one of each of the three types.
        Must(parts.Count == 3 * All.ShipPartSuit.GetCount(), All.ShipPartSuit, "the screen shows as many parts of a type as there are suits");
        foreach (var row in All.ShipPartSuit.Rows)
        {
            var values = Texts(row.AttributeValue);
            // Sorting first lets the parts stand in any order, while a missing or doubled type,
            // such as 1, 1, 3, still fails.
            Must(All.ShipPart.GetOneSuitDatas(row.SuitID).Select(part => part.PartType).Order().SequenceEqual([1, 2, 3]),
                row, nameof(row.SuitID), "needs one part of each type");
            // With a highest level of 5 the cell must list 1 to 5, in this order.
            Must(Ints(row.QualityLevel).SequenceEqual(Enumerable.Range(1, All.ShipPartUpLevel.mMaxQualityLv)),
                row, nameof(row.QualityLevel), "must name every level from 1 on");
            Must(values.Distinct().Count() == values.Length, row, nameof(row.AttributeValue), "each level needs a value of its own");
            // "Power:(5%/10%/15%)" gives three bonuses and needs three entries in AttributeValue.
            // The group is read only after the match succeeds.
            Must(Bonuses().Match(row.Des) is { Success: true } text && text.Groups[1].Value.Split('/').Length == values.Length,
                row, nameof(row.Des), "must read name:(a/b/c), one bonus a level");
        }
        // 12 parts with 5 levels each need 60 rows.
        Must(All.ShipPartSampleLevel.GetCount() == parts.Count * All.ShipPartUpLevel.mMaxQualityLv,
            All.ShipPartSampleLevel, "needs a row for every sum of levels");
    }

    /// <summary>
    /// The name may hold no colon, slash or bracket, and nothing may follow the closing bracket.
    /// The group catches what stands between the brackets, slashes included.
    /// </summary>
    [GeneratedRegex(@"^[^:/()]+:\(([^:()]+)\)$")]
    private static partial Regex Bonuses();
}
