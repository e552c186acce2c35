/*
 * Plays the net-throwing scene through taps, drags and direct calls on its objects, then checks
 * food, chest level, clock and nets. The fixture enters the scene at a stop after shortening the
 * round and setting the row's three buff fields, and Dispose ends the scene. Several tests go
 * through StandingAnimal, which starts the round and so must be called once and before anything is
 * aimed at. Manager, Field and Boss are looked up afresh on access, because the scene can be left
 * and entered again within one test.
 */
using System.Numerics;
using Dragonship.MiniGames;

namespace Dragonship.Tests;

public sealed class CatchTests : IDisposable
{
    const int HoofIsland = 20;

    /// <summary>
    /// Row 1 of the static table is changed in place, so code that reads the row later sees a 12
    /// second round. The banner test overwrites two of these fields and then has to call ReGame.
    /// </summary>
    readonly SceneStop game = new(Constant.CatchMiniGameScene, HoofIsland, () =>
    {
        var rules = StaticDataInterface.StaticMiniGameAnimalCatch_t.GetCatchAnimalData(1)!;
        (rules.Time, rules.Buf0, rules.Buf1, rules.Buf2) = (12, "100", "0", "0");
    });

    public void Dispose() => game.Dispose();

    static LSBZ_GameManager Manager => LSBZ_GameManager.Instance!;
    static LSBZ_SpawnPoint Field => Scenes.Find("Field")!.GetComponent<LSBZ_SpawnPoint>()!;
    static Catch_Boss Boss => Scenes.Find("Field")!.GetComponentInChildren<Catch_Boss>()!;

    /// <summary>Pulls back so far that the net falls on a place of the field.</summary>
    void ShootAt(Vector3 place)
    {
        // The shot flies opposite to the pull and 1.3 times as far, so the finger must end at
        // Origin minus place / 1.3. With Origin at zero, a place 13 units up needs a pull ending
        // 10 units down. The drag starts 60 pixels away only to have a movement; its end sets the
        // aim.
        const float Gain = 1.3f;
        var finger = Camera.Main!.WorldToScreen(Scenes.Find("Origin")!.Position - place / Gain);
        game.Drag(finger + new Vector2(0, 60), finger);
    }

    /// <summary>
    /// Starts the round, waits until animals have come, and leaves the first one paused with a
    /// single point of blood. It then stays where a test aims, and the next hit of one point is
    /// enough to catch it. First throws if the field is still empty.
    /// </summary>
    LSBZ_Animals StandingAnimal()
    {
        game.Tap("开始撒网").Wait(2);
        var animal = Field.Animals.First();
        animal.is_pause = true;
        animal.AnimalHurt(false, animal.m_Blood - 1, 0);
        return animal;
    }

    [Fact]
    public void A_net_over_an_animal_brings_food_once()
    {
        var before = SceneStop.Count(Constant.Food_ID);
        var animal = StandingAnimal();
        ShootAt(animal.Object.Position + new Vector3(0, 1, 0));
        game.Wait(2);
        Assert.False(animal.IsAlive());
        Assert.True(Field.m_GoodsCount > 0);
        // The field's own count must equal the growth of the hold, so food credited twice, or
        // counted but not credited, fails here.
        Assert.Equal(Field.m_GoodsCount, SceneStop.Count(Constant.Food_ID) - before);
    }

    [Theory]
    [InlineData(InputKind.Up, 1)]
    [InlineData(InputKind.Cancel, 0)]
    public void Only_who_lets_go_himself_throws_a_net(InputKind end, int nets)
    {
        StandingAnimal();
        // Both cases press and end at the same points; only the kind of the last event differs, so
        // the pull itself cannot explain a different number of nets.
        Input.Push(new(InputKind.Down, 0, new(540, 500)));
        game.Wait(0.1f);
        Input.Push(new(end, 0, new(540, 400)));
        game.Wait(0.1f);
        // Balls are searched under all roots, and only those with is_Go set are counted, so a ball
        // that has not been sent off does not count as thrown.
        Assert.Equal(nets, World.Roots.SelectMany(root => root.GetComponentsInChildren<LSBZ_CannonBall>()).Count(ball => ball.is_Go));
    }

    [Fact]
    public void An_animal_caught_in_the_last_moment_counts()
    {
        var before = SceneStop.Count(Constant.Food_ID);
        var animal = StandingAnimal();
        while (Manager.TimeLeft > 1) World.Step();
        // The loop stops with at most 1 second left, so 0.9 seconds later the round is about to
        // end. The catch then happens before the end while its food is still under way; the next
        // 0.3 seconds run past the end, where the food must be credited although the manager is
        // gone.
        game.Wait(0.9f);
        animal.AnimalHurt(false, 1, 0);
        Assert.Equal(before, SceneStop.Count(Constant.Food_ID));
        game.Wait(0.3f);
        Assert.Null(LSBZ_GameManager.Instance);
        Assert.True(SceneStop.Count(Constant.Food_ID) > before);
    }

    [Theory]
    [InlineData(0.4f, 0)]
    [InlineData(0.5f, 1)]
    [InlineData(1, 2)]
    public void The_giants_tiredness_decides_the_chest(float share, int chest)
    {
        game.Tap("开始撒网").Wait(0.2f);
        // The share is taken off the giant's full blood: 0.4 gives no chest, 0.5 gives level 1 and
        // all of it level 2. The first step therefore lies above 0.4 and no higher than 0.5.
        Boss.BossAnimalHurt(true, 0, Boss.m_Blood * share);
        game.Wait(2);
        Assert.Equal(chest, Manager.ChestLevel);
    }

    [Fact]
    public void Everybody_waits_while_the_player_thinks_about_leaving()
    {
        var animal = StandingAnimal();
        game.Tap("Hud/Close").Until("确定要退出游戏？");
        var (time, place) = (Manager.TimeLeft, animal.Object.Position);
        game.Wait(3);
        Assert.Equal((time, place), (Manager.TimeLeft, animal.Object.Position));
        game.Tap("取消").Wait(1.5f);
        Assert.True(Manager.TimeLeft < time);
        // The clock on the screen is expected one second ahead of TimeLeft, so the text is built
        // from TimeLeft + 1.
        game.Expect(Utils.GetTimeMS(Manager.TimeLeft + 1));
        // StandingAnimal had paused this animal itself, yet it must have moved by now: going on
        // after the question sets it walking again too.
        Assert.NotEqual(place, animal.Object.Position);
    }

    [Fact]
    public void A_net_lights_a_bomb_and_the_bomb_takes_animals_but_no_other_bombs()
    {
        var animal = StandingAnimal();
        var place = animal.Object.Position;
        var near = Templates.Create("Scene/CatchMiniGameScene/Bomb.prefab", Scenes.Find("Field"))!;
        var far = Templates.Create("Scene/CatchMiniGameScene/Bomb.prefab", Scenes.Find("Field"))!;
        // The near bomb lies (3, 3) from the animal and also (3, 3) from the far bomb, about 4.2
        // units each way. Being out of reach therefore cannot be why the far bomb survives.
        near.Position = place + new Vector3(0, -3, -3);
        far.Position = place + new Vector3(0, -6, -6);
        game.Wait(1);
        near.GetComponent<LSBZ_Bomm>()!.LightBomm(100);
        game.Wait(3);
        Assert.Equal((false, false, true), (animal.IsAlive(), near.IsAlive(), far.IsAlive()));
    }

    [Fact]
    public void Whoever_leaves_early_keeps_the_food_and_sails_on_and_may_come_again()
    {
        game.Tap("开始撒网").Wait(1).Tap("Hud/Close").Until("确定要退出游戏？").Tap("确定").Until("收工啦！").Wait(0.5f);
        game.ReturnToSea();
        // Entering again checks that a round broken off early leaves nothing behind that stops
        // animals from appearing in the next one.
        game.Enter(Constant.CatchMiniGameScene).Tap("开始撒网").Wait(2);
        Assert.NotEmpty(Field.Animals);
    }

    [Fact]
    public void Nets_tire_the_giant_and_light_bombs_as_long_as_the_energy_lasts()
    {
        game.Tap("开始撒网").Wait(0.2f);
        // The giant has to stand still, since both the bomb and the net are placed by the position
        // he has now.
        Boss.is_pause = true;
        var (blood, cannon) = (Boss.m_Blood, Manager.Object.Parent!.GetComponentInChildren<Catch_Cannon>()!);
        var bomb = Templates.Create("Scene/CatchMiniGameScene/Bomb.prefab", Scenes.Find("Field"))!;
        bomb.Position = Boss.Object.Position;
        ShootAt(Boss.Object.Position);
        game.Wait(4);
        var rules = StaticDataInterface.StaticMiniGameAnimalCatch_t.GetCatchAnimalData(1)!;
        // The expected loss is one BulletHurt for the net plus one BufHurt for the bomb; a second
        // hit by either would show as a different remainder.
        Assert.Equal((false, blood - rules.BulletHurt - rules.BufHurt), (bomb.IsAlive(), Boss.m_Blood));

        while (cannon.m_AttackTnterval > 0) cannon.Fire();
        // The loop above has used up m_AttackTnterval, which Fire lowers, so this full pull must
        // leave no ball on the field.
        ShootAt(Boss.Object.Position);
        Assert.Empty(Scenes.Find("Field")!.GetComponentsInChildren<LSBZ_CannonBall>());
    }

    [Fact]
    public void Whoever_reads_the_help_and_leaves_before_the_start_wins_no_chest()
    {
        game.Tap("Hud/Help").Until("按住拖动调整火炮瞄准方位").Wait(0.5f).Tap("明白了").UntilGone("MiniGameExplainDialog");
        game.Tap("Hud/Close").Until("确定要退出游戏？").Tap("确定").Until("收工啦！").Wait(0.5f);
        game.ReturnToSea();
        Assert.Empty(TestPlayer.Data.mCollectInfos);
    }

    [Fact]
    public void A_banner_that_finds_the_first_place_taken_stands_in_the_second()
    {
        var rules = StaticDataInterface.StaticMiniGameAnimalCatch_t.GetCatchAnimalData(1)!;
        (rules.Buf1, rules.Buf2) = ("11;0", "9;0");
        // The fixture set both fields to "0", so the changed row takes effect only after the game
        // is set up again.
        Manager.ReGame();
        game.Wait(0.5f).Tap("开始撒网").Until("CrazyBanner").Wait(0.5f);
        var first = Place("CrazyBanner");
        game.Until("AnimalBanner").Wait(0.6f);
        // The first banner's place is compared after the second has come, which shows that the
        // newcomer went below it and did not push it away.
        Assert.Equal(first, Place("CrazyBanner"));
        Assert.True(Place("AnimalBanner").Y < first.Y);

        static Vector3 Place(string banner) => Scenes.Find(banner)!.Position;
    }

    [Fact]
    public void The_dots_of_a_flight_grow_smaller()
    {
        var (trajectory, root) = (Manager.Object.Parent!.GetComponentsInChildren<LSBZ_Trajectory>(includeInactive: true).Single(), Manager.Object.Parent!);
        var before = root.GetComponentsInChildren<SpriteRenderer>(includeInactive: true);
        trajectory.PrepareDots();
        // Dots are told from other sprites by what PrepareDots adds, and inactive ones are
        // included because the dots need not be showing yet.
        var sizes = root.GetComponentsInChildren<SpriteRenderer>(includeInactive: true).Except(before).Select(dot => dot.Object.LocalScale.X).ToList();
        Assert.Equal(sizes.OrderDescending(), sizes);
        // The sorted comparison alone would accept equal dots. This also asks that the last is at
        // most half the first but not below 0.1: sizes 1, 0.7, 0.4 pass, while 1, 1, 1 fail.
        Assert.InRange(sizes[^1], 0.1f, sizes[0] / 2);
    }
}
