/*
 * Measures time and memory of a crowded fight, after a first half that is run but not counted. The
 * standing bullets and enemies are set up once, while volleys keep coming during both halves, so
 * starting and ending bullets is part of what is measured.
 */
using Dragonship.Battle;

namespace Dragonship.Tests;

public class LargeFightTests(ITestOutputHelper output)
{
    /// <summary>
    /// Frames is the length of the warm-up as well as of the measured part.
    /// </summary>
    const int Enemies = 60, Bullets = 300, Frames = 300;

    [Fact]
    public void Sixty_enemies_and_three_hundred_bullets_move_in_time_and_leave_no_rubbish()
    {
        var stage = new Stage();
        for (var i = 0; i < Enemies; i++) stage.AddEnemy(i % 10 * 2 - 9, 3 + i / 10 * 2);
        // Slow ones that never end, a ring that hits again and again, and a volley each tenth of a second.
        stage.Shoot(null, null, [.. Enumerable.Range(0, Bullets).Select(i => new CommonBulletConfig { mStartDir = i * 1.2f, mStartSpeed = 0.02f, mDurationTime = 1000, mCollisionRange = 0.1f })]);
        var volley = new SkillConfig_Common
        {
            Name = "Volley", mDefaultBulletRes = Templates.Load("Common/Battle/Prefab/ball.prefab"), mDefaultBoomRes = Templates.Load("Common/Battle/Prefab/hit.prefab"),
            mBullets = [.. Enumerable.Range(0, 6).Select(i => new CommonBulletConfig { mStartDir = 60 + i * 12, mDurationTime = 1 })],
        };
        var (taken, rubbish) = (0.0, 0L);
        for (var i = -Frames; i < Frames; i++)
        {
            // The cast stands before the counters are read, so what it costs itself is left out;
            // the frames that move its bullets are counted.
            if (i % 6 == 0) stage.Cast(volley);
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Effort.SoFar;
            stage.Run(1 / 60f);
            if (i < 0) continue;
            taken += Effort.SoFar - start;
            rubbish += GC.GetAllocatedBytesForCurrentThread() - before;
        }
        var cost = $"{stage.Bullets.Count()} bullets, {taken / Frames:0.00} ms and {rubbish / Frames} bytes a frame";
        output.WriteLine(cost);
        Assert.True(taken / Frames < 1000 * World.FrameTime, cost);
        // The bytes of the measured frames are added up, so a single allocation in one of them is
        // enough to fail.
        Assert.Equal(0, rubbish);
    }
}
