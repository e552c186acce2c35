/*
 * Checks pictures and things that lie about in a fight: plain effects, clouds, boxes, rewards,
 * items and dishes. A test makes an effect through BattleEffects.Show or from a kind number, sets
 * its places and times, calls StartAnim where it is something dropped, and then runs the stage
 * past the moments of interest. The places have to be set in the right order round StartAnim,
 * since that call chooses TargetPos from StartPos.
 */
using System.Numerics;
using Dragonship.Battle;

namespace Dragonship.Tests;

public class EffectTests
{
    /// <summary>
    /// The test framework makes a new instance of the class for a test, so each starts with a stage
    /// of its own.
    /// </summary>
    readonly Stage stage = new();

    static SceneObject Picture => Templates.Load("Common/Battle/Prefab/hit.prefab")!;

    [Fact]
    public void An_effect_shows_after_its_delay_and_vanishes_after_its_time()
    {
        // Hidden for 1 second, then shown for 2. The looks at 0, 0.9, 1.8 and 2.7 seconds give 0,
        // 0, 1, 1, and the last step ends at 3.6, after it has vanished.
        BattleEffects.Show(Picture, new(1, 2, 0), time: 2)!.AppearDelayTimer = 1;
        List<int> shown = [];
        for (var i = 0; i < 4; i++)
        {
            shown.Add(stage.Count("hit"));
            stage.Run(0.9f);
        }
        Assert.Equal([0, 0, 1, 1], shown);
        Assert.Equal(0, stage.Count("hit"));
    }

    /// <summary>
    /// The second effect is the same object as the first, so layer and time of the first use must
    /// be put back to their defaults. Running 2.9 seconds shows that the new time of 3 holds and
    /// not the old one of 0.5.
    /// </summary>
    [Fact]
    public void An_effect_that_is_used_again_knows_nothing_of_before()
    {
        var first = BattleEffects.Show(Picture, new(1, 2, 0), layer: BattleObjectHierarchyType.BOTTOM_LAYER, time: 0.5f);
        stage.Run(1);
        var second = BattleEffects.Show(Picture, default)!;
        Assert.Same(first, second);
        Assert.Equal((true, BattleObjectHierarchyType.DEFAULT, 3f), (second.IsActive, second.BattleObjectHierarchyType, second.mNeedDisappearTime));
        stage.Run(2.9f);
        Assert.Equal(1, stage.Count("hit"));
    }

    [Fact]
    public void A_cloud_waits_drifts_past_and_is_gone()
    {
        var weather = Add<BattleEffectWeatherData>(9);
        weather.mWeatherType = 3;
        stage.Run(2 + 10 + 5.8f);
        Assert.Equal(-7.8f, weather.Pos.X, 0.1f);
        stage.Run(0.5f);
        Assert.False(weather.IsActive);
    }

    /// <summary>
    /// StartPos is set before StartAnim, which works out the landing place. The thing lies there in
    /// state 2 for as long as it takes, until RecoverAllReward sends it to the ship at the origin.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_dropped_waits_until_the_ship_calls_it(bool isReward)
    {
        BattleEffectDropData box = isReward ? new BattleEffectRewardData() : Add<BattleEffectBoxData>(2);
        if (isReward) Stage.Manager.AddBattleObjectData(box); // no number names this kind
        (box.StartPos, box.mIsNeedReturn) = (new(5, 5, 0), true);
        box.StartAnim();
        stage.Run(5);
        Assert.Equal((2, box.TargetPos), (box.mBoxState, box.Pos));
        Stage.Manager.RecoverAllReward();
        stage.Run(2);
        Assert.Equal((false, Vector3.Zero), (box.IsActive, box.Pos));
    }

    /// <summary>
    /// The kind number decides which class of data the view makes during its Init call, so the data
    /// can be read only afterwards. The cast throws if kind and T do not belong together.
    /// </summary>
    static T Add<T>(int kind) where T : BattleEffectObjectData
    {
        var view = new BattleEffectObjectUnit();
        view.InitByEffectObj(Picture, 0, 1, kind, false, false);
        Stage.Manager.mScene.AddBattleUnit(view);
        return (T)view.mBaseObjectData;
    }

    /// <summary>
    /// The last two numbers enclose the end: the thing must still be there at the first time and
    /// gone at the second.
    /// </summary>
    [Theory]
    [InlineData(6, 5, 1.5f, 2.5f)] // a treasure rests and goes home by itself
    [InlineData(8, 0, 0.1f, 1)] // experience and an item are picked up near the ship
    [InlineData(3, 1, 0, 0.1f)]
    [InlineData(3, 5, 1.9f, 2.1f)] // or the item's time runs out
    public void What_is_dropped_is_gone_in_its_own_way(int kind, float x, float soonest, float latest)
    {
        var view = new BattleEffectObjectUnit();
        view.InitByEffectName("hit", 0, 1, kind, false);
        Stage.Manager.mScene.AddBattleUnit(view);
        var drop = (BattleEffectDropData)view.mBaseObjectData;
        drop.StartPos = drop.Pos = new(x, 0, 0);
        if (drop is BattleEffectItemData item) item.mCanExistTime = 4;
        drop.StartAnim();
        // Set after StartAnim, which would otherwise replace it with a place of its own choice.
        // This way the landing place is known, one above the start.
        drop.TargetPos = drop.StartPos + Vector3.UnitY;

        stage.Run(soonest);
        Assert.True(drop.IsActive);
        stage.Run(latest - soonest);
        Assert.False(drop.IsActive);
    }

    /// <summary>
    /// Both axes are limited by themselves, so (104, -104) becomes (100, -100). The target is known
    /// right after StartAnim, so no clock has to run.
    /// </summary>
    [Theory]
    [InlineData(2)]
    [InlineData(8)]
    public void Boxes_and_experience_land_within_the_field(int kind)
    {
        var view = new BattleEffectObjectUnit();
        view.InitByEffectName("hit", 0, 1, kind, false);
        var drop = (BattleEffectDropData)view.mBaseObjectData;
        drop.StartPos = new(104, -104, 0); // the field ends at 100
        drop.StartAnim();
        Assert.Equal(new(100, -100, 0), drop.TargetPos);
    }

    /// <summary>
    /// Time alone does not remove a dish; five seconds pass without effect, and the mark mIsEat
    /// ends it within a tenth of a second.
    /// </summary>
    [Fact]
    public void A_dish_waits_where_it_was_served_until_it_is_eaten()
    {
        var dish = Add<BattleEffectFoodData>(5);
        dish.TargetPos = new(3, 0, 0);
        dish.StartAnim();
        stage.Run(5);
        Assert.Equal((true, dish.TargetPos), (dish.IsActive, dish.Pos));
        dish.mIsEat = true;
        stage.Run(0.1f);
        Assert.False(dish.IsActive);
    }
}
