/*
 * Checks what the sea scene itself shows and handles: banners, the camera, scenery, weather, the
 * crew and guns on deck, and units dragged on the grid. Most tests change something through the
 * scene, the manager or a message, let the world run and then look at the objects or the screen.
 * The changes take effect over time, so the run between act and check is part of each test.
 * Voyager is used where the ship has to lie at a stop, TestShip where the stage or the crew
 * matters.
 */
using System.Numerics;
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

public class SeaSceneTests
{
    static BattleManager Manager => SeaGame.Manager;
    static BattleScene Scene => SeaGame.Scene;

    /// <summary>
    /// The seconds are counted from the call until the banner must be gone.
    /// </summary>
    [Theory]
    [InlineData("第3波", 2.6f)]
    [InlineData("全舷开火", 1.9f)]
    [InlineData("顶不住了", 3.1f)]
    public void A_banner_comes_to_the_middle_and_leaves_again(string words, float seconds)
    {
        using var game = new SeaGame();
        // The words also choose how the banner is raised: as a wave, as a captain's skill or as a
        // defeat. A new row needs a branch here, or it would end in the defeat.
        if (words == "第3波") BattleShowInfoManager.Instance!.ShowWaveMsg(words);
        else if (words == "全舷开火") BattleShowInfoManager.Instance!.AppearSkillPaintName("act_captain", 1);
        else Scene.GameLose();

        World.Run(1);
        var shown = Assert.Single(ScreenReader.Find(words));
        // The middle is taken generously, as 30 to 70 percent of the width of the screen.
        Assert.InRange(Canvas.Of(shown)!.ToScreen(shown.Rect!.WorldCenter).X / Screen.Size.X, 0.3f, 0.7f);
        // One second has already passed, so a banner of 2.6 seconds gets 1.6 more.
        World.Run(seconds - 1);
        Assert.Empty(ScreenReader.Find(words));
    }

    [Fact]
    public void A_kill_is_hailed_and_a_row_of_hits_fades_when_it_breaks()
    {
        using var game = new SeaGame();
        var banners = BattleShowInfoManager.Instance!;
        banners.AppearKillPaintName(1);
        banners.ChangeHitPaintNum(12);
        new Driver().Wait(0.6f).Expect("击沉").Expect("12 HIT");
        banners.DisappearHitPaintNum();
        // The counter fades instead of vanishing at once, so it is given 0.8 seconds before it
        // must be gone.
        new Driver().Wait(0.8f).ExpectNot("12 HIT");
    }

    [Fact]
    public void The_eye_goes_where_it_is_sent_and_back()
    {
        using var game = new SeaGame();
        var eye = Camera.Main!;
        Scene.SetIslandCameraMsg();
        World.Run(1);
        // At an island the eye stands at height 3 with size 6; the default is height 0 with size
        // 12. The size alone decides whether the scene calls it the default.
        Assert.Equal((3, 6, false), (eye.Object.Position.Y, eye.Size, Scene.IsDefaultCameraOrthographicSize()));

        Scene.ChangeCameraToFormationPos();
        Scene.ResumeCameraScaleSize();
        World.Run(1);
        Assert.Equal((0, 12, true), (eye.Object.Position.Y, eye.Size, Scene.IsDefaultCameraOrthographicSize()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_eye_returns_to_the_island_at_which_the_ship_lies(bool isPromoted)
    {
        using var game = new Voyager();
        // The pub is closed again, but the ship still lies there, so the view measured next is
        // that of the island and not the default one.
        game.Reach(Voyager.Pub).Until("PubDialog").Wait(0.5f).Tap("PubDialog/Panel/Footer/Back").UntilGone("PubDialog");
        var view = (Camera.Main!.Object.LocalPosition.Y, Camera.Main.Size);

        DialogManager.Instance.CreateDialog(Constant.BuildShipDialog);
        game.Wait(1).Tap("BuildShipDialog/Panel/Footer/Back").UntilGone("BuildShipDialog");
        if (isPromoted)
        {
            // The new stage is only data until the message sets off the change of ships. The view
            // may be compared only when that is over, because the change moves the eye as well.
            TestPlayer.Data.ShipUpStage();
            MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_EVOLUTION_SHIP);
            SeaGame.Until(() => !Scene.IsEvolving, 10);
        }
        game.Wait(1);
        Assert.Equal(view, (Camera.Main.Object.LocalPosition.Y, Camera.Main.Size));
    }

    [Fact]
    public void Scenery_that_is_thrown_away_is_made_anew_once()
    {
        using var game = new SeaGame();
        Voyager.Approach(Voyager.Pub);
        World.Run(0.1);
        // Copied into a list of its own, since the reset replaces the children that are looked at
        // here.
        var before = Scene.mSeaSceneObject.Children.ToList();

        Scene.ResetSeaSceneObject();
        World.Run(0.1);
        Assert.DoesNotContain(before, piece => piece.IsAlive());
        // Exactly one background: none would mean that nothing was rebuilt, two that it was done
        // twice.
        Assert.Single(Scene.mSeaSceneObject.Children, piece => piece.Name == "BackgroundNode2");
    }

    [Fact]
    public void The_hero_of_a_slot_leaves_the_deck_and_the_gun_of_that_number_stays()
    {
        using var game = new TestShip(3);
        // The 2 is the number of a slot, and a gun has the same number. Only hero 9002 may go; the
        // gun must stay.
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_HERO, 2);
        World.Run(0.1);
        Assert.Equal([9001, 9003], Manager.GetCrewData().Select(crew => crew.mUid));
        Assert.NotNull(Manager.GetTurretDataBySlot(2));
    }

    [Fact]
    public void Stand_ins_for_both_sides_can_be_put_to_sea()
    {
        using var game = new SeaGame();
        // New units are added at the end of the list, so each one has to be fetched before the
        // next is created.
        Scene.InitEnemy();
        var friend = (BattleUnitObjectData)Manager.mBattleObjectList[^1];
        Manager.CreateEnemyUnit();
        var foe = (BattleUnitObjectData)Manager.mBattleObjectList[^1];
        World.Run(1);

        Assert.True(friend.IsEnableAttacked() && foe.IsEnableAttacked());
        Assert.Same(foe, Manager.GetOneNearestEnemyByPos(friend.Pos, BattleObjectCampType.ENEMY));
    }

    [Fact]
    public void A_ship_knows_its_gun_places_by_name_and_its_button_can_follow_one()
    {
        using var game = new TestShip(2);
        var ship = SeaGame.Ship.mShipComponent;
        var place = ship.GetShipPosComponentByKey("gun3")!;
        Assert.Same(ship.GetShipPosComponentById(3), place);
        Assert.Null(ship.GetShipPosComponentByKey("gun9"));
        Assert.Null(ship.GetShipBuildComponentById(7));

        TestPlayer.Data.mShipBuildInfos[ShipBuildType.Deck].buildLevel = 1;
        foreach (var price in StaticDataInterface.Props.Rows) TestPlayer.Data.mProps[price.Id] = 1_000_000;
        // Once bound, the button takes over the place of the object while the world runs, so its
        // position is right only after some steps.
        var button = ship.GetShipBuildComponentById(0)!;
        (button.mIsBindingObject, button.mBindingObject) = (true, place.mPosObject);
        World.Run(1);
        Assert.InRange(GameFunction.getDistanceByPoint(button.Object.Position, place.mPosObject.Position), 0, 0.05f);
    }

    [Fact]
    public void A_unit_that_is_dragged_snaps_onto_the_cell_under_it()
    {
        using var game = new SeaGame();
        var formations = Scene.Object.Find("Formations")!;
        formations.SetActive(true);
        var grid = formations.Find("TheirGrid")!.GetComponent<BattlePositionGroupComponent>()!;
        grid.InitByBattleGrids("2;2");
        Manager.CreateEnemyUnit();
        var unit = (BattleUnitObjectData)Manager.mBattleObjectList[^1];
        // The handle is added by hand and acts on whichever unit it is given, so the unit must be
        // set before any pointer event is sent.
        var handle = unit.BattleBaseObjectUnit!.mObj.AddComponent<BattlePositionControllComponent>();
        handle.mBattleUnitObjectData = unit;
        var cell = grid.GetComByBasePos(new(3, 1, 0))!.GetWorldPos();

        // The refused drag comes first. After the allowed one the unit would already stand on the
        // cell, and a refusal could no longer be told from a success.
        foreach (var isAllowed in new[] { false, true })
        {
            handle.mCanControll = isAllowed;
            // The finger is a little off the centre of the cell, so a unit that merely follows it
            // would not be equal to the cell.
            var finger = new PointerEvent { Place = Camera.Main!.WorldToScreen(cell + new Vector3(0.2f, 0.1f, 0)) };
            Pointers.Send(handle.Object, PointerEventKind.Drag, finger);
            Pointers.Send(handle.Object, PointerEventKind.Up, finger);
            // The depth is set to 0 because a unit may stand at another depth than its cell.
            Assert.Equal(isAllowed, unit.Pos with { Z = 0 } == cell);
        }
        Assert.Equal(new(3, 1, 0), Manager.GetFormationBasePos(unit));
    }

    /// <summary>
    /// The second kind is made of two pictures at once, 1 and 2; the others have one each.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 1 })]
    [InlineData(2, new[] { 1, 2 })]
    [InlineData(3, new[] { 3 })]
    public void Weather_passes_after_its_time_or_when_a_fight_begins(int kind, int[] pictures)
    {
        using var game = new SeaGame();
        static int[] Shown() => [.. Manager.mBattleObjectList.OfType<BattleEffectWeatherData>().Select(one => one.mWeatherType)];
        Scene.StartWeather(kind);
        World.Run(17);
        Assert.Equal(pictures, Shown());
        // The weather still stands after 17 seconds and must be gone after 22.2.
        World.Run(5.2);
        Assert.Empty(Shown());

        Scene.StartWeather(kind);
        SeaGame.Fight(100101);
        // Left alone, this weather would last at least 17 seconds, so its end after 2.2 is the
        // work of the fight.
        World.Run(2.2);
        Assert.Empty(Shown());
    }

    [Fact]
    public void The_ship_for_films_keeps_its_guns_and_hides_its_kitchen()
    {
        using var game = new TestShip(8);
        Scene.ChangeSpecialShip(0);
        World.Run(1);
        Assert.Equal("Ship9", SeaGame.Ship.BattleBaseObjectUnit!.mObj.Name);
        // The kitchen is still there as an object and is hidden by being shrunk to nothing.
        Assert.Equal(Vector2.Zero, Vector2.Abs(SeaGame.Ship.mBuildingCookData!.BattleBaseObjectUnit!.mObj.LocalScale));
        // The guns must have moved along: each one stands at the place on the new ship that has
        // the number of its slot.
        Assert.All(Manager.GetTurretData(), gun =>
            Assert.InRange(GameFunction.getDistanceByPoint(gun.Pos, SeaGame.Ship.mShipComponent.GetShipPosComponentById(gun.mSlot)!.mPosObject.Position), 0, 0.05f));
    }

    [Fact]
    public void A_hero_who_has_grown_is_as_strong_on_deck()
    {
        using var game = new TestShip(2);
        var hero = TestPlayer.Data.mMyHeroInfos[9001];
        hero.level = 9;
        // The level was changed in the data only. The unit on deck has its own values and takes
        // over the new ones when this message names the hero.
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_HERO_ABILITY, hero.uid);

        var abilities = hero.GetRealData()!.attributes;
        // Needed because the check of all abilities would also pass on an empty list.
        Assert.NotEmpty(abilities);
        Assert.All(abilities, one => Assert.Equal(one.Value, Manager.GetUnitDataByUid(hero.uid)!.AttributeComponent.GetAbilityByType(one.Key)));
    }

    [Fact]
    public void The_first_weather_does_not_wait_for_the_pause_between_two()
    {
        using var game = new TestShip(3, crew: 0);
        // No time is run here, so the weather must have come while the ship was being set up.
        Assert.NotEmpty(Manager.mBattleObjectList.OfType<BattleEffectWeatherData>());
    }

    [Fact]
    public void A_scene_that_has_a_mark_for_the_ways_shows_one_on_every_cell()
    {
        using var game = new SeaGame();
        // The mark serves as the pattern and this object as the parent of the copies. Both must be
        // set before the map is painted.
        var marks = new SceneObject("Marks");
        (Scene.mMapNodeObject, Scene.mMapNodeGroup) = (new SceneObject("Mark"), marks);
        Scene.InitMapPaint();
        // 6400 marks are 80 by 80. A first mark at -19.75 fits cells half a unit wide that reach
        // from -20 to 20.
        Assert.Equal((6400, new Vector3(-19.75f, -19.75f, 0)), (marks.Children.Count, marks.Children[0].LocalPosition));
    }
}
