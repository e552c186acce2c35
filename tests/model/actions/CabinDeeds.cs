/*
 * Runs the cabin calls of ApiHelper as small stories: a row of the table names a deed, performs it
 * and gives the text that must come out. The act works on a Deed, which records messages, tips,
 * answers and reports in order and adds the net change of props at the end. Rows sets the static
 * data that the numbers rest on, and the helpers below bring the ship into the wanted state before
 * the call under test. Put and Make write slots directly, while Place and Move go through
 * ApiHelper, so their messages and answers belong to the story.
 */
using static Dragonship.Tests.Deed;

namespace Dragonship.Tests;

/// <summary>Crew in their places, and collectibles that produce goods.</summary>
public sealed class CabinDeeds
{
    const ShipBuildType Animals = ShipBuildType.AnimalHouse;
    const ShipBuildType Plants = ShipBuildType.PlantHouse;
    const string Turtle = "animal_turtle";
    /// <summary>
    /// Told when a production ends, by harvest or by hourglass. Names stand here without their MSG_
    /// prefixes, because Deed strips them.
    /// </summary>
    const string Harvested = "CABINE_BUILD_STSRD; REFRESH_ONEKEYBTNS";
    /// <summary>
    /// Told for a place filled by planting everything at once. It starts with CHANGE_CABINSHIPBUILD
    /// because a collectible is also set down there; starting a slot that is already filled does
    /// not send that message.
    /// </summary>
    const string Begun = "CHANGE_CABINSHIPBUILD; CABINE_BUILD_STSRD; cabin_build_start_production";

    /// <summary>
    /// A row holds the name, the act, the expected story, then optionally a view of the player and
    /// a set-up. The view's result stands after " = " in the story, and null fills its place when
    /// only a set-up is given. Code 0 is success and 10 a refusal. Order matters within a story:
    /// "CABINE_BUILD_STSRD; 0; cabin_build_start_production" means that the message comes before
    /// the answer and the report after it. Acts wrapped in Twice show that a repeat is refused and
    /// changes nothing more.
    /// </summary>
    static readonly DeedTable deeds = new()
    {
        { "a hero goes to work", deed => ApiHelper.ShipBuildOnWarHero(Animals, deed.Hero, deed.Answer), "REFRESH_SHIP_INFO; 0 = 0 1", Crew, Rows },
        { "a hero works there already", deed => ApiHelper.ShipBuildOnWarHero(ShipBuildType.Deck, deed.Hero, deed.Answer), "该英雄已经在该设施上了; 10 = 1 0", Crew, Rows },
        { "there is no such place to work", deed => ApiHelper.ShipBuildOnWarHero(ShipBuildType.Fishing, deed.Hero, deed.Answer), "该设施暂未解锁; 10" },
        { "a hero rests, once", deed => Twice(() => ApiHelper.ShipBuildOffWarHero(deed.Hero, deed.Answer)), "REFRESH_SHIP_INFO; 0; 该英雄不在阵上; 10 = 0 0", Crew, Rows },
        { "a stranger cannot rest", deed => ApiHelper.ShipBuildOffWarHero(5, deed.Answer), "不存在的英雄UID5; 10" },
        { "nobody is idle", deed => ApiHelper.ShipBuildOneKeyOnWarHero(deed.Answer), "0 = 1 0", Crew, Rows },
        { "the best of the idle go to each cabin", FillCabins, "REFRESH_SHIP_INFO; 上阵成功; UPHEROUID_CABINSHIPBUILD; REFRESH_SHIP_INFO; 上阵成功; UPHEROUID_CABINSHIPBUILD; 0; cook gunner", null, Rows },

        { "a collectible is placed", deed => Place(deed, Turtle), "CHANGE_CABINSHIPBUILD; 0 = None", Slot, Rows },
        { "a collectible that waits elsewhere moves", Move, "CHANGE_CABINSHIPBUILD; 0; CHANGE_CABINSHIPBUILD; 0; -1", null, Rows },
        { "a busy collectible stays", deed => Make(deed, TaskStatus.Pending, slot => ApiHelper.ShipBuildOnWearCollectibles(Plants, 1, slot.collectUID, deed.Answer)), "该收藏品已被占用; 10", null, Rows },
        { "a place that is ready takes nothing new", deed => Make(deed, TaskStatus.Completed, _ => Place(deed, Turtle)), "该槽位已处于生产状态; 10 = Completed", Slot, Rows },
        { "there is no place before the first", deed => Place(deed, Turtle, 0), "该槽位暂未解锁; 10", null, Rows },
        { "a place that is not open yet", deed => Place(deed, Turtle, 2), "该槽位暂未解锁; 10", null, Rows },
        { "a collectible of somebody else", deed => ApiHelper.ShipBuildOnWearCollectibles(Animals, 1, 5, deed.Answer), "该收藏品暂无获得; 10", null, Rows },
        { "there is no cabin for it", deed => ApiHelper.ShipBuildOnWearCollectibles(Animals, 1, 5, deed.Answer), "该设施暂未解锁; 10" },

        { "a production begins, once", deed => Make(deed, TaskStatus.None, _ => Twice(() => ApiHelper.ShipBuildCollectiblesStartMake(Animals, 1, deed.Answer))), "CABINE_BUILD_STSRD; 0; cabin_build_start_production; 该槽位已处于生产状态; 10 = Pending", Slot, Rows },
        { "nothing stands in the place", deed => Make(deed, TaskStatus.None, slot => Start(deed, slot)), "请先放置收藏品; 10", null, Rows },
        { "the place was never used", deed => ApiHelper.ShipBuildCollectiblesStartMake(Animals, 1, deed.Answer), "该槽位未设置收藏品; 10", null, Rows },
        { "there is no cabin to begin in", deed => ApiHelper.ShipBuildCollectiblesStartMake(Animals, 1, deed.Answer), "该设施暂未解锁; 10" },

        { "a harvest, once", deed => Make(deed, TaskStatus.Completed, _ => Twice(() => ApiHelper.ShipBuildCollectiblesEndMake(Animals, 1, deed.Answer))), $"{Harvested}; 0 Gold+18; ReceiveShipBuildRewardOnce; 该槽位未处于收获状态; 10; Gold+18 = None", Slot, Rows },
        { "nothing was ever planted", deed => ApiHelper.ShipBuildCollectiblesEndMake(Animals, 1, deed.Answer), "该槽位未放置收藏品; 10", null, Rows },
        { "there is no cabin to harvest", deed => ApiHelper.ShipBuildCollectiblesEndMake(Animals, 1, deed.Answer), "该设施暂不存在; 10" },

        { "a started minute costs an hourglass", deed => Hurry(deed, 61, 2), $"{Harvested}; 0 = Completed", Slot, Rows },
        { "a full minute costs one", deed => Hurry(deed, 60, 1), $"{Harvested}; 0 = Completed", Slot, Rows },
        { "too few hourglasses", deed => Hurry(deed, 61, 1), "加速道具不足; 10; MinTimeProp+1 = Pending", Slot, Rows },
        { "nothing to hurry", deed => Make(deed, TaskStatus.Completed, _ => ApiHelper.ShipBuildCollectiblesAddSpeedMake(Animals, 1, deed.Answer)), "该槽位未处于制造状态; 10", null, Rows },
        { "no place to hurry", deed => ApiHelper.ShipBuildCollectiblesAddSpeedMake(Animals, 1, deed.Answer), "该槽位未设置收藏品; 10", null, Rows },
        { "no cabin to hurry", deed => ApiHelper.ShipBuildCollectiblesAddSpeedMake(Animals, 1, deed.Answer), "该设施暂未解锁; 10" },
        { "hourglasses for a video", deed => ApiHelper.ShipBuildCollectionAdAddSpeedProp(Animals, 1, deed.Answer), "0; MinTimeProp+10 = 1", player => player.mCabinBuildMultSpeedAdCount, Rows },

        { "all that is ready is harvested", HarvestAll, $"{Harvested}; ReceiveShipBuildRewardOnce; {Harvested}; REFRESH_ONEKEYBTNS; 0 Gold+18,Gold+18; Gold+36", null, Rows },
        { "the best goes into the places that there are", PlantAll, $"{Begun}; {Begun}; 0; 9:Pending 2:Pending 0:None", null, Rows },

        { "collectibles are sold together", deed => Sell(deed, TaskStatus.None), "0 Gold+54; Gold+54 = 0", player => player.mCollectInfos.Count, Rows },
        { "what works is not for sale", deed => Sell(deed, TaskStatus.Pending), "正在使用的收藏品不能出售; 10 = 2", player => player.mCollectInfos.Count, Rows },
        { "nothing was chosen for sale", deed => ApiHelper.SellCollection([], deed.Answer), "请选择出售的收藏品; 10" },
    };

    public static TheoryData<string> Names => deeds.Names;

    [Theory]
    [MemberData(nameof(Names))]
    public void Is_done_or_refused_as_told(string name) => deeds.Check(name);

    // A ship with two cabins of one place each. A turtle gives 10 coins and 8 more a level; sold, it gives one and a half harvests.
    static void Rows()
    {
        // The two lists pair by position, so the four buildings have a maximum level of 3 each;
        // adding an ID needs a level beside it.
        var ship = StaticDataInterface.ShipData.GetShipData(1)!;
        (ship.UnlockBuildIDs, ship.BuildMaxLevels) = ("1;6;2001;2002", "3;3;3;3");
        // Goes through all rows of both cabin types, as a type can have a row per level and a
        // single changed row would not hold after a level-up.
        foreach (var row in StaticDataInterface.ShipBuild.Rows)
            if (row.BuildTypeId is 2001 or 2002) (row.CollectSlotCount, row.HeroSlotCount, row.AttributeTypes, row.AttributeValues) = (1, 1, "", "");
        // The turtles here are mostly level 2, so a harvest is 10 + 8 = 18 gold and a sale 18 *
        // 1.5 = 27. Changing these numbers means changing the stories too.
        var turtle = StaticDataInterface.Collectibles.GetCollectibles(Turtle)!;
        (turtle.RewardTypes, turtle.RewardIDs, turtle.RewardCounts, turtle.LvAddRewardCounts, turtle.SellFactor) = ("1", "Gold", "10", "8", 1.5f);
        TestPlayer.Tune("AdCabinBuildMultSpeedCount", 10);
    }

    /// <summary>
    /// Heads on deck, then in the animal house. The hero starts on deck, so "1 0" means that
    /// nothing moved and "0 1" that the hero changed places.
    /// </summary>
    static object Crew(UserModel player) => $"{player.mShipBuildInfos[ShipBuildType.Deck].heroUIDs.Count} {player.mShipBuildInfos[Animals].heroUIDs.Count}";
    static object Slot(UserModel player) => player.mShipBuildInfos[Animals].collectiblesSlotInfos[1].makeStatus;

    static void FillCabins(Deed deed)
    {
        // The animal house asks for attribute 2 and other jobs for attribute 1, so the two cabins
        // want different heroes.
        foreach (var job in StaticDataInterface.Job.Rows) job.NeedAttrType = job.JobId == StaticDataInterface.ShipBuild.GetShipBuildData(2001, 1)!.Job ? "2" : "1";
        foreach (var skill in StaticDataInterface.Skill.Rows) skill.Career = 0;
        // Craft decides for the animals, where the cook's 5 beats 4 and 1; gunnery decides for the
        // plants, where the gunner's 9 wins. The carpenter is second best at most and stays idle.
        foreach (var (id, gunnery, craft) in ((string, float, float)[])[("gunner_1", 9, 1), ("cook_1", 5, 5), ("carpenter_1", 4, 4)])
        {
            (StaticDataInterface.Hero.GetData(id)!.Gunnery, StaticDataInterface.Hero.GetData(id)!.Craft) = (gunnery, craft);
            deed.Player.AddMyHero(id);
        }
        foreach (var type in (ShipBuildType[])[Animals, Plants]) deed.Player.mShipBuildInfos[type].buildLevel = 1;
        ApiHelper.ShipBuildOneKeyOnWarHero(deed.Answer);
        // Single throws unless a cabin holds exactly one hero, so this also checks that no cabin
        // is overfilled. The answer names the animal house first: "cook gunner".
        deed.Answer(string.Join(" ", ((ShipBuildType[])[Animals, Plants]).Select(type => deed.Player.mMyHeroInfos[deed.Player.mShipBuildInfos[type].heroUIDs.Single()].heroID.Replace("_1", ""))));
    }

    /// <summary>
    /// The level 2 collectible is added to the player before the call, so it is owned even when the
    /// slot is refused. Slots count from 1; the table tries 0 and 2 to step outside the single open
    /// place.
    /// </summary>
    static void Place(Deed deed, string id, int slot = 1) => ApiHelper.ShipBuildOnWearCollectibles(Animals, slot, deed.Player.AddCollections(id, 2), deed.Answer);

    static void Move(Deed deed)
    {
        Place(deed, Turtle);
        // The same collectible goes to the other cabin, and its old slot must then read -1, the
        // mark of an empty place.
        ApiHelper.ShipBuildOnWearCollectibles(Plants, 1, deed.Player.mCollectInfos.Keys.First(), deed.Answer);
        deed.Answer($"{deed.Player.mShipBuildInfos[Animals].collectiblesSlotInfos[1].collectUID}");
    }

    /// <summary>
    /// Replaces the slot without asking ApiHelper, so nothing is told and no slot limit applies. A
    /// new turtle is added on each call, and the slot is returned so that a caller can go on
    /// changing it.
    /// </summary>
    static CollectiblesSlotInfo Put(Deed deed, ShipBuildType cabin, TaskStatus status, int slot = 1) => deed.Player.mShipBuildInfos[cabin].collectiblesSlotInfos[slot] = new()
    {
        slotIndex = slot, collectUID = deed.Player.AddCollections(Turtle, 2), makeStatus = status, downTime = 30,
    };

    static void Make(Deed deed, TaskStatus status, Action<CollectiblesSlotInfo> act) => act(Put(deed, Animals, status));

    static void Start(Deed deed, CollectiblesSlotInfo slot)
    {
        // The slot exists but is empty, which is refused with another text than a slot that was
        // never used.
        slot.collectUID = -1;
        ApiHelper.ShipBuildCollectiblesStartMake(Animals, 1, deed.Answer);
    }

    /// <summary>
    /// Hourglasses are charged per started minute: 61 seconds cost 2 and 60 cost 1. They are handed
    /// out after Deed has noted the starting props, so an exact payment shows no change, while a
    /// refused one leaves "MinTimeProp+1" in the story.
    /// </summary>
    static void Hurry(Deed deed, long seconds, long hourglasses) => Make(deed, TaskStatus.Pending, slot =>
    {
        (slot.downTime, deed.Player.mProps[Constant.MinTimeProp_ID]) = (seconds, hourglasses);
        ApiHelper.ShipBuildCollectiblesAddSpeedMake(Animals, 1, deed.Answer);
    });

    static void HarvestAll(Deed deed)
    {
        Put(deed, Animals, TaskStatus.Completed);
        Put(deed, Plants, TaskStatus.Completed);
        // Still in production, so it must be passed over: two harvests of 18 make the expected 36
        // gold. Put can fill this second place although the row allows one.
        Put(deed, Animals, TaskStatus.Pending, 2);
        ApiHelper.OneKeyReceiveCabinAllReward(deed.Answer);
    }

    static void PlantAll(Deed deed)
    {
        // Three places, two turtles, of which the worse one waits in the first place.
        StaticDataInterface.Collectibles.GetCollectibles(Turtle)!.RewardIDs = Constant.TechnologyPoint;
        Put(deed, Animals, TaskStatus.None);
        deed.Player.mShipBuildInfos[Animals].GetRow()!.CollectSlotCount = 3;
        // The added places need slots of their own, empty and idle, besides the higher count in
        // the row.
        for (var place = 2; place <= 3; place++) deed.Player.mShipBuildInfos[Animals].collectiblesSlotInfos[place] = new() { slotIndex = place, collectUID = -1 };
        deed.Player.AddCollections(Turtle, 9);
        ApiHelper.OneKeyCanbinPlant((code, _) => deed.Answer(code));
        // Shows level and status by place, with 0 for an empty one. "9:Pending 2:Pending 0:None"
        // means that the better turtle took the first place, the worse one moved to the second,
        // and the third stayed idle.
        deed.Answer(string.Join(" ", deed.Player.mShipBuildInfos[Animals].collectiblesSlotInfos.Values
            .Select(slot => $"{deed.Player.mCollectInfos.GetValueOrDefault(slot.collectUID)?.collectLv ?? 0}:{slot.makeStatus}")));
    }

    static void Sell(Deed deed, TaskStatus status)
    {
        Put(deed, Animals, status);
        deed.Player.AddCollections(Turtle, 2);
        // The list names one turtle twice and adds 5, which nobody owns. The sale still pays 2 *
        // 27 = 54, so neither the repeat nor the unknown UID earns anything. With one turtle at
        // work the whole sale is refused and both remain.
        ApiHelper.SellCollection([.. deed.Player.mCollectInfos.Keys, deed.Player.mCollectInfos.Keys.First(), 5], deed.Answer);
    }
}
