/*
 * Plays the salvage game, in which a swinging hook is shot at things in the sea. The fixture sets
 * the number of tries to 2, and Shoot returns only when the hook has come back. Whether something
 * was caught is seen from the number of widgets left in the field, and its worth from Owned,
 * before and after the shot.
 */
using Dragonship.MiniGames;

namespace Dragonship.Tests;

public sealed class MinerTests : IDisposable
{
    readonly ScreenAtStop game = new(Constant.HuangJinKuangGongDialog, 14, prepare: () => TestPlayer.Tune("HuangJinKuangGongCount", 2));

    public void Dispose() => game.Dispose();

    static SceneObject Field => Scenes.Find("HuangJinKuangGongDialog")!;
    static string Tries => Field.FindDeep("Tries")!.GetComponent<Text>()!.Value;
    static List<KuangGongWidget> Items => Field.GetComponentsInChildren<KuangGongWidget>();

    void Shoot()
    {
        // The short wait lets the hook leave the state None. Without it the loop would end at
        // once, before the shot had begun.
        game.Tap("放钩！").Wait(0.1f);
        while (Field.GetComponentInChildren<KuangGongHangerCtrl>()!.mHangerSatus != HangerStatus.None) game.Wait(0.05f);
    }

    [Fact]
    public void Each_catch_costs_a_try_and_brings_what_hung_on_the_hook()
    {
        game.Tap("开捞").Wait(0.5f);
        // Only a catch lowers tries, so the loop goes on through misses until two things have been
        // caught.
        for (var tries = 2; tries > 0;)
        {
            var (before, count) = (Owned(), Items.Count);
            Shoot();
            game.Wait(0.1f);
            var isCaught = Items.Count < count;
            // The decrement sits inside the expected value: a catch at 2 tries expects the text
            // "1", while a miss expects "2" again.
            Assert.Equal(isCaught ? --tries : tries, int.Parse(Tries));
            Assert.Equal(isCaught, Owned() > before);
            if (isCaught) PutAway();
            game.Wait(0.7f); // the hook swings on
        }
        game.Tap("Stage/Sea");
        Assert.True(game.WasTold("打捞次数不足"));
        game.Tap("继续航行").UntilGone("HuangJinKuangGongDialog");
        Assert.Equal((1, false), (ScreenAtStop.Route.eventIndex, ScreenAtStop.Route.isArrived));
    }

    [Fact]
    public void A_new_field_costs_nothing_even_if_asked_for_twice()
    {
        game.Tap("开捞").Tap("换一片").Tap("换一片").Wait(0.5f);
        // Two taps must leave a single field of 15 to 19 things; two fields on top of each other
        // would make at least 30.
        Assert.InRange(Items.Count, 15, 19);
        Assert.Equal("2", Tries);
        game.Tap("HuangJinKuangGongDialog/Close").Until("还有次数没用完").Wait(0.3f).Tap("确定").UntilGone("HuangJinKuangGongDialog");
        Assert.Equal(1, ScreenAtStop.Route.eventIndex);
    }

    [Fact]
    public void What_the_swinging_claws_touch_already_is_caught_by_the_shot()
    {
        game.Tap("开捞").Wait(0.5f);
        var (near, hook) = (Items.First(item => item.SundriesInfo.type == SalvageType.Box), Field.FindDeep("Catch")!);
        // With the others gone, the box is the only thing that the shot can bring up.
        foreach (var other in Items.Except([near])) other.Object.Destroy();
        near.Object.Position = hook.Position;
        game.Wait(0.05f);
        // Lying under the claws does not count as a hit while the hook only swings. The shot has
        // to notice a touch that began before it.
        Assert.False(near.mIsHited);
        Shoot();
        Assert.Equal((true, "1", 1), (near.mIsHited, Tries, TestPlayer.Data.mCollectInfos.Count));
        game.Until("留在船上");
    }

    /// <summary>
    /// A catch may be a prop or a piece for the collection, so both are added up and either one
    /// raises the sum.
    /// </summary>
    static long Owned() => TestPlayer.Data.mProps.Values.Sum() + TestPlayer.Data.mCollectInfos.Count;

    void PutAway()
    {
        // A piece for the collection shows its own dialog, which has to be answered before the
        // rewards can be put away.
        if (Scenes.Find("CollectionShowDialog") != null) game.Wait(0.5f).Tap("留在船上").Wait(0.5f);
        game.PutAwayRewards();
    }
}
