/*
 * Plays a long random game against UserModel.Instance and checks the books after the deeds. Step
 * picks an area of the game, and the area's method picks a deed with a random, sometimes unfit
 * target. Most deeds go through Get, or through Do which wraps it. Get snapshots the player, runs
 * the act, and compares the holdings with what the price, the answered goods and the bonus
 * predict. Between steps, Wait lets time pass and SaveAndLoad restarts the game. The error log,
 * the name of the last deed and the count of accepted deeds are fields shared by these methods.
 */
using System.Numerics;

namespace Dragonship.Tests;

/// <summary>
/// A player who tries everything in any order, sense or not. Each deed must change exactly what its price and its answer say, a refusal
/// nothing at all, and any moment must survive being saved.
/// </summary>
public sealed class WholePlayTests
{
    /// <summary>
    /// With 10,000 steps, one run has 100 waits and 10 restarts, and needs more than 2,000 accepted
    /// deeds.
    /// </summary>
    const int Steps = 10_000;

    /// <summary>
    /// Set at the start of the theory, before anything that calls Wait or SaveAndLoad.
    /// </summary>
    TestPlayer game = null!;
    /// <summary>
    /// Errors are gathered here instead of being asserted in the log handler, so the loop can fail
    /// with the step number and the deed's name.
    /// </summary>
    readonly List<string> troubles = [];
    string last = "";
    /// <summary>
    /// Counts deeds, not steps: one step may add several, for example during a voyage, or none when
    /// it is refused.
    /// </summary>
    int done;

    static UserModel Player => UserModel.Instance;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Nothing_is_lost_or_doubled(int seed)
    {
        // The double assignment lets the helpers reach the player through the field while the
        // using disposes it at the end of the test.
        using var started = game = new(seed, () =>
        {
            GameSettings.Instance.USER_GROUP = 1;
            // Answers 0 to 11 invited friends, newly drawn at each call, so the invitation gifts
            // are sometimes due and sometimes not.
            Outside.GetInviteInfo = answer => answer(Pick(12));
            TestPlayer.Tune("StartGold", 100_000);
            TestPlayer.Tune("StartSliver", 100_000);
            TestPlayer.Tune("StartWood", 100_000);
        });
        Outside.ShowRewardEffect = null;
        // Log.Written is reached through the type, so the handler would outlive this test; the
        // finally block takes it off again even when an assertion fails.
        Log.Written += OnLog;
        try
        {
            for (var step = 0; step < Steps; step++)
            {
                Step();
                // Checked after the step but before Wait, so an error logged while waiting shows
                // up one step later, under that step's last deed, unless SaveAndLoad has cleared
                // it.
                Assert.True(troubles.Count == 0, $"step {step}, {last}: {string.Join("\n", troubles)}");
                // Hits steps 99, 199 and so on. At step 999 both conditions hold, and the restart
                // follows the wait.
                if (step % 100 == 99) Wait();
                if (step % 1000 == 999) SaveAndLoad();
            }
        }
        finally
        {
            Log.Written -= OnLog;
        }
        // Guards against an empty success: if nearly all deeds were refused, the checks on
        // accepted ones would prove little.
        Assert.True(done > Steps / 5, $"only {done} deeds were accepted");
    }

    void OnLog(LogLevel level, string text)
    {
        if (level == LogLevel.Error) troubles.Add(text);
    }

    void Wait()
    {
        // A quarter of the waits are 90,000 long, a quarter 4,000 and the remaining half 60.
        game.Away(Pick(4) switch { 0 => 90_000, 1 => 4_000, _ => 60 });

        // The first second catches up, the next one looks at the calendar.
        game.Play(2);
        // Time alone can change the player too, so the invariants are checked here without any
        // deed.
        CheckPlayer();
    }

    void SaveAndLoad()
    {
        // Write has to come first: it clears mDataIsChanged, which the next line raises again
        // before the restart.
        var before = Write();
        Player.mDataIsChanged = true;
        game.Restart();
        Outside.ShowRewardEffect = null;

        // Without the pictures the screens complain when they come up again.
        troubles.Clear();
        // Compares the whole saved text, so any field that is lost or altered by the round trip
        // fails, not just the goods.
        Assert.Equal(before, Write());
    }

    static string Write()
    {
        // The flag, the timestamp and the version would make two writes of the same state differ,
        // so they are blanked. This changes the live player, not a copy.
        Player.mDataIsChanged = false;
        (Player.mSaveDataTimestamp, Player.mAppVersion) = (0, "");
        return SaveJson.Write(Player);
    }

    // ---- one deed

    /// <summary>Does something that may answer goods. The price is what it costs when it is done, the bonus what it gives without a word.</summary>
    void Get(string name, string price, Action<Action<int, List<GoodsInfo>?>> act, string bonus = "", bool isOffer = false)
    {
        // Set before the act runs, so an error logged during it is reported under the right name.
        last = name;
        // The dictionary is copied because the act changes mProps itself. From here on the copy is
        // turned step by step into the expected holdings.
        var (before, held) = (Write(), new Dictionary<string, long>(Player.mProps));
        // Stays at -1 until the act answers. The act has to answer before it returns, because the
        // comparison follows at once.
        var answer = -1;
        act((code, goods) =>
        {
            Assert.True(answer == -1, $"{name} answers twice");
            answer = code;
            // An offer's goods are only named in the answer and do not land in mProps, so they are
            // left out of the sum.
            if (isOffer || goods == null) return;
            // Counts just what is kept in mProps: other kinds of goods are skipped, and so are
            // props of the types Ticket and GunTechnology.
            foreach (var good in goods)
                if (good.type == GoodsType.Props && StaticDataInterface.Props.GetProps(good.ID)!.Type is not ((int)PropType.Ticket or (int)PropType.GunTechnology)) Add(good.ID, good.count);
        });
        // 10 and 15 are the refusals. Any other value goes on to the full reckoning of price and
        // gains.
        if (answer is 10 or 15)
        {
            // Compares the full save and not just the goods, so a refused deed may not leave a
            // trace in heroes, buildings or counters either.
            Assert.True(before == Write(), $"{name} was refused and yet did something");
            return;
        }
        done++;
        // For example, with 100 Gold held, a price of "Gold:5" and 2 Gold in the answer, 97 must
        // be left.
        foreach (var cost in Pairs(price)) Add(cost.Id, -cost.Count);
        foreach (var gain in Pairs(bonus)) Add(gain.Id, gain.Count);
        // The union of both key sets catches a prop that vanished as well as one that appeared
        // unannounced; a missing key counts as 0, so an entry of 0 equals no entry.
        foreach (var id in held.Keys.Union(Player.mProps.Keys))
            Assert.True(held.GetValueOrDefault(id) == Player.mProps.GetValueOrDefault(id), $"{name}: {id} {Player.mProps.GetValueOrDefault(id)} instead of {held.GetValueOrDefault(id)}");
        CheckPlayer();

        // An unknown id starts from 0, so paying with something not held gives a negative
        // expectation, which the comparison then rejects.
        void Add(string id, long count) => held[id] = held.GetValueOrDefault(id) + count;
    }

    /// <summary>The same for what only answers whether it was done.</summary>
    void Do(string name, string price, Action<Action<int>> act, string bonus = "") => Get(name, price, answer => act(code => answer(code, null)), bonus);

    // "Gold:5 Wood:6"
    static IEnumerable<(string Id, long Count)> Pairs(string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(pair => (pair.Split(':')[0], long.Parse(pair.Split(':')[1])));

    /// <summary>
    /// Turns the tables' form into that of Pairs: "Gold;Wood" and "5;6" become "Gold:5 Wood:6".
    /// Null or empty ids mean no price; if there are ids, counts must not be null.
    /// </summary>
    static string Price(string? ids, string? counts) => string.IsNullOrEmpty(ids) ? "" : string.Join(" ", ids.Split(';').Zip(counts!.Split(';'), (id, count) => $"{id}:{count}"));

    /// <summary>
    /// Rules that hold whatever was done, checked after accepted deeds and after each wait.
    /// </summary>
    static void CheckPlayer()
    {
        // A prop may stay listed with 0, but a deal good must leave the dictionary when it is used
        // up, hence the stricter test below.
        Assert.DoesNotContain(Player.mProps, held => held.Value < 0);
        Assert.DoesNotContain(Player.mDealGoodsIDs, held => held.Value <= 0);
        Assert.True(Player.mShipCompassTimes >= 0 && Player.mTrainEventPointCount >= 0 && Player.mSailExplore <= 100);
        // A hero may work in one place only: the list of all workers must be as long as the list
        // without repeats.
        var workers = Player.mShipBuildInfos.Values.SelectMany(facility => facility.heroUIDs).ToList();
        Assert.Equal(workers.Count, workers.Distinct().Count());
        // -1 marks an empty slot. Without the filter, two empty slots would look like one
        // collectible placed twice.
        var placed = Player.mShipBuildInfos.Values.SelectMany(facility => facility.collectiblesSlotInfos.Values).Where(slot => slot.collectUID != -1).Select(slot => slot.collectUID).ToList();
        Assert.Equal(placed.Count, placed.Distinct().Count());
        // A collectible that has left the collection, for example by being sold, must not remain
        // in a slot.
        Assert.All(placed, uid => Assert.Contains(uid, Player.mCollectInfos.Keys));
    }

    // ---- what there is to do

    static int Pick(int count) => Dice.Source.Next(count);
    /// <summary>
    /// Gives the other value when there is no choice, and otherwise one time in twenty, so that ids
    /// the game does not know are tried as well. The argument is evaluated in any case, so callers
    /// passing Rows[0] need a table with rows.
    /// </summary>
    static T Any<T>(IReadOnlyCollection<T> choices, T other) => choices.Count == 0 || Pick(20) == 0 ? other : choices.ElementAt(Pick(choices.Count));

    void Step()
    {
        // The six areas are equally likely. A third of the steps then go on to claim a reward,
        // which makes it the deed named in a failure.
        switch (Pick(6))
        {
            case 0: Crew(); break;
            case 1: Fight(); break;
            case 2: Shop(); break;
            case 3: Ship(); break;
            case 4: Cabins(); break;
            case 5: Sea(); break;
        }
        if (Pick(3) == 0) Rewards();
    }

    void Crew()
    {
        // For a uid that is not in the player's list, hero is null and the lookups below fall back
        // through their null checks.
        var uid = Any(Player.mMyHeroInfos.Keys, 5);
        var hero = Player.mMyHeroInfos.GetValueOrDefault(uid);
        var row = StaticDataInterface.Hero.GetData(hero?.heroID);
        switch (Pick(6))
        {
            case 0:
                // The price is read before the act, while the hero still has the old level. The
                // fallback of 1 just keeps the lookup valid when there is no hero.
                var level = StaticDataInterface.HeroUpLevel.GetData(hero?.level ?? 1);
                Do("level up", Price(level?.UseGoodsIDs, level?.UseGoodsCounts), answer => ApiHelper.UpLevelHero(uid, answer));
                break;
            case 1:
                // The last star takes all cards.
                var isLast = row != null && StaticDataInterface.Hero.GetNextHeroData(row.ID) is { } next && StaticDataInterface.Hero.GetNextHeroData(next.ID) == null;
                // The star before the last costs whatever cards of the hero's type are held, not
                // the table's count, so the price is taken from mProps at this moment.
                Get("star up", isLast ? $"{row!.HeroTypeID}:{Player.mProps.GetValueOrDefault(row.HeroTypeID)}" : Price(row?.UsePropIDs, row?.UsePropCounts), answer => ApiHelper.UpStarHero(uid, answer));
                break;
            case 2: Do("to work", "", answer => ApiHelper.ShipBuildOnWarHero(Any(Player.mShipBuildInfos.Keys, ShipBuildType.None), uid, answer)); break;
            case 3: Do("to rest", "", answer => ApiHelper.ShipBuildOffWarHero(uid, answer)); break;
            case 4: Do("all to work", "", answer => ApiHelper.ShipBuildOneKeyOnWarHero(answer)); break;
            // Gives no answer, so it bypasses Get: it is neither compared nor counted, and its
            // errors appear under the previous deed's name.
            case 5: ApiHelper.ChangeHeroIsNotNew(uid); break;
        }
    }

    void Fight()
    {
        // Two times in three the level the player has reached, otherwise one from the whole table,
        // locked ones included.
        var level = Pick(3) == 0 ? Any(StaticDataInterface.Level.Rows, StaticDataInterface.Level.Rows[0]).Id : Player.mUnlcokLevelID;
        var dungeon = Any(StaticDataInterface.Dungeon.Rows, StaticDataInterface.Dungeon.Rows[0]);
        // Starts and ends are drawn independently, so a battle may end that was never begun, or
        // begin twice.
        switch (Pick(9))
        {
            case 0: Do("fight", "", answer => ApiHelper.StartBattle(level, (code, _) => answer(code))); break;
            case 1: Get("fight ends", "", answer => ApiHelper.EndBattle(Player.mUnlcokLevelID, Pick(3) > 0, 1 + Pick(2), answer)); break;
            // In any other chapter state this draw matches no case, and Fight does nothing.
            case 2 when Player.mChapterState == ChapterState.WaitEnd: Get("new sea", "", answer => ApiHelper.EndBattleState(answer)); break;
            case 3: Do("replay", "", answer => ApiHelper.StartBattleChallage(level, (code, _) => answer(code))); break;
            case 4: Get("replay ends", "", answer => ApiHelper.EndBattleChallage(level, Pick(2) == 0, 1, answer)); break;
            case 5: Do("dungeon", "", answer => ApiHelper.StartDungeon(dungeon.ID, (code, _) => answer(code))); break;
            case 6: Get("dungeon ends", "", answer => ApiHelper.EndDungeon(dungeon.ID, Pick(12), answer)); break;
            case 7: Get("sweep", "", answer => ApiHelper.ReceiveDungeonReward(dungeon.ID, 1 + Pick(2), answer)); break;
            case 8: Do("entry back", "", answer => ApiHelper.AddChallengeDungeonCount(Any([DungeonsType.WavesType, DungeonsType.DemageType], DungeonsType.None), answer)); break;
        }
    }

    void Shop()
    {
        var shop = StaticDataInterface.Shop.GetShopData(Player.mUnlockChapterID)!;
        var config = StaticDataInterface.Configs;
        switch (Pick(12))
        {
            case 0 or 1:
                // Ten at once in a quarter of the draws and by sharing in a fifth. Sharing has no
                // price, whatever the number.
                var (times, isShare) = (Pick(4) == 0 ? 10 : 1, Pick(5) == 0);
                // The config key is built from the number: ShopHeroBoxGold1 or ShopHeroBoxGold10.
                // Badges are answered apart from the goods, so they are appended as a prop to be
                // counted too.
                Get("recruit", isShare ? "" : $"Diamond:{config.GetLongDataById($"ShopHeroBoxGold{times}")}",
                    answer => ApiHelper.OpenShopHeroBoxByGold(times, isShare, (code, goods, badges) => answer(code, [.. goods, new(GoodsType.Props, Constant.HeroBadge_ID, badges)])));
                break;
            case 2: Get("map box", "", answer => ApiHelper.OpenShopSeaMapBoxByAds(answer)); break;
            case 3: Get("diamond box", "", answer => ApiHelper.OpenShopGoldBoxByAds(answer)); break;
            case 4: Get("wood", $"Diamond:{shop.UseGoldCount}", answer => ApiHelper.OpenShopWoodBoxByGold(answer)); break;
            case 5: Get("coins", $"Diamond:{shop.UseGoldCount}", answer => ApiHelper.OpenShopSliverBoxByGold(answer)); break;
            case 6: Get("food", $"Diamond:{shop.UseGoldCount}", answer => ApiHelper.OpenShopFoodBoxByGold(answer)); break;
            case 7:
                // Slot 99 stands for one that is not on offer; its price then falls back to 0.
                var slot = Any(Player.mHeroBadgeShopInfos.Keys, 99);
                Get("badge hero", $"HeroBadge:{Player.mHeroBadgeShopInfos.GetValueOrDefault(slot)?.price ?? 0}", answer => ApiHelper.BuyHeroBadgeShop(slot, answer));
                break;
            case 8: Do("other badge heroes", "", answer => ApiHelper.RefreshHeroBadgeShop(answer)); break;
            // Marked as an offer: the answered goods are not expected among the props, just the
            // map pieces must be gone.
            case 9: Get("treasure map", $"SeaMap:{config.GetLongDataById("SeaMapFragmentCount")}", answer => ApiHelper.OpenSeaMap(answer), isOffer: true); break;
            case 10: Get("map for a video", "", answer => ApiHelper.AdGetSeaMap(answer)); break;
            case 11:
                var treasure = Any(StaticDataInterface.Treasure.Rows, StaticDataInterface.Treasure.Rows[0]).ID;
                // The cost is paid in props that bear the treasure's own id, in the amount its
                // present level asks; a treasure not yet owned counts as level 0.
                var exp = StaticDataInterface.TreasureUpLevel.GetData(Player.mTreasureInfos.GetValueOrDefault(treasure)?.level ?? 0)?.Exp ?? 0;
                Do("treasure", $"{treasure}:{exp}", answer => ApiHelper.UpLevelTreasure(treasure, answer));
                break;
        }
    }

    void Ship()
    {
        var gunSlot = Any(Player.mGunSlotInfos.Keys, 99);
        var gun = Any(Player.mMyGunInfos.Keys, "gun_twin");
        var type = Any(Player.mShipBuildInfos.Keys, ShipBuildType.None);
        var part = Any(StaticDataInterface.ShipPart.Rows, StaticDataInterface.ShipPart.Rows[0]).PartID;
        // Gives 1 to 3.
        var side = (ShipPartType)(1 + Pick(3));
        switch (Pick(13))
        {
            case 0:
                var level = StaticDataInterface.GunUpLevel.GetGunData(Player.mGunSlotInfos.GetValueOrDefault(gunSlot)?.gunLevel ?? 0);
                Do("gun slot", Price(level?.UseGoodsIDs, level?.UseGoodsCounts), answer => ApiHelper.UpLevelGunSlot(gunSlot, answer));
                break;
            case 1: Do("mount", "", answer => ApiHelper.ChangeGun(gunSlot, gun, answer)); break;
            // The callback's argument is ignored and 0 reported, so this counts as accepted and
            // must leave all props as they were.
            case 2: Do("racks", "", answer => ApiHelper.ExchangeGunRack(_ => answer(0))); break;
            // Building gets three of the thirteen draws and finishing it two, so the ship moves on
            // more often than by an even draw.
            case 3 or 4 or 5:
                var row = Player.mShipBuildInfos.GetValueOrDefault(type)?.GetRow();
                Do("build", Price(row?.UseGoodsIDs, row?.UseGoodsCounts), answer => ApiHelper.StartUpLevelShipBuild(type, answer));
                break;
            case 6 or 7: Do("built", "", answer => ApiHelper.UpLevelShipBuild(type, answer)); break;
            case 8:
                var ship = StaticDataInterface.ShipData.GetShipData(Player.mShipStage);
                Do("promotion", Price(ship?.UseGoodsIDs, ship?.UseGoodsCounts), answer => ApiHelper.ShipUpStage(answer));
                break;
            case 9:
                var exp = StaticDataInterface.ShipPartUpLevel.GetLevelData(Player.mNewShipPartInfos.GetValueOrDefault(part)?.qualityLevel ?? 0)?.Exp ?? 0;
                Do("part", $"{part}:{exp}", answer => ApiHelper.UpLevelShipPart(part, answer));
                break;
            case 10: Do("wear", "", answer => ApiHelper.WearShipPart(part, answer)); break;
            case 11: Do("take off", "", answer => ApiHelper.UnWearShipPart(side, answer)); break;
            case 12:
                var (room, isVideo) = (Any(StaticDataInterface.GunCardPool.Rows, StaticDataInterface.GunCardPool.Rows[0]), Pick(3) == 0);
                // Stays without a gunId when the draw is refused, which is how the step after it
                // knows that there is nothing to take.
                var card = new GunBaseInfo();
                Do("gun cards", isVideo ? "" : $"TechnologyPoint:{room.CostTechnologyCount}", answer => ApiHelper.StartDrawGunCard(room.ID, 0, isVideo, (code, cards) =>
                {
                    if (code == 0) card = cards[Pick(3)];
                    answer(code);
                }));
                // Done after the first Do has returned, not inside its callback, so the draw is
                // settled and checked before the gun is taken.
                if (card.gunId != null) Do("gun", "", answer => ApiHelper.AddMyGunInfo(card.gunId, card.gunAptitude, answer));
                break;
        }
    }

    void Cabins()
    {
        var cabin = Any([ShipBuildType.AnimalHouse, ShipBuildType.PlantHouse, ShipBuildType.TreasureHouse], ShipBuildType.None);
        var place = Pick(3);
        var uid = Any(Player.mCollectInfos.Keys, 5);
        // Null for an unknown cabin or place; the price of hurrying then comes to 0.
        var slot = Player.mShipBuildInfos.GetValueOrDefault(cabin)?.collectiblesSlotInfos.GetValueOrDefault(place);
        switch (Pick(10))
        {
            case 0: Get("collectible", "", answer => ApiHelper.ReceiveSmallGameCollections(Pick(5), Pick(4), answer)); break;
            case 1: Do("place", "", answer => ApiHelper.ShipBuildOnWearCollectibles(cabin, place, uid, answer)); break;
            case 2: Do("start", "", answer => ApiHelper.ShipBuildCollectiblesStartMake(cabin, place, answer)); break;
            case 3: Get("harvest", "", answer => ApiHelper.ShipBuildCollectiblesEndMake(cabin, place, answer)); break;
            // One MinTimeProp for each begun 60 of downTime: 61 costs 2, 60 costs 1 and 0 costs
            // nothing.
            case 4: Do("hurry", $"MinTimeProp:{Math.Ceiling((slot?.downTime ?? 0) / 60.0)}", answer => ApiHelper.ShipBuildCollectiblesAddSpeedMake(cabin, place, answer)); break;
            // The answer is only a code, so the props gained have to be given as the bonus.
            case 5: Do("hourglasses", "", answer => ApiHelper.ShipBuildCollectionAdAddSpeedProp(cabin, place, answer), $"MinTimeProp:{StaticDataInterface.Configs.GetLongDataById("AdCabinBuildMultSpeedCount")}"); break;
            case 6: Get("harvest all", "", answer => ApiHelper.OneKeyReceiveCabinAllReward(answer)); break;
            case 7: Get("plant all", "", answer => ApiHelper.OneKeyCanbinPlant(answer)); break;
            // Names the same collectible twice, to see that the goods received still match the
            // answer.
            case 8: Get("sell", "", answer => ApiHelper.SellCollection([uid, uid], answer)); break;
            case 9: Do("faster", "", answer => ApiHelper.ActivateShipBuildBuf(cabin, answer)); break;
        }
    }

    void Sea()
    {
        // The made-up drift has AddType 1 so that it passes the guard below and reaches the game
        // as an unknown id.
        var drift = Any(StaticDataInterface.Drift.Rows, new() { ID = "none", AddType = 1 });
        switch (Pick(12))
        {
            // With another AddType the draw falls through to default, so the compass gets those
            // draws besides 9, 10 and 11.
            case 0 when drift.AddType is 1 or 2: Get("salvage", "", answer => ApiHelper.AddSalvageGoods(drift.ID, answer)); break;
            case 1: Get("hold", "", answer => ApiHelper.ReceiveSalvageGoods(answer)); break;
            case 2: Do("throw back", "", answer => ApiHelper.RemoveSalvageGoods(Pick(5), (code, _) => answer(code))); break;
            case 3: ApiHelper.RemoveSalvageGoodsByBattleLose(); break;
            case 4: ApiHelper.ExecFishing(Vector3.Zero); break;
            case 5: Get("deck", "", answer => ApiHelper.ReceiveShipBuildReward(Any([ShipBuildType.Food, ShipBuildType.Fishing], ShipBuildType.Decomposing), drift.ID, Vector3.Zero, answer)); break;
            case 6: Do("compass for a video", "", answer => ApiHelper.AddShipCompassCountByAd(answer)); break;
            case 7: Do("sooner", "", answer => ApiHelper.ReduceShipCompassCD(Pick(100), answer)); break;
            case 8: Do("on board", "", answer => ApiHelper.ExectTrainEvent(Any(Player.mTrainEventInfos.Keys, 5), 1 + Pick(2), false, answer)); break;
            default:
                // Filled by the callback and used after Do returns, so the voyage starts once the
                // compass itself has been checked.
                var events = new List<int>();
                Do("compass", "", answer => ApiHelper.StartShipCompass((code, found) =>
                {
                    events = found;
                    answer(code);
                }));
                if (events.Count > 0) Sail(events[Pick(events.Count)]);
                break;
        }
    }

    void Sail(int sailEvent)
    {
        var voyage = RunningManager.Instance;
        // The route must have an event before sailing, and eventIndex is read only after arrival.
        // The loop has no other limit than isArrived.
        voyage.AddSailRoutEvent(sailEvent);
        while (!voyage.mSailRouteInfo.isArrived) voyage.UpdteSailRouteDistance(0.5f);
        var point = voyage.mSailRouteInfo.eventInfos[voyage.mSailRouteInfo.eventIndex];
        // Pick is evaluated once, giving one to five rounds at the same stop, so later rounds meet
        // offers already bought or refreshed.
        for (var i = Pick(5); i >= 0; i--) Stop(voyage, point);
        voyage.EndSailRouteEvent(null);
    }

    void Stop(RunningManager voyage, SailRouteEventInfo point)
    {
        // Drawn once for the whole round: it halves the cargo price, makes the altar free and is
        // passed on to the sale.
        var isAd = Pick(3) == 0;
        if (point.pubInfo is { } pub)
        {
            var hero = Any(pub.heroInfos, new() { heroTypeID = "none", costPropsID = "Gold" });
            Get("hire", $"{hero.costPropsID}:{hero.costPropsCount}", answer => voyage.BuySailRoutePubHero(hero.heroTypeID, answer));
            Do("other heroes", "", answer => voyage.RefreshSailRoutePubInfo(answer));
        }
        if (point.tradeInfo is { } trade)
        {
            // The count runs from -1 to 7, so buying or selling nothing and less than nothing is
            // tried too.
            var (buy, sell, count) = (Any(trade.buyGoods, trade.buyGoods[0]), Any(trade.sellGoods, trade.sellGoods[0]), Pick(9) - 1);

            // The answer names the cargo, which is no item of the player.
            Get("cargo", $"Gold:{count * buy.price / (isAd ? 2 : 1)}", answer => voyage.BuySailRouteTrade(buy.propsID, count, isAd, answer), isOffer: true);
            Get("market day", "", answer => voyage.SellSailRouteTrade(sell.propsID, count, isAd, answer));
        }
        if (point.marketInfo is { } market)
        {
            // The price comes from the table's row and not from the offer, so the two must agree.
            var row = StaticDataInterface.Market.GetMarket(Any(market.marketGoodsInfos, market.marketGoodsInfos[0]).marketGoodsID)!;
            Get("black market", $"{row.CostID}:{row.CostCount}", answer => voyage.BuySailRouteMarketGoods(row.ID, answer));
            Do("other offers", "", answer => voyage.RefreshSailRouteMarketInfo(answer));
        }
        if (point.altarInfo is { } altar)
            Get("altar", isAd ? "" : $"{altar.costPropsID}:{altar.costPropsCount}", answer => voyage.BuySailRouteAltar(isAd, answer));
        // Tribe and box are tried at any stop, even where there is neither, and must then be
        // refused without a trace.
        Get("tribe", "", answer => voyage.BuySailRouteTriber(1 + Pick(2), answer));
        Get("buried box", "", answer => voyage.ReceiveBoxIslandReward(answer));
    }

    void Rewards()
    {
        switch (Pick(12))
        {
            case 0: Get("sign in", "", answer => ApiHelper.SignIn(answer)); break;
            case 1: Get("main task", "", answer => ApiHelper.ReceiveGuideTaskReward(answer)); break;
            case 2:
                var task = StaticDataInterface.Task.GetTask(Any(Player.mAllChallengeTaskInfos.Keys, "none"));
                // The task's points are not in the answer, so they are summed from its reward
                // table as a bonus; other rewards are expected in the answer. An unknown task
                // gives 0.
                var points = task == null ? 0 : Pairs(Price(task.RewardIDs, task.RewardCounts)).Where(pair => pair.Id == Constant.ChallengeTaskRewardPoint).Sum(pair => pair.Count);
                Get("day's task", "", answer => ApiHelper.ReceiveChallengeTaskReward(task?.ID ?? "none", answer), $"{Constant.ChallengeTaskRewardPoint}:{points}");
                break;
            case 3: Get("milestone", "", answer => ApiHelper.ReceiveChallengeTaskRoundReward(Any(Player.mChallengeTaskRoundRewards.Keys, "none"), answer)); break;
            case 4: Get("sea gift", "", answer => ApiHelper.ReceiveChapterReward(Pick(12), answer)); break;
            case 5: Get("function gift", "", answer => ApiHelper.ReceivePreFunctionReward(Pick(12), answer)); break;
            case 6:
                // Outside Get and before its snapshot, so this step does not count as a change
                // made by a refused claim.
                ApiHelper.AddAdsAssistanceTimes();
                Get("ladder", "", answer => ApiHelper.ReceiveAdsAssistanceTimes(answer));
                break;
            case 7: Get("friends", "", answer => ApiHelper.ReceiveShareInviteReward(Pick(12), answer)); break;
            case 8: Get("fishing task", "", answer => ApiHelper.ReceiveActiveGoFishingTaskReward(Any(Player.mGoFishingTaskInfos.Keys, "none"), answer)); break;
            case 9: Do("cast", "FishingRod:1", answer => ApiHelper.StartGoFish(answer), "GoFishingTaskPoint:1"); break;
            case 10: Get("fish", "", answer => ApiHelper.GetGoFishReward($"{Pick(5)}", default, answer)); break;
            case 11:
                // Moves the clock by hand so that these tasks can fall due; like the step above,
                // it must come before Get takes its snapshot.
                Player.mActiveDayOnLineTime += 300;
                Get("time on board", "", answer => ApiHelper.ReceiveActiveDayOnLineTaskReward(Any(StaticDataInterface.Task.GetTasksByKind((int)TaskKind.OnLine), new() { ID = "none" }).ID, answer));
                break;
        }
    }
}
