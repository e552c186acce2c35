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
        Assert.Equal(160, numbers[AttributeType.MaxHP]);
        numbers.AddHP(-110);
        numbers[AttributeType.MaxHPFinalAdd] = 30;
        Assert.Equal(70, numbers[AttributeType.Hp]);
        numbers[AttributeType.MaxHPBase] = 0;
        Assert.Equal(30, numbers[AttributeType.Hp]);
        numbers[AttributeType.AttackPowerBase] = 7;
        numbers[AttributeType.AttackPowerPct] = 33;
        Assert.Equal(9, numbers[AttributeType.AttackPower]);
        numbers[AttributeType.AttackSpeedBase] = 50;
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
        enemy.mAttributeComponent.AddHP(50);
        World.Run(3.9);
        Assert.Equal(["dead EnemyTeam", "won"], news);
        Assert.True(skirmish.Battle.mIsRunning);
        var view = enemy.mUnitViewComponent.mUnitView;
        Assert.True(view.IsAlive());
        World.Run(0.3);
        Assert.False(view.IsAlive());
        Assert.True(enemy.IsDisposed);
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
        own.StartScheduler(() => fired++, 1, -1);
        skirmish.Battle.OnFixedUpdate += _ => steps++;
        skirmish.Battle.PasueBattle();
        World.Run(2);
        Assert.Equal((0, 0), (fired, steps));
        skirmish.Battle.ResumeBattle();
        skirmish.Battle.mTimeScale = 0.5f;
        World.Run(4.1);
        Assert.Equal(2, fired);
        Assert.InRange(steps, 246, 247);
    }

    [Fact]
    public void Targets_are_found_by_team_distance_and_immunity()
    {
        var (own, far) = skirmish.Begin(apart: 10);
        var near = Skirmish.Add(GroupType.EnemyTeam, -6);
        var battle = skirmish.Battle;
        Assert.Same(near, battle.FindNearEnemy(own, Range.Max));
        Assert.Same(far, battle.FindNearEnemy(own, new() { Start = 6, End = 9 }));
        Assert.Null(battle.FindNearEnemy(own, new() { Start = 0, End = 4.9f }));
        Assert.Same(own, battle.FindNearFriend(own, default));
        near.CountStatus(StatusType.ImmuneDamage, 1);
        Assert.Same(far, battle.FindNearEnemy(own, Range.Max));
        near.mAttributeComponent.AddHP(-10);
        Assert.Equal(100, near.mAttributeComponent[AttributeType.Hp]);
    }

    [Theory]
    [InlineData(DamageRangeType.Circle, 0, GroupType.EnemyTeam, GroupType.SelfTeam, "-5 5")]
    [InlineData(DamageRangeType.Circle, 0, GroupType.EnemyTeam, GroupType.EnemyTeam, "0")] // masks are written for the own team
    [InlineData(DamageRangeType.Circle, 0, GroupType.EnemyTeam | GroupType.SelfTeam, GroupType.EnemyTeam, "0")]
    [InlineData(DamageRangeType.Sector, 90, GroupType.EnemyTeam, GroupType.SelfTeam, "-5")]
    [InlineData(DamageRangeType.Sector, 270, GroupType.EnemyTeam, GroupType.SelfTeam, "5")]
    [InlineData(DamageRangeType.Sector, 0, GroupType.EnemyTeam, GroupType.SelfTeam, "")]
    [InlineData(DamageRangeType.Single, 0, GroupType.EnemyTeam, GroupType.SelfTeam, "20")]
    [InlineData(DamageRangeType.Single, 0, GroupType.SelfTeam, GroupType.SelfTeam, "")]
    public void An_attack_hits_those_in_its_area(DamageRangeType kind, float rotation, GroupType affected, GroupType attacker, string hit)
    {
        Skirmish.Add(GroupType.SelfTeam);
        Skirmish.Add(GroupType.EnemyTeam, -5);
        Skirmish.Add(GroupType.EnemyTeam, 5);
        var aimedAt = Skirmish.Add(GroupType.EnemyTeam, 20);
        var area = new DamageRangeConfig { mDamageRangeType = kind, mMaxRange = 6, mAngel = 90 };
        var found = skirmish.Battle.GetTargetUnits(area, aimedAt, default, rotation, affected, attacker);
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
        Assert.Equal(3.5f, own.mPosition.X);
        agent.SetDestination(default);
        own.mIsDead = true;
        World.Run(1);
        Assert.Equal(3.5f, own.mPosition.X, 0.1f);
    }
}
