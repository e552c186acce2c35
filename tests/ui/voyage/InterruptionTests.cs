/*
 * Crosses the voyage with fights, fishing, other scenes and dialogs that close at awkward moments.
 * The tests bring the ship to a stop or near one through Voyager, interrupt her, and then read the
 * state of the route. A stop that is done leaves eventIndex at 1 and isArrived false; one that
 * still waits keeps isArrived true. Wood serves to tell whether a stop has paid, and the opacity
 * of the battle root whether the ship can be seen.
 */
using Dragonship.Sea;
using Dragonship.UI.Main;
using Dragonship.UI.Voyage;

namespace Dragonship.Tests;

/// <summary>The ship goes on while the player is busy elsewhere: what comes between must neither stick nor pay twice.</summary>
public sealed class InterruptionTests : IDisposable
{
    readonly Voyager game = new();

    public void Dispose() => game.Dispose();

    static long Wood => TestPlayer.Data.mTotalProps.GetValueOrDefault(Constant.Wood_ID);

    [Fact]
    public void A_stop_reached_behind_the_cover_of_a_dungeon_waits_for_the_return()
    {
        game.Tap("Dungeons").Wait(0.5f).Tap("Waves").Wait(1);
        Voyager.Approach(Voyager.WoodField);
        game.Tap("开打").Wait(1);
        Assert.True(SeaGame.Route.isArrived);
        // The ship has arrived during the dungeon fight, and a call to sail on must not set her
        // moving in the middle of it.
        StopDialog.GoOnSail();
        Assert.False(SeaGame.Manager.mIsSail);

        // True means a defeat, which is why no try is used up and the count stays at 0/10.
        SeaGame.Manager.GameFinish(true, false);
        game.Until("DungeonsOverDialog").Wait(0.5f).Expect("0/10").Tap("收下").Until("收进船舱").Wait(1).Tap("收进船舱").UntilGone("ShowRewardPropsDialog");
        Assert.Equal((1, false), (SeaGame.Route.eventIndex, SeaGame.Route.isArrived));
    }

    [Theory]
    [InlineData("Dungeons")]
    [InlineData("Fishing")]
    public void The_rush_to_a_stop_goes_on_after_an_outing(string way)
    {
        game.Tap(way).Wait(1);
        // The stop is put on the route while the panel for the outing is open, so the ship's rush
        // towards it is cut short by the outing.
        RunningManager.Instance.AddSailRoutEvent(Voyager.WoodField);
        if (way == "Fishing") game.Tap("去钓鱼").Until("下竿").Tap("FishDialog/Close");
        else
        {
            game.Tap("Waves").Wait(0.5f).Tap("开打").Wait(2);
            SeaGame.Manager.GameFinish(true, false);
            game.Until("DungeonsOverDialog").Wait(0.5f).Tap("收下");
        }
        game.Wait(1);
        DialogManager.Instance.DestroyAllDialog();
        // Not there yet, so the arrival awaited below comes from the rush going on and did not
        // happen during the outing.
        Assert.False(SeaGame.Route.isArrived);
        SeaGame.Until(() => SeaGame.Route.isArrived, 5);
    }

    [Theory]
    [InlineData(Voyager.Animals, Constant.CatchMiniGameScene)]
    [InlineData(Voyager.Garden, Constant.SpiritPlantScene)]
    public void A_stop_with_its_own_scene_waits_until_the_screens_are_closed(int stop, string scene)
    {
        // The dungeon screen is open before the ship arrives. As long as it stays, the scene must
        // not change, and closing it is enough to let the stop begin.
        game.Tap("Dungeons");
        game.Reach(stop).Wait(2);
        Assert.Equal(Constant.MainScene, Scenes.Current);
        game.Tap("DungeonsChooseDialog/Footer/Back").Wait(2);
        Assert.Equal(scene, Scenes.Current);
    }

    [Fact]
    public void A_fight_does_not_come_between_paying_for_plans_and_choosing_one()
    {
        // Points enough to pay for the plans, so the player gets as far as the choice.
        TestPlayer.Data.mProps[Constant.TechnologyPoint] = 1000;
        game.Tap("GunTech").Wait(1).Tap("Enter");
        // The four seconds give the fight time to break in. It may come only after the player has
        // left the choice and confirmed that.
        game.Reach(Voyager.Raiders).Wait(4).ExpectNot("迎战");
        game.Tap("BuyGunDialog/Back").Wait(0.5f).Tap("确定").Until("迎战");
    }

    [Fact]
    public void Fishing_on_the_way_neither_loses_the_stop_nor_frees_the_compass()
    {
        game.Tap("Fishing").Wait(1);
        Voyager.Approach(Voyager.WoodField);
        game.Tap("去钓鱼").Until("下竿");
        game.Tap("FishDialog/Close").Until("收进船舱").Wait(1);
        Assert.True(SeaGame.Route.isArrived);
        // The reward lies over the main screen, so the compass button is called directly. It must
        // refuse, because the stop is not finished until the reward is put away.
        Scenes.Find("MainDialog")!.GetComponentInChildren<NormalUIs>()!.ButtonClick("ExploreBtn");
        game.Until("航行探索中").Tap("收进船舱").UntilGone("ShowRewardPropsDialog");
        Assert.Equal((1, false), (SeaGame.Route.eventIndex, SeaGame.Route.isArrived));
    }

    [Theory]
    [InlineData(Voyager.WoodField)]
    [InlineData(Voyager.Wreck)]
    public void A_stop_whose_summary_was_swept_away_is_not_had_again(int stop)
    {
        game.Reach(stop);
        // The wreck takes a salvage run first, and an attempt to go fishing during the run gets
        // only a message. Its summary may take up to 25 seconds to come.
        if (stop == Voyager.Wreck) game.Tap("动手").Tap("Fishing").Wait(0.5f).Tap("去钓鱼").Until("正在打捞").Until("SalvageClearDialog", 25);
        // Read while the summary is up and the stop has paid. Going back after the sweep must add
        // nothing and must end the stop without a dialog.
        var wood = Wood;
        DialogManager.Instance.DestroyAllDialog();
        game.Wait(1).Tap("再去看看");
        Assert.Equal((wood, false, false), (Wood, SeaGame.Route.isArrived, DialogManager.Instance.IsDialogExist()));
    }

    /// <summary>Behind the panel of a stop the ship is out of sight. However the panel goes, she comes back.</summary>
    [Theory]
    [InlineData("sails on")]
    [InlineData("closes it")]
    [InlineData("goes elsewhere")]
    [InlineData("opens another screen")]
    [InlineData("goes fishing")]
    [InlineData("fights")]
    public void The_ship_is_away_only_while_the_panel_of_a_stop_shows(string way)
    {
        game.Reach(Voyager.Tribe).Until("TribeDialog").Wait(0.5f);
        Assert.Equal(0, Sight());
        switch (way)
        {
            case "sails on":
                game.Tap("继续航行");
                break;
            // Opening the panel a second time must hide the ship again, and closing it must bring
            // her back again.
            case "closes it":
                game.Tap("TribeDialog/Panel/Footer/Back").Wait(1).Tap("再去看看").Until("TribeDialog").Wait(0.5f);
                Assert.Equal(0, Sight());
                game.Tap("TribeDialog/Panel/Footer/Back");
                break;
            case "goes elsewhere":
                DialogManager.Instance.TryDestroyAllDialog();
                DialogManager.Instance.CreateDialog(Constant.BuildShipDialog);
                break;
            case "opens another screen":
                DialogManager.Instance.CreateDialog(Constant.BuyGunDialog);
                break;
            case "goes fishing":
                // The panel is left standing when the scene changes, and it is back after the
                // fishing, so it still has to be closed by sailing on.
                SeaGame.Manager.TryLeaveFor(Constant.FishScene, Venture.Outing);
                game.Until("下竿").Tap("FishDialog/Close").Until("TribeDialog").Wait(0.5f).Tap("继续航行");
                break;
            case "fights":
                SeaGame.Fight(100101);
                break;
        }
        game.Wait(1);
        Assert.Equal(1, Sight());

        // Gives 0 when the ship is hidden and 1 when she is in full sight; the wait before the
        // last reading leaves time for the change.
        static float Sight() => SeaGame.Scene.BattleRootObject.GetComponent<CanvasGroup>()!.Alpha;
    }

    [Fact]
    public void A_card_left_open_makes_way_for_what_is_tapped_next()
    {
        var (food, wood) = (StaticDataInterface.Props.GetProps(Constant.Food_ID)!, StaticDataInterface.Props.GetProps(Constant.Wood_ID)!);
        GameFunction.OpenGoodsMsgDialog(new(GoodsType.Props, Constant.Food_ID, 1));
        game.Until(food.Des);
        GameFunction.OpenRewardDialog([new(GoodsType.Props, Constant.Wood_ID, 1)]);
        game.Wait(1).Tap("GoodsItem").Until(wood.Des).UntilGone(food.Des);
    }

    [Fact]
    public void Who_waited_for_a_replaced_card_still_goes_on()
    {
        var curio = new GoodsInfo(GoodsType.Collection, StaticDataInterface.Collectibles.Rows[0].CollectionID, 1);
        var calls = 0;
        // The braces make the callback an Action. With calls++ as its whole body it would be a
        // Func<int>, another type of delegate.
        DialogManager.Instance.CreateDialog(Constant.CollectionShowDialog, new() { ["collectionShowInfo"] = new List<GoodsInfo> { curio }, ["callBack"] = () => { calls++; } });
        GameFunction.OpenRewardDialog([curio]);
        game.Wait(1).Tap("留在船上").UntilGone("CollectionShowDialog");
        // The card for the same curio takes the place of the first one, yet the first one's
        // callback must run, and just once.
        Assert.Equal(1, calls);
    }
}
