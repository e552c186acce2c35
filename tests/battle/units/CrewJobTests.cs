/*
 * Follows a single crew member through the work on deck: carrying a catch or a find to the place
 * where it is worked on, feeding guns, using a skill, keeping a post, and strolling. The
 * constructor quiets the ship and takes the rest of the crew out of play, so that what happens can
 * be put down to this one. Tests set up a situation, let the game run with SeaGame.Until until a
 * condition holds or its time limit is reached, and then look at the state of crew and ship. The
 * game is shared through SeaGame, and Dispose closes it after each test.
 */
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

public sealed class CrewJobTests : IDisposable
{
    readonly TestShip game = new(3);
    /// <summary>
    /// The first of the crew, and the one who does the work in these tests.
    /// </summary>
    readonly BattleCrewObjectData crew;

    public CrewJobTests()
    {
        SeaGame.Manager.CleanAllEvent();
        // With 1000 seconds on both timers, neither speeding up nor fishing begins by itself while
        // a test runs.
        Ship.mAccelerateEventTimer = Ship.mFishingEventTimer = 1000;
        SeaGame.Manager.EndAllCrewAct();
        crew = SeaGame.Manager.GetCrewData()[0];
        // Marking the others as guides keeps them from taking the work. A test that needs a second
        // pair of hands clears the mark again.
        foreach (var other in SeaGame.Manager.GetCrewData().Skip(1)) other.IsGuide = true;
    }

    static BattleShipObjectData Ship => SeaGame.Ship;

    public void Dispose() => game.Dispose();

    /// <summary>Lays a catch or a find into its box; answers how the work on it stands.</summary>
    static Func<(bool IsOpen, string Item, BattleCrewObjectData? Crew)> Obtain(string item)
    {
        // The beginning of the name decides the way: a fish goes straight into the fishing box,
        // while anything else is laid out as a unit in the scene and picked up at once.
        var isCatch = item.StartsWith("fish");
        if (isCatch) Ship.ObtainFinishingBoxItem(item);
        else SeaGame.Scene.CreateGoldUnit(new(0, 4, 0), 0, 1, item, false)!.Get();
        // The answer is a function and not a value, because the ship's fields change while the
        // game runs. Each call reads them afresh, which lets a test wait on them.
        return () => isCatch ? (Ship.mIsNeedFoodEvent, Ship.mFoodId, Ship.mCurFoodEventCrewData) : (Ship.mIsNeedDecomposingEvent, Ship.mDecomposingId, Ship.mCurDecomposingEventCrewData);
    }

    /// <summary>
    /// The sum over all goods shows that something was earned without tying the test to what a fish
    /// or a gear yields.
    /// </summary>
    static long Goods() => TestPlayer.Data.mProps.Values.Sum();

    [Theory]
    [InlineData("fish_blue", false)]
    [InlineData("fish_blue", true)]
    [InlineData("gear", false)]
    [InlineData("gear", true)]
    public void What_lies_in_a_box_is_carried_off_and_worked_on_by_whoever_is_there(string item, bool isRelieved)
    {
        var work = Obtain(item);
        // The work opens when the load has been brought to its place. By then the box must be
        // empty, or the same thing could be carried off twice.
        SeaGame.Until(() => work().IsOpen, 30);
        Assert.Equal((item, crew), (work().Item, work().Crew));
        Assert.False(Ship.IsHaveFishingBoxItem() || Ship.IsHaveSalvageBoxItem());
        // Counted before the work is done, so that the yield shows as a difference.
        var goods = Goods();

        if (isRelieved)
        {
            // In this case the worker is taken off his place in the middle of the work, and
            // another crew member is set free to finish it.
            SeaGame.Scene.ChangeCrew(crew.mUid, 0, HeroJobType.None);
            SeaGame.Manager.GetCrewData()[1].IsGuide = false;
        }
        SeaGame.Until(() => !work().IsOpen, 30);
        // The worker may let go a little after the work has closed, hence a wait of its own.
        SeaGame.Until(() => work().Crew == null, 2);
        Assert.True(Goods() > goods);
    }

    [Fact]
    public void Who_is_called_away_puts_the_catch_back()
    {
        Obtain("fish_blue");
        // The box becomes empty when the catch is picked up. The short run after it makes sure
        // that the crew member is called away while he is carrying.
        SeaGame.Until(() => Ship.mFishingBoxId.Length == 0, 30);
        World.Run(0.2);
        SeaGame.Manager.EndAllCrewAct();
        Assert.Equal("fish_blue", Ship.mFishingBoxId);
        Assert.False(Ship.IsHaveFishingBoxEventCrewData());
    }

    [Fact]
    public void Who_finds_the_box_empty_carries_nothing_away()
    {
        Obtain("fish_blue");
        // He is already on his way to the box when it is emptied, so he has to notice on arrival
        // that there is nothing to take.
        SeaGame.Until(Ship.IsHaveFishingBoxEventCrewData, 5);
        Ship.mFishingBoxId = "";
        // Waits for either outcome, carrying or giving up, so that a wrong one shows at once in
        // the checks below and not as a timeout.
        SeaGame.Until(() => crew.isReloadMove || !Ship.IsHaveFishingBoxEventCrewData(), 15);
        Assert.False(crew.isReloadMove);
        Assert.False(Ship.mIsNeedFoodEvent);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_is_asked_for_his_skill_stops_where_he_is(bool isCarrying)
    {
        TestShip.Fight();
        // Guns without rage need feeding, which sets the crew member carrying. Full guns leave him
        // nothing to do, so he strolls.
        foreach (var gun in SeaGame.Manager.GetTurretData()) gun.AttributeComponent.SetAbilityByType(AttributeType.CurRage, isCarrying ? 0 : gun.GetMaxBulletNum());
        SeaGame.Until(() => isCarrying ? crew.isReloadMove : crew.CurCrewActionType == CrewActionType.Saunter, 15);
        // The skill has to be ready, or asking for it would start nothing.
        crew.AceSkill!.mCooldownTime = 0;
        var place = (crew.Pos.X, crew.Pos.Y);

        crew.StartSuperSkill(null);
        // Kept in a variable because the crew member's current action is replaced once he goes on
        // with something else.
        var casting = crew.mCurAction!;
        SeaGame.Until(() => casting.IsFinish, 5);
        // Compared exactly: not even a small step is allowed while the skill runs.
        Assert.Equal(place, (crew.Pos.X, crew.Pos.Y));
        SeaGame.Until(() => (crew.Pos.X, crew.Pos.Y) != place, 10); // and then goes on
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_keeps_to_a_post_goes_there_and_handles_it_for_a_moment(bool isCook)
    {
        // Starts away from the helm and with no waiting time left, so that the first call has to
        // begin a walk.
        crew.SetPosWithOutZ(new(1.4f, 0, 0));
        crew.mWaitTimer = 0;
        Assert.False(crew.IsStandNearHelm());
        if (isCook) crew.UpdateCookAI(0);
        else crew.StartGotoHelm();
        Assert.Equal(CrewActionType.Goto, crew.CurCrewActionType);
        SeaGame.Until(() => crew.CurCrewActionType != CrewActionType.Goto, 10);

        // The same call serves twice: from afar it starts the walk, and at the post it starts the
        // handling. Stopping him and clearing the wait makes the second call act at once.
        crew.Halt();
        crew.mWaitTimer = 0;
        Assert.True(isCook || crew.IsStandNearHelm());
        if (isCook) crew.UpdateCookAI(0);
        else crew.StartControllHelm();
        var job = crew.mCurAction!;
        Assert.IsType(isCook ? typeof(BattleControllCookExecution) : typeof(BattleControllHelmExecution), job);
        // Until answers how long it took, and handling a post takes 1.5 seconds give or take a few
        // frames.
        Assert.InRange(SeaGame.Until(() => job.IsFinish, 2), 1.45f, 1.55f);
    }

    [Fact]
    public void Who_comes_from_beyond_his_work_turns_round_to_it()
    {
        var (stand, helm) = (Ship.GetShipHelmStandPos(), Ship.mBuildingHelmData!.Pos);
        var way = Math.Sign(helm.X - stand.X);
        // Puts him one unit beyond his standing place, on the side of the helm. If the helm is to
        // the right, he walks left to his place and arrives with his back to it, so he must turn
        // to face right.
        crew.SetPosWithOutZ(stand with { X = stand.X + way });
        Ship.StartAccelerateEvent();
        SeaGame.Until(() => Ship.mCurClickNum > 0, 10);
        Assert.Equal(way > 0 ? BattleObjectDirectionType.RIGHT : BattleObjectDirectionType.LEFT, crew.CurDirection);
    }

    [Fact]
    public void A_stroll_goes_where_it_is_sent_and_round_corners_without_losing_a_step()
    {
        crew.SetPosWithOutZ(new(0, 0, 0));
        crew.StartSaunter(0.1f, 0);
        // Adds a second leg, which makes the path go 0.1 to the right and then 1 up.
        crew.mLineMoveMsg.Add(new(0.1f, 1, 0));

        // One single update covers a way of 0.5: 0.1 to the corner and the remaining 0.4 upwards.
        // A walk that stopped at the corner until the next update would end at (0.1, 0).
        crew.UpdateAI(0.5f / crew.GetMoveSpeed());
        Assert.InRange(GameFunction.getDistanceByPoint(crew.Pos, new(0.1f, 0.4f, 0)), 0, 0.001f);
        Assert.Equal(90, crew.CurFaceAngle, 0.1f);
        SeaGame.Until(crew.IsNotHaveAction, 3);
        Assert.Equal((0.1f, 1f), (crew.Pos.X, crew.Pos.Y));
    }

    [Fact]
    public void A_walk_that_begins_on_arrival_has_its_own_end()
    {
        var isThere = false;
        crew.CurCrewActionType = CrewActionType.Goto;
        // The second walk starts inside the end of the first. If the first cleared its callback
        // after calling it, it would wipe out that of the second, and isThere would stay false.
        crew.WalkTo(new(0, 0, 0), false, () => crew.WalkTo(new(1, 0, 0), false, () => isThere = true));
        SeaGame.Until(() => isThere, 10);
        Assert.Equal(1, crew.Pos.X);
    }

    [Fact]
    public void Who_has_no_post_waits_and_then_strolls()
    {
        crew.mWaitTimer = 1;
        // This update uses up the waiting time but starts nothing. The stroll begins with the next
        // one, even though no time passes in it.
        crew.UpdateAccountingAI(1);
        Assert.True(crew.IsNotHaveAction());
        crew.UpdateAccountingAI(0);
        Assert.Equal(CrewActionType.Saunter, crew.CurCrewActionType);
    }
}
