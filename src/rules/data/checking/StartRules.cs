/*
 * Tests single rows of the Configs table by key. Check hands each key to Value with a predicate
 * and the text of the fault; Value looks the row up and reports through Must when it is absent or
 * the predicate refuses its cell. The three key lists go first and prove that their cells are
 * numbers, because later predicates parse some of the same cells without a guard. The last checks
 * weigh the starting goods against costs in other tables.
 */
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>The tuning values and what a new player begins with.</summary>
sealed class StartRules : TableRules
{
    /// <summary>
    /// Split at single spaces, so the pieces joined by + need the space at their end: without it
    /// two keys would melt into one, and neither would be tested.
    /// </summary>
    const string WholeNumbers = "StartChapterID StartLevelID StartGold StartSliver StartWood ShipCompassStartTimes ShipCompassMaxTimes CompassAdCount "
        + "CompassAdRecoveryCount RudderCD RudderCompassAddTime ShopGoldAdsBoxCD ShopSeaMapAdsBoxCD ShopHeroAdsBoxCD ShopGoldAdsBoxTimes "
        + "ShopSeaMapAdsBoxTimes ShopHeroAdsBoxTimes ShopGoldAdsBoxReward ShopHeroBoxGold1 ShopHeroBoxGold10 AdCabinBuildMultSpeedCount "
        + "CabinBuildMultSpeedAdCount AdSeaMapGetCount SeaMapAdCount GunPriority1 GunPriority2 GunPriority3 GunPriority4 GunPriority5 "
        + "GunPriority6 GunPriority7 GunPriority8 FiveStarOpenChapterID";
    /// <summary>
    /// Zero is refused for these keys, while WholeNumbers lets it pass.
    /// </summary>
    const string CountsAboveZero = "ShipCompassRecoveTime SailEventAltarAdsMultiple SeaMapFragmentCount EventMaxCount EventPointMax EventPointCD EventTriggerCD "
        + "FishEndTime FishMaxTimes HuangJinKuangGongCount MaxShipBuildPeddenCount";
    const string Numbers = "BattleLoseFallCountOnSalvage BattleRepairAwakeColdTime PowerGapAttack PowerGapDamageReduce PowerGapDamageReduceLimit WeatherCD "
        + "LeverPowerValue GunPowerRatio HeroPowerRatio HeroSkillPowerRatio SailIncomeRatio RepairShipReductionRatio";

    protected override void Check()
    {
        foreach (var key in WholeNumbers.Split(' '))
            Value(key, text => long.TryParse(text, out var n) && n >= 0, "must be a whole number, at least 0");
        foreach (var key in CountsAboveZero.Split(' ')) Value(key, text => long.TryParse(text, out var n) && n > 0, "must be a whole number above 0");
        foreach (var key in Numbers.Split(' ')) Value(key, text => float.TryParse(text, out var n) && n >= 0, "must be a number, at least 0");
        Value("BattleRepairColdTime", text => float.TryParse(text, out var n) && n > 0, "must be above 0, or a fight repairs in every moment");
        Value("ClickAddNum", text => float.TryParse(text, out var n) && n > 0, "must be above 0, or no touch does anything");
        // Parse would throw on text that is no number, but the Numbers loop has reported such a
        // cell by then, so TableCheck turns the exception into a fault. Together with that loop
        // the range is from 0 up to, but not including, 1.
        Value("PowerGapDamageReduceLimit", text => float.Parse(text) < 1, "must stay below 1, or enemies cannot be hurt");
        Value("StartGunId",
            text => text == All.GunType.GetStartGunTypeData()?.ID, "must be the first row of GunType, which stands in every new slot");
        Value("StartHero", text => All.Hero.GetDataByTypeID(text) != null, "must be a hero type");
        var fights = Texts(All.Chapter.GetChapter(All.Configs.GetIntDataById("StartChapterID"))?.BattleLevelID ?? "");
        Value("StartLevelID", text => text == fights.FirstOrDefault(), "must be the first fight of StartChapterID");
        Value("GuideDrawGunIds",
            text => Texts(text) is { Length: 3 } guns && guns.All(gun => All.GunType.GetGunTypeData(gun) != null), "must name three guns");
        Value("HeroBadgePool",
            text => Texts(text) is var heroes && heroes.Distinct().Count() == heroes.Length && heroes.All(IsSoldForBadges),
            "names a hero twice, or one that has no price in badges");
        Value("TreasureShardCountWeight",
            text => Texts(text).Length == Texts(All.Configs.GetDataById("TreasureShardCount")).Length, "must have as many entries as TreasureShardCount");
        Value("FishMaxTimes", text => long.Parse(text) <= 5, "is more than the line on the jetty has places for");
        Value("SeaMapFragmentCount", text => text == "6", "must be 6, for the map is torn into six pieces");
        Value("FishWaterIntervalTime", text => Ints(text) is [var from, var to] && from < to, "must be two rising numbers");
        // Equal neighbours pass, for sorting leaves them as they are: 1, 2, 2 is sound and 2, 1 is
        // not.
        Value("TradePriceStage", text => Utils.ParseFloatStrings(text) is var stages && stages.SequenceEqual(stages.Order()), "must rise");

        // Select fetches the rows only when the sum below asks for them. That sum adds the cost
        // counts of both: 30 and 20 would need a StartWood of at least 50.
        var first = new[] { ShipBuildType.Rudder, ShipBuildType.SalvageGun }.Select(type => All.ShipBuild.GetDefaultShipBuildData((int)type)!);
        Value("StartWood",
            text => long.Parse(text) >= first.Sum(row => All.ShipBuild.GetCostPropCounts(row).Sum()),
            "does not pay for the first rudder and salvage gun");
        Value("StartGold", text => long.Parse(text) >= All.GunUpLevel.GetCostPropCounts(0).Sum(), "does not pay for the first gun slot");
    }

    /// <summary>
    /// A hero without a card gives null, which the pattern refuses just like a count of 0.
    /// </summary>
    static bool IsSoldForBadges(string hero) => All.HeroCard.GetHeroCardDataByHeroType(hero) is { CostHeroBadgeCount: > 0 };

    /// <summary>
    /// A missing row is reported by each call without asking isSound, so a key tested twice, such
    /// as FishMaxTimes, then gives two faults.
    /// </summary>
    void Value(string key, Func<string, bool> isSound, string fault)
    {
        if (All.Configs.mDatas.TryGetValue(key, out var row)) Must(isSound(row.Value), row, nameof(row.Value), $"{key} {fault}");
        else Must(false, All.Configs, $"row {key} is missing");
    }
}
