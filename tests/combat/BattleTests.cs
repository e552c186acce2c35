/*
 * Checks the rules of the battle itself: how attributes are worked out, how units die, are found,
 * hit and moved, and how events reach their listeners. Skirmish sets up a battle, Add puts single
 * units into it, and Begin supplies a pair of opponents in a running one. Tests change attributes
 * or the battle's state, let time pass with World.Run or World.Step, and compare what comes out.
 * Time in World.Run is that of the world; the battle's own time may stand still or run slower.
 */
namespace Zu.Combat.Tests;

public sealed class BattleTests : IDisposable
{
    readonly Skirmish skirmish = new();

    public void Dispose() => skirmish.Dispose();

    [Fact]
    public void Stats_are_made_of_their_parts_and_hit_points_follow_the_maximum()
    {
        var numbers = Skirmish.Add(GroupType.SelfTeam).mAttributeComponent;
        Assert.Equal((100, 100), (numbers[AttributeType.MaxHP], numbers[AttributeType.Hp]));
        numbers[AttributeType.MaxHPPct] = 50;
        numbers[AttributeType.MaxHPFinalAdd] = 10;
        // The percentage works on the base and the final addition comes after it: 100 × 1.5 + 10 =
        // 160.
        Assert.Equal(160, numbers[AttributeType.MaxHP]);
        numbers.AddHP(-110);
        numbers[AttributeType.MaxHPFinalAdd] = 30;
        // Hit points rise with the maximum by the same amount: 160 - 110 = 50, then the 20 more
        // make 70.
        Assert.Equal(70, numbers[AttributeType.Hp]);
        numbers[AttributeType.MaxHPBase] = 0;
        // With the base at 0 just the final 30 remains, and hit points above the new maximum are
        // cut down to it.
        Assert.Equal(30, numbers[AttributeType.Hp]);
        numbers[AttributeType.AttackPowerBase] = 7;
        numbers[AttributeType.AttackPowerPct] = 33;
        // 7 × 1.33 is 9.31, kept as the whole number 9.
        Assert.Equal(9, numbers[AttributeType.AttackPower]);
        numbers[AttributeType.AttackSpeedBase] = 50;
        // An interval of 2 s at speed 50 fits 100 divided by the speed, as does 1 s at speed 100
        // in the test of the attack wait.
        Assert.Equal(2, numbers.mAttackInterval);
    }

    [Fact]
    public void A_unit_without_hit_points_falls_lies_there_for_a_while_and_its_side_wins_or_loses()
    {
        var (own, enemy) = skirmish.Begin();
        var news = new List<string>();
        skirmish.Battle.OnUnitDead += unit => news.Add("dead " + unit.mGroupType);
        skirmish.Battle.OnEnemyClear += () => news.Add("won");
        skirmish.Battle.OnSelfClear += () => news.Add("lost " + skirmish.Battle.mGameStatus);
        enemy.mAttributeComponent.AddHP(-1000);
        // Healing comes too late: the unit stays dead, and its death is told once.
        enemy.mAttributeComponent.AddHP(50);
        World.Run(3.9);
        Assert.Equal(["dead EnemyTeam", "won"], news);
        // Clearing the enemies does not stop the battle, which the second half of the test depends
        // on.
        Assert.True(skirmish.Battle.mIsRunning);
        var view = enemy.mUnitViewComponent.mUnitView;
        // The body lies there for about 4 s: still present at 3.9, gone at 4.2 together with its
        // entity.
        Assert.True(view.IsAlive());
        World.Run(0.3);
        Assert.False(view.IsAlive());
        Assert.True(enemy.IsDisposed);
        // A unit also dies when its left time runs out. As the last of its side it ends the
        // battle, and the status is already GameOver when OnSelfClear is raised.
        own.mLeftTime = 0.5f;
        World.Run(1);
        Assert.Equal(["dead EnemyTeam", "won", "dead SelfTeam", "lost GameOver"], news);
        Assert.Empty(skirmish.Errors);
    }

    [Fact]
    public void A_pause_holds_everything_and_a_slow_battle_takes_longer()
    {
        var (own, _) = skirmish.Begin();
        var (fired, steps) = (0, 0);
        // Fires every second without end, in battle time.
        own.StartScheduler(() => fired++, 1, -1);
        skirmish.Battle.OnFixedUpdate += _ => steps++;
        skirmish.Battle.PasueBattle();
        World.Run(2);
        Assert.Equal((0, 0), (fired, steps));
        skirmish.Battle.ResumeBattle();
        skirmish.Battle.mTimeScale = 0.5f;
        World.Run(4.1);
        // 4.1 s at half speed are 2.05 s of battle, enough for two firings.
        Assert.Equal(2, fired);
        // The number of steps does not shrink with the time scale: 4.1 s at 60 a second make 246.
        Assert.InRange(steps, 246, 247);
    }

    [Fact]
    public void Targets_are_found_by_team_distance_and_immunity()
    {
        var (own, far) = skirmish.Begin(apart: 10);
        var near = Skirmish.Add(GroupType.EnemyTeam, -6);
        var battle = skirmish.Battle;
        Assert.Same(near, battle.FindNearEnemy(own, Range.Max));
        // Near is closer but measures less than 6, so the lower bound passes it over; the next
        // search shows that it is beyond 4.9.
        Assert.Same(far, battle.FindNearEnemy(own, new() { Start = 6, End = 9 }));
        Assert.Null(battle.FindNearEnemy(own, new() { Start = 0, End = 4.9f }));
        // The default range is 0 to 0, and a unit counts as its own friend, so it finds itself.
        Assert.Same(own, battle.FindNearFriend(own, default));
        // Immunity takes a unit out of the search and also keeps it from losing hit points, as the
        // last assert shows.
        near.CountStatus(StatusType.ImmuneDamage, 1);
        Assert.Same(far, battle.FindNearEnemy(own, Range.Max));
        near.mAttributeComponent.AddHP(-10);
        Assert.Equal(100, near.mAttributeComponent[AttributeType.Hp]);
    }

    /// <summary>
    /// The area lies round the origin with a radius of 6, so of the enemies at -5, 5 and 20 the
    /// last is out of reach. Rotation 0 looks along neither side of the X axis, 90 towards -X and
    /// 270 towards +X. Single ignores the radius and takes the unit aimed at, provided its team is
    /// in the mask. An unknown kind hits nobody.
    /// </summary>
    [Theory]
    [InlineData(DamageRangeType.Circle, 0, GroupType.EnemyTeam, GroupType.SelfTeam, "-5 5")]
    [InlineData(DamageRangeType.Circle, 0, GroupType.EnemyTeam, GroupType.EnemyTeam, "0")] // masks are written for the own team
    [InlineData(DamageRangeType.Circle, 0, GroupType.EnemyTeam | GroupType.SelfTeam, GroupType.EnemyTeam, "0")]
    [InlineData(DamageRangeType.Sector, 90, GroupType.EnemyTeam, GroupType.SelfTeam, "-5")]
    [InlineData(DamageRangeType.Sector, 270, GroupType.EnemyTeam, GroupType.SelfTeam, "5")]
    [InlineData(DamageRangeType.Sector, 0, GroupType.EnemyTeam, GroupType.SelfTeam, "")]
    [InlineData(DamageRangeType.Sector, 200.7f, GroupType.EnemyTeam, GroupType.SelfTeam, "-5 5", 360)] // its two edges round apart
    [InlineData((DamageRangeType)3, 0, GroupType.EnemyTeam, GroupType.SelfTeam, "")]
    [InlineData(DamageRangeType.Single, 0, GroupType.EnemyTeam, GroupType.SelfTeam, "20")]
    [InlineData(DamageRangeType.Single, 0, GroupType.SelfTeam, GroupType.SelfTeam, "")]
    public void An_attack_hits_those_in_its_area(DamageRangeType kind, float rotation, GroupType affected, GroupType attacker, string hit, float width = 90)
    {
        Skirmish.Add(GroupType.SelfTeam);
        Skirmish.Add(GroupType.EnemyTeam, -5);
        Skirmish.Add(GroupType.EnemyTeam, 5);
        var aimedAt = Skirmish.Add(GroupType.EnemyTeam, 20);
        var area = new DamageRangeConfig { mDamageRangeType = kind, mMaxRange = 6, mAngel = width };
        var found = skirmish.Battle.GetTargetUnits(area, aimedAt, default, rotation, affected, attacker);
        // Names the units by their X, in the order found, so the expected text depends on that
        // order too.
        Assert.Equal(hit, string.Join(' ', found.Select(unit => unit.mPosition.X)));
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(100, 1)]
    public void Attack_speed_shortens_the_wait_for_the_next_attack(int speed, float seconds)
    {
        var (own, _) = skirmish.Begin();
        own.mAttributeComponent[AttributeType.AttackSpeedBase] = speed;
        own.mAttackComponent.ResetCoolTime();
        // Looks just before and just after the moment the wait should end.
        World.Run(seconds - 0.1);
        Assert.True(own.mAttackComponent.mAttackIntervalTime > 0);
        World.Run(0.2);
        Assert.True(own.mAttackComponent.mAttackIntervalTime <= 0);
    }

    [Fact]
    public void A_unit_drifts_in_the_time_of_the_battle()
    {
        var own = Skirmish.Add(GroupType.SelfTeam, prepare: view => view.Object.AddComponent<RigidBody>());
        own.mUnitViewComponent.GetRigidbody()!.Velocity = new(2, 0, 0);
        // The battle has not started, so this second must not move the unit. The one after the
        // start counts half: 2 × 0.5 = 1.
        World.Run(1);
        skirmish.Battle.mTimeScale = 0.5f;
        skirmish.Battle.StartBattle();
        World.Run(1);
        Assert.Equal(1, own.mPosition.X, 0.01f);
    }

    [Fact]
    public void A_unit_walks_to_its_destination_and_a_fall_stops_it()
    {
        var (own, _) = skirmish.Begin();
        var agent = own.mUnitViewComponent.mUnitView.Object.AddComponent<NavAgent>();
        own.mMotionComponent.SetObstacleAvoidanceEnable(true);
        Assert.Equal(1, agent.ObstacleAvoidanceType);
        agent.SetDestination(own.mPosition);
        Assert.False(own.mMotionComponent.IsNavFinished()); // not before the agent has looked at the way
        agent.SetDestination(new(3.5f, 0, 0));
        World.Run(0.5);
        Assert.False(own.mMotionComponent.IsNavFinished());
        World.Run(0.6);
        Assert.True(own.mMotionComponent.IsNavFinished());
        // Arrival puts the unit exactly on its destination, so no tolerance is needed.
        Assert.Equal(3.5f, own.mPosition.X);
        agent.SetDestination(default);
        // Death alone must halt the walk: the agent still has the origin as its destination and a
        // second to get there.
        own.mIsDead = true;
        World.Run(1);
        Assert.Equal(3.5f, own.mPosition.X, 0.1f);
    }

    sealed class Badge : Component;

    /// <summary>
    /// Writes down each call it gets in order, so a second start would show as a second "begun".
    /// </summary>
    sealed class Witness : UnitViewBase
    {
        public string Seen = "";

        public override void OnInitAfter() => Seen += "made";
        public override void OnGameStart() => Seen += " begun";
    }

    [Fact]
    public void A_unit_gets_what_the_battle_gives_to_all_and_begins_once_with_it_or_when_it_joins()
    {
        var battle = skirmish.Battle;
        var joined = new List<UnitEntity>();
        battle.OnUnitInitAfter = joined.Add;
        battle.mExpandComponentList.Add(typeof(Badge));
        var early = Add(GroupType.SelfTeam);
        Assert.Equal("made", early.Seen);

        battle.StartBattle();
        // Starting a running battle again must not tell its units a second time.
        battle.StartBattle();
        // Joins after the start, so it is told of its making and the beginning straight away.
        var neutral = Add(GroupType.NeutralTeam);
        Assert.Equal(("made begun", "made begun"), (early.Seen, neutral.Seen));
        Assert.Equal(2, joined.Count(unit => unit.GetComponent<Badge>() != null));
        // The neutral unit is left out, even though the mask names its team.
        Assert.Equal([early.mUnitEntity!], battle.GetUnitsByCircleRange(default, 0, 9, GroupType.SelfTeam | GroupType.EnemyTeam | GroupType.NeutralTeam));

        battle.EndBattle();
        // Neither resuming nor starting leads out of GameOver; RevertBattle has to come first, and
        // then the units begin anew.
        battle.ResumeBattle();
        battle.StartBattle();
        Assert.Equal(BattleStatus.GameOver, battle.mGameStatus);
        battle.RevertBattle();
        battle.StartBattle();
        Assert.Equal("made begun begun", early.Seen);

        static Witness Add(GroupType team)
        {
            var view = new SceneObject("Unit").AddComponent<Witness>();
            view.mGroupType = team;
            // The team is set before this step, in which the view gets its unit ready.
            World.Step();
            return view;
        }
    }

    [Fact]
    public void A_units_file_sets_base_values_only_and_its_view_shows_what_comes_of_them()
    {
        var data = new UnitDataObject { Id = "crab" };
        // Put at the head of the list, to show that the refused entry does not keep the following
        // ones from being read.
        data.mUnitAttributeList.Insert(0, new() { AttributeType = AttributeType.AttackPowerAdd, Value = 90 });
        var view = Skirmish.Add(GroupType.EnemyTeam, data: data).mUnitViewComponent.mUnitView;
        World.Step();
        Assert.Contains("初始化属性只能设置基础值：crab", skirmish.Heard);
        // Attack stays at 10, without the refused 90. The view takes its figures over in a step,
        // hence the one above.
        Assert.Equal((100, 10, 0.05f, 150, 5), (view.mHp, view.mAttack, view.mCritRate, view.mCritMulti, view.mAttackInterval));
    }

    /// <summary>
    /// Hands itself to the callback, so that a listener can remove itself while it is being called.
    /// </summary>
    sealed class Ear(Action<Ear> hear) : IEventHandler
    {
        public void EventHandler(string eventType, TriggerDataBase triggerData) => hear(this);
    }

    [Fact]
    public void Listeners_hear_an_event_once_each_and_the_newest_first()
    {
        var (own, _) = skirmish.Begin();
        var (events, heard) = (own.mEventComponent, "");
        var old = new Ear(_ => heard += "o");
        events.AddListener(EventTriggerType.PostGiveCrit, old);
        // The name and the enum value stand for the same event, so this second registration adds
        // nothing.
        events.AddListener("PostGiveCrit", old);
        events.AddListener(EventTriggerType.PostGiveCrit, new Ear(self =>
        {
            heard += "n";
            events.RemoveListener(EventTriggerType.PostGiveCrit, self);
            events.AddListener(EventTriggerType.PostGiveCrit, new Ear(_ => heard += "l"));
        }));

        own.TriggerEvent(EventTriggerType.PostGiveCrit, new());
        own.TriggerEvent(EventTriggerType.PostReceiveCrit, new());
        own.TriggerEvent("PostGiveCrit", new());
        // The first event gives "n" and "o": the listener added meanwhile is not called yet. The
        // second has no listeners. The third gives "l", now the newest, and then "o".
        Assert.Equal("nolo", heard);
    }
}
