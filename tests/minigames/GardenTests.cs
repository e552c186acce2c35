/*
 * Plays the mowing garden: walking with the joystick, cutting plants and helps, and winning a
 * chest when the time is up. The fixture shortens the round and fills the garden densely, and
 * Begin steps the world until the manager reports that play has started. Walk steers by real
 * drags, while Cut triggers items directly where the way to them does not matter. The object pool
 * is tested on its own, without the garden's items.
 */
using System.Numerics;
using Dragonship.MiniGames;

namespace Dragonship.Tests;

public sealed class GardenTests : IDisposable
{
    const int GrassIsland = 21;

    readonly SceneStop game = new(Constant.SpiritPlantScene, GrassIsland, () =>
    {
        // With 70 plants and 70 props there are enough of the wanted kinds to cut, and the round
        // lasts only 20 seconds.
        foreach (var garden in StaticDataInterface.MiniGameSpiritPlant.Rows) (garden.Time, garden.SpiritPlantCount, garden.PropCount) = (20, 70, 70);
        foreach (var prop in StaticDataInterface.MiniGameSpiritPlantProp.Rows) prop.LimitCount = 3;
    });

    public void Dispose() => game.Dispose();

    static SpiritGameManager Manager => Scenes.Find("SpiritPlantScene")!.GetComponent<SpiritGameManager>()!;
    static SpiritPlayer Player => Scenes.Find("Player")!.GetComponent<SpiritPlayer>()!;
    /// <summary>
    /// Cut things may remain in the scene switched off, so only active ones count as still growing.
    /// </summary>
    static List<SpiritPlantItem> Items => [.. Scenes.Find("Garden")!.GetComponentsInChildren<SpiritPlantItem>().Where(item => item.Object.ActiveInHierarchy)];

    void Begin()
    {
        game.Tap("开始割草");
        while (Manager.mGameState != Game.Playing) World.Step();
    }

    /// <summary>Cuts things of one kind, as many as are wanted.</summary>
    static void Cut(SpiritPlantType type, string id, int count)
    {
        // An empty id matches any id of the type. Items is a finished list, so triggering things
        // while going through it is harmless; with fewer matches than count, it cuts what there
        // is.
        foreach (var item in Items.Where(item => item.mGrassData.type == type && (id == "" || item.mGrassData.id == id)).Take(count)) item.Trigger();
    }

    void Walk(Vector2 way)
    {
        // The way is a direction of length one, giving a pull of 90 pixels. Fifteen drags in a row
        // make a long walk, and she stops by herself at a hedge.
        for (var i = 0; i < 15; i++) game.Drag(new Vector2(540, 400), new Vector2(540, 400) + 90 * way);
    }

    [Fact]
    public void Whoever_walks_mows_and_what_is_cut_stays_cut()
    {
        var before = SceneStop.Count(Constant.Wood_ID);
        Begin();
        var start = Player.Place;
        var around = Items.Count;
        Walk(Vector2.UnitX);
        Assert.True(Player.Place.X > start.X + 5);
        Assert.True(SceneStop.Count(Constant.Wood_ID) > before);
        Walk(-Vector2.UnitX);
        Assert.True(Items.Count < around);
        // Her Z is replaced by the item's, so only the distance within the plane counts.
        Assert.DoesNotContain(Items, item => Vector3.Distance(item.Object.Position, Player.Place with { Z = item.Object.Position.Z }) < 1);
    }

    /// <param name="end">The corner that she comes to: sideways first, then along the hedge with the stick leaning a little outward.</param>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(-1, -1)]
    public void She_slides_along_the_hedges_and_reaches_all_that_grows_in_the_corners(int x, int y)
    {
        Begin();
        // The higher speed lets the fixed number of drags in Walk reach the hedge from the middle
        // of the garden.
        Player.mSpeed = 40;
        var end = new Vector2(x, y);
        Walk(end * Vector2.UnitX);
        // The stick leans 0.3 outward while she goes along the hedge. If touching it stopped her
        // altogether, she would never reach the corner.
        Walk(Vector2.Normalize(end * new Vector2(0.3f, 1)));
        Walk(Vector2.Normalize(end * new Vector2(1, 0.3f)));
        game.Wait(0.2f);

        var wall = Scenes.Find("Top")!;
        // This is the inner side of the top hedge: its middle less half its height. The same
        // number serves for all four sides, so the garden is taken as a square around zero.
        var edge = wall.Position.Y - wall.GetComponent<SpriteRenderer>()!.Size.Y / 2;
        // Her middle should come to rest 1.4 units inside both hedges, give or take 1. With an
        // edge at 20, that is near (18.6, 18.6), or the negative of it for the other corner.
        Assert.InRange(Vector2.Distance(end * (edge - 1.4f), new(Player.Place.X, Player.Place.Y)), 0, 1);
        // Multiplying by x and y folds both corners onto the positive one: at x = -1, a position
        // of -19 becomes 19 and is compared with edge - 2 in the same way.
        Assert.DoesNotContain(Items, item => item.Object.Position.X * x > edge - 2 && item.Object.Position.Y * y > edge - 2);
    }

    [Fact]
    public void She_stands_when_the_player_is_called_away_with_the_joystick_held()
    {
        Begin();
        var start = Player.Place;
        Input.Push(new(InputKind.Down, 0, new(540, 400)));
        Input.Push(new(InputKind.Move, 0, new(640, 400)));
        game.Wait(0.5f);
        Assert.NotEqual(start, Player.Place);
        Input.Push(new(InputKind.Cancel));
        // One step lets the cancelled touch be taken in; from here on she must not move, though no
        // Up was ever sent.
        World.Step();
        var end = Player.Place;
        game.Wait(0.5f);
        Assert.Equal(end, Player.Place);
    }

    [Fact]
    public void Helps_make_faster_and_wider_until_their_limit()
    {
        Begin();
        var (speed, reach) = (Player.mSpeed, Player.Reach);
        Cut(SpiritPlantType.Prop, "speed", 2);
        game.Wait(0.5f).Expect("脚下生风").ExpectNot("割得更宽");
        Cut(SpiritPlantType.Prop, "range", 2);
        // The notice of the wider cut has taken the place of the earlier one, so only the latest
        // is expected on the screen.
        game.Wait(0.5f).Expect("割得更宽").ExpectNot("脚下生风");
        var (faster, wider) = (Player.mSpeed, Player.Reach);
        Assert.True(faster > speed && wider > reach);
        Cut(SpiritPlantType.Prop, "speed", 1);
        Cut(SpiritPlantType.Prop, "range", 1);
        // With a limit of 3, the third help of each kind already changes nothing and brings the
        // message; two are what takes effect.
        Assert.Equal((faster, wider), (Player.mSpeed, Player.Reach));
        Assert.True(game.WasTold("速度道具数量超过限制") && game.WasTold("范围道具数量超过限制"));
    }

    [Fact]
    public void A_pool_hands_out_what_is_switched_off_and_leaves_strangers_alone()
    {
        var pool = new SpiritObjectPool(new("Grass"));
        var (first, second, stranger) = (pool.GetPooledObject(), pool.GetPooledObject(), new SceneObject("Weed"));
        pool.RecycleObject(second);
        pool.ChangeState(first);
        // Both objects are free again, and they come back in the order in which they were made,
        // although the second was returned first.
        Assert.Equal((first, second, true), (pool.GetPooledObject(), pool.GetPooledObject(), second.ActiveSelf));
        pool.RecycleObject(stranger);
        pool.DestroyObject(stranger);
        pool.DestroyObject(first);
        // The pool must leave alone an object it did not make, both when recycling and when
        // destroying, while its own first object is really gone.
        Assert.Equal((true, true, false, true), (stranger.ActiveSelf, stranger.IsAlive(), first.IsAlive(), second.IsAlive()));
        pool.DestroyPool();
        // DestroyPool takes the remaining object with it, yet the pool can still be asked and then
        // makes a new one.
        Assert.Equal((false, true), (second.IsAlive(), pool.GetPooledObject().IsAlive()));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 1)]
    [InlineData(4, 2)]
    public void Spirit_plants_win_a_chest_and_the_ship_sails_on(int plants, int chest)
    {
        Begin();
        Cut(SpiritPlantType.Spirit, "", plants);
        game.Wait(3).Expect(Utils.GetTimeMS(Manager.TimeLeft));
        // The question about leaving stays open while the time runs out. The end of the round must
        // then remove it, so that only the closing dialog remains.
        game.Tap("Close").Until("是否确定退出？");
        while (Manager.TimeLeft > 0) World.Step();
        game.Until("收工啦！").Wait(0.5f).ExpectNot("是否确定退出？");
        // The level is read from the parameters handed to the closing dialog: no spirit plants
        // give 0, two give 1 and four give 2.
        Assert.Equal(chest, Scenes.Find("MiniGameClearDialog")!.GetComponent<MiniGameClearDialog>()!.GetParameter<int>("rewardLever"));
        game.ReturnToSea();
    }

    [Fact]
    public void Whoever_reads_the_help_and_leaves_before_the_start_sails_on_with_nothing()
    {
        var before = SceneStop.Count(Constant.Wood_ID);
        game.Tap("Help").Until("拖动摇杆进行移动").Wait(0.5f).Tap("明白了").UntilGone("MiniGameExplainDialog");
        game.Tap("Close").Until("是否确定退出？").Tap("确定").Until("收工啦！").Wait(0.5f);
        Assert.Equal(before, SceneStop.Count(Constant.Wood_ID));
        game.ReturnToSea();
        Assert.Empty(TestPlayer.Data.mCollectInfos);
    }
}
