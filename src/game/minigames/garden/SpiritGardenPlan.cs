/*
 * Works out the contents of a garden as a table from cell to things, without showing any of it.
 * Draw first lets HideFinds spread the spirits and props over the cells, then walks the grid,
 * gives each cell its find and fills it up with weighted random grass. HideFinds and Put both pick
 * from a list of what is free and strike out the pick, so no cell gets two finds and no place two
 * things.
 */
namespace Dragonship.MiniGames;

/// <summary>Draws what grows where. Each cell holds at most one thing that is worth looking for.</summary>
public static class SpiritGardenPlan
{
    /// <summary>All cells but the one in the middle, where the player starts.</summary>
    public static Dictionary<(int X, int Y), MapItemData> Draw(int width, int height, Static_MiniGameSpiritPlant_t rules, int places, int thingsInCell)
    {
        var finds = HideFinds(width, height, rules);
        var grass = StaticDataInterface.MiniGameSpiritGrass.GetSpiritPlantTypeData((int)SpiritPlantType.Grass);
        var (kinds, weights) = (grass.Keys.ToList(), grass.Values.ToList());
        var cells = new Dictionary<(int X, int Y), MapItemData>();
        for (var x = 0; x < width; x++)
        {
            for (var y = 0; y < height; y++)
            {
                if ((x, y) == (width / 2, height / 2)) continue;
                var cell = new MapItemData((x, y));
                // Each Put uses up one number, so places must be at least thingsInCell, or the
                // list runs empty before the cell is full.
                var free = Enumerable.Range(0, places).ToList();
                // Goes in before the grass and counts towards thingsInCell: of 6 things, 5 are
                // then grass.
                if (finds.TryGetValue((x, y), out var find)) Put(cell, free, find.Type, find.Id);
                while (cell.grassDatas.Count < thingsInCell) Put(cell, free, SpiritPlantType.Grass, RandomHelper.RandomItemByWeights(kinds, weights)!);
                cells.Add((x, y), cell);
            }
        }
        return cells;
    }

    static void Put(MapItemData cell, List<int> free, SpiritPlantType type, string id)
    {
        var place = RandomHelper.RandomItem(free);
        free.Remove(place);
        cell.grassDatas.Add(place, new(place, type, id));
    }

    static Dictionary<(int X, int Y), (SpiritPlantType Type, string Id)> HideFinds(int width, int height, Static_MiniGameSpiritPlant_t rules)
    {
        // One running number per cell: with height 5, number 7 is cell (1, 2).
        var free = Enumerable.Range(0, width * height).Select(cell => (cell / height, cell % height)).ToList();
        var finds = new Dictionary<(int X, int Y), (SpiritPlantType, string)>();
        var start = Utils.TimestampNow();
        Hide(SpiritPlantType.Spirit, StaticDataInterface.MiniGameSpiritGrass.GetAllSpiritCount(rules.SpiritPlantCount));
        Log.Info($"分配杂草：{Utils.TimestampNow() - start}");
        Hide(SpiritPlantType.Prop, StaticDataInterface.MiniGameSpiritPlantProp.GetAllPropCounts(rules.PropCount));
        return finds;

        void Hide(SpiritPlantType type, IReadOnlyDictionary<string, int> counts)
        {
            foreach (var (id, count) in counts)
            {
                // Both kinds draw on the same free cells, spirits first. In 9 cells, 7 spirits and
                // 4 props come out as 7 spirits and 2 props.
                for (var i = 0; i < count && free.Count > 0; i++)
                {
                    var cell = RandomHelper.RandomItem(free);
                    free.Remove(cell);
                    finds.Add(cell, (type, id));
                }
            }
        }
    }
}
