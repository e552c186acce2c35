/*
 * Checks the shop's boxes and badge offers, the treasure maps, and the upgrading and wearing of
 * treasures and ship parts. As a table of deeds it gives each case a name, an act and the expected
 * text, and often a reader of the player and the set-up Rows, which fixes prices, limits and
 * rewards. The theory looks a case up by name; its act prepares the player's goods, boxes or parts
 * through a helper and then calls ApiHelper. Several acts run twice to show that a limit holds, so
 * their helpers must not reset what the first call left behind.
 */
using static Dragonship.Tests.Deed;

namespace Dragonship.Tests;

/// <summary>The shop, treasure maps, treasures and ship parts.</summary>
public sealed class ShopDeeds
{
    const string Head = "part_gull_head";
    const string Goblet = "treasure_goblet";

    /// <summary>
    /// Box names and goods differ: the Gold box gives Diamond, the Sliver box gives Gold, and the
    /// boxes opened "ByGold" are paid in Diamond. Opening a treasure map names three finds in its
    /// answer, but the change in goods shows only SeaMap-5, so the finds are not yet in the
    /// player's stock at that point. Joining a treasure of level 0 takes 5 of 7 pieces; the text
    /// reads +2 because the player started without any.
    /// </summary>
    static readonly DeedTable deeds = new()
    {
        { "a new hero, with badges", deed => Draw(deed, "cook"), "hero_get; REFRESH_SHIP_INFO; CHANGE_SHIP_CREW; HeroAllStarCount; HeroRecruitOnce; 0 cook_1,badges 2; draw_card; Diamond-80 HeroBadge+2 = (0, 5, 1)", Misses, Rows },
        { "a known hero brings a card", deed => Draw(deed, "navigator"), "hero_get; HeroRecruitOnce; 0 navigator+1,badges 3; draw_card; Diamond-80 HeroBadge+3 navigator+1 = (0, 0, 1)", Misses, Rows },
        { "friends draw for nothing", deed => Draw(deed, "navigator", isShare: true), "hero_get; HeroRecruitOnce; 0 navigator+1,badges 3; draw_card; HeroBadge+3 navigator+1 = 1", player => player.mShopHeroShareTimes, Rows },
        { "no diamonds for a hero", deed => Draw(deed, "cook", diamonds: 79), "钻石不足; 10 badges 0; Diamond-921", null, Rows },

        { "the map box gives what it showed", deed => Twice(() => ApiHelper.OpenShopSeaMapBoxByAds(deed.Answer)), "0 SeaMap+4; 宝箱收集中; 10; SeaMap+4 = 1", Opened(ShopBoxType.SeaMap), Rows },
        { "the map box is made when it is missing", deed => WithBox(deed, ShopBoxType.SeaMap, null, ApiHelper.OpenShopSeaMapBoxByAds), "0 SeaMap+4; SeaMap+4 = 1", Opened(ShopBoxType.SeaMap), Rows },
        { "the map box is used up", deed => WithBox(deed, ShopBoxType.SeaMap, 4, ApiHelper.OpenShopSeaMapBoxByAds), "今日已达次数上限; 10", null, Rows },
        { "the diamond box", deed => Twice(() => ApiHelper.OpenShopGoldBoxByAds(deed.Answer)), "0 Diamond+30; 宝箱收集中; 10; Diamond+30 = 1", Opened(ShopBoxType.Gold), Rows },
        { "the diamond box is used up", deed => WithBox(deed, ShopBoxType.Gold, 5, ApiHelper.OpenShopGoldBoxByAds), "今日已达次数上限; 10", null, Rows },

        { "wood for diamonds, as often as allowed", deed => Twice(() => WithBox(deed, ShopBoxType.Wood, 7, ApiHelper.OpenShopWoodBoxByGold)), "0 Wood+250; 今日已达次数上限; 10; Diamond-20 Wood+250 = 8", Opened(ShopBoxType.Wood), Rows },
        { "coins for diamonds", deed => ApiHelper.OpenShopSliverBoxByGold(deed.Answer), "0 Gold+260; Gold+260 Diamond-20", null, Rows },
        { "food for diamonds", deed => ApiHelper.OpenShopFoodBoxByGold(deed.Answer), "0 Food+270; Diamond-20 Food+270", null, Rows },
        { "no diamonds for food", deed => Poor(deed, "Diamond", () => ApiHelper.OpenShopFoodBoxByGold(deed.Answer)), "钻石不足; 10; Diamond-1000", null, Rows },

        { "a hero for badges, once", deed => Twice(() => BuyForBadges(deed, "cook_1")), "hero_get; REFRESH_SHIP_INFO; CHANGE_SHIP_CREW; HeroAllStarCount; 0 cook_1; 该商品已售罄; 10; HeroBadge-60", null, Rows },
        { "no badges for a hero", deed => Poor(deed, "HeroBadge", () => BuyForBadges(deed, "cook_1")), "船员徽章不足; 10; HeroBadge-1000", null, Rows },
        { "an empty place of the badge shop", deed => ApiHelper.BuyHeroBadgeShop(99, deed.Answer), "不存在的槽位id:99; 10" },
        { "the badge shop changes its offers", deed => ApiHelper.RefreshHeroBadgeShop(deed.Answer), "0 = True", player => player.mHeroBadgeShopInfos.Count > 0 },

        { "a treasure map offers three finds", deed => ApiHelper.OpenSeaMap(deed.Answer), $"0 {Goblet}+2,{Goblet}+2,{Goblet}+2; SeaMapOpenOnce; open_baotu; SeaMap-5", null, Rows },
        { "a treasure map lacks a piece", deed => Has(deed, "SeaMap", 4, () => ApiHelper.OpenSeaMap(deed.Answer)), "数量不足; 10; SeaMap-996", null, Rows },
        { "map pieces for videos", deed => Twice(() => ApiHelper.AdGetSeaMap(deed.Answer)), "0 SeaMap+2; 广告次数不足; 10; SeaMap+2", null, Rows },

        { "a treasure is put together", deed => Has(deed, Goblet, 7, () => ApiHelper.UpLevelTreasure(Goblet, deed.Answer)), $"REFRESH_SHIP_INFO; TreasureIdUpStarID; 0; {Goblet}+2 = 1", player => player.mTreasureInfos[Goblet].level, Rows },
        { "a treasure lacks pieces", deed => Has(deed, Goblet, 4, () => ApiHelper.UpLevelTreasure(Goblet, deed.Answer)), $"不空杯碎片不足; 10; {Goblet}+4", null, Rows },
        { "a treasure is at its best", deed => Treasure(deed, StaticDataInterface.TreasureUpLevel.Rows[^1].LevelID), "已达最大等级; 10" },
        { "a treasure's level without a row", deed => Treasure(deed, -1), "不存在的宝藏等级:-1; 10" },

        { "a ship part is put together", deed => Has(deed, Head, 3, () => ApiHelper.UpLevelShipPart(Head, deed.Answer)), $"0; REFRESH_SHIP_INFO; {Head}+1 = 1", player => player.mNewShipPartInfos[Head].qualityLevel, Rows },
        { "a ship part lacks copies", deed => ApiHelper.UpLevelShipPart(Head, deed.Answer), "探头鸥不足; 10", null, Rows },
        { "a ship part is at its best", deed => OwnPart(deed, () => ApiHelper.UpLevelShipPart(Head, deed.Answer), StaticDataInterface.ShipPartUpLevel.GetPartMaxLevel()), "已达最大等级; 10" },
        { "a ship part's level without a row", deed => OwnPart(deed, () => ApiHelper.UpLevelShipPart(Head, deed.Answer), -1), "不存在的部件等级:-1; 10" },
        {
            "a ship part is worn, hidden and taken off", deed => OwnPart(deed, () =>
            {
                // Each call adds its own answer: wearing gives 0 and a refresh, hiding only 0,
                // taking off 0 and a refresh again.
                ApiHelper.WearShipPart(Head, deed.Answer);
                // The flag belongs to the place on the ship and not to the part, so it is still
                // True at the end, when the part's ID reads as nothing.
                ApiHelper.HideShipPartEffect(ShipPartType.ShipHead, true, deed.Answer);
                // The second call finds the place bare and is refused, with no further refresh.
                Twice(() => ApiHelper.UnWearShipPart(ShipPartType.ShipHead, deed.Answer));
            }),
            "0; REFRESH_SHIP_INFO; 0; 0; REFRESH_SHIP_INFO; 当前没有装备; 10 = (, True)",
            player => (player.mNewWearShipPartInfos[ShipPartType.ShipHead].partID, player.mNewWearShipPartInfos[ShipPartType.ShipHead].isHide)
        },
        { "a part that the player lacks", deed => ApiHelper.WearShipPart(Head, deed.Answer), "不存在的部件; 10" },
        { "nothing to hide", deed => ApiHelper.HideShipPartEffect(ShipPartType.ShipHead, true, deed.Answer), "当前没有装备; 10" },
    };

    public static TheoryData<string> Names => deeds.Names;

    [Theory]
    [MemberData(nameof(Names))]
    public void Is_done_or_refused_as_told(string name) => deeds.Check(name);

    /// <summary>
    /// Replaces the game's own numbers by small known ones, so that the expected texts don't move
    /// when the game is balanced anew. It must run before an act, since acts set goods just at or
    /// below these prices.
    /// </summary>
    static void Rows()
    {
        // The values are objects because settings hold numbers as well as lists in text. The two
        // shard settings are parallel lists: the count 1 has weight -1 and the count 2 has weight
        // 1, so each find comes out as 2 pieces. One video a day's count, SeaMapAdCount, makes the
        // second request fail.
        foreach (var (key, value) in ((string, object)[])[("ShopHeroBoxGold1", 80), ("ShopSeaMapAdsBoxTimes", 4), ("ShopGoldAdsBoxTimes", 5), ("ShopGoldAdsBoxReward", 30),
            ("SeaMapFragmentCount", 5), ("TreasureShardCount", "1;2"), ("TreasureShardCountWeight", "-1;1"), ("SeaMapAdCount", 1), ("AdSeaMapGetCount", 2)]) TestPlayer.Tune(key, value);
        // One row serves the wood, coin and food boxes at 20 diamonds each, and its first slot
        // fills the map box with 4 SeaMap. MaxTimes is 8, so a wood box already opened 7 times
        // opens once more.
        var shop = StaticDataInterface.Shop.GetShopData(1)!;
        (shop.UseGoldCount, shop.WoodCount, shop.SliverCount, shop.FoodCount, shop.MaxTimes) = (20, 250, 260, 270, 8);
        (shop.Slot1RewardTypes, shop.Slot1RewardIDs, shop.Slot1RewardCounts) = ("1", "SeaMap", "4");
        // All maps carry the same reward, so it doesn't matter which of them is picked.
        foreach (var map in StaticDataInterface.SeaMap.Rows) (map.RewardGoodsTypes, map.RewardGoodsIDs, map.RewardGoodsCounts) = ("1", Goblet, "1");
        // The badge count tells which kind was drawn: cook belongs to type 105 and brings 2,
        // navigator to type 104 and brings 3.
        StaticDataInterface.DrawCard.GetDrawDataByType(105)!.HeroBadgeCount = 2;
        StaticDataInterface.DrawCard.GetDrawDataByType(104)!.HeroBadgeCount = 3;
        (StaticDataInterface.TreasureUpLevel.GetData(0)!.Exp, StaticDataInterface.ShipPartUpLevel.GetLevelData(0)!.Exp) = (5, 2);
    }

    /// <summary>
    /// Sets the stock outright instead of adding to it. With 4 SeaMap in place of 1000 the expected
    /// text therefore reads SeaMap-996, although nothing was spent.
    /// </summary>
    static void Has(Deed deed, string propsID, long count, Action act)
    {
        deed.Player.mProps[propsID] = count;
        act();
    }

    /// <summary>
    /// The whole stock vanishes before the call, so a refusal shows as Diamond-1000.
    /// </summary>
    static void Poor(Deed deed, string propsID, Action act) => Has(deed, propsID, 0, act);

    // Misses since a quality came: the drawn one and all worse ones begin anew.
    static object Misses(UserModel player) => (player.mDrawCardHeroTimes.GetValueOrDefault(105), player.mDrawCardHeroTimes.GetValueOrDefault(104), player.mDrawCardHeroTimes.GetValueOrDefault(103));

    /// <summary>
    /// Starts the counters at 6 and 4, with none for type 103. Drawing cook gives (0, 5, 1): its
    /// own counter falls to 0 and the others rise by one. Drawing navigator gives (0, 0, 1), as 105
    /// is the worse type and begins anew too.
    /// </summary>
    static void Draw(Deed deed, string hero, bool isShare = false, long diamonds = 1000)
    {
        (deed.Player.mDrawCardHeroTimes[105], deed.Player.mDrawCardHeroTimes[104], deed.Player.mProps["Diamond"]) = (6, 4, diamonds);
        // Names the next hero, which takes chance out of the draw; without it neither the goods
        // nor the counters could be foretold.
        RunningManager.Instance.GMShopHeroBoxNextHeroTypeID = hero;
        // The callback brings the badges as a number of its own. They are added to the goods as an
        // entry named "badges", so that one text shows both, even "badges 0" on a refusal.
        ApiHelper.OpenShopHeroBoxByGold(1, isShare, (code, goods, badges) => deed.Answer(code, [.. goods, new(GoodsType.None, "badges", badges)]));
    }

    /// <summary>
    /// Builds a reader for one kind of box. It expects the box to exist, so in the case of the
    /// missing box it also proves that the game made one.
    /// </summary>
    static Func<UserModel, object> Opened(ShopBoxType type) => player => player.mShopBoxInfos[type].times;

    /// <summary>
    /// Opens a box that has been opened the given number of times, or that is missing when times is
    /// null. The count is only ever raised: the wood case sets 7, the first opening makes it 8, and
    /// the second round finds 8, leaves it alone and meets the limit.
    /// </summary>
    static void WithBox(Deed deed, ShopBoxType type, int? times, Action<Action<int, List<GoodsInfo>>> open)
    {
        if (times == null) deed.Player.mShopBoxInfos.Remove(type);
        else if (!deed.Player.mShopBoxInfos.TryGetValue(type, out var box) || box.times < times) deed.Player.mShopBoxInfos[type] = new() { boxType = type, times = times.Value };
        open(deed.Answer);
    }

    static void BuyForBadges(Deed deed, string heroID)
    {
        // Adds the offer only if place 99 is free. On the second round the sold offer stays, and
        // the game answers that it is sold out; a plain assignment would put it on sale again.
        deed.Player.mHeroBadgeShopInfos.TryAdd(99, new() { slotIndex = 99, heroID = heroID, price = 60 });
        ApiHelper.BuyHeroBadgeShop(99, deed.Answer);
    }

    /// <summary>
    /// Needs no pieces, because both cases, the last level and a level without a row, are refused
    /// before pieces are counted.
    /// </summary>
    static void Treasure(Deed deed, int level)
    {
        deed.Player.mTreasureInfos[Goblet] = new() { ID = Goblet, level = level };
        ApiHelper.UpLevelTreasure(Goblet, deed.Answer);
    }

    /// <summary>
    /// Gives the part to the player first, as wearing and upgrading ask for an owned one; the usual
    /// level 1 is enough for wearing.
    /// </summary>
    static void OwnPart(Deed deed, Action act, int level = 1)
    {
        deed.Player.mNewShipPartInfos[Head] = new() { shipParID = Head, qualityLevel = level };
        act();
    }
}
