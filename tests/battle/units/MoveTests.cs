/*
 * Checks how things move on the battlefield: wandering, finding a way round others, being knocked
 * off the field, bubbles, particles and trails. Some tests call one movement method frame by
 * frame, so that each step can be measured. The others let the whole stage run, because removal
 * and drawing take part as well. Places are compared with ranges wherever chance or the length of
 * a frame has a say.
 */
using System.Numerics;
using Dragonship.Battle;

namespace Dragonship.Tests;

public class MoveTests
{
    /// <summary>
    /// The length of one frame in seconds; loops count frames, so 30 * 60 of them are 30 seconds.
    /// </summary>
    const float Frame = 1 / 60f;

    readonly Stage stage = new();

    BattleUnitObjectData AddWalker(float x, float y)
    {
        var walker = stage.AddEnemy(x, y);
        // The speed is set here because the expected distances rest on it: 3 units a second.
        walker.AttributeComponent.SetAbilityByType(AttributeType.MoveSpeed, 3);
        return walker;
    }

    [Fact]
    public void A_wanderer_goes_from_place_to_place_at_its_own_pace()
    {
        var walker = AddWalker(0, 0);
        var (way, stops) = (0f, 0);
        for (var i = 0; i < 30 * 60; i++)
        {
            var before = walker.Pos;
            walker.UpdateRandomMove(Frame);
            var step = Vector3.Distance(before, walker.Pos);
            // One percent of slack covers rounding. A larger step would mean that the walker
            // jumped on reaching a place.
            Assert.InRange(step, 0, 3.01f * Frame);
            Assert.InRange(Math.Max(Math.Abs(walker.Pos.X), Math.Abs(walker.Pos.Y)), 0, 9);
            (way, stops) = (way + step, stops + (step == 0 ? 1 : 0));
        }
        // 30 seconds at speed 3 make 90 at most. The lower bound leaves 5 units for pauses and for
        // steps cut short on arrival.
        Assert.InRange(way, 85, 90);
        // Stops are frames without any movement, not separate pauses.
        Assert.InRange(stops, 3, 30);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_way_to_the_target_leads_round_others_once_their_cells_are_closed(bool areClosed)
    {
        var walker = AddWalker(4.25f, 0.25f);
        // Three units stand in neighbouring cells across the straight way, so that going round
        // them takes a real detour.
        BattleUnitObjectData[] wall = [stage.AddEnemy(2.25f, -0.25f), stage.AddEnemy(2.25f, 0.25f), stage.AddEnemy(2.25f, 0.75f)];
        var hasCrossed = false;
        for (var i = 0; i < 3 * 60; i++)
        {
            // Cells of standing units count as closed only after the map has been brought up to
            // date. Without this call the walker goes straight through the wall, which is what the
            // other case expects.
            if (areClosed) Stage.Manager.UpdateMapMsg(Frame);
            walker.UpdateMoveToLockOnTargetByRoad(Frame, stage.Gun);
            // Looks at the cell that the walker is heading for, so a way through the wall is
            // noticed as soon as it is chosen.
            hasCrossed |= wall.Any(one => one.GetCurMapNodePos() == walker.GetTarMapNodePos());
        }
        Assert.Equal(!areClosed, hasCrossed);
        // On arrival the walker is in the cell of the gun, and (-1, -1) says that it has no next
        // cell.
        Assert.Equal((stage.Gun.GetCurMapNodePos(), new(-1, -1)), (walker.GetCurMapNodePos(), walker.GetTarMapNodePos()));
    }

    [Fact]
    public void Who_is_knocked_off_spins_away_upwards_and_is_gone_after_a_second()
    {
        var enemy = stage.AddEnemy(0, 95); // the field ends at 100
        stage.Run(1);
        // Must be set before Dead, which decides how the enemy leaves.
        enemy.mIsHitFly = true;
        enemy.Dead();
        stage.Run(0.9f);
        Assert.True(enemy.IsActive);
        // It has flown 9 to 14 units and is past the end of the field, but that must not remove it
        // before its second is over.
        Assert.InRange(enemy.Pos.Y, 104, 109);
        stage.Run(0.2f);
        Assert.False(enemy.IsActive);
    }

    [Fact]
    public void A_bubble_waits_rises_and_shrinks_away()
    {
        // The bubble waits 0.3 seconds and then rises at 1.5. After 0.5 seconds it has been rising
        // for 0.2, which gives 2 + 1.5 * 0.2 = 2.3. By then it has shrunk to 0.3, and after 0.85
        // seconds it is gone.
        stage.Gun.AddBubble(1, 2, 0.5f, 90, 0.3f, 1.5f);
        var bubble = Assert.Single(Stage.Manager.mBattleObjectList.OfType<BattleParticleObjectData>());
        stage.Run(0.2f);
        Assert.Equal(0, stage.Count("Particle1"));
        stage.Run(0.3f);
        Assert.Equal(1, stage.Count("Particle1"));
        Assert.Equal(2.3f, bubble.Pos.Y, 0.03f);
        Assert.Equal(0.3f, bubble.BattleBaseObjectUnit!.mObj.LocalScale.Y, 0.02f);
        stage.Run(0.35f);
        Assert.Equal(0, stage.Count("Particle1"));
    }

    [Fact]
    public void A_particle_below_a_root_of_its_own_is_left_to_it()
    {
        var (root, view) = (new SceneObject("root"), new BattleParticleObjectUnit());
        view.InitByEffectName("Particle1", 0, 0.5f, root);
        stage.Run(1);
        // After a whole second the particle still hangs below its root at its first size: it
        // neither shrinks nor goes away by itself.
        Assert.Equal((root, 0.5f), (view.mObj.Parent, view.mObj.LocalScale.Y));
    }

    [Theory]
    [InlineData(5, 30, 0)]
    [InlineData(15, 0, 20)]
    public void A_trail_changes_with_the_speed_of_its_object(float speed, float slow, float fast)
    {
        var trail = new SceneObject("cat").AddComponent<CatTrailCtrl>();
        (trail.mObj1, trail.mObj2) = (new SceneObject("slow").AddComponent<Particles>(), new SceneObject("fast").AddComponent<Particles>());
        // Lets the trail see its object at rest first, so that the next move is measured from a
        // known place.
        World.Step();
        // The way of one frame at the wanted speed. At 5 the slow particles are given off, at 15
        // the fast ones, and never both.
        trail.Object.Position += new Vector3(speed * Frame, 0, 0);
        World.Run(0.1); // standing still changes nothing
        Assert.Equal((slow, fast), (trail.mObj1.PerDistance, trail.mObj2.PerDistance));
    }
}
