/*
 * Loads the duel as a scene and checks the whole chain from files to a finished fight, along with
 * the view of a unit. The constructor runs the loading to its end and picks out both fighters, so
 * each test begins with a battle that is not yet started. Only the first test starts it; the
 * others query or drive the crab's view directly and compare it with the numbers in the model
 * files.
 */
using Dragonship.Tests;

namespace Zu.Combat.Tests;

public sealed class DuelTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor body, so the files are in place when the scene
    /// is loaded.
    /// </summary>
    readonly ContentFolder content = new(Duel.Files);
    readonly BattleContext battle;
    readonly UnitEntity archer, crab;

    public DuelTests()
    {
        Scenes.LoadAsync("Duel");
        // Loading needs world time to finish, and only afterwards are the instance and its units
        // read. Single also fails if the scene holds any number of enemies but one.
        World.Run(0.1);
        battle = BattleContext.Instance;
        (archer, crab) = (battle.mPlayerUnit!, battle.mEnemyTeamList.Single());
    }

    public void Dispose() => content.Dispose();

    static SceneObject ObjectOf(UnitEntity unit) => unit.mUnitViewComponent.mUnitView.Object;
    /// <summary>
    /// The animator sits on the model, a descendant of the unit's object, hence the search in the
    /// children.
    /// </summary>
    static Animator AnimatorOf(UnitEntity unit) => ObjectOf(unit).GetComponentInChildren<Animator>()!;

    [Fact]
    public void A_fight_made_of_files_runs_to_its_end()
    {
        var news = new List<string>();
        battle.OnHpChanged += (unit, left, most) => news.Add($"{unit.mUnitDataObject.Id} {left}/{most}");
        battle.OnEnemyClear += () => news.Add("won");
        battle.StartBattle();
        // Gives up after 20 seconds of world time, so a fight that stalls fails on the news
        // instead of hanging.
        for (var i = 0; i < 200 && !news.Contains("won"); i++) World.Run(0.1);

        // The crab reaches further, the archer strikes harder and catches his breath once; of each two arrows one passes behind.
        Assert.Equal(["Archer 90/100", "Archer 95/100", "Crab 45/70", "Archer 85/100", "Crab 20/70", "Archer 75/100", "Crab 0/70", "won"], news);
        Assert.Equal((5, 12), (MathF.Round(archer.mPosition.X), crab.mPosition.X));
        Assert.Equal((270, 0), (archer.mRotation, ObjectOf(archer).Rotation)); // he faces the crab, and his picture stays upright
        // The archer's own file names neither state. They reach him through Buff_Steady, the child
        // of Buff_Brave, and so show that child buffs take effect.
        Assert.True(archer.mIsForceBody && !archer.mIsEnableBlink);

        World.Run(1);
        // Release2 leads back to Idle at its end, while Dead is final and stays.
        Assert.Equal(("Idle", "Dead"), (AnimatorOf(archer).State, AnimatorOf(crab).State));
        // The clip turns the head to 90 within half a second, and the object shows it with the
        // opposite sign. It holds the last key once the clip is over.
        Assert.Equal(-90, ObjectOf(crab).FindDeep("Head")!.LocalRotation, 0.1f);
        Assert.False(ObjectOf(crab).GetComponent<CapsuleVolume>()!.Enabled);
        // The fallen crab is removed only after a while. The list of children also shows that no
        // arrow was left behind.
        World.Run(4);
        Assert.Equal(["Archer"], battle.Object.Children.Select(child => child.Name));
    }

    [Fact]
    public void A_model_tells_its_size_points_and_times()
    {
        var view = crab.mUnitViewComponent;
        // The model's radius of 0.4 times the crab's UnitModeScale of 2 gives 0.8, and view, agent
        // and capsule must agree on it.
        Assert.Equal((0.8f, 0.8f, 0.8f), (view.GetRaduis(), view.GetNavMeshAgent()!.Radius, ObjectOf(crab).GetComponent<CapsuleVolume>()!.Radius));
        Assert.Equal(new(12, 1, 0), view.GetPointGameObject(ViewPointType.BulletLaunch).Position);
        // The model names no object for Foot, so the model itself stands in.
        Assert.Equal("Model", view.GetPointGameObject(ViewPointType.Foot).Name);
        Assert.Equal((0.6f, 0.25f, 0.6f - 0.25f), Times(AnimationType.DefaultAttack));
        // Move has no entry in mAnimationTimes and gets a total of 1 with no key point.
        Assert.Equal((1, 0, 0), Times(AnimationType.Move));

        (float, float, float) Times(AnimationType type) => (view.GetAnimTotalTime(type), view.GetAnimKeyPointTime(type), view.GetAnimKeyPointLeftTime(type));
    }

    [Fact]
    public void A_new_model_plays_in_the_time_of_the_battle_unless_the_unit_is_locked_or_dead()
    {
        var view = crab.mUnitViewComponent;
        // The scale of 3 lifts the hand from height 1 to 3, which shows that the points are looked
        // up in the new model.
        view.UpdateMode("Model.prefab", 3);
        World.Step();
        Assert.Equal(new(12, 3, 0), view.GetPointGameObject(ViewPointType.BulletLaunch).Position);
        battle.mTimeScale = 0.5f;
        view.PlayAnimation(AnimationType.DefaultAttack, 3);
        // The speed is the requested 3 times the battle's time scale of 0.5.
        Assert.Equal(("Release2", 1.5f), (AnimatorOf(crab).State, AnimatorOf(crab).Speed));

        // The lock is a count, so the -1 below takes back exactly this 1. While it holds, both the
        // turn to 180 and the change to Idle are refused, and neither is made up for after the
        // release.
        crab.CountStatus(StatusType.LockAnimation, 1);
        crab.mRotation = 180;
        view.PlayAnimation(AnimationType.Idle, 1);
        crab.CountStatus(StatusType.LockAnimation, -1);
        crab.mIsDead = true;
        view.PlayAnimation(AnimationType.Idle, 1);
        Assert.Equal(("Release2", 0), (AnimatorOf(crab).State, crab.mRotation));
        // Dead is the one animation tried here that a dead unit still accepts.
        view.PlayAnimation(AnimationType.Dead, 1);
        Assert.Equal("Dead", AnimatorOf(crab).State);

        view.SetVisiable(false);
        // Hiding switches off the model below the unit and leaves the unit's own object active.
        Assert.Equal((true, false), (ObjectOf(crab).ActiveSelf, ObjectOf(crab).FindDeep("Head")!.ActiveInHierarchy));
    }
}
