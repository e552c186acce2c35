/*
 * Works out from the saved player data and the static tables whether a cabin can be upgraded,
 * filled or harvested, and what its collectibles yield. GetKind ties a cabin to a kind of
 * collectible, and GetCollectRow leads from an owned uid to its table row. Where collectibles
 * stand is read from the facilities' slots through GetPlaced, whose lists then filter what may be
 * placed, swapped or sold. Yields start in GetCollectionOutPutIncome, on which the ranking, the
 * sale price and the harvest all build. No result is kept between calls, so each answer follows
 * the present state.
 */
namespace Dragonship.Model;

// Cabins and the collectibles that work in them.
public static partial class GameFunction
{
    /// <summary>
    /// Counted after the collectibles at work are taken out, so these four stay on top of those. Of
    /// ten chosen with three at work, seven remain, the best four are kept and three are sold; with
    /// four or fewer remaining nothing is.
    /// </summary>
    const int KeptWhenSelling = 4;

    // The kind of collectible that lives in a cabin; None for every other facility.
    static CollectType GetKind(ShipBuildType shipBuildType) => shipBuildType switch
    {
        ShipBuildType.AnimalHouse => CollectType.RareAnimals,
        ShipBuildType.PlantHouse => CollectType.SpiritPlant,
        ShipBuildType.TreasureHouse => CollectType.Qizhen,
        _ => CollectType.None,
    };

    // ---- the cabin

    public static bool CabinBuildIsCanUpLv(ShipBuildType shipBuildType, bool isUseProp)
    {
        var player = UserModel.Instance;
        // A cabin that is not built yet counts as level 0, so its first level passes through the
        // same checks.
        var level = player.mShipBuildInfos.GetValueOrDefault(shipBuildType)?.buildLevel ?? 0;
        if (level >= StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)shipBuildType, player.mShipStage)) return false;
        // The chapter and the cost are read from the row of the present level, not of the next
        // one. A level without a row cannot be upgraded.
        if (StaticDataInterface.ShipBuild.GetShipBuildData((int)shipBuildType, level) is not { } row || player.mUnlockChapterID < row.UnlcokChapterID) return false;
        // The cost matters only when the caller asks for it; with isUseProp false the answer tells
        // that level and chapter allow the upgrade.
        return !isUseProp || ApiHelper.PropsCostIsEnough(row.UseGoodsIDs, row.UseGoodsCounts, false);
    }

    /// <summary>Whether something more could work in a cabin.</summary>
    public static bool CabinBuildIsCanAddGood(ShipBuildType shipBuildType)
    {
        // Counting first ends the call early for facilities that are no cabins, since their count
        // is 0.
        if (GetHaveCollectionCount(shipBuildType) is not (> 0 and var owned) || !UserModel.Instance.mShipBuildInfos.TryGetValue(shipBuildType, out var facility)) return false;
        // A slot that is not busy may still hold an owned collectible that only needs to be
        // started, and that alone is enough.
        foreach (var (_, slot) in facility.collectiblesSlotInfos)
            if (!IsBusy(slot) && (UserModel.Instance.mCollectInfos.ContainsKey(slot.collectUID) || owned > CollectionIsOnBuild().Count)) return true;
        return false;
    }

    public static bool CabinBuildIsCanGetReward()
    {
        foreach (var facility in UserModel.Instance.mShipBuildInfos.Values)
            if (CabinBuildSlotIsCanGetReward(facility.collectiblesSlotInfos)) return true;
        return false;
    }

    /// <summary>
    /// Only Completed counts; a slot still in production, or no slots at all, gives false.
    /// </summary>
    public static bool CabinBuildSlotIsCanGetReward(OrderedDictionary<int, CollectiblesSlotInfo> slots)
    {
        foreach (var slot in slots.Values)
            if (slot.makeStatus == TaskStatus.Completed) return true;
        return false;
    }

    public static float GetAOnWarCanbinHeroAttribute(ShipBuildType shipBuildType, JobNeedAttrType jobType) =>
        GetCrew(shipBuildType).Sum(hero => GetHeroBaseAttribute(hero.heroID, hero.level, jobType));

    /// <summary>
    /// Uses the job of the facility's present row, so the sum is 0 when the facility or its row is
    /// missing, whoever is in the crew.
    /// </summary>
    public static float GetAOnWarCabinHeroEffectAttribute(ShipBuildType shipBuildType, JobNeedAttrType jobType) =>
        UserModel.Instance.mShipBuildInfos.GetValueOrDefault(shipBuildType)?.GetRow() is { } row
            ? GetCrew(shipBuildType).Sum(hero => GetHeroEffectAttribute(hero.heroID, hero.level, (HeroJobType)row.Job, jobType))
            : 0;

    /// <summary>
    /// Skips uids without a saved hero. It is lazy and walks the saved crew list itself, so do not
    /// add or remove crew while enumerating the result.
    /// </summary>
    static IEnumerable<MyHeroInfo> GetCrew(ShipBuildType shipBuildType)
    {
        foreach (var uid in GetShipBuildOnWarHeroUIDs(shipBuildType))
            if (UserModel.Instance.mMyHeroInfos.TryGetValue(uid, out var hero)) yield return hero;
    }

    /// <summary>
    /// A cabin that is not built, or whose level has no row, still shows one slot.
    /// </summary>
    public static int GetUnLockCabinBuildSlotCount(ShipBuildType shipBuildType) => UserModel.Instance.mShipBuildInfos.GetValueOrDefault(shipBuildType)?.GetRow()?.CollectSlotCount ?? 1;

    /// <summary>Seconds that the crew saves.</summary>
    public static float GetCabinCollectionNeedTimeAddtion(ShipBuildType shipBuildType) => shipBuildType switch
    {
        ShipBuildType.AnimalHouse => Ship(AttributeType.ReductionTimeOfAnimalPark),
        ShipBuildType.PlantHouse => Ship(AttributeType.ReductionTimeOfBotanicalGarden),
        ShipBuildType.TreasureHouse => Ship(AttributeType.ReductionTimeOfExhibitionHall),
        _ => 0,
    };

    /// <summary>The part that the crew adds to every harvest.</summary>
    public static float GetCabinCollectionOutPutAddition(ShipBuildType shipBuildType) => shipBuildType switch
    {
        ShipBuildType.AnimalHouse => Ship(AttributeType.YieldGainOfAnimalPark),
        ShipBuildType.PlantHouse => Ship(AttributeType.BotanicalGardenYieldGain),
        ShipBuildType.TreasureHouse => Ship(AttributeType.ExhibitionHallOutputGain),
        _ => 0,
    };

    /// <summary>Seconds of one round. However good the crew, it takes a moment.</summary>
    public static long GetCabinCollectionNeedTime(ShipBuildType shipBuildType, string collectID) =>
        StaticDataInterface.Collectibles.GetCollectibles(collectID) is { } row ? Math.Max(1, row.BasicProductionTime - (long)GetCabinCollectionNeedTimeAddtion(shipBuildType)) : 0;

    // ---- what the player owns

    static Static_Collectibles_t? GetCollectRow(long uid) =>
        UserModel.Instance.mCollectInfos.TryGetValue(uid, out var info) ? StaticDataInterface.Collectibles.GetCollectibles(info.collectID) : null;

    /// <summary>
    /// Facilities that are no cabins give an empty list here, before None could be compared with
    /// the type of a row.
    /// </summary>
    public static List<long> GetAllCellectInfoInCollectType(ShipBuildType shipBuildType) => GetKind(shipBuildType) is not CollectType.None and var kind ? GetCollectUIDs(kind) : [];

    /// <summary>
    /// A collectible whose table row is gone compares as null and is left out.
    /// </summary>
    static List<long> GetCollectUIDs(CollectType kind) => [.. UserModel.Instance.mCollectInfos.Keys.Where(uid => GetCollectRow(uid)?.CollectType == (int)kind)];

    // A red dot asks this every second: no list.
    public static int GetHaveCollectionCount(ShipBuildType shipBuildType)
    {
        // Counts by the same rule as GetCollectUIDs; change both together, or the count and the
        // list will disagree.
        var (kind, count) = (GetKind(shipBuildType), 0);
        if (kind == CollectType.None) return 0;
        foreach (var (uid, _) in UserModel.Instance.mCollectInfos)
            if (GetCollectRow(uid)?.CollectType == (int)kind) count++;
        return count;
    }

    /// <summary>
    /// Completed is busy too: the collectible keeps its slot until the harvest is taken.
    /// </summary>
    static bool IsBusy(CollectiblesSlotInfo slot) => slot.makeStatus is TaskStatus.Pending or TaskStatus.Completed;

    /// <summary>The collectibles that produce or wait for the harvest.</summary>
    public static List<long> CollectionIsOnBuild() => GetPlaced(IsBusy);

    /// <summary>The collectibles that stand in any place.</summary>
    public static List<long> GetCollectionIsAllOnBuild() => GetPlaced(_ => true);

    /// <summary>
    /// Goes through the slots of all facilities, not just one cabin. Slots whose uid is not among
    /// the owned collectibles are passed over, so the result holds only uids that can be looked up.
    /// </summary>
    static List<long> GetPlaced(Func<CollectiblesSlotInfo, bool> counts)
    {
        var placed = new List<long>();
        foreach (var facility in UserModel.Instance.mShipBuildInfos.Values)
            foreach (var slot in facility.collectiblesSlotInfos.Values)
                if (counts(slot) && UserModel.Instance.mCollectInfos.ContainsKey(slot.collectUID)) placed.Add(slot.collectUID);
        return placed;
    }

    /// <summary>The collectibles for a cabin that stand nowhere, the best first.</summary>
    public static List<long> GetOneTypeCollectSortUIDs(ShipBuildType shipBuildType)
    {
        // Fetched once before the filter, as each call walks every slot. It includes collectibles
        // in idle slots, which CollectionIsOnBuild would leave out.
        var placed = GetCollectionIsAllOnBuild();
        return [.. GetAllCellectInfoInCollectType(shipBuildType).Where(uid => !placed.Contains(uid)).OrderByDescending(GetCollectEfficiency)];
    }

    /// <summary>
    /// Gives -1 when every collectible of the cabin's kind is placed or none is owned.
    /// </summary>
    public static long GetFirstCollectUID(ShipBuildType shipBuildType) => GetOneTypeCollectSortUIDs(shipBuildType) is [var first, ..] ? first : -1;

    /// <summary>Technology points a second, which is how collectibles are ranked.</summary>
    public static float GetCollectEfficiency(long uid) => GetOutputPerSecond(uid, Constant.TechnologyPoint);
    public static float GetCollectGoldEfficiency(long uid) => GetOutputPerSecond(uid, Constant.Gold_ID);

    /// <summary>
    /// Takes the yield at the collectible's own level over the basic time, without what the crew
    /// saves or adds: 600 points in 300 seconds rank as 2. Time items have already become currency
    /// in GetGoodsInfo, so they count as well and the rank can move with the chapter. The cast
    /// keeps fractions that whole-number division would drop. Without a row or such an output the
    /// result is float.MinValue, which sorts last when the best come first.
    /// </summary>
    static float GetOutputPerSecond(long uid, string propsID) =>
        GetCollectRow(uid) is { } row && GetCollectionOutPutIncome(row.CollectionID, GetCollectLv(uid)).Find(good => good.ID == propsID) is { } output
            ? output.count / (float)row.BasicProductionTime
            : float.MinValue;

    /// <summary>
    /// An unknown uid gets the largest int as quality and as time, but 0 as level, so it comes last
    /// in an ascending sort by the first two and first by level.
    /// </summary>
    public static int GetCollectQuality(long uid) => GetCollectRow(uid)?.Quality ?? int.MaxValue;
    public static int GetCollectLv(long uid) => UserModel.Instance.mCollectInfos.GetValueOrDefault(uid)?.collectLv ?? 0;
    public static long GetCollectTime(long uid) => GetCollectRow(uid)?.BasicProductionTime ?? int.MaxValue;

    /// <summary>The best collectible of a kind that could change its place now, or -1.</summary>
    public static long GetShowIsToChangeCollectionEfficiency(CollectType collectType)
    {
        // Only busy ones are ruled out; a collectible in an idle slot may still be chosen.
        var busy = CollectionIsOnBuild();
        // The comparison is strict, so the first of equals wins, and a collectible without
        // technology output never beats the starting value; if there are only such, the answer
        // stays -1.
        var (best, most) = (-1L, float.MinValue);
        foreach (var uid in GetCollectUIDs(collectType))
            if (!busy.Contains(uid) && GetCollectEfficiency(uid) is var efficiency && efficiency > most) (best, most) = (uid, efficiency);
        return best;
    }

    /// <summary>What to sell of a choice: all but the best four and those at work.</summary>
    public static List<long> GetOneKeySellCollections(List<long> collectUids, List<long> onBuildCollectUids) =>
        [.. collectUids.Where(uid => !onBuildCollectUids.Contains(uid) && GetCollectRow(uid) != null).OrderByDescending(GetCollectEfficiency).Skip(KeptWhenSelling)];

    // ---- what collectibles give

    public static List<GoodsInfo> GetCollectionOutPutIncome(string collectionId, int collectionLevel)
    {
        if (StaticDataInterface.Collectibles.GetCollectibles(collectionId) is not { } row) return [];
        var goods = GetGoodsInfo(row.RewardTypes, row.RewardIDs, row.RewardCounts);
        var growth = CellLists.Floats(row.LvAddRewardCounts);
        // Each level above the first adds the growth at the same position, and the fraction is
        // cut: 100 with a growth of 2.5 gives 107 at level 4. Goods beyond the end of the growth
        // list do not grow. Changing the goods in place is fine, since GetGoodsInfo builds new
        // ones on each call.
        for (var i = 0; i < goods.Count; i++) goods[i].count = (long)(goods[i].count + growth.ElementAtOrDefault(i) * (collectionLevel - 1));
        return goods;
    }

    public static List<GoodsInfo> GetSellCollectionOutPutIncome(string collectionId, int collectionLevel) =>
        Multiply(GetCollectionOutPutIncome(collectionId, collectionLevel), StaticDataInterface.Collectibles.GetCollectibles(collectionId)?.SellFactor ?? 0);

    /// <summary>
    /// The crew's part comes on top of the whole yield: 107 with a part of 0.2 gives 128.
    /// </summary>
    public static List<GoodsInfo> GetReceiveCollectionOutPutIncome(ShipBuildType shipBuildType, string collectionId, int collectionLevel) =>
        Multiply(GetCollectionOutPutIncome(collectionId, collectionLevel), 1 + GetCabinCollectionOutPutAddition(shipBuildType));

    /// <summary>
    /// Changes the goods it is given and returns the same list, so pass only a list made for this
    /// call.
    /// </summary>
    static List<GoodsInfo> Multiply(List<GoodsInfo> goods, float factor)
    {
        foreach (var good in goods) good.count = (long)(good.count * factor);
        return goods;
    }

    /// <summary>Opens a box of a kind; null when the chapter has nothing in it.</summary>
    public static GoodsInfo? GetCollectionBox(int collectType, int rewardLevel)
    {
        var id = StaticDataInterface.Collectibles.GetRewardCollectibles((CollectType)collectType, rewardLevel, UserModel.Instance.mUnlockChapterID);
        if (id.Length == 0) return null;
        // The level is drawn between the first two numbers of the chapter's cell; with fewer than
        // two it is 1.
        var level = CellLists.Numbers(GetMyChapter()?.CollictibleLevel) is [var least, var most, ..] ? RandomHelper.RandomRange(least, most + 1) : 1;
        // For a collectible from a box the count carries its level, not an amount.
        return new(GoodsType.Collection, id, level);
    }
}
