/*
 * Plays fights at sea through the buttons on the screen and compares the bars, clocks and texts
 * with the battle's own data. A test makes a TestShip, and those about a fight then call Begin,
 * which starts it and waits for its strips. After that Tap, Drag, Wait and Expect move the game on
 * and read the screen, while hit points, cooldowns and damage are often set straight in the data
 * behind Manager and Ship to reach a state at once. Where a button is hidden or covered, a test
 * may call the scene's OnClick instead.
 */
using System.Numerics;
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

public sealed class FightButtonTests : Driver
{
    const int Level = 100303;

    /// <summary>
    /// Looked up at each use, so that they give the objects of the present game and not of one
    /// before it.
    /// </summary>
    static BattleManager Manager => SeaGame.Manager;
    static BattleShipObjectData Ship => SeaGame.Ship;

    /// <summary>
    /// Fails the test unless exactly one object matches the path.
    /// </summary>
    static SceneObject Part(string path) => Assert.Single(ScreenReader.Find(path));
    static string Words(string path) => Part(path).GetComponent<Text>()!.Value;
    static float Fill(string path) => Part(path).GetComponent<Image>()!.FillAmount;

    /// <summary>Begins a fight and waits until its strips have come.</summary>
    void Begin(int level = Level, BattleType kind = BattleType.LevelId)
    {
        Scenes.Find("MainDialog")!.FindDeep("OnBoard")!.SetActive(false); // the little events on board would open by themselves
        SeaGame.Fight(level, kind);
        // Keeps the enemies from ending the fight before the test has seen what it came for.
        Ship.IsInvincible = true;
        Until("FightStrips/Lower", 8).Wait(1.1f);
    }

    /// <summary>
    /// Takes away the cooldown only. The energy stays as it is, so a skill can still be out of
    /// reach if the ship has too little.
    /// </summary>
    static BattleCrewObjectData Ready(string skill)
    {
        var crew = Manager.GetCrewData().Single(one => one.AceSkill!.mSkillId == skill);
        crew.AceSkill!.mCooldownTime = 0;
        return crew;
    }

    [Fact]
    public void A_fight_is_played_by_its_buttons_and_read_off_its_bars()
    {
        using var game = new TestShip(6);
        // Sets the price of each skill to 8, in the skill and in its data, before the fight
        // begins. The energy checked below is reckoned from it.
        foreach (var crew in Manager.GetCrewData()) crew.AceSkill!.NeedRage = crew.AceSkill.mSkillData!.mNeedRage = 8;
        Begin();
        foreach (var gun in Manager.GetTurretData()) gun.IsGuide = true; // the enemies are left to the crew
        var (hull, energy) = ((int)Ship.AttributeComponent.GetAbilityByType(AttributeType.MaxHp), Ship.GetCurMp());
        Until($"1/{Manager.mMaxWave}").Expect(StaticDataInterface.Level.GetChapter(Level)!.Name).Expect($"{hull}/{hull}");

        // A wound shows at once, and the bar behind follows.
        Ship.AttributeComponent.SetAbilityByType(AttributeType.Hp, hull / 2);
        Wait(0.3f).Expect($"{hull / 2}/{hull}");
        Assert.Equal(0.5f, Fill("Hull/Fill"), 0.01f);
        // After 0.3 seconds the trail is still on its way from 1 down to 0.5, while the front bar
        // is there already.
        Assert.InRange(Fill("Hull/Trail"), 0.8f, 0.9f);

        // A tap: the cook heals, pays, and must wait.
        var cook = Ready("Hero_cook");
        Tap("Skill1").Wait(1.5f).Expect($"{energy - 8} / {Ship.GetMaxMp()}");
        Assert.InRange(Fill("Hull/Fill"), 0.55f, 0.7f);
        // The seconds are rounded up, so the portrait does not show 0 while some of the wait is
        // left.
        Assert.Equal($"{MathF.Ceiling(cook.AceSkill!.mCooldownTime)}", Words("Skill1/Seconds"));
        Assert.InRange(Fill("Skill1/CoolDown"), 0.5f, 0.98f);
        Tap("Skill1");
        // The second tap falls within the cooldown and must not take another 8.
        Assert.Equal(energy - 8, Ship.GetCurMp());

        // Who is called away while he aims has fired nothing.
        var gunner = Ready("Hero_gunner");
        var aim = new Vector3(-3, 6, 0);
        // The aim is a place in the world, but a finger moves on the screen, so the camera turns
        // one into the other.
        var (portrait, target) = (ScreenReader.Reach(Part("Skill3"))!.Value, Camera.Main!.WorldToScreen(aim));
        Input.Push(new(InputKind.Down, 0, portrait));
        Input.Push(new(InputKind.Move, 0, target));
        Input.Push(new(InputKind.Cancel, 0, target));
        Wait(0.1f);
        // Still ready means that neither energy nor cooldown was spent on the cancelled aim.
        Assert.True(gunner.CanSuperskill());

        // A drag: the gunner's bomb falls where the finger lets go.
        Drag(portrait, target);
        // Searched anew at each call, since the bomb joins the list only some time after the
        // finger lets go.
        BattleBaseObjectData? Bomb() => Manager.mBattleObjectList.Find(one => one is BattleBulletObjectData { mBelongSkill: "Hero_gunner" });
        SeaGame.Until(() => Bomb() != null, 2);
        Assert.InRange(GameFunction.getDistanceByPoint(aim, Bomb()!.Pos), 0, 0.1f);
        Assert.False(SeaGame.Scene.mObjectBattleSkillTarget.ActiveSelf);

        // Nobody uses a skill by himself until he is told to.
        var fisher = Ready("Hero_fisher");
        // Without an enemy a skill might stay unused for want of a target; with one there, the
        // half second shows that it waits for the player.
        SeaGame.Until(() => Manager.GetNotDeadBattleEnemyNum() > 0, 10);
        Wait(0.5f).ExpectNot("Auto/On");
        Assert.True(fisher.CanSuperskill());
        Tap("Auto").Wait(0.2f).Expect("Auto/On");
        Assert.False(fisher.CanSuperskill());

        // The fisher's cooldown has just begun and serves as a clock: in one second of waiting it
        // must fall by 2 at double speed and by 1 at single speed.
        var wait = fisher.AceSkill!;
        foreach (var (shown, rate) in new[] { ("×2", 2), ("×1", 1) })
        {
            Tap("Speed").Expect(shown);
            var before = wait.mCooldownTime;
            Wait(1);
            Assert.Equal(rate, before - wait.mCooldownTime, 0.1f);
        }

        Tap("Flee").Until("逃离战斗").Tap("取消").UntilGone("逃离战斗");
        Assert.False(Manager.IsGameFinish);
        Tap("Flee").Tap("确定").Until("ChapterEndDialog").UntilGone("FightStrips/Lower");
        Assert.False(Manager.HasWon);
    }

    [Fact]
    public void The_result_takes_shells_aim_and_question_away_and_the_next_fight_has_them_again()
    {
        using var game = new TestShip(8);
        // Both rounds run in one game, the lost one first, so the second Begin shows that the
        // shells and the aim come back.
        foreach (var isLost in new[] { true, false })
        {
            Begin();
            Assert.All(Manager.GetTurretData(), gun => Assert.True(gun.mShipTurretComponent.mTurretBulletObject.ActiveInHierarchy));
            var portrait = ScreenReader.Reach(Part("Skill3"))!.Value;
            Input.Push(new(InputKind.Down, 0, portrait));
            Input.Push(new(InputKind.Move, 0, portrait - new Vector2(0, 500)));
            Wait(0.1f);
            Assert.True(SeaGame.Scene.mObjectBattleSkillTarget.ActiveSelf);
            // Called directly, because the finger is still holding the portrait.
            SeaGame.Scene.OnClick("Flee");
            Wait(0.1f).Expect("逃离战斗");

            Manager.GameFinish(isLost, false);
            Wait(0.1f).ExpectNot("逃离战斗");
            Assert.All(Manager.GetTurretData(), gun => Assert.False(gun.mShipTurretComponent.mTurretBulletObject.ActiveInHierarchy));
            UntilGone("FightStrips/Lower");
            // The finger lets go only after the strips have gone, and this late release must not
            // bring the aim back.
            Input.Push(new(InputKind.Up, 0, portrait));
            Wait(0.1f);
            Assert.False(SeaGame.Scene.mObjectBattleSkillTarget.ActiveSelf);
            // Only the first round has to return to the map, from where the next fight begins.
            if (isLost) Tap("先回海上").Until("SeaMapDialog");
        }
    }

    /// <summary>
    /// The limit lies between 0.29 and 0.31 of the hull. The fast fight expects the same 9 changes
    /// as the slow one, so the blinking must not speed up with the battle.
    /// </summary>
    [Theory]
    [InlineData(0.31f, false, 0)]
    [InlineData(0.29f, false, 9)]
    [InlineData(0.29f, true, 9)]
    public void A_low_hull_blinks_in_the_time_of_the_player(float left, bool isFast, int changes)
    {
        using var game = new TestShip(3);
        Manager.IsFastFight = isFast;
        Begin();
        var fill = Part("Hull/Fill").GetComponent<CanvasGroup>()!;
        var seen = new List<float>();
        for (var i = 0; i < 60; i++)
        {
            // Set again before each step, so that nothing in the fight can carry the hull across
            // the limit.
            Ship.AttributeComponent.SetAbilityByType(AttributeType.Hp, Ship.GetMaxHp() * left);
            World.Step();
            seen.Add(fill.Alpha);
        }
        // Pairs each alpha with the next, 59 pairs from 60 steps, and counts those that differ.
        // For 9 the range is 7.2 to 10.8, so 8 to 10 pass; for 0 not one change is allowed.
        Assert.InRange(seen.Zip(seen.Skip(1)).Count(pair => pair.First != pair.Second), changes * 0.8, changes * 1.2);
    }

    [Fact]
    public void A_portrait_that_is_merely_clicked_lets_its_skill_go_at_the_middle()
    {
        using var game = new TestShip(6);
        Begin();
        var gunner = Ready("Hero_gunner");
        gunner.mBattleSuperSkillComponent!.OnClick();
        // No finger has named a place, so the target is the zero vector.
        Assert.Equal(Vector2.Zero, gunner.mCurAction!.GetParameter("TargetPos"));
    }

    [Fact]
    public void The_bar_of_a_boss_shows_what_is_left_of_him()
    {
        using var game = new TestShip(3);
        foreach (var gun in Manager.GetTurretData()) gun.IsGuide = true;
        Begin(100105);
        // BossData is null until he appears. The bound of 60 rounds keeps a boss who does not come
        // from holding the test for good.
        for (var i = 0; Manager.BossData == null && i < 60; i++)
        {
            Manager.KillAllEnemy(); // those who come before him
            Wait(1);
        }
        Arena.Set(Manager.BossData!, (AttributeType.MaxHp, 9000), (AttributeType.Hp, 4500));
        Wait(0.3f).Expect("4500/9000");
        Assert.Equal(0.5f, Fill("Boss/Bar/Fill"), 0.01f);
    }

    [Fact]
    public void The_damage_race_shows_its_clock_and_opens_its_box_at_each_new_stage()
    {
        using var game = new TestShip(3);
        var row = StaticDataInterface.Dungeon.Rows.First(row => row.Type == (int)DungeonsType.DemageType);
        // Changed before Begin, so that the fight starts with these round stages.
        row.RewardStage = "100;200;300";
        foreach (var gun in Manager.GetTurretData()) gun.IsGuide = true;
        Begin(row.ID, BattleType.Dungeon);
        Until("0/100").ExpectNot("Wave/Chapter").Expect("x0").Expect(Utils.GetTimeMS((int)Manager.mBossTimer));
        var box = Part("Boss/Box").GetComponent<Figure>()!;
        var opened = 0;
        // Counts only finished runs of "huode", as the box may play others.
        box.Completed += run => opened += run.Name == "huode" ? 1 : 0;

        // Each stage is counted from where the last one ended. Damage 150 fills the first 100 and
        // leaves 50 of the next 200; 300 fills both and leaves 0 of 300. Reaching a stage exactly
        // completes it, and 200 opens nothing new.
        foreach (var (damage, bar, stage) in new[] { (99, "99/100", 0), (150, "50/200", 1), (200, "100/200", 1), (300, "0/300", 2) })
        {
            Manager.mBossDamage = damage;
            Wait(1.5f).Expect(bar).Expect($"x{stage}");
            Assert.Equal(stage, opened);
        }
    }

    [Fact]
    public void Testers_read_what_each_gun_did_hide_the_strips_and_skip_the_fight()
    {
        using var game = new TestShip(3, prepare: () => GameSettings.Instance.GM_TOOL_ENBALE = true);
        Begin();
        // The list names a gun only by what it has done, so the fight runs until this one has a
        // number above 0.
        SeaGame.Until(() => Manager.mDpsParameters.GetValueOrDefault("Gun_iron")?.mNum > 0, 30);

        Tap("统计").Until("Gun_iron:").Tap("Panel/BackButton").UntilGone("NewListDialog");
        Tap("界面").ExpectNot("波次").Tap("界面").Expect("波次");
        Tap("跳过").Until("ChapterEndDialog");
        Assert.True(Manager.HasWon);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_testers_do_at_sea_is_theirs_alone(bool isTester)
    {
        using var game = new TestShip(8, prepare: () => GameSettings.Instance.GM_TOOL_ENBALE = isTester);
        var stops = SeaGame.Route.eventInfos.Count;

        // Those who are no testers have no such buttons to tap, so the names go straight to the
        // scene, which must ignore them too.
        foreach (var name in new[] { "ShipFront1", "ShipMid2", "ShipBack1", "Reset", "Test" })
            if (isTester) Tap(name);
            else SeaGame.Scene.OnClick(name);

        Assert.Equal(isTester, ScreenReader.Find("SeaDebugButtons").Count > 0);
        Assert.Equal(isTester, SeaGame.Route.eventInfos.Count > stops);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tutorial_that_waits_for_a_skill_goes_on_with_one_or_with_the_victory(bool isUsed)
    {
        using var game = new TestShip(6);
        Begin();
        List<GuideCommand> done = [];
        Outside.FinishedCommand = done.Add;
        SeaGame.Scene.StartGuideEvent("FirstBattleGuide");
        SeaGame.Scene.StartGuideEvent("NeedClickSuperSkill");
        ExpectNot("Flee");

        // With 5 seconds left the tap on the portrait uses nothing, and the tutorial goes on
        // waiting.
        Ready("Hero_cook").AceSkill!.mCooldownTime = isUsed ? 0 : 5;
        Tap("Skill1");
        Assert.Equal(isUsed ? 1 : 0, done.Count);
        Manager.GameFinish(false, false);
        // The victory ends a wait that is still open, but after a used skill it must not report
        // the same command twice.
        Assert.Equal([GuideCommand.WaitClickSuperSkill], done);
    }
}
