/*
 * Plays through the ship's cabin screens, from building a room to harvesting it, staffing it and
 * raising its level. Open brings the ship to a stage and then opens one of two dialogs: the full
 * one by default or the plainer one by its path. Tests change the player's data directly or tap,
 * then wait for the screen to catch up; where a change is not picked up unaided, they send the
 * message that announces it. Shown collects the visible components, so that rooms and figures can
 * be counted and compared with the data.
 */
using Dragonship.UI.Cabins;

namespace Dragonship.Tests;

public sealed class CabinScreenTests
{
    const ShipBuildType Animals = ShipBuildType.AnimalHouse;
    /// <summary>
    /// Waited after a panel opens, before the next tap is aimed at something on it.
    /// </summary>
    const float SlideIn = 0.5f;

    static UserModel Player => TestPlayer.Data;

    /// <summary>
    /// The stage is raised first and prepare runs last, so a prepare such as OpenScreen.BuildAll
    /// finds the ship at its final size. The loop ends only because ShipUpStage raises mShipStage.
    /// </summary>
    static OpenScreen Open(int stage = 2, Action? prepare = null, string dialog = Constant.CabinBuildOneDialog) => new(dialog, prepare: () =>
    {
        while (Player.mShipStage < stage) Player.ShipUpStage();
        Player.mUnlockChapterID = 9;
        prepare?.Invoke();
    });

    /// <summary>
    /// Hidden objects are left out. The query is lazy and searches again at each enumeration, so a
    /// result that must stand for one moment needs ToList.
    /// </summary>
    static IEnumerable<T> Shown<T>() where T : Component =>
        World.Roots.SelectMany(root => root.GetComponentsInChildren<T>(includeInactive: false));

    [Fact]
    public void A_cabin_is_built_taken_and_harvested()
    {
        using var ship = Open();
        Player.AddCollections("animal_turtle", 1);
        // The first tap opens the building card for the empty place; the three seconds let the
        // building finish before the same room is tapped again.
        ship.Expect("萌兽舱").Expect("古玩舱").Tap("Line0/Rooms/Room0").Wait(SlideIn).Tap("UpLv").UntilGone("QuickBuildDialog").Wait(3);
        ship.Tap("Line0/Rooms/Room0").Until("苔背龟").Wait(SlideIn).Expect("养兽增益").ExpectNot("-0");
        ship.Tap("更换").Until("CollectionDialog").Wait(SlideIn).Tap("就它了").UntilGone("CollectionDialog").Tap("开工").Expect("加速");
        // Hurries the production in slot 1 through the data instead of waiting it out; the open
        // screen shows the harvest button within the next 1.1 seconds.
        Player.ShipBuildCollectiblesAddSpeedMake(Animals, 1, 0);
        ship.Wait(1.1f).Tap("收下").Until("ShowRewardPropsDialog");
        Assert.Equal(TaskStatus.None, OpenScreen.Facility(Animals).collectiblesSlotInfos[1].makeStatus);
        Assert.Equal(100_001, Player.mProps[Constant.TechnologyPoint]);
    }

    /// <summary>Cabins of the ship fill decks of four rooms; the rest of a deck shows what the last ship will have.</summary>
    [Theory]
    [InlineData(2, 12)]
    [InlineData(3, 16)]
    [InlineData(8, 16)]
    public void Every_room_of_the_ship_is_there_once(int stage, int rooms)
    {
        using var ship = Open(stage);
        Assert.Equal(rooms, Shown<CabinBuildItem>().Count());
        // Cabin type and slot together identify a room. If one were drawn twice, the distinct
        // pairs would be fewer than the rooms: stage 2 needs 12 of them, which is three decks of
        // four.
        Assert.Equal(rooms, Shown<CabinBuildItem>().Select(room => (room.mShipBuildType, room.mSlotIndex)).Distinct().Count());
    }

    [Fact]
    public void Above_the_cabins_stands_the_players_own_ship_with_those_on_deck()
    {
        using var ship = Open(4);
        Assert.All(ScreenReader.Find("Rig").Single().Children, part => Assert.Equal("Common/Battle/Ship/ship4", part.GetComponent<Figure>()!.Data));
        var crew = ScreenReader.Find("UpperDeck/Crew").Single();
        // Children that are inactive are spare places, so only the active ones are compared with
        // the heroes on deck.
        Assert.Equal(OpenScreen.Facility(ShipBuildType.Deck).heroUIDs.Count, crew.Children.Count(sailor => sailor.ActiveSelf));
        Player.ShipBuildOnWarHero(ShipBuildType.Deck, Player.AddMyHero("drummer_1"));
        // The hero was put on deck in the data only; this message makes the open screen draw the
        // newcomer, who appears as the last active sailor.
        MainScreen.Send(Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD);
        Assert.Equal("Common/Battle/Crew/drummer", crew.Children.Last(sailor => sailor.ActiveSelf).GetComponent<Figure>()!.Data);
    }

    [Fact]
    public void The_view_goes_from_room_to_room_and_back()
    {
        using var ship = Open(5, OpenScreen.BuildAll);
        Player.AddCollections("animal_turtle", 1);
        var (first, third) = (Room(1), Room(3));
        var home = first.Position;
        ship.Tap("Line0/Rooms/Room0").Until("CollectionBuildDialog").Wait(0.5f);
        // A centre between 245 and 835 leaves 245, half of the room's width, on either side, so
        // the room lies wholly between 0 and 1080.
        AssertIsSeen(first);
        // Going back from slot 1 leads round to slot 3, and going on from slot 3 returns to slot
        // 1.
        ship.Tap("Previous").Wait(1);
        AssertIsSeen(third);
        ship.Tap("Following").Wait(1);
        AssertIsSeen(first);
        ship.Tap("CollectionBuildDialog/Panel/Back").UntilGone("CollectionBuildDialog").Wait(0.5f);
        // Closing the panel must undo the shift of the view completely, not just bring the room
        // back into sight.
        Assert.Equal(home, first.Position);

        // The whole room, enlarged: 490 wide.
        static void AssertIsSeen(SceneObject room) => Assert.InRange(room.Rect!.WorldCenter.X, 245, 835);
        static SceneObject Room(int slot) => Shown<CabinBuildItem>().First(room => room.mShipBuildType == Animals && room.mSlotIndex == slot).Object;
    }

    [Fact]
    public void A_cabin_tells_whoever_opened_it_when_it_shows_who_lives_there()
    {
        using var ship = Open(4, OpenScreen.BuildAll);
        var calls = 0;
        // Opens the cabin without a tap on a room, with a callback that counts how often it is
        // told of an inhabitant.
        new CabinBuildCommonMsg(Animals, 1).Open(() => calls++);
        ship.Until("去找一找").Wait(SlideIn).ExpectNot("00:00");
        // Slot 1 is empty and offers a search instead, so the callback has not run yet. The move
        // to slot 2, where the turtle is put next, runs it once.
        Assert.Equal(0, calls);

        ApiHelper.ShipBuildOnWearCollectibles(Animals, 2, Player.AddCollections("animal_turtle", 1), null);
        ship.Tap("Following").Expect("苔背龟");
        Assert.Equal(1, calls);
    }

    [Fact]
    public void The_crew_of_a_small_cabin_leads_into_it()
    {
        using var ship = Open(4, OpenScreen.BuildAll);
        var room = Shown<CabinNoProductionItem>().First();
        var width = room.Object.WorldScale.X;
        room.PeopleClick();
        ship.Until("CollectionBuildDialog").Wait(SlideIn).Expect("+0%(船员增益)");
        // Opening the cabin enlarges the room to twice the scale measured before the click.
        Assert.Equal(2 * width, room.Object.WorldScale.X, 0.1f);
    }

    [Fact]
    public void Who_works_in_a_cabin_walks_about_in_it()
    {
        using var ship = Open(4, OpenScreen.BuildAll);
        var (first, second) = (Player.AddMyHero("cook_1"), Player.AddMyHero("gunner_1"));
        Assert.Empty(Shown<CabinHeroItem>());
        // Eight seconds give the figures time to walk, so the range checked below tests their
        // movement and not just where they start.
        ship.Tap("全排班").Wait(8);
        var working = Shown<CabinHeroItem>().ToList();
        // Sorted, because the order in which the figures are found does not matter here, only who
        // is there.
        Assert.Equal([first, second], working.Select(hero => hero.HeroUid).Order());
        Assert.All(working, hero => Assert.InRange(hero.Object.Position.X, 60, 1020));

        Player.ShipBuildOffWarHero(first);
        // Taking the hero off duty changes the data; the message with the hero's ID is what
        // removes the figure from the open screen.
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD, first);
        ship.Wait(0.1f);
        Assert.Equal(second, Assert.Single(Shown<CabinHeroItem>()).HeroUid);
        ship.Tap("全排班").Wait(0.1f);
        // Staffing again fills the freed place and must not give the hero who stayed a second
        // figure.
        Assert.Equal([first, second], Shown<CabinHeroItem>().Select(hero => hero.HeroUid).Order());

        // A figure leads to its cabin, and a place there to the whole crew.
        ship.Tap("CabinHero/Touch").Until("CollectionBuildDialog").Wait(SlideIn).Tap("Places/Place0").Until("MyHerosDialog");
    }

    /// <summary>
    /// The wording of the answers depends on the ship's stage, and a tap on a single harvest bubble
    /// goes straight to the reward dialog.
    /// </summary>
    [Theory]
    [InlineData(4, "全收下", "全部收取完成", "一键排班完成")]
    [InlineData(8, "全收下", "一键领取完成", "一键派遣完成")]
    [InlineData(4, "HarvestBubble/Bubble/Ground", "ShowRewardPropsDialog", "一键排班完成")]
    public void One_tap_starts_all_and_one_harvests_all(int stage, string harvest, string harvested, string placed)
    {
        using var ship = Open(stage, () =>
        {
            OpenScreen.BuildAll();
            foreach (var id in new[] { "animal_turtle", "animal_fox", "plant_lotus" }) Player.AddCollections(id, 1);
        });
        ship.Tap("全排班").Until(placed).Tap("全开工").ExpectNot("全收下");
        // The three collectibles added above fill three slots. The list holds the slot objects
        // themselves, so setting them to Completed changes the player's data, and reading them
        // after the harvest shows their new state.
        var slots = Player.mShipBuildInfos.Values.SelectMany(cabin => cabin.collectiblesSlotInfos.Values).Where(slot => slot.makeStatus == TaskStatus.Pending).ToList();
        Assert.Equal(3, slots.Count);
        ship.Expect(Utils.GetTimeHMS(slots[0].downTime));
        foreach (var slot in slots) slot.makeStatus = TaskStatus.Completed;
        // The wait of 1.1 seconds lets the screen notice the statuses set from outside before it
        // is expected to offer the harvest.
        ship.Wait(1.1f).Expect("全收下").Tap(harvest).Until(harvested).Until("收进船舱").Wait(SlideIn).Tap("收进船舱").UntilGone("收进船舱");
        Assert.All(slots, slot => Assert.Equal(TaskStatus.None, slot.makeStatus));
        Assert.Equal("Sound/Harbour.mp3", Sounds.Music);
        ship.Tap("CabinButtons/Back").UntilGone("CabinBuildOneDialog");
        // The cabin screen brings its own music, which must not go on after it is left.
        Assert.NotEqual("Sound/Harbour.mp3", Sounds.Music);
    }

    /// <summary>
    /// A begun minute costs a whole hourglass: 61 seconds cost 2, and 60 cost 1.
    /// </summary>
    [Theory]
    [InlineData(61, 2)]
    [InlineData(60, 1)]
    public void Hourglasses_finish_a_production(int seconds, int price)
    {
        using var ship = Open(4, () =>
        {
            OpenScreen.BuildAll();
            Player.AddCollections("animal_fox", 1);
        });
        ship.Tap("Line0/Rooms/Room0").Wait(SlideIn).Tap("开工");
        // Set after the start, so that the price is worked out from this remaining time and not
        // from the full duration.
        OpenScreen.Facility(Animals).collectiblesSlotInfos[1].downTime = seconds;
        ship.Tap("加速").Expect("收下");
        Assert.Equal(100_000 - price, Player.mProps[Constant.MinTimeProp_ID]);
    }

    [Fact]
    public void A_film_brings_hourglasses_but_the_hurry_waits_for_the_next_tap()
    {
        using var ship = Open(4, () =>
        {
            OpenScreen.BuildAll();
            Player.AddCollections("animal_turtle", 1);
            // With no hourglass left, the tap to hurry opens the offer of a film instead of
            // finishing the production.
            Player.mProps[Constant.MinTimeProp_ID] = 0;
            Outside.ShowRewardAd = (_, answer) => answer(AdCloseType.FINISHED);
        });
        ship.Tap("Line0/Rooms/Room0").Wait(SlideIn).Tap("开工").Tap("加速").Until("CommonAdGetRewardDialog").Wait(SlideIn).Tap("Film").UntilGone("CommonAdGetRewardDialog");
        // The full amount from the film is still there and the slot still Pending, so the tap that
        // led to the film spent nothing.
        Assert.Equal(StaticDataInterface.Configs.GetIntDataById("AdCabinBuildMultSpeedCount"), Player.mProps[Constant.MinTimeProp_ID]);
        Assert.Equal(TaskStatus.Pending, OpenScreen.Facility(Animals).collectiblesSlotInfos[1].makeStatus);
    }

    [Theory]
    [InlineData(4, 16)]
    [InlineData(8, 0)]
    public void The_plainer_cut_shows_the_rooms_without_crew_and_harvests_them(int stage, int rooms)
    {
        // A cook is placed and a harvest made ready, so the absence of figures comes from this
        // dialog and not from empty cabins. The turtle must be in the slot before the slot is
        // marked as completed.
        using var ship = Open(stage, () =>
        {
            OpenScreen.BuildAll();
            ApiHelper.ShipBuildOnWearCollectibles(Animals, 1, Player.AddCollections("animal_turtle", 1), null);
            OpenScreen.Facility(Animals).heroUIDs.Add(Player.AddMyHero("cook_1"));
            OpenScreen.Facility(Animals).collectiblesSlotInfos[1].makeStatus = TaskStatus.Completed;
        }, "Dialog/CabinBuildDialog/CabinBuildDialog.prefab");
        Assert.Equal((rooms, 0), (Shown<CabinBuildItem>().Count(room => room.mSlotIndex > 0), Shown<CabinHeroItem>().Count()));
        ship.Tap("全收下").Until("收取并继续生产完成").Until("收进船舱").Wait(SlideIn).Tap("收进船舱").UntilGone("收进船舱");
        Assert.Equal(TaskStatus.None, OpenScreen.Facility(Animals).collectiblesSlotInfos[1].makeStatus);
        Assert.DoesNotContain(Shown<CabinProductionItem>(), room => room.mCabinBuildState == CabinProductionItem.CabinBuildState.FinishState);

        var dialog = Scenes.Find("CabinBuildDialog")!.GetComponent<CabinBuildDialog>()!;
        var figure = dialog.GetHeroOBj();
        // An inactive figure is handed out again, so two calls in a row return the same object;
        // once it is active it counts as taken, and the next call returns another.
        Assert.Same(figure, dialog.GetHeroOBj());
        figure.SetActive(true);
        Assert.NotSame(figure, dialog.GetHeroOBj());
        ship.Tap("Back").UntilGone("CabinBuildDialog");
    }

    [Fact]
    public void A_room_that_is_built_from_the_plainer_cut_opens_there()
    {
        using var ship = Open(dialog: "Dialog/CabinBuildDialog/CabinBuildDialog.prefab");
        // Searches anew at each call, so the checks read the room that stands there now, even if
        // building has replaced the object.
        CabinProductionItem Room() => Shown<CabinProductionItem>().First();
        ship.Tap("Line0/Rooms/Room0").Wait(SlideIn).Tap("UpLv").UntilGone("QuickBuildDialog").Wait(3);
        // A built room without a collectible is Empty; with one in its slot but no production
        // begun it becomes NoStartState.
        Assert.Equal(CabinProductionItem.CabinBuildState.Empty, Room().mCabinBuildState);
        ApiHelper.ShipBuildOnWearCollectibles(Animals, 1, Player.AddCollections("animal_turtle", 1), null);
        ship.Wait(0.1f);
        Assert.Equal(CabinProductionItem.CabinBuildState.NoStartState, Room().mCabinBuildState);
    }

    [Theory]
    [InlineData("Line0/Rooms/Room0", Animals, true)]
    [InlineData("Line3/Rooms/Room0", ShipBuildType.MaintenanceRoom, false)]
    [InlineData("LevelUpSign/Sign/Ground", ShipBuildType.MaintenanceRoom, false)]
    public void Every_cabin_can_be_raised_where_it_stands(string room, ShipBuildType cabin, bool hasScreenOfItsOwn)
    {
        using var ship = Open(4, () =>
        {
            OpenScreen.BuildAll();
            // BuildAll may leave the cabin at another level, so it is set to 1 here, and one raise
            // must end at exactly 2.
            OpenScreen.Facility(cabin).buildLevel = 1;
        });
        ship.Tap(room).Wait(SlideIn);
        // The animal cabin opens a screen of its own with a further button to the level card; the
        // maintenance room shows that card at once.
        if (hasScreenOfItsOwn) ship.Tap("Production/Level").Wait(SlideIn).Expect("CabinLevel/Card/Producing/CabinGains").ExpectNot("+0%(船员增益)");
        ship.Tap("UpLv").Until("Lv.3");
        Assert.Equal(2, OpenScreen.Facility(cabin).buildLevel);
    }

    /// <summary>
    /// An empty button means that the tap on the room already brings the answer. The cases wait for
    /// a better ship, a higher cabin level, a collectible to look for, and the ship's promotion.
    /// </summary>
    [Theory]
    [InlineData("Line3/Rooms/Room3", "", "船只类型达到")]
    [InlineData("Line0/Rooms/Room0", "Places/Place2", "萌兽舱达到")]
    [InlineData("Line0/Rooms/Room0", "去找一找", "GetFunctionDialog")]
    [InlineData("Line0/Rooms/Room3", "", "船只晋升可升级")]
    public void What_is_closed_or_empty_tells_what_it_waits_for(string room, string button, string answer)
    {
        using var ship = Open(3, OpenScreen.BuildAll);
        ship.Tap(room).Wait(SlideIn);
        if (button != "") ship.Tap(button);
        ship.Until(answer);
    }
}
