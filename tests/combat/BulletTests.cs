/*
 * Flies bullets, fills trigger areas and overlaps volumes in a small battle whose prefabs are
 * given as text. The bullet tests place bodies on a line, subscribe to a BulletEntity, call
 * InitBullet and then Emit, and let World.Run pass the time until the collected news can be
 * compared. The area test moves two units past a ColliderNormal and records who comes and goes.
 * The last test needs no battle flow and asks a BoxVolume directly what it touches. The bullet and
 * area tests depend on the Skirmish for their prefabs, and Dispose releases it after each case.
 */
using Dragonship.Tests;

namespace Zu.Combat.Tests;

public sealed class BulletTests : IDisposable
{
    /// <summary>
    /// Gives a prefab a box of half width 0.2 and the listener that feels contacts.
    /// BulletNormal.prefab goes without it, which is why its row expects an arrival and no hits.
    /// </summary>
    const string Body = "<BoxVolume Size=\"0.4 0.4 0.4\"/><CollisionListener3D/>";

    /// <summary>
    /// xUnit builds a new instance of the class for each case, so no unit or bullet is carried from
    /// one row to the next.
    /// </summary>
    readonly Skirmish skirmish = new(
        ("BulletNormal.prefab", "<object name=\"Bullet\"><BulletNormal/></object>"),
        ("BulletCollider.prefab", $"<object name=\"Bullet\"><BulletCollider/>{Body}</object>"),
        ("BulletInertialTracking.prefab", $"<object name=\"Bullet\"><BulletInertialTracking/>{Body}</object>"),
        ("Nimble.prefab", $"<object name=\"Bullet\"><BulletInertialTracking mAngelSpeed=\"2000\"/>{Body}</object>"),
        ("Area.prefab", $"<object name=\"Area\"><ColliderNormal/>{Body}</object>"),
        ("FlatArea.prefab", "<object name=\"Area\"><ColliderNormal/><CircleShape radius=\"0.2\"/><CollisionListener2D/></object>"),
        ("SolidArea.prefab", "<object name=\"Area\"><ColliderNormal/><BoxVolume Size=\"0.4 1 1\"/><CollisionListener3D mIsSolid=\"true\"/></object>"));

    public void Dispose() => skirmish.Dispose();

    /// <summary>
    /// Each unit gets a volume and a flat circle, because FlatArea.prefab listens in 2D while the
    /// other listeners work in 3D. Without the circle the flat row would feel nobody.
    /// </summary>
    static UnitEntity AddBody(GroupType team, float x) => Skirmish.Add(team, x, prepare: view =>
    {
        view.Object.AddComponent<CapsuleVolume>();
        view.Object.AddComponent<CircleShape>();
    });

    /// <summary>
    /// A limit of 0 hits means no limit: the bullet strikes 5 and 10 and still reports its arrival.
    /// With a limit of 1 or 2 the last permitted hit ends it, and no "there" follows. The depth of
    /// 1.3 shifts start and goal sideways together, so the path runs parallel to the bodies and
    /// misses them. The friend at 2.5 stands in the way of each flight and must not appear in the
    /// news.
    /// </summary>
    [Theory]
    [InlineData("BulletNormal", 1, "there 10")]
    [InlineData("BulletCollider", 0, "hit 5, hit 10, there 10")]
    [InlineData("BulletCollider", 1, "hit 5")]
    [InlineData("BulletCollider", 0, "there 10", 1.3f)] // passes behind them
    [InlineData("Nimble", 2, "hit 5, hit 10")]
    [InlineData("BulletInertialTracking", 2, "there 10")] // its wide turn leads it past them, until it is spent
    public void A_bullet_hits_its_enemies_on_the_way(string kind, int mostHits, string expected, float depth = 0)
    {
        var own = AddBody(GroupType.SelfTeam, 0);
        AddBody(GroupType.SelfTeam, 2.5f);
        AddBody(GroupType.EnemyTeam, 5);
        var target = AddBody(GroupType.EnemyTeam, 10);
        skirmish.Battle.StartBattle();

        var news = new List<string>();
        var bullet = Entity.Create<BulletEntity>();
        bullet.OnCollisionUnit += (unit, _) => news.Add($"hit {unit.mPosition.X}");
        bullet.OnCompleted += (unit, _) => news.Add($"there {unit?.mPosition.X}");
        // The scale is 0 and hits are still expected, so a zero must not shrink the box to
        // nothing.
        var config = new BulletConfig { mBulletRes = kind + ".prefab", mScale = 0 };
        bullet.InitBullet(config, new(0, 0, depth), own, target, target.mPosition with { Z = depth }, GroupType.EnemyTeam, mostHits);
        // Half a second passes before Emit, and the empty news shows that a bullet which is only
        // initialised neither flies nor hits.
        World.Run(0.5);
        Assert.Empty(news);
        bullet.Emit();
        World.Run(0.5);
        // The pause comes in mid-flight. Five seconds would be enough to finish the bullet if it
        // kept moving, so its being valid afterwards shows that its time stood still.
        skirmish.Battle.PasueBattle();
        World.Run(5);
        Assert.True(Entity.IsVaild(bullet));
        skirmish.Battle.ResumeBattle();
        World.Run(5);
        // The joined text checks the order of the events as well as their number.
        Assert.Equal(expected, string.Join(", ", news));
        Assert.Null(skirmish.Battle.Object.Find("Bullet"));
        Assert.Empty(skirmish.Errors);
    }

    [Fact]
    public void A_wall_stops_a_bullet_where_it_is()
    {
        var own = AddBody(GroupType.SelfTeam, 0);
        new SceneObject("Wall") { Position = new(3, 0, 0) }.AddComponent<BoxVolume>();
        skirmish.Battle.StartBattle();
        // Stays null if the bullet ends at a unit, so that the range check below fails then too.
        float? end = null;
        var bullet = Entity.Create<BulletEntity>();
        bullet.OnCompleted += (unit, place) => end = unit == null ? place.X : null;
        bullet.InitBullet(new() { mBulletRes = "BulletCollider.prefab" }, default, own, null, new(10, 0, 0), GroupType.EnemyTeam, 0);
        bullet.Emit();
        World.Run(2);
        // The wall is 1 wide and its near face lies at 2.5. The bullet's half width of 0.2 makes
        // contact at about 2.3, and the range leaves room for the length of one step.
        Assert.InRange(end!.Value, 2.2f, 2.5f);
        Assert.True(bullet.IsDisposed);
    }

    /// <summary>
    /// Area.prefab exists but carries a ColliderNormal instead of a bullet, while Nowhere.prefab
    /// does not exist at all. Both must end in the same way.
    /// </summary>
    [Theory]
    [InlineData("Area.prefab")]
    [InlineData("Nowhere.prefab")]
    public void What_is_no_bullet_is_reported_and_leaves_nothing_behind(string template)
    {
        Faults.Expect("Nowhere.prefab", "is no bullet");
        var (own, _) = skirmish.Begin();
        var bullet = Entity.Create<BulletEntity>();
        bullet.InitBullet(new() { mBulletRes = template }, default, own, null, default, GroupType.EnemyTeam, 0);
        // Emit after a failed InitBullet must not throw. One step later the battle root has to be
        // empty, which covers the object that Area.prefab could leave there.
        bullet.Emit();
        World.Step();
        Assert.Contains(skirmish.Errors, line => line.Contains(template));
        Assert.Empty(skirmish.Battle.mBattleRoot.Children);
        Assert.True(bullet.IsDisposed);
    }

    /// <summary>
    /// The solid area reports the arrival with another place and expects no leaving, unlike the two
    /// that are passed through.
    /// </summary>
    [Theory]
    [InlineData("Area.prefab", "EnemyTeam at 0.1, EnemyTeam away")]
    [InlineData("FlatArea.prefab", "EnemyTeam at 0.1, EnemyTeam away")]
    [InlineData("SolidArea.prefab", "EnemyTeam at 0.0")]
    public void An_area_feels_its_teams_come_and_go(string template, string expected)
    {
        var enemy = AddBody(GroupType.EnemyTeam, 5);
        var own = AddBody(GroupType.SelfTeam, 5);
        var area = Templates.Create(template)!.GetComponent<ColliderNormal>()!;
        // The area is told to feel EnemyTeam alone. The friend makes exactly the same moves below,
        // so a missing team filter would double the news.
        area.InitCollider(GroupType.EnemyTeam);
        var news = new List<string>();
        area.OnCollisionUnitEnter += (unit, place) => news.Add($"{unit.mGroupType} at {place.X:0.0}");
        area.OnCollisionUnitExit += unit => news.Add($"{unit.mGroupType} away");
        // The units start at 5, come close, and end at 4, out of reach again, which gives one
        // arrival and one leaving at most.
        foreach (var x in new[] { 1.1f, 0.5f, 4 })
        {
            enemy.mPosition = own.mPosition = new(x, 0, 0);
            World.Run(0.1);
        }
        Assert.Equal(expected, string.Join(", ", news));
    }

    /// <summary>
    /// The beam reaches 2 along z and 0.5 along x and y, and the other box adds 0.5. So z 2.4
    /// touches and 2.6 does not, and a heading of 90 moves the long reach to x. At 45 the point
    /// (1.4, 1.4) lies on the long axis and (-1.4, 1.4) lies across it. The capsule reaches 1.5 up
    /// and down, so 1.9 touches and -2.1 does not. At (0.9, 2.4) it is 0.57 from the beam's corner,
    /// more than its radius of 0.5.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 0, 2.4f, 0, true)]
    [InlineData(false, 0, 0, 2.6f, 0, false)]
    [InlineData(false, 2.4f, 0, 0, 0, false)]
    [InlineData(false, 2.4f, 0, 0, 90, true)]
    [InlineData(false, 1.4f, 0, 1.4f, 45, true)]
    [InlineData(false, -1.4f, 0, 1.4f, 45, false)]
    [InlineData(false, 0, 1.1f, 0, 0, false)]
    [InlineData(true, 0, 1.9f, 0, 0, true)]
    [InlineData(true, 0, -2.1f, 0, 0, false)]
    [InlineData(true, 0.9f, 0, 2.4f, 0, false)] // round where the box has its corner
    [InlineData(true, 1.7f, 0, 1.7f, 45, true)]
    public void A_long_box_touches_in_all_axes_and_turns_with_its_heading(bool isCapsule, float x, float y, float z, float heading, bool isTouched)
    {
        var beam = new SceneObject("Beam").AddComponent<BoxVolume>();
        beam.Size = new(1, 1, 4);
        MathHelper.SetRotation(beam.Object, heading);
        new SceneObject("Other") { Position = new(x, y, z) }.AddComponent(isCapsule ? new CapsuleVolume { Height = 3 } : new BoxVolume());
        var found = new List<Volume>();
        beam.FindTouched(found);
        // The beam must leave itself out of the list, or the rows without contact would count one.
        Assert.Equal(isTouched, found.Count == 1);
    }
}
