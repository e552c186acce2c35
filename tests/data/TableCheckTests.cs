/*
 * Proves the check of the design tables against the game's own files. The first test runs it on
 * them as they are and wants silence; the others put faults into copies and want them reported at
 * their place. Samples go as text to AssertFound, where SpoiledTables changes one cell or takes
 * out one row for each line, writes the changed tables to a test folder and runs TableCheck once
 * over the whole. Wave and skill files are no tables, so their faults are put in with Replace, as
 * pieces of text.
 */
namespace Dragonship.Tests;

/// <summary>The check finds nothing in the tables of the game, and each fault that is put into them.</summary>
public sealed class TableCheckTests
{
    /// <summary>
    /// An empty sample list leaves the tables unchanged, so a failure here points at the game's
    /// content or at a check that is too strict. The other tests overlook surplus faults, so a
    /// false alarm shows here alone.
    /// </summary>
    [Fact]
    public void The_tables_of_the_game_are_sound()
    {
        using var tables = new SpoiledTables();
        Assert.Empty(tables.Check());
    }

    /// <summary>
    /// A line names table, row, column and new cell, then what the check must say. An empty cell
    /// needs both spaces before the arrow: without them Spoil would look for a column called "Name
    /// =" and stop. The fault is compared as a beginning, so "figures 0 to" may leave off its end.
    /// The reported place is worked out from the finished tables, so a cell may be changed just
    /// once in a test. SignIn 2 shows a preparation: a count of 2 is wrong there once the item is a
    /// box.
    /// </summary>
    [Fact]
    public void Cells() => AssertFound("""
        Hero navigator_1.Name =  → must not be empty
        Hero navigator_1.SpineIndex = 99 → Common/Piece/CrewFigure.prefab has only the figures 0 to
        Hero navigator_2.Name = 阿北的影子 → is 5 signs long, 4 fit
        Hero navigator_2.Des = 真的? → half-width "的?"
        Hero navigator_3.HeroTypeID = navigater → Prop.Id has no navigater, did you mean "navigator"?
        Hero cook_1.UsePropCounts = 2;3 → UsePropIDs has 1 entries
        Hero cook_2.UsePropIDs = Gold01 → nobody can hold Gold01 and pay with it
        Hero cook_3.UsePropCounts = 0 → 0 is no price
        Hero gunner_1.Star = 0 → must be at least 1
        ShipData 1.UseGoodsIDs = Wood;Wood;Gold;Food → names an item twice
        ShipData 2.UseGoodsIDs =  → the next step has no price
        ShipData 4.GunCount = 1 → falls below the 4 of the row before
        ShipBuild 1,5.UnlcokChapterID = 1 → falls below the
        Drift 10001.RewardCounts = 15;1 → RewardIDs has 1 entries
        Drift planks.RewardTypes = 1;1 → RewardIDs has 1 entries
        Drift crate.RewardWeight = 1; → has an empty entry or a space
        Gift t1.RewardCounts = 0;8 → 0 is no number of goods
        Gift t2.RewardIDs = Wood01;Nothing → there is no Nothing of kind 1
        Gift t3.RewardIDs =  → must not be empty
        SignIn 2.GoodsID = box_curio_1
        SignIn 2.GoodsCount = 2 → box_curio_1 is always given once
        Level 100101.Waves = w1_1_1;w0 → ChapterWave.Id has no w0
        Level 100102.EnemyWavesHPkPower = 1;x → x is no number
        Level 100101.FirstRewardIDs = Gold01;box_part_105 → nobody would see what was in box_part_105
        SailEventGroup 11.SailEventType = 15;17;1.5 → 1.5 is no whole number up to 16777216
        Treasure treasure_lamp.AttributeTypes = 6037;605502 → 6037 is no part of an attribute, which ends with 01 to 05
        GunTechnology gun_iron,2.UnlockGunAptitudeScoreID = 1 → line 4 says the same of gun_iron 1
        GunUpLevel 1.ID = 100 → 1 belongs here
        Enemy crab.BaseAttack = Enemy_Kiss → there is no Common/Data/Skill/Skill_Enemy_Kiss.asset
        Enemy crab.Mod = carb → there is no Common/Battle/Prefab/carb.prefab
        Drift barrel.DeckRes = 9 → Common/Battle/Crew/navigator.svg has no wupin_9
        Drift 10001.AddType = 3
        Drift 10001.DeckRes = 1 → Common/Battle/Building/ShipSalvageBox.svg has no wupin_1
        """);

    /// <summary>
    /// A value of the right kind is not enough here: 1 for StartWood is a whole number but does not
    /// pay for the first rudder and salvage gun, and 4;1 for FishWaterIntervalTime are two numbers
    /// that fall. PowerGapDamageReduceLimit is tried at its very edge, 1, which is already too
    /// much. The last line has no column, so the whole row WeatherCD goes and the fault is reported
    /// for the file without a cell.
    /// </summary>
    [Fact]
    public void The_start() => AssertFound("""
        Config StartWood.Value = 1 → StartWood does not pay for the first rudder and salvage gun
        Config StartGold.Value = 1 → StartGold does not pay for the first gun slot
        Config StartHero.Value = nobody → StartHero must be a hero type
        Config StartGunId.Value = gun_ice → StartGunId must be the first row of GunType
        Config StartLevelID.Value = 100102 → StartLevelID must be the first fight of StartChapterID
        Config StartSliver.Value = 5.5 → StartSliver must be a whole number, at least 0
        Config EventPointCD.Value = 0 → EventPointCD must be a whole number above 0
        Config GunPowerRatio.Value = much → GunPowerRatio must be a number, at least 0
        Config BattleRepairColdTime.Value = 0 → BattleRepairColdTime must be above 0
        Config ClickAddNum.Value = 0 → ClickAddNum must be above 0
        Config PowerGapDamageReduceLimit.Value = 1 → PowerGapDamageReduceLimit must stay below 1
        Config GuideDrawGunIds.Value = gun_ice;gun_iron → GuideDrawGunIds must name three guns
        Config HeroBadgePool.Value = cook;cook → HeroBadgePool names a hero twice
        Config TreasureShardCountWeight.Value = 1 → TreasureShardCountWeight must have as many entries as TreasureShardCount
        Config FishWaterIntervalTime.Value = 4;1 → FishWaterIntervalTime must be two rising numbers
        Config TradePriceStage.Value = 2;1 → TradePriceStage must rise
        Config WeatherCD → row WeatherCD is missing
        """);

    /// <summary>
    /// Without a column each line takes a whole row out. Spoil leaves an empty line in its place,
    /// so the line numbers of other rows hold, and Report expects the file name alone, for a
    /// missing row has no cell to point at. Cells elsewhere that name a lost row may bring further
    /// faults, which AssertFound passes over.
    /// </summary>
    [Fact]
    public void Rows_that_the_game_asks_for_by_name() => AssertFound("""
        Prop MinTimeProp → row MinTimeProp is missing
        Unlock FunctionShop → row FunctionShop is missing
        ShipAttribute 601401 → row 601401 is missing
        SailEvent 12 → row 12 is missing
        GetFunction 10 → row 10 is missing
        Guide 103_1 → row 103_1 is missing
        LimitActive OnLine → row OnLine is missing
        HuangJinKuangGongSundries 2 → row 2 is missing
        DungeonType 2 → row 2 is missing
        Task MainTask1 → row MainTask1 is missing
        Drift 10001 → row 10001 is missing
        Event 8 → row 8 is missing
        Tips 8 → row 8 is missing
        MiniGameSanXian 1 → row 1 is missing
        HuangJinKuangGong 1 → row 1 is missing
        Logistics 1 → row 1 is missing
        MiniGameAnimalCatch 1 → row 1 is missing
        """);

    /// <summary>
    /// No single cell is wrong here; the faults come from what is left to choose from. Four hero
    /// cards are moved to chapter 2 and card_cabinboy is taken out, so the pub finds fewer than the
    /// three heroes it needs in the first sea. FoodField loses f1, and f2 ends with chapter 10,
    /// which leaves chapter 11 with nothing. The check runs after all lines are applied, so the
    /// lines of a group work together, and the one that takes out a row carries the fault.
    /// </summary>
    [Fact]
    public void Enough_to_draw_from_in_the_first_sea() => AssertFound("""
        HeroCard card_cook.UnlockChapter = 2
        HeroCard card_gunner.UnlockChapter = 2
        HeroCard card_carpenter.UnlockChapter = 2
        HeroCard card_boatswain.UnlockChapter = 2
        HeroCard card_cabinboy → a pub needs three heroes in the first sea
        Trade trade_tea → a trading stop needs three goods in the first sea
        SeaMap map_lamp.UnlockChapter = 2
        SeaMap map_goblet.UnlockChapter = 2
        SeaMap map_conch → no treasure map can be found in the first sea
        MantisEvent 1.Unlock = 2
        MantisEvent 4.Unlock = 2
        MantisEvent 7.Unlock = 2
        MantisEvent 10.Unlock = 2
        MantisEvent 13 → nobody is met in the first sea
        Collectibles plant_ginseng → box 2 of family 2 is empty in the first sea
        Gift f2.EndChapter = 10
        Gift f1 → FoodField gives nothing in chapter 11
        DrawCard 1.AppearStartChapterID = 2
        DrawCard 2.AppearStartChapterID = 2
        DrawCard 3 → row 3 must promise quality 103, whose countdown the shop shows
        DrawCard 11 → no hero can be drawn in the first sea
        """);

    /// <summary>
    /// An item's type says which table must know it, so iou_1 to iou_4 become a hero card, a
    /// treasure shard, a trade good and the pieces of a ship part without a partner there. A fault
    /// can show up in another table than the change: trade_salt gets another type in Prop, but the
    /// check must complain in Trade. The line that sets its ID to the same ID changes nothing and
    /// just names that cell. box_plant_1 is wrong because RewardType was set to 6 a line before.
    /// </summary>
    [Fact]
    public void Items() => AssertFound("""
        Prop Gold01.Parameter =  → must say how many units of time the item is worth
        Prop TaskPoint.Type = 2 → only the compass takes tickets
        Prop material_rope.Type = 401 → items of this type do nothing
        Prop iou_1.Type = 300 → there is no hero for this card
        Prop iou_2.Type = 301 → there is no treasure for this shard
        Prop iou_3.Type = 302 → nobody trades this good
        Prop iou_4.Type = 702 → there is no ship part for these pieces
        Prop card_gun_ice.Parameter = gun_snow → must name a gun
        Prop box_animal_2.Parameter = 9 → the box is empty in the first sea
        Prop box_part_103.Parameter = 107 → no ship part has this quality
        Trade trade_tea.MaxBuyPrice = 0.1 → is below MinBuyPrice
        Trade trade_tea.MaxSellPrice = 0.1 → is below MinSellPrice
        Prop trade_salt.Type = 1
        Trade trade_salt.ID = trade_salt → needs an item of the same id and type 302
        Treasure treasure_lamp.AttributeTypes = 603702;603702 → names an attribute twice
        Treasure treasure_goblet.Des = 空 → does not show <number1>
        SeaMap map_lamp.RewardGoodsTypes = 3 → a map leads to one treasure's shards, of kind 1
        Collectibles animal_fox.RewardIDs = Gold01;Food01 → the harvest is TechnologyPoint and at most one thing more
        Collectibles animal_turtle.BoxType = 3 → there is no such box, so nobody ever gets this
        MantisEvent 1.RewardType = 6
        MantisEvent 1.Reward1IDs = box_plant_1 → is no box of RewardType 6
        GetFunction 1.GetType = 1;1;2 → names a way twice
        GetFunction 2.GetTypeID = -1;-1;99 → way 1 does not lead to 99
        """);

    /// <summary>
    /// Crew data hang together over several tables. When card_diver is given to fisher, diver has
    /// no card left, and the fault is expected at Hero diver_1, which the next line names by
    /// writing its own type again. The stars of a hero form a chain: gunner_1 must lead to gunner_2
    /// and not skip to gunner_3. A Skill2 of 20000 promises a skill at a later star, so it fails on
    /// cook_5, after which no star brings one. In Job 8 both numbers are right and just their order
    /// is wrong.
    /// </summary>
    [Fact]
    public void Crew() => AssertFound("""
        HeroCard card_cook.HeroQuality = 106 → the hero's quality is 105
        HeroCard card_diver.HeroTypeID = fisher
        Hero diver_1.HeroTypeID = diver → has 0 rows in HeroCard instead of one
        Hero gunner_2.Quality = 101 → differs from the first star's
        Hero gunner_1.NextID = gunner_3 → must be gunner_2
        Hero gunner_2.UsePropIDs = cook → a star costs the hero's own cards
        Hero gunner_3.Skill1 = pas_gunner → Skill.SkillID has no pas_gunner
        Hero gunner_4.Skill2 = nothing → must be a skill or 20000
        Skill act_cook.SkillModel =  → a skill for fights needs its file
        Skill act_navigator.CD = 0 → a skill for fights needs a rest
        Skill act_gunner.SkillID = act_gunman → there is no picture Common/Skill/ace_name_act_gunman.png
        Hero cook_5.Skill2 = 20000 → opens at a later star, but there is none
        Job 8.CrucialATT = 605602;605702 → must be 605702;605602: the harvest, then its time
        DrawCard 11.RewardIDs =  → an item row needs an item
        DrawCard 5.AppearStartChapterID = 2
        DrawCard 5.Type = 101 → no hero of this quality can join by chapter 2
        DrawCardList 1.RewardID = nobody → is no hero
        DrawCardList 2.RewardType = 1
        DrawCardList 2.RewardID = nothing → must be an item with a count
        Job 2.NeedAttrType = 4 → must be at most 3
        Job 1.NeedAttrDes = 火炮;火炮伤害 → needs two labels for each talent
        HeroQuality 0.UpLevelId = 0.5 → the first band begins at 0
        """);

    /// <summary>
    /// gun_bubble stays whole in GunType, but its first technology now asks for grade 2, so nobody
    /// could mount it; the line that writes its ID again names the place of the fault. Chapters 8,
    /// 9 and 10 are set to quality 4 in the same way, which leaves room 5 without a chapter that
    /// opens it. Pairs fail for two reasons with one message: 36;30 falls, and a lone 3 is no pair.
    /// Rows of GunTechnology are found by their first two cells, as in gun_iron,2.
    /// </summary>
    [Fact]
    public void Guns() => AssertFound("""
        GunType gun_iron.BaseAptitude = 36;30 → must be two rising numbers
        GunType gun_iron.AptitudeGroupUp = 3 → must be two rising numbers
        GunType gun_iron.ChangeAptitudeGroupUp = 3 → must be two rising numbers
        GunType gun_iron.Res = gun_iron → there is no Common/Battle/Prefab/gun_iron_Up.prefab
        GunType gun_iron.Ai = Never → a gun of this kind never fires
        GunType gun_iron.StartBulletCount = 9 → more bullets than fit
        GunTechnology gun_bubble,1.UnlockGunAptitudeScoreID = 2
        GunType gun_bubble.ID = gun_bubble → has no technology at the first grade, so nobody can mount it
        GunTechnology gun_iron,1.AttributeValues = 7 → the first gun must fit into all eight slots
        GunTechnology gun_iron,1.AttributeTypes = 22102 → without 22101 of at least 1 nobody can mount the gun
        GunTechnology gun_iron,2.AttributeTypes = 22101;6021 → 6021 is no part of an attribute
        GunCardPool 1.QualityWeight = 0;22 → needs 2 weights, the first above 0
        GunCardPool 1.AdQualityWeight = 60 → needs 2 weights, the first above 0
        GunCardPool 1.ExclusiveGunId = gun_iron → must be one gun of kind 1
        GunCardPool 2.MinQuality = 107
        GunCardPool 2.MaxQuality = 104 → three cards are dealt, but quality 107 has fewer guns
        Chapter 10.GunTechnologyQuality = 4
        Chapter 9.GunTechnologyQuality = 4
        Chapter 8.GunTechnologyQuality = 4
        GunCardPool 5.ID = 5 → no chapter opens this room
        GunAptitudeScore 1.Stage = 0.1 → the first grade begins at 0
        """);

    /// <summary>
    /// ShipBuild rows begin with facility and level, so 1,2 is the second level of facility 1. Its
    /// page, name, job and icon are compared with the level before. The places in BuildMaxLevels
    /// are not the facilities' numbers: the fifth entry, 99, is reported for facility 6. Facility 1
    /// may not drop from 6 to 1 at the next stage. The five equal values of ShipPartSuit 1 fail
    /// because each level needs a value of its own.
    /// </summary>
    [Fact]
    public void Ship() => AssertFound("""
        ShipData 1.UnlockBuildIDs = 1;2;4;5;7 → without deck (1) and rudder (6) the ship never moves
        ShipData 2.BuildMaxLevels = 6;6;6;6;99;6;6;6;6;3;3;3 → facility 6 has no level 99
        ShipData 3.BuildMaxLevels = 1 → facility 1 reached 6 at the stage before
        ShipData 8 → the last stage must be 8, where ship parts are worn
        ShipBuild 1,2.BuildPageType = 2 → differs from the level before
        ShipBuild 1,2.Name = 甲乙板 → differs from the level before
        ShipBuild 1,2.Job = 1 → differs from the level before
        ShipBuild 1,2.Icon = build_hull → differs from the level before
        ShipBuild 1,4.BuildTime = 0 → the crew builds on deck (1), cabins are done at once (0)
        ShipBuild 2001,3.CollectSlotCount = 0 → falls
        ShipBuild 2001,15.CollectSlotCount = 5 → must be 0 on deck, up to 4 in cabins, 1 in rooms that are built
        ShipBuild 2011,15.HeroSlotCount = 4 → the screen has 3 places for the crew
        ShipBuild 2001,3.HeroSlotCount = 0 → falls
        ShipPart 2.SuitId = 2 → differs from the part's first level
        ShipPart 2.PartType = 2 → differs from the part's first level
        ShipPart 2.Quality = 104 → differs from the part's first level
        ShipPart 2.Des = 加一点 → does not show <0>
        ShipPartSuit 1.QualityLevel = 1;2;3;4 → must name every level from 1 on
        ShipPartSuit 1.AttributeValue = 1;1;1;1;1 → each level needs a value of its own
        ShipPartSuit 1.Des = 火炮伤害 → must read name:(a/b/c), one bonus a level
        ShipPartSuit 6 → the screen shows as many parts of a type as there are suits
        ShipPartSampleLevel 90 → needs a row for every sum of levels
        """);

    /// <summary>
    /// The fights of a sea must count up and advance together: 100101;100102;100104 leaves a gap at
    /// 100103, and a LevelProgress of 5 for the second fight of chapter 2 breaks the rise, hence
    /// the fault at the chapter's list. Several faults stand in Chapter though the cause lies
    /// elsewhere, as with SailEventGroup 42, which can run empty with one event type, or
    /// SailEventLevel 5, whose row is gone. Four finds fail twice, as groups of a chapter and as
    /// types in ShipCompassList, for the compass shows three.
    /// </summary>
    [Fact]
    public void Seas() => AssertFound("""
        Chapter 1.BattleLevelID = 100101;100102;100104 → must count up without a gap, above the sea before
        Level 100202.LevelProgress = 5
        Chapter 2.BattleLevelID = 100201;100202;100203;100204;100205 → LevelProgress must rise from fight to fight
        Chapter 2.CollictibleLevel = 4;2 → must be two rising numbers
        Chapter 1.UnlockPropIDs = Gold → every sea but the first begins with a present
        Chapter 2.UnlockPropTypes = 1;2 → only items (1) can be shown here
        Chapter 1.DriftIDs = barrel;barrel → names something twice
        Chapter 1.FishIDs = fish_red;fish_red → names something twice
        Chapter 2.FishIDs = crate → the fish box adds to whatever a fish gives, so crate may give only food
        Chapter 3.SailEventGroupID = 31;32;33;41 → the compass shows three finds
        SailEventGroup 42.SailEventType = 3
        Chapter 4.SailEventGroupID = 41;42;43 → group 42 can run empty
        SailEventLevel 5
        Chapter 5.Id = 5 → has no row in SailEventLevel
        SailEventGroup 11.SailEventType = 15;15;10 → names an event twice
        ShipCompassList 1.SailEventType = 22 → the end of a chapter (22) cannot be found
        ShipCompassList 2.SailEventType = 1;2;3;4 → the compass shows three finds
        SailEvent 12.EventTypeId = 13 → event 12 must have the type of the same number
        SailEvent 3.EventTypeId = 7 → nothing opens for this type
        SailEvent 8.BuyTimes = 0 → an altar must take an offering
        SailEvent 11.EventID = 99 → no sea shows this event
        """);

    /// <summary>
    /// Level 100101 already belongs to a sea; once SailEventLevel 1 names it too, it has two
    /// owners, and its own Id is the place of the fault. A list of strengths begins with 1 and is
    /// no longer than the waves: 2 breaks the first rule, 1;1;1 the second. Bosses are compared
    /// across tables, so portrait, icon and name must fit the boss who is fought. WaveIndex 10
    /// fails as a single number where two rising ones are needed.
    /// </summary>
    [Fact]
    public void Fights() => AssertFound("""
        SailEventLevel 1.BattleLevelID = 100101
        Level 100101.Id = 100101 → must be either a fight of a sea, or one of a route or dungeon
        Level 100101.EnemyWavesHPkPower = 2 → must begin with 1 and have no more entries than waves
        Level 100101.EnemyWavesAtkPower = 1;1;1 → must begin with 1 and have no more entries than waves
        Enemy boss1.SkillList = Boss1_Guards;Boss1_Guards → names a skill twice
        Enemy crab.AI = Lazy → no enemy behaves like this
        Enemy boss3.SkillList = Boss3_Wing → without Boss5_Skill4 an enemy with AI Boss_Plane never flies past the ship
        Chapter 1.BossAvatar = Boss_Whale → must be the portrait of the boss who comes first in the last wave
        Chapter 1.BossIcon = boss_crab → shows another boss than BossAvatar
        Event 1.Type = 0 → must be 1 at sea or 2 in fights; only the repair (8) has 0
        Event 2.FinishRewardIDs = Gold01;Wood01 → only one reward can be given
        Dungeon 1001.RecommendFightPower = 9;1 → must be two rising numbers
        Dungeon 1001.WaveIndex = 10 → must be two rising numbers
        Dungeon 1001.LevelID = 302001 → a dungeon of waves needs a fight of 10
        Dungeon 1002.RewardStage = 1;2 → every stage needs one reward
        Dungeon 2001.DownTime = 0 → the boss needs a time to be fought in
        Dungeon 2001.RewardStage = 0;585;585;585;585;585;585;585;585;585 → every stage takes some damage
        Dungeon 2002.BossName = 打盹的大个子 → must be the name of the boss who is fought
        Dungeon 2002.BossIcon = giant_dozing → shows another boss than the one who is fought
        DungeonType 2.EntryTimes = 0 → must be above 0
        """);

    /// <summary>
    /// MainTask3 is led back to MainTask2, so the chain goes round for ever, and the fault is
    /// expected at MainTask2. A value can fail through its neighbour: 90 for week1_2 is too little
    /// because week1_1 was set to 95. The last four lines ask for materials that hardly come again
    /// as a price outside the ship: who gives material_bolt away in the market could not build on
    /// and would stay with ship 1.
    /// </summary>
    [Fact]
    public void Tasks() => AssertFound("""
        Task MainTask3.TaskNext = MainTask2
        Task MainTask2.ID = MainTask2 → the main tasks run in a circle
        Task MainTask9.TaskKind = 1 → the tasks of the main chain, and only they, have kind 1
        Task MainTask1.TaskKind = 2 → the game has no such tasks
        Task MainTask1.CompleteCondition = 99 → a task of type 14 to 1 never moves with this condition
        Task Challenge_1_101.TaskType = 29 → minutes on board count for tasks of kind 11 only
        Task Challenge_1_102.ID = Challenge_1_802 → must read word_round_nnn
        Task Challenge_1_103.RewardIDs = Gold;Food01 → pays no ChallengeRewardPoint
        SevenDayTaskReward week1_1.RequirePoint = 95
        SevenDayTaskReward week1_2.RequirePoint = 90 → must rise within a round
        SevenDayTaskReward week1_5.RequirePoint = 9999 → every round must end with
        FishTaskPointReward fish1_1.Round = 4
        FishTaskPointReward fish1_2.Round = 1 → must rise
        Task Fish_1.CompleteNumber = 2
        Task Fish_2 → the fishing activity needs a task that the first login finishes
        SignIn 14 → the screen shows 14 days
        Unlock FunctionGun.Parameter = soon → must be a whole number
        Unlock FunctionShop.Parameter = 101005 → must be 0 or a fight of a sea before the last
        Unlock FunctionAutoFight.UnlockPropID = Gold → must stand alone in one row of AdsAssistance
        Guide 103_1.RequireGuideGroupID = 103 → a group cannot wait for itself
        Level 100103.FirstRewardCounts = 1;1 → this fight opens the gun draw, but does not pay for the first one
        ShipData 2.UseGoodsCounts = 1750;1750;99;5 → by then the player has won
        Market m12.CostID = material_bolt → material_bolt hardly comes again: whoever gives it away here is left with ship 1
        Market m28.CostID = material_crystal → material_crystal hardly comes again: whoever gives it away here is left with ship 7
        Chapter 8.AltarCostPropIDs = material_lens;Wood01;Food01 → material_lens hardly comes again: whoever gives it away here is left with ship 5
        HeroCard card_captain.CostPropsID = material_amber → material_amber hardly comes again: whoever gives it away here is left with ship 6
        """);

    /// <summary>
    /// Each swap turns an even order of the puzzle's pieces into an odd one or back, so an odd
    /// number of swaps cannot end in the whole picture, while 8 can. The mine has places 0 to 31:
    /// Box1Position needs two of them, so 18 alone fails, and Box4Position fails because it takes
    /// the same 18. With the boxes, 30 sundries no longer fit into 32 places. Taking out capybara
    /// leaves the animals without their one boss.
    /// </summary>
    [Fact]
    public void Small_games() => AssertFound("""
        MiniGameSanXian 1.ActionWeight = 1 → needs two weights
        MiniGameSanXian 2.RewardID = Gold01 → two cups hold something
        HuangJinKuangGong 1.Box1Position = 18 → needs 2 places from 0 to 31
        HuangJinKuangGong 1.Box4Position = 18 → shares a place with Box1Position
        HuangJinKuangGong 1.SundriesNum = 12;14;30 → there are only 32 places
        Puzzle 1.Row = 5 → must be even, unless the picture is square
        Puzzle 1.DisruptedCount = 8 → an even number of swaps can leave the picture whole
        Logistics 2.BoatIDs = 1;2;3;3 → must be 1;2;3;4
        Logistics 2.RewardIDs = Gold01;Wood01;Wood01;Food01 → must be coins, diamonds, wood and food
        Logistics 2.RewardCounts = 3;4;3;4 → all rows must pay alike
        MiniGameSpiritPlant 1.MapSize = 3;4 → must be two even numbers with room for everything
        MiniGameSpiritPlant 1.BaseView = 15 → must be even
        MiniGameSpiritPlantGrass grass1.RewardIDs = Gold01 → a garden pays wood
        MiniGameSpiritPlantGrass root.SpineIndex = 3 → must be 1 or 2 for a plant
        MiniGameAnimalCatch 1.Buf1 = 18;42 → must fall
        MiniGameAnimalCatch 1.Buf2 = 18;42 → must fall
        MiniGameAnimalCatchAnimal capybara → needs exactly one boss
        MiniGameAnimalCatchAnimal otter.Weight = 0 → this animal never comes
        MiniGameAnimalCatchAnimal otter.RewardIDs = Gold01 → all animals must give the same item
        Fishing 1.WaterTime = 1;4 → must be two rising numbers above 1.3
        """);

    /// <summary>
    /// The limits here come from the screens, which have a fixed number of places. Lines without a
    /// fault lengthen the matching counts, so that a list of five goods fails for its length and
    /// not for a missing count. Puzzle 1 is cut into 4 by 4, and 16 pieces ask for a picture
    /// 1_16.png that is not there. Moving week2_1 into round 1 gives that round a sixth present
    /// where five fit. Points may not name a place twice, as 3;3 does.
    /// </summary>
    [Fact]
    public void Rooms_and_figures_that_the_screens_have() => AssertFound("""
        ShipData 3.UseGoodsCounts = 7800;7800;6;5;1
        ShipData 3.UseGoodsIDs = Wood;Gold;material_iron_ore;material_copper;Diamond → the screen shows only 4
        ShipData 8.SailorCount = 7 → must be at most 6
        HeroUpLevel 5.UseGoodsCounts = 120;5
        HeroUpLevel 5.UseGoodsIDs = Food;Gold → the screen shows only 1
        Level 100105.FirstRewardTypes = 1;1;1;1
        Level 100105.FirstRewardCounts = 50;25;2;1
        Level 100105.FirstRewardIDs = Diamond;Gold01;material_rope;Food01 → the screen shows only 3
        Task Challenge_1_101.RewardIDs = ChallengeRewardPoint;Gold01;Wood01 → the screen shows only 2
        SevenDayTaskReward week2_1.Round = 1 → the screen shows only 5 presents a round
        Chapter 1.Points = 0;1;2;3;5 → must be at most 4
        Chapter 2.Points = 0;1;2;3;3 → puts two fights into one place
        Chapter 10.Id = 11 → must be at most 10
        Event 8.Pos = 7 → must be at most 6
        GunAptitudeScore 5.ID = 6 → must be at most 5
        DrawCard 1.BadgeHeroQualityCount = 3 → the badge shop has room for 6 of all qualities together
        Config FishMaxTimes.Value = 6 → FishMaxTimes is more than the line on the jetty has places for
        Config SeaMapFragmentCount.Value = 7 → SeaMapFragmentCount must be 6
        Fishing 3.ID = 4 → there is no Scene/FishScene/Wave4.prefab
        Puzzle 1.Column = 4
        Puzzle 1.Row = 4 → there is no picture Dialog/PuzzleDialog/Res/1/1_16.png
        MiniGameAnimalCatchAnimal otter.AnimalId = seal → Scene/CatchMiniGameScene.scene has otter in this place
        Guide 101_2.GuideID = 101_9 → no screen has a GuideItem for this step
        """);

    /// <summary>
    /// Replace stops the test if a part is not in the file, and changes it wherever it occurs. Each
    /// fault begins with line and column in the finished text, so a change that alters the length
    /// moves the places behind it on the same line: in s1_boss.json -1 is one sign longer than 5,
    /// and the 105 of the Speed after it already includes that. An edit of the game's file can move
    /// these places too.
    /// </summary>
    [Fact]
    public void Waves_and_skills()
    {
        using var tables = new SpoiledTables();
        // EnemyId is a place in the wave's Enemys and counts from 1: with 3 entries "3" is valid
        // and "4" is not. A boss at height 5 is too high, while the 6.4 and 6.2 in the files below
        // are allowed for other enemies.
        tables.Replace("StreamingAssets/s1_boss.json",
            ("MaxDurationTime\": 200", "MaxDurationTime\": 0", "(2,21): MaxDurationTime \"0\": the last wave of a fight needs an end, or an enemy out of reach holds it for ever"),
            ("PosY\": 3", "PosY\": 5", "(5,145): EnemyCreatePosY \"5\": the bars of the screen would cover this boss"),
            ("StartTime\": 5, ", "StartTime\": -1, ", "(6,54): ExecuteStartTime \"-1\": must be a number of seconds"),
            ("Speed\": 11", "Speed\": 0", "(6,105): EnemyCreateSpeed \"0\": must be above 0"),
            ("\"3\"", "\"4\"", "(7,163): EnemyId \"4\": Enemys of the wave has 3 entries"),
            ("\"Weight\": 2", "\"Weight\": 0", "(7,147): Weight \"0\": must be above 0"));
        tables.Replace("StreamingAssets/s1_bridge.json",
            ("AppointEnemy", "Nobody", "(5,19): ExecuteType \"Nobody\": must be AppointEnemy or RandomEnemy, or the wave never ends"));
        // The height is bounded on both sides: 2 puts an enemy on the ship, and -7 in the next
        // file puts it behind the bars of the screen.
        tables.Replace("StreamingAssets/bodyguards.json",
            ("PosY\": 6.4", "PosY\": 2", "(5,145): EnemyCreatePosY \"2\": the enemy would stand on the ship"));
        tables.Replace("StreamingAssets/hard_nut.json", ("PosY\": 6.2", "PosY\": -7", "(5,145): EnemyCreatePosY \"-7\": the bars of the screen would cover this enemy"));
        // This height comes from a skill and not from a wave file, and is held to the borders of
        // the screen as well.
        tables.Replace("Common/Data/Skill/Skill_Boss5_Doctors.asset", ("OffsetY\": 1.6", "OffsetY\": 3", "(15,76): mOffsetY \"3\": the bars of the screen would cover this enemy"));
        // The extra comma makes the file unreadable, so just the place is expected and the wording
        // left open.
        tables.Replace("StreamingAssets/s2_boss.json", ("\"ExecuteList\": [", "\"ExecuteList\": [,", "(4,18): "));
        // mNeedRage is compared with the gun that uses the skill: gun_iron has 8 bullets, so a
        // need of 9 could not be met.
        tables.Replace("Common/Data/Skill/Skill_Gun_iron.asset",
            ("\"Gun_iron\"", "\"Gun_tin\"", "(2,9): Id \"Gun_tin\": must be the name of the file"),
            ("mNeedRage\": 1", "mNeedRage\": 9", "(5,16): mNeedRage \"9\": must lie between 1 and the 8 bullets of gun_iron"),
            ("ShakeTime\": 0,", "ShakeTime\": 1,", "(10,25): mBehindShakeTime \"1\": must be 0, for the barrel stands still meanwhile"));
        // The part for crab takes in the delay behind it, to narrow down which call is changed.
        // The ! put in for ！ is half-width, and the report quotes it with the sign before it.
        tables.Replace("Common/Data/Skill/Skill_Boss1_Guards.asset",
            ("CheckRange\": 5", "CheckRange\": 1", "(6,22): SkillCheckRange \"1\": must be at least 2, or boss1 never chooses it"),
            ("\"ColdTime\": 16", "\"ColdTime\": 0", "(4,15): ColdTime \"0\": must be above 0"),
            ("来人！", "来人!", "(13,20): mTalkString \"来人!有人来要账！\": half-width \"人!\""),
            ("\"crab\", \"mDelayTime\": 0.3", "\"carb\", \"mDelayTime\": 0.3", "(16,20): mEnemyId \"carb\": is no enemy"));
        // Forst is the spelling that freezes, odd as it looks, and the usual Frost must be
        // refused, so neither may be corrected here.
        tables.Replace("Common/Data/Skill/Skill_Gun_ice.asset", ("\"Forst\"", "\"Frost\"", "(32,30): mUniquenessId \"Frost\": freezes nobody, did you mean \"Forst\"?"));
        tables.Replace("Common/Data/Skill/Skill_Gun_grandma.asset",
            ("\"mBulletRes\": \"smoke\"", "\"mBulletRes\": \"\"", "(30,27): mBulletRes \"\": is missing, for bullets of bullets have no look of their own"));
        // The fault is expected at mIsMoveToTargetPos, though the change is made in the field it
        // depends on. Its value is reported as "True", the way C# writes a bool.
        tables.Replace("Common/Data/Skill/Skill_Gun_mortar.asset",
            ("TargetPosWithCreater\": true", "TargetPosWithCreater\": false", "(23,31): mIsMoveToTargetPos \"True\": no place is known without mIsBulletMoveTargetPosWithCreater"));
        tables.Replace("Common/Data/Skill/Skill_Enemy_Pinch.asset", ("\"Enemy_Pinch\"", "\"\\ud800\"", "(2,9): the text holds half a letter"));
        tables.Replace("Common/Data/Skill/Skill_Boss9_To1.asset",
            ("mNeedTime\": 2", "mNeedTime\": 0", "(14,18): mNeedTime \"0\": must be longer than mCheckTime, or the change never comes"));
        // Looks for the faults of all the files in one run of the check, which is why it comes
        // after the last Replace.
        tables.AssertFound();
    }

    [Fact]
    public void What_nothing_uses()
    {
        // Each change takes away a last user: boss1 no longer has Boss1_Guards, fight 100101 no
        // longer has wave w1_1_2, and w1_5_2 runs the script s1_hello in place of s1_boss. The
        // line for w1_1_2 writes its own Id again to name the cell of the fault.
        using var tables = new SpoiledTables("""
            Enemy boss1.SkillList = Boss1_Wreck
            Level 100101.Waves = w1_1_1
            ChapterWave w1_1_2.Id = w1_1_2 → no fight has this wave
            ChapterWave w1_5_2.WaveMod = s1_hello
            """);
        tables.AssertFound();
        // A whole file without a user has no cell, so this cannot be written as a sample. Contains
        // on a list compares whole lines, unlike AssertFound, which is content with the beginning.
        Assert.Contains("Common/Data/Skill/Skill_Boss1_Guards.asset: nobody has this skill", tables.Check());
        Assert.Contains("StreamingAssets/s1_boss.json: no wave has this script", tables.Check());
    }

    /// <summary>
    /// Every call gets tables of its own, so the faults of one test do not reach another. The
    /// constructor applies all samples and writes the files before AssertFound checks them, and
    /// using disposes of them even when an assertion fails.
    /// </summary>
    static void AssertFound(string samples)
    {
        using var tables = new SpoiledTables(samples);
        tables.AssertFound();
    }
}
