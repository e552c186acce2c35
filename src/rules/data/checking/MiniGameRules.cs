/*
 * Holds the tables of the small games to rules that tie several cells, rows or a scene together.
 * Check walks the simpler tables itself and leaves the miner, the gardens and the animal catch to
 * a method each. These methods hand nothing to one another, so their order is free. Must gets a
 * condition that has to be true, with the row, column and words for the fault.
 */
using System.Xml.Linq;
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>The small games.</summary>
sealed class MiniGameRules : TableRules
{
    const string CatchScene = "Scene/CatchMiniGameScene.scene";
    /// <summary>
    /// The places are numbered 0 to 31, and both kinds of box and the sundries share them.
    /// </summary>
    const int MinerPlaces = 32;

    // A ripple needs this long to open and close.
    const float RippleTime = 1.3f;

    /// <summary>
    /// The order counts, for Check compares the rewards of a boat row with this list place by
    /// place.
    /// </summary>
    static readonly string[] boatGoods = [Constant.Gold_ID, Constant.Diamond_ID, Constant.Wood_ID, Constant.Food_ID];

    protected override void Check()
    {
        foreach (var row in All.MiniGameSanXian.Rows)
        {
            Must(Texts(row.RewardID).Length >= 2, row, nameof(row.RewardID), "two cups hold something");
            Must(Texts(row.ActionWeight).Length == 2, row, nameof(row.ActionWeight), "needs two weights");
        }
        CheckMiner();
        foreach (var row in All.Puzzle.Rows)
        {
            // 4 rows by 3 columns pass because 4 is even, 3 by 3 because it is square; 3 by 4
            // fails.
            Must(row.Row == row.Column || row.Row % 2 == 0, row, nameof(row.Row), "must be even, unless the picture is square");
            // ID 5 with 3 columns and 4 rows needs 5/5_12.png. Missing also gives null while no
            // pictures are built, so nothing is reported then.
            if (PictureAttribute.Missing($"Dialog/PuzzleDialog/Res/{row.ID}/{row.ID}_{row.Column * row.Row}.png") is { } missing)
                Must(false, row, nameof(row.Row), missing);
            // An odd number of swaps can never cancel out, so at least two pieces end up
            // misplaced. Zero fails as well.
            Must(row.DisruptedCount % 2 == 1, row, nameof(row.DisruptedCount), "an even number of swaps can leave the picture whole");
        }
        foreach (var row in All.Logistics.Rows)
        {
            Must(row.BoatIDs == "1;2;3;4", row, nameof(row.BoatIDs), "must be 1;2;3;4");
            // "01" is cut out before comparing, so "Wood01" counts as "Wood".
            Must(Texts(row.RewardIDs).Select(id => id.Replace("01", "")).SequenceEqual(boatGoods),
                row, nameof(row.RewardIDs), "must be coins, diamonds, wood and food");
            Must(row.RewardCounts == All.Logistics.Rows[0].RewardCounts, row, nameof(row.RewardCounts), "all rows must pay alike");
        }
        CheckGardens();
        CheckCatch();
        foreach (var row in All.Fishing.Rows)
            Must(IsRange(row.WaterTime) && Utils.ParseFloatStrings(row.WaterTime)[0] > RippleTime,
                row, nameof(row.WaterTime), $"must be two rising numbers above {RippleTime}");
    }

    /// <summary>
    /// The lists may name more places than there are boxes, so that the game has a choice, but
    /// never fewer.
    /// </summary>
    void CheckMiner()
    {
        foreach (var row in All.HuangJinKuangGong.Rows)
        {
            var (first, second) = (Ints(row.Box1Position), Ints(row.Box4Position));
            Must(first.TrueForAll(IsPlace) && first.Count >= row.Box1Num,
                row, nameof(row.Box1Position), $"needs {row.Box1Num} places from 0 to {MinerPlaces - 1}");
            Must(second.TrueForAll(IsPlace) && second.Count >= row.Box4Num,
                row, nameof(row.Box4Position), $"needs {row.Box4Num} places from 0 to {MinerPlaces - 1}");
            Must(!first.Intersect(second).Any(), row, nameof(row.Box4Position), "shares a place with Box1Position");
            // The largest entry of SundriesNum is the worst case: 5 and 7 boxes leave room for 20
            // sundries, not 21. Max needs at least one entry in the cell.
            Must(row.Box1Num + row.Box4Num + Ints(row.SundriesNum).Max() <= MinerPlaces,
                row, nameof(row.SundriesNum), $"there are only {MinerPlaces} places");
        }

        static bool IsPlace(int place) => place is >= 0 and < MinerPlaces;
    }

    void CheckGardens()
    {
        foreach (var row in All.MiniGameSpiritPlant.Rows)
        {
            // The pattern matches exactly two numbers. A map of 4 by 6 has 24 fields and takes at
            // most 23 plants and props together, so one field stays free.
            Must(Ints(row.MapSize) is [var width, var height] && width % 2 == 0 && height % 2 == 0
                && width * height > row.SpiritPlantCount + row.PropCount,
                row, nameof(row.MapSize), "must be two even numbers with room for everything");
            Must(row.BaseView % 2 == 0, row, nameof(row.BaseView), "must be even");
        }
        foreach (var row in All.MiniGameSpiritGrass.Rows)
        {
            Must(row.RewardIDs is "Wood" or "Wood01", row, nameof(row.RewardIDs), "a garden pays wood");
            Must(row.GrassType == 2 || row.SpineIndex is 1 or 2, row, nameof(row.SpineIndex), "must be 1 or 2 for a plant");
        }
        // A type without rows has no row to blame, so the fault goes to the table.
        for (var type = 1; type <= 2; type++)
            Must(All.MiniGameSpiritGrass.GetSpiritPlantTypeData(type).Count > 0, All.MiniGameSpiritGrass, $"nothing of GrassType {type} grows");
    }

    void CheckCatch()
    {
        foreach (var row in All.StaticMiniGameAnimalCatch_t.Rows)
        {
            // "9;5;2" is turned round to 2, 5, 9 and must then rise. Without AsEnumerable, Reverse
            // could bind to the method of List, which turns the list in place and returns nothing.
            Must(IsRising(Ints(row.Buf1).AsEnumerable().Reverse()), row, nameof(row.Buf1), "must fall");
            Must(IsRising(Ints(row.Buf2).AsEnumerable().Reverse()), row, nameof(row.Buf2), "must fall");
        }
        var animals = All.StaticMiniGameAnimalCatchAnimalt;
        Must(animals.Rows.Count(row => row.AnimalType == 1) == 1, animals, "needs exactly one boss");
        Must(animals.GetAnimalAllId().Count >= 2, animals, "needs two animals besides the boss");
        // The rows keep their table order here, which the comparison with the scene below depends
        // on.
        var common = animals.Rows.Where(row => row.AnimalType != 1).ToList();
        foreach (var row in common)
        {
            Must(row.Weight > 0, row, nameof(row.Weight), "this animal never comes");
            Must(row.RewardIDs == common[0].RewardIDs, row, nameof(row.RewardIDs), "all animals must give the same item");
        }
        // The scene must have exactly one spawn point, or Single throws. Its animals are paths
        // divided by commas, cut down to bare names: "a/Fox.png,b/Owl.png" becomes Fox, Owl.
        var figures = XElement.Parse(Assets.LoadText(CatchScene)!).Descendants("LSBZ_SpawnPoint").Single().Attribute("m_Animal")!.Value.Split(',').Select(Path.GetFileNameWithoutExtension).ToList();
        // Row and figure must agree place by place, so reordering the table means reordering the
        // scene. Past the end of the scene's list the figure is null and the message says
        // "nobody".
        for (var i = 0; i < common.Count; i++)
            Must(common[i].AnimalId == figures.ElementAtOrDefault(i), common[i], "AnimalId", $"{CatchScene} has {figures.ElementAtOrDefault(i) ?? "nobody"} in this place");
    }
}
