/*
 * Checks the queries of the game's data tables by loading a few comma-separated rows and comparing
 * the answers with fixed values. Most tests fill a fresh table through the `Load` helpers at the
 * end. Queries that also look into other tables need those filled in `StaticDataInterface` first,
 * and that state is static, so it outlives a test. xUnit runs the tests of one class one after
 * another, which keeps these loads from mixing here. The last two tests call `GameTables.Load` and
 * check the game's own tables instead.
 */
namespace Dragonship.Tests;

/// <summary>Questions to small tables, each with the answer that the game counts on.</summary>
public sealed class TableQueryTests
{
    /// <summary>
    /// The answer is the first row whose LevelID is not below the chapter: 5 still gets row 5, 6
    /// moves on to 10. Chapter 25 is above all three rows and falls back to the last, 20.
    /// </summary>
    [Theory]
    [InlineData(1, 5)]
    [InlineData(5, 5)]
    [InlineData(6, 10)]
    [InlineData(25, 20)]
    public void A_shop_row_serves_the_chapters_up_to_its_own_and_the_last_one_all_others(int chapter, int row)
    {
        var shop = Load<StaticShop>("LevelID", "5", "10", "20");
        Assert.Equal(row, shop.GetShopData(chapter)!.LevelID);
    }

    [Fact]
    public void Watched_videos_lead_to_the_next_reward_that_holds_exactly_this_item()
    {
        // Gold01 contains the text Gold but is another item, so the search from 4 must pass row 6
        // and stop at 9, a distance of 5. Row 6 is also hidden by IsShow 0, so it is left out of
        // the rewards to show.
        var ads = Load<StaticAdsAssistance>("AdsID,RewardIDs,IsShow", "3,Gold,1", "6,Gold01,0", "9,Wood;Gold,1");

        Assert.Equal(5, ads.GetDisNextTimesByPropsID(4, "Gold"));
        Assert.Equal(3, ads.GetAdsTimesByUnlokProp("Gold"));
        // The next reward lies strictly after the given count: 6 leads to 9, and 9 to nothing.
        Assert.Equal(9, ads.GetNextTimesReward(6)!.AdsID);
        Assert.Null(ads.GetNextTimesReward(9));
        Assert.Equal([9], ads.GetNextTimesShowReward(3, 0).Select(row => row.AdsID));
    }

    [Fact]
    public void Presents_go_on_after_the_last_sea_and_there_may_be_none()
    {
        // The gift query takes the last sea from this shared table. With 2 as the last, chapter 3
        // is answered like chapter 2.
        Load(StaticDataInterface.Chapter, "Id", "1", "2");
        // The weight of 0 keeps "never" out of the draw, so "late" is the only possible result in
        // chapter 2 and the random pick can be compared exactly.
        var gifts = Load<StaticGift>("ID,Type,StartChapter,EndChapter,Weight", "early,1,1,1,1", "never,1,2,2,0", "late,1,2,2,5");

        Assert.Equal("early", gifts.GetRandomGift(1, 1)!.ID);
        Assert.Equal("late", gifts.GetRandomGift(1, 2)!.ID);
        Assert.Equal("late", gifts.GetRandomGift(1, 3)!.ID);
        Assert.Null(gifts.GetRandomGift(2, 1));
    }

    /// <summary>
    /// A gap inside the table and a chapter past its end differ: 3 has no row and gives null, while
    /// 99 lies beyond the last row and gets row 4. Chapter 0 gives null too.
    /// </summary>
    [Theory]
    [InlineData(0, null)]
    [InlineData(2, 2)]
    [InlineData(3, null)]
    [InlineData(99, 4)]
    public void Past_the_last_sea_its_row_goes_on(int chapter, int? row)
    {
        var chapters = Load<StaticChapter>("Id,GunTechnologyQuality", "1,1", "2,2", "4,3");
        Assert.Equal(row, chapters.GetChapter(chapter)?.Id);
        // Where no row is found, the quality reads as 107; otherwise it must be that of the row
        // found, so 99 gives 3.
        Assert.Equal(row == null ? 107 : chapters.GetChapter(row.Value)!.GunTechnologyQuality, chapters.GetGunTechnologyQuality(chapter));
    }

    [Fact]
    public void An_exploration_finds_something_else_in_each_group_until_one_runs_empty()
    {
        // Group 9 is listed but has no row, so the third find is 0. Groups 1 and 2 offer the same
        // types, 3 and 5, and the second find must therefore be the one that the first left over.
        var chapters = Load(StaticDataInterface.Chapter, "Id,SailEventGroupID", "1,1;2;9;3");
        Load(StaticDataInterface.SailEventGroup, "GroupID,SailEventType,SailEventTypeWeight", "1,3;5,1;1", "2,3;5,1;1", "3,3,1");

        // The draw is random, so one run proves little: if repeats were allowed, two equal finds
        // would come up in about half of the runs.
        for (var i = 0; i < 50; i++)
        {
            var found = chapters.GetRandomSailEventType(1);
            Assert.Equal([3, 5], found.Take(2).Order());
            Assert.Equal(0, found[2]);
        }
    }

    [Fact]
    public void A_route_fight_is_drawn_from_the_list_of_its_kind_past_the_last_sea_too()
    {
        // The last sea comes from here: chapter 7 is read as 2 and gives the elite level 22.
        // Chapter 1 is a known sea without a fight row, which gives 0.
        Load(StaticDataInterface.Chapter, "Id", "1", "2");
        var fights = Load<StaticSailEventLevel>("Id,BattleLevelID,EliteBattleLevelID", "2,21,22");

        Assert.Equal((21, 22, 22, 0), (fights.GetBattleLevel(2, 1), fights.GetBattleLevel(2, 2), fights.GetBattleLevel(7, 2), fights.GetBattleLevel(1, 1)));
    }

    /// <summary>
    /// The next star is followed through NextID, and an empty NextID ends the climb with null. An
    /// unknown hero type still has a maximum star of 1, not 0, and empty cost cells read as empty
    /// lists.
    /// </summary>
    [Fact]
    public void A_hero_climbs_its_stars_one_by_one()
    {
        var heroes = Load<StaticHero>("ID,HeroTypeID,Star,NextID,UsePropIDs,UsePropCounts,Quality", "cook1,cook,1,cook2,cook,10,103", "diver1,diver,1,,,,102", "cook2,cook,2,,,,103");

        Assert.Equal("cook2", heroes.GetNextHeroData("cook1")!.ID);
        Assert.Null(heroes.GetNextHeroData("cook2"));
        Assert.Equal(2, heroes.GetHeroMaxStarByHeroTypeID("cook"));
        Assert.Equal(1, heroes.GetHeroMaxStarByHeroTypeID("nobody"));
        Assert.Equal(["cook1", "diver1"], heroes.GetAllDatas().Select(row => row.ID));
        Assert.Equal(["cook"], heroes.GetCostPropIds("cook1"));
        Assert.Equal([10], heroes.GetCostPropCounts("cook1"));
        Assert.Empty(heroes.GetCostPropIds("cook2"));
    }

    /// <summary>
    /// The result is the first level whose chapter is not yet reached: in chapter 3, levels 1 and 2
    /// are open and 3 is the limit. With all open, as in chapter 5, it is the last level, and it
    /// does not drop below 1 for chapter -1.
    /// </summary>
    [Theory]
    [InlineData(-1, 1)]
    [InlineData(3, 3)]
    [InlineData(5, 4)]
    public void Heroes_can_reach_but_not_leave_the_first_closed_level(int chapter, int level)
    {
        var levels = Load<StaticHeroUpLevel>("LevelID,UnlcokChapterID", "1,0", "2,0", "3,5", "4,5");
        Assert.Equal(level, levels.GetCurMaxLv(chapter));
    }

    /// <summary>
    /// A band starts at its own bound, so 1.5 is already "good". Growth below the first bound gets
    /// the lowest band, and so does NaN, for which no comparison with a bound holds.
    /// </summary>
    [Theory]
    [InlineData(-1, "low")]
    [InlineData(1.5, "good")]
    [InlineData(2, "good")]
    [InlineData(3, "great")]
    [InlineData(float.NaN, "low")]
    public void Growth_is_named_by_the_highest_band_that_it_reaches(float growth, string name)
    {
        var bands = Load<StaticHeroQuality>("UpLevelId,QualityName", "0,low", "1.5,good", "3,great");
        Assert.Equal(name, bands.GetHeroQualityByUpLevel(growth).QualityName);
    }

    /// <summary>
    /// Grades add up and a type may occur twice in one row: grade 3 gives 1 from the first row plus
    /// 1 and 2 from the second, 4 in all. The 0.5 under 22103 does not show in the result, nor does
    /// the 7 of the other gun. Grade 2 has no row of its own and keeps the sum of grade 1.
    /// </summary>
    [Fact]
    public void Gun_technology_counts_whole_at_its_grade()
    {
        var technology = Load<StaticGunTechnology>("GunId,UnlockGunAptitudeScoreID,AttributeTypes,AttributeValues", "iron,1,22101,1", "iron,3,22101;22101;22103,1;2;0.5", "ice,1,22101,7");

        Assert.Equal([0, 1, 1, 4], new[] { 0, 1, 2, 3 }.Select(grade => technology.GetGunTechnologyData("iron", grade, 221)));
        Assert.Null(technology.GetGunTechnologyData("iron", 0));
    }

    [Fact]
    public void The_best_gun_quality_is_the_lowest_number()
    {
        var guns = Load<StaticGunType>("ID,Quality,GunKind", "a,106,0", "b,104,1", "c,104,0");

        Assert.Equal(104, guns.GetMaxQuality());
        // A table without rows answers 107, a number above the qualities used here, so it ranks
        // below them.
        Assert.Equal(107, new StaticGunType().GetMaxQuality());
        // A kind of -1 takes guns of both kinds, while 0 leaves only c. The list in the middle
        // names guns to leave out.
        Assert.Equal(["b", "c"], guns.GetGunDatasByQuality(104, [], -1));
        Assert.Equal(["c"], guns.GetGunDatasByQuality(104, [], 0));
        Assert.Empty(guns.GetGunDatasByQuality(104, ["c"], 0));
    }

    [Fact]
    public void Cabin_slots_open_with_the_level_that_first_has_them()
    {
        var cabins = Load<StaticShipBuild>("BuildTypeId,Level,CollectSlotCount,BuildPageType", "2001,0,1,2", "2001,1,1,1", "1,0,0,1", "2001,3,2,2");

        // Slot 1 is there from level 0 and slot 2 from level 3. No level has a third slot, hence
        // -1.
        Assert.Equal((0, 3, -1), (cabins.GetUnlockLv(2001, 1, 1), cabins.GetUnlockLv(2001, 2, 1), cabins.GetUnlockLv(2001, 3, 1)));
        // Build type 1 has a slot count of 0 in its only row, yet its maximum reads as 1.
        Assert.Equal((3, 2, 1), (cabins.GetShipBuildMaxLevel(2001), cabins.GetCollectionMaxSlotCount(2001), cabins.GetCollectionMaxSlotCount(1)));
        Assert.Equal([2001], cabins.GetAllOneShipCabineBuildData().Keys);
        Assert.Equal([2001, 1], cabins.GetAllOneShipBuildData(1).Keys);
        Assert.Equal((null, 0, -1), (cabins.GetDefaultShipBuildData(9), cabins.GetShipBuildMaxLevel(9), cabins.GetUnlockLv(9, 1, 0)));
    }

    [Fact]
    public void A_stage_caps_its_facilities_and_the_last_one_stays()
    {
        // Caps belong to facilities by position: in stage 1, facility 6 stands second and gets 2.
        // Stage 2 names three facilities but only two caps, so 8 has none and reads as 0.
        var stages = Load<StaticShipData>("ShipStage,UnlockBuildIDs,BuildMaxLevels,GunCount", "1,1;6,3;2,1", "2,1;6;8,5;4,2");

        // Past the last stage the two queries part: stage 9 gives a cap of 0, while the list of
        // unlocked facilities is still that of stage 2.
        Assert.Equal((2, 0, 0, 0), (stages.GetShipBuildIsMaxLevel(6, 1), stages.GetShipBuildIsMaxLevel(8, 1), stages.GetShipBuildIsMaxLevel(8, 2), stages.GetShipBuildIsMaxLevel(1, 9)));
        Assert.Equal([1, 6, 8], stages.GetUnlockShipBuildIds(9));
    }

    /// <summary>
    /// The bonus equal to the value is coloured: 0.1 is the second entry and marks 10%. A value
    /// that matches none, such as 7, marks the first. An unknown suit gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(0.1f, "航速:(5%/<color=#0cb608>10%</color>/15%)")]
    [InlineData(7f, "航速:(<color=#0cb608>5%</color>/10%/15%)")]
    public void A_suit_shows_which_bonus_holds(float value, string text)
    {
        var suits = Load<StaticShipPartSuit>("SuitID,AttributeValue,Des", "1,0.05;0.1;0.15,航速:(5%/10%/15%)");
        Assert.Equal(text, suits.GetShipPartSuitDataDes("1", value));
        Assert.Equal("", suits.GetShipPartSuitDataDes("2", value));
    }

    /// <summary>
    /// Past day 30 the rows 24 to 30 repeat, counted from day 1 and not from day 31: the row is 24
    /// + (day - 1) % 7. Day 31 thus gives 24 + 2 = 26, and the cycle reaches 24 again on day 36.
    /// </summary>
    [Theory]
    [InlineData(30, 30)]
    [InlineData(31, 26)]
    [InlineData(35, 30)]
    [InlineData(36, 24)]
    public void After_the_last_day_its_week_repeats(int day, int row)
    {
        var days = Load<StaticSignIn>("DayIndex", [.. Enumerable.Range(1, 30).Select(i => i.ToString())]);
        Assert.Equal(row, days.GetSignInData(day)!.DayIndex);
    }

    /// <summary>
    /// With three rounds, period 4 wraps to 1 and 6 to 3. Period 0 is answered with round 1.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    [InlineData(4, 1)]
    [InlineData(6, 3)]
    public void Fishing_milestones_begin_again_after_the_last_round(int period, int round)
    {
        var milestones = Load<StaticFishTaskPointReward>("Id,Round", "a,1", "b,2", "c,3");
        Assert.Equal([round], milestones.GetAllDataByRound(period).Select(row => row.Round));
    }

    /// <summary>
    /// The round and day are read from the ID: in Challenge_1_203 the round is 1 and the day 2. A
    /// day of -1 takes all days, round 9 falls back to the last round, 2, and an ID without these
    /// numbers is passed over.
    /// </summary>
    [Fact]
    public void Challenge_tasks_are_found_by_round_and_day()
    {
        var tasks = Load<StaticTask>("ID,TaskKind", "MainTask1,1", "Challenge_1_101,9", "Challenge_1_203,9", "Challenge_odd,9", "Challenge_2_101,9");

        Assert.Equal(["Challenge_1_203"], tasks.GetChallengeTaskByRound(1, 2).Select(row => row.ID));
        Assert.Equal(2, tasks.GetChallengeTaskByRound(1, -1).Count);
        Assert.Equal(["Challenge_2_101"], tasks.GetChallengeTaskByRound(9, -1).Select(row => row.ID));
    }

    [Fact]
    public void The_dungeon_before_is_the_last_one_of_the_same_kind()
    {
        var dungeons = Load<StaticDungeon>("ID,Type,Difficult,RewardStage", "11,1,1,5;5", "21,2,1,9", "12,1,2,5;5;5");

        // Row 21 stands between 11 and 12 but is of another type, so it is skipped. The first
        // dungeon of a type has none before it.
        Assert.Equal((11, null, null), (dungeons.GetUpDungeonData(12)!.ID, dungeons.GetUpDungeonData(21), dungeons.GetUpDungeonData(11)));
        Assert.Equal(2, dungeons.GetDungeonRewardByStage(1, 2));
    }

    /// <summary>
    /// Each share but the last is made a whole number by itself, and the last is the total minus
    /// the others: 10 over three equal weights gives 3, 3 and 10 - 6 = 4. It can fall below zero: 3
    /// over five plants is 0.6 each, taken as 1, which leaves 3 - 4 = -1.
    /// </summary>
    [Theory]
    [InlineData(10, new[] { 1, 1, 1 }, new[] { 3, 3, 4 })]
    [InlineData(5, new[] { 1, 1 }, new[] { 2, 3 })]
    [InlineData(3, new[] { 1, 1, 1, 1, 1 }, new[] { 1, 1, 1, 1, -1 })]
    public void Garden_plants_are_shared_out_by_weight_and_the_last_takes_the_rest(int total, int[] weights, int[] shares)
    {
        // The dictionary must keep its order, because the last entry takes the rest.
        var plants = weights.Select((weight, i) => KeyValuePair.Create(i.ToString(), weight));
        Assert.Equal(shares, StaticMiniGameSpiritGrass.CalculateRandomDistribution(total, new OrderedDictionary<string, int>(plants)).Values);
    }

    [Theory]
    [InlineData("Whole", 1, 2.5f, "1;2")]
    [InlineData("Gone", 0, 0f, "")]
    public void Tuning_values_that_are_missing_read_as_nothing(string name, int whole, float number, string list)
    {
        var config = Load<StaticConfig>("Key,Value", "Whole,1", "WholeNumber,2.5", "WholeList,1;2");

        Assert.Equal(whole, config.GetIntDataById(name));
        Assert.Equal(number, config.GetFloatDataById(name + "Number"));
        Assert.Equal(list, string.Join(';', config.GetIntArrayDataById(name + "List")));
    }

    /// <summary>
    /// What the two placeholders become depends on the task type. A failed lookup leaves its
    /// placeholder standing: "Gone" loses only the name, while facility 7, which has just a level 0
    /// row, leaves both. In type 28 the number is itself looked up, 2 giving the name from
    /// GunAptitudeScore. A condition of -1 in type 3 is written as it is.
    /// </summary>
    [Theory]
    [InlineData(5, "Gold", 500, "攒500个金币")]
    [InlineData(5, "Gone", 500, "攒500个<CompleteCondition>")]
    [InlineData(14, "6", 3, "攒3个船舵")]
    [InlineData(14, "7", 3, "攒<CompleteNumber>个<CompleteCondition>")]
    [InlineData(25, "6", 3, "攒<CompleteNumber>个<CompleteCondition>")]
    [InlineData(28, "103", 2, "攒顺手个三")]
    [InlineData(3, "-1", 7, "攒7个-1")]
    public void Tasks_name_what_they_count(int type, string condition, int number, string text)
    {
        // Names are taken from these shared tables when the description is built, so they must be
        // loaded before the question is asked.
        Load(StaticDataInterface.Props, "Id,Name", "Gold,金币");
        Load(StaticDataInterface.ShipBuild, "BuildTypeId,Level,Name", "6,1,船舵", "7,0,修理箱");
        Load(StaticDataInterface.GunAptitudeScore, "ID,Name", "2,顺手");
        var tasks = Load<StaticTask>("ID,TaskType,CompleteCondition,CompleteNumber,Des", $"a,{type},{condition},{number},攒<CompleteNumber>个<CompleteCondition>");

        Assert.Equal(text, tasks.GetDiscription("a"));
        Assert.Equal("", tasks.GetDiscription("b"));
    }

    [Fact]
    public void A_treasure_shows_what_it_gives_at_its_level()
    {
        var columns = "ID,Des,AttributeTypes,AttributeBaseValues,AttributeAddValue,IsPercentage";
        var treasures = Load(StaticDataInterface.Treasure, columns, "lamp,亮<number1>点、<number2>%,20101;20103,3;0.05,2;0.05,0;1");

        // Each number is base + (level - 1) * added value: at level 3 that is 3 + 2 * 2 = 7 and
        // 0.05 + 2 * 0.05 = 0.15. The second is marked as a percentage and is shown times 100, as
        // 15.
        Assert.Equal("亮3点、5%", treasures.GetTreasureDes("lamp", 1));
        Assert.Equal("亮7点、15%", treasures.GetTreasureDes("lamp", 3));
        Assert.Equal("", treasures.GetTreasureDes("gone", 1));
    }

    [Fact]
    public void Older_plans_of_the_ship_and_of_fishing_can_still_be_asked()
    {
        var ship = Load<StaticShip>("ID,Stage,BuildPos,Model", "oar,1,1,raft", "net,1,2,barge", "mast,3,1,junk");
        // A stage may have several rows, and its model is that of the first. Stage 2 has no row
        // and gives null, although stage 3 exists.
        Assert.Equal(("net", "raft", null, 3), (ship.GetShipDataByPos(1, 2)!.ID, ship.GetShipModel(1), ship.GetShipModel(2), ship.GetShipMaxStage()));
        Assert.Equal(["oar", "net"], ship.GetShipBuildIDs(1));

        var fish = Load<StaticFishReward>("ID,StarFishPower,EndFishPower", "1,0,10", "2,11,20");
        // Both ends of a power range belong to it: 10 is still in row 1, and 21 is past the end of
        // row 2.
        Assert.Equal([1, 2, null], new[] { 10f, 11, 21 }.Select(power => fish.GetRandomData(power)?.ID));
    }

    [Fact]
    public void Stars_cost_the_cards_of_all_steps_left_and_count_as_the_last_row_reached()
    {
        var heroes = Load<StaticHero>("ID,HeroTypeID,Star,UsePropCounts", "a1,a,1,5", "a2,a,2,10", "a3,a,3,20", "b2,b,2,99");
        // The cost counts from the row of the current star on: from star 2 it is 10 + 20 = 30,
        // without the 5 of star 1.
        Assert.Equal((30, 0), (heroes.GetHeroUpMaxStarUsePropCount("a", 2), heroes.GetHeroUpMaxStarUsePropCount("nobody", 1)));

        var stars = Load<StaticHeroStarAttribute>("StarLevel", "2", "5");
        // A star between two rows keeps the lower one, so 4 reads as 2. Below the first row there
        // is nothing.
        Assert.Equal([null, 2, 2, 5], new[] { 1, 2, 4, 9 }.Select(star => stars.GetData(star)?.StarLevel));
    }

    [Fact]
    public void A_draw_takes_only_what_fits_and_has_a_chance()
    {
        // The rows leave one possible result for each random draw: "later" opens only in chapter
        // 3, Gold has a weight of 0, and the herb is not drawn despite its weight of 50, because
        // its type is 1.
        var cards = Load<StaticHeroCard>("DropID,HeroQuality,UnlockChapter", "plain,1,1", "fine,2,1", "later,2,3");
        var drift = Load<StaticDrift>("ID,RewardTypes,RewardIDs,RewardCounts,RewardWeight", "box,1;1,Wood;Gold,7;5,1;0", "empty,,,,");
        var garden = Load<StaticMiniGameSpiritGrass>("GrassId,GrassType,Weights", "herb,1,50", "moss,2,1", "reed,2,3");
        for (var i = 0; i < 20; i++)
            Assert.Equal(("fine", "1;Wood;7", 2), (cards.GetRandomHeroCardDataByQuality(2, 2)!.DropID, drift.GetPropsById("box").Single().Key, garden.GetRandomGrassData()!.GrassType));

        Assert.Null(cards.GetRandomHeroCardDataByQuality(3, 9));
        Assert.Empty(drift.GetPropsById("empty"));
        // The counts follow the weights 1 and 3 of the two type 2 plants, and the herb gets no
        // share.
        Assert.Equal([2, 6], garden.GetAllGrassCount(3, 4, 4).Values);
    }

    /// <summary>
    /// Only tasks of kind 1 form the chain. A current task outside it, weekly or unknown, makes the
    /// asked one count as finished, even though weekly stands before second in the table. The
    /// current task itself is not finished yet.
    /// </summary>
    [Theory]
    [InlineData("second", "first", true)]
    [InlineData("second", "second", false)]
    [InlineData("first", "weekly", false)]
    [InlineData("weekly", "second", true)]
    [InlineData("unknown", "third", true)]
    public void A_task_is_behind_the_player_when_it_comes_earlier_in_the_chain(string current, string asked, bool isFinished)
    {
        var tasks = Load<StaticTask>("ID,TaskKind", "first,1", "weekly,2", "second,1", "third,1");
        Assert.Equal(isFinished, tasks.JudgeMainTaskIsFinished(current, asked));
    }

    [Fact]
    public void A_table_can_be_read_by_itself()
    {
        // Other tests leave their own few rows in the shared tables, so the game's data must be
        // loaded before the two sets of keys are compared.
        GameTables.Load();
        var tips = new StaticTips();
        Assert.True(tips.Init());
        Assert.Equal(StaticDataInterface.Tips.mDatas.Keys, tips.mDatas.Keys);
    }

    [Fact]
    public void Nothing_that_the_player_reads_has_a_gap()
    {
        GameTables.Load();
        // Levels 1 and 20 try the treasure texts both without and with growth. The colour tags of
        // the suits are taken out first, since the check below treats any "<" as a placeholder
        // left unfilled.
        var texts = StaticDataInterface.Task.Rows.Select(row => StaticDataInterface.Task.GetDiscription(row.ID))
            .Concat(StaticDataInterface.Treasure.Rows.SelectMany(row => new[] { 1, 20 }.Select(level => StaticDataInterface.Treasure.GetTreasureDes(row.ID, level))))
            .Concat(StaticDataInterface.ShipPartSuit.Rows.Select(row => StaticDataInterface.ShipPartSuit.GetShipPartSuitDataDes(row.SuitID, 0).Replace("<color=#0cb608>", "").Replace("</color>", "")));
        Assert.DoesNotContain(texts, text => text == "" || text.Contains('<') || text.Contains("-1"));
    }

    /// <summary>
    /// A new table keeps the rows away from `StaticDataInterface`; pass one of its tables to the
    /// other overload when a query must find them there.
    /// </summary>
    static T Load<T>(string columns, params string[] rows) where T : IStaticTable, new() => Load(new T(), columns, rows);

    // The columns that a test does not name are empty.
    static T Load<T>(T table, string columns, params string[] rows) where T : IStaticTable
    {
        // The header names the given columns first and then the remaining public fields of the row
        // type, so each row is completed by one comma per remaining field: with three left, "a,1"
        // becomes "a,1,,,". A row must therefore fill all the columns it names, or its cells
        // shift. Lists inside a cell use semicolons.
        var others = table.RowType.GetFields().Select(field => field.Name).Except(columns.Split(',')).ToList();
        var empty = new string(',', others.Count);
        table.Load(GameTables.Text(string.Join(',', others.Prepend(columns)), [.. rows.Select(row => row + empty)]));
        return table;
    }
}
