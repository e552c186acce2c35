/*
 * Tests the red dots, which tell the player that something waits behind a button. Dot builds a
 * small widget for one kind of dot and returns the object that the widget switches on and off.
 * Each test arranges the player's data so that a single reason can light the dot, then removes or
 * adds that reason. A dot made after the change shows the answer at once, while one that is kept
 * needs time to run, and for some kinds a message too, before it asks again.
 */
using Dragonship.UI.Main;

namespace Dragonship.Tests;

public sealed class RedTipTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("dots").FullName;
    readonly TestPlayer player = new(prepare: () => TestPlayer.Unlock());

    /// <summary>
    /// The folder joins the places where assets are looked for, so Templates.Create finds the
    /// prefabs that Dot writes into it.
    /// </summary>
    public RedTipTests() => Assets.Folders = [.. Assets.Folders, folder];

    public void Dispose()
    {
        player.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    static UserModel Data => TestPlayer.Data;

    /// <summary>
    /// The file holds a widget of the wanted type that points to its child by "#Dot". The child is
    /// returned because it is what gets hidden, while the widget above it stays active and goes on
    /// asking. A second call for a type overwrites the file and gives a new widget.
    /// </summary>
    SceneObject Dot(RedType type)
    {
        var file = $"{type}.prefab";
        File.WriteAllText(Path.Combine(folder, file), $"""<object><RedTipWidget mRedType="{type}" mRedTip="#Dot"/><object name="Dot"/></object>""");
        return Templates.Create(file)!.Find("Dot")!;
    }

    /// <summary>
    /// A smaller number is a better quality: 103 and 105 are on board, so 105 is the worst. 104
    /// beats it and lights the dot, 106 does not.
    /// </summary>
    [Theory]
    [InlineData("104", true)]
    [InlineData("106", false)]
    public void A_new_gun_better_than_the_worst_on_board_is_worth_a_look(string quality, bool isRed)
    {
        // Takes the first gun of the table with this quality and throws if there is none.
        string Gun(string q) => StaticDataInterface.GunType.Rows.First(row => row.Quality == int.Parse(q)).ID;
        Data.mGunSlotInfos.Clear();
        Data.mGunSlotInfos[1] = new() { gunSlot = 1, gunID = Gun("103") };
        Data.mGunSlotInfos[2] = new() { gunSlot = 2, gunID = Gun("105") };
        Data.mNewGunRedIds[Gun(quality)] = true;
        Assert.Equal(isRed, Dot(RedType.ChangeGun).ActiveSelf);
    }

    [Fact]
    public void Costly_questions_wait_for_a_message_and_cheap_ones_do_not()
    {
        // Both dots exist before the data changes. Without a message the compass has noticed its
        // lost uses, but the treasure still ignores the thousand maps. The message then lights the
        // treasure too.
        var (treasure, compass) = (Dot(RedType.Treasure), Dot(RedType.Compass));
        Data.mShipCompassTimes = 0;
        Data.mProps[Constant.SeaMap_ID] = 1000;
        World.Run(1.1);
        Assert.Equal((false, false), (treasure.ActiveSelf, compass.ActiveSelf));

        Data.mShipCompassTimes = 1000;
        MessageManager.Instance.EmitMessage(Constant.MSG_UPDATE_PROPS);
        World.Run(1.1);
        Assert.Equal((true, true), (treasure.ActiveSelf, compass.ActiveSelf));
    }

    [Fact]
    public void The_gun_of_the_first_day_is_no_news()
    {
        var gun = StaticDataInterface.GunType.GetStartGunTypeData()!.ID;
        Assert.False(Dot(RedType.GunIsNew).ActiveSelf);
        Data.AddMyGunInfo("gun_ice", 1);
        Assert.True(Dot(RedType.GunIsNew).ActiveSelf);

        // The mark is set by hand, and the restart must clear it for the starting gun alone. The
        // ice gun, which was really won, stays new.
        Data.mNewGunRedIds[gun] = true; // as older saves have it
        player.Restart();
        Assert.Equal((false, true), (Data.mNewGunRedIds[gun], Data.mNewGunRedIds["gun_ice"]));
    }

    [Fact]
    public void Sweeps_call_where_a_screen_hands_them_out()
    {
        Data.mUnlcokLevelID = 100401;
        foreach (var dungeon in Data.mDungeonInfos.Values) dungeon.unlockDiff = 2;
        Data.InitDungeonRewardInfo();
        for (var i = 0; i < 2; i++) Data.StartDungeon((int)DungeonsType.DemageType); // no giant is left for today
        var dot = Dot(RedType.Dungeons);
        Assert.True(dot.ActiveSelf);
        // Just the reward of the waves is taken. Others are still marked true in the data, as the
        // next check shows, and yet the dot must go out.
        ApiHelper.ReceiveDungeonReward(StaticDataInterface.Dungeon.GetAllDungeonDataByType((int)DungeonsType.WavesType)[0].ID, 1, null);
        World.Run(1.1);
        Assert.True(Data.mDungeonRewardInfos.ContainsValue(true));
        Assert.False(dot.ActiveSelf);
    }

    [Fact]
    public void Presents_of_other_fishing_days_do_not_call()
    {
        player.Play(2);
        // Finished tasks would light the dot as well, so they are marked as received. What remains
        // are the presents that the points can pay for.
        foreach (var task in Data.mGoFishingTaskInfos.Values) task.taskStatus = TaskStatus.Received;
        Data.mProps[Constant.GoFishingTaskPoint] = 1000;
        Assert.True(Dot(RedType.Fish).ActiveSelf);
        // Only the presents of the current round are taken. Those of other rounds are within reach
        // of the 1000 points too, but must not keep the dot lit.
        foreach (var present in StaticDataInterface.FishTaskPointReward.GetAllDataByRound((int)Data.mActiveGoFishingRound)) Data.ReceiveActiveGoFishPointReward(present.Id);
        Assert.False(Dot(RedType.Fish).ActiveSelf);
    }

    [Fact]
    public void Treasures_and_guns_that_cannot_get_better_call_nobody()
    {
        // Maps and points are plentiful, so the price cannot be what keeps the dots dark. With the
        // qualities unlocked and each treasure and gun at its top, there is nothing left to buy.
        foreach (var prop in (string[])[Constant.SeaMap_ID, Constant.TechnologyPoint]) Data.mProps[prop] = 1000;
        Data.mGunTechnologyUnlockQualitys = [.. StaticDataInterface.GunCardPool.Rows.Select(room => room.ID)];
        foreach (var row in StaticDataInterface.Treasure.Rows) Data.mTreasureInfos[row.ID] = new() { ID = row.ID, level = StaticDataInterface.TreasureUpLevel.Rows[^1].LevelID };
        foreach (var row in StaticDataInterface.GunType.Rows) Data.mMyGunInfos[row.ID] = new() { gunId = row.ID, gunAptitude = row.MaxAptitude };
        Assert.Equal((false, false), (Dot(RedType.Treasure).ActiveSelf, Dot(RedType.GunTechnology).ActiveSelf));

        // A single treasure one level lower and a single gun one point lower must be enough to
        // light both.
        Data.mTreasureInfos.Values.Last().level--;
        Data.mMyGunInfos["gun_iron"].gunAptitude--;
        Assert.Equal((true, true), (Dot(RedType.Treasure).ActiveSelf, Dot(RedType.GunTechnology).ActiveSelf));
    }

    [Fact]
    public void A_new_friend_and_a_new_day_call_until_the_player_has_been_there()
    {
        // The crew is made old news and the props are set to zero, so that neither a new face nor
        // something affordable lights the dot before the friend comes.
        foreach (var hero in Data.mMyHeroInfos.Values) hero.isNew = false;
        foreach (var prop in Data.mProps.Keys.ToArray()) Data.mProps[prop] = 0;
        Assert.False(Dot(RedType.Hero).ActiveSelf);
        var friend = Data.AddMyHero("gunner_1");
        var (crew, today) = (Dot(RedType.Hero), Dot(RedType.SignIn));
        Assert.Equal((true, true), (crew.ActiveSelf, today.ActiveSelf));

        ApiHelper.ChangeHeroIsNotNew(friend);
        Data.SignIn();
        // These two dots were made before the change, so they get time to ask again.
        World.Run(1.1);
        Assert.Equal((false, false), (crew.ActiveSelf, today.ActiveSelf));
    }

    [Fact]
    public void The_first_task_of_a_new_day_calls_at_midnight()
    {
        player.Play(2);
        foreach (var task in Data.mGoFishingTaskInfos.Values) task.taskStatus = TaskStatus.Received;
        Data.mProps[Constant.FishingRod] = 0;
        var fishing = Dot(RedType.Fish);
        Assert.False(fishing.ActiveSelf);
        // The dot from before the absence is kept, with no rods and the old tasks received. If it
        // lights after the night, the new day's task has done it.
        player.Away(15 * 3600);
        player.Play(3);
        Assert.True(fishing.ActiveSelf);
    }

    [Fact]
    public void Only_the_next_milestone_of_the_seven_days_counts()
    {
        Data.mAllChallengeTaskInfos.Clear();
        // The first milestone is set to 100 points and the second to 50, with 60 in hand. The
        // second could be paid but is not next, so the dot stays dark until the first is marked as
        // taken.
        var milestones = StaticDataInterface.SevenDayTaskReward.GetTaskRewardByRound(Data.mChallengeTaskRoundIndex);
        (milestones[0].RequirePoint, milestones[1].RequirePoint) = (100, 50);
        Data.mProps[Constant.ChallengeTaskRewardPoint] = 60;
        Assert.False(Dot(RedType.SevenTask).ActiveSelf);
        Data.mChallengeTaskRoundRewards[milestones[0].Id] = true;
        Assert.True(Dot(RedType.SevenTask).ActiveSelf);
    }

    [Fact]
    public void The_gift_of_a_sea_calls_until_it_is_taken()
    {
        var gift = StaticDataInterface.ChapterProgressReward.Rows[0];
        // Reaching the chapter of the gift is enough to light the dot, and taking the gift must
        // put it out.
        Data.mUnlockChapterID = gift.ChapterID;
        var dot = Dot(RedType.ChapterReward);
        Assert.True(dot.ActiveSelf);
        ApiHelper.ReceiveChapterReward(gift.Id, null);
        World.Run(1.1);
        Assert.False(dot.ActiveSelf);
    }

    [Fact]
    public void A_ship_that_can_grow_speaks_before_its_facilities()
    {
        // With props in plenty the facilities can be improved, but the ship's own tasks are still
        // open. So the dot for building is lit and the one for the next stage is not.
        foreach (var prop in StaticDataInterface.Props.Rows) Data.mProps[prop.Id] = 1_000_000_000;
        Assert.Equal((true, false), (Dot(RedType.Build).ActiveSelf, Dot(RedType.BuildUpStage).ActiveSelf));
        foreach (var task in Data.mShipUpStageTaskInfo.Values) task.taskStatus = TaskStatus.Completed;
        Data.mUnlockChapterID = 100;
        Assert.Equal(GameFunction.ShipCanUpStage(), Dot(RedType.BuildUpStage).ActiveSelf);
        // Just one of the two dots may be lit. When the ship can take its next stage, that dot
        // comes on and the one for the facilities gives way.
        Assert.NotEqual(Dot(RedType.BuildUpStage).ActiveSelf, Dot(RedType.Build).ActiveSelf);
    }
}
