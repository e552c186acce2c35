/*
 * Tests the dialog in which the parts of the ship are built, raised and, once complete, promoted
 * to the next stage. Most tests open it alone through OpenScreen, whose prepare step sets levels,
 * stage and chapter before the dialog reads them. The camera test runs the whole sea game instead,
 * because it compares the view before, during and after other things happen.
 */
using System.Numerics;

namespace Dragonship.Tests;

public sealed class BuildShipTests
{
    /// <summary>
    /// Builds a new dictionary on each use, so no two dialogs share one.
    /// </summary>
    static Dictionary<string, object> Rudder => new() { ["buildTypeId"] = (int)ShipBuildType.Rudder };

    [Fact]
    public void The_player_builds_the_rudder_and_sees_it_grow()
    {
        using var yard = new OpenScreen(Constant.BuildShipDialog, Rudder);
        var wood = TestPlayer.Data.mProps[Constant.Wood_ID];
        yard.Expect("船舵").Expect("Lv.0/3").Tap("建造").Wait(0.5f).Expect("Lv.1/3").Expect("2级").Tap("升级").Wait(0.5f).Expect("Lv.2/3");
        Assert.Equal(2, OpenScreen.Facility(ShipBuildType.Rudder).buildLevel);
        Assert.True(TestPlayer.Data.mProps[Constant.Wood_ID] < wood);
        yard.Tap("Back").UntilGone("BuildShipDialog");
    }

    [Fact]
    public void The_row_moves_to_what_was_asked_for_and_to_what_the_finger_wants()
    {
        using var yard = new OpenScreen(Constant.BuildShipDialog, new() { ["buildTypeId"] = (int)ShipBuildType.SalvageBox }, () =>
        {
            while (TestPlayer.Data.mShipStage < 4) TestPlayer.Data.ShipUpStage();
            // Different levels give the two cells different texts, "Lv.7/12" and "Lv.5/12", by
            // which the driver finds them in the row.
            OpenScreen.Facility(ShipBuildType.SalvageBox).buildLevel = 7;
            OpenScreen.Facility(ShipBuildType.Deck).buildLevel = 5;
        });
        // The row must open at the salvage box, or the first tap finds nothing. Two drags then
        // bring the deck into reach.
        yard.Tap("Lv.7/12").Drag("Lv.7/12", new Vector2(900, 0)).Wait(1).Drag("FacilityCell", new Vector2(900, 0)).Wait(1).Tap("Lv.5/12").Expect("5级");
    }

    /// <summary>Both turn the eye back to the sea.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_eye_stays_on_the_ship_while_the_player_buys_and_the_ship_sails(bool isBuying)
    {
        using var sea = new SeaGame();
        TestPlayer.Unlock();
        Sea.BattleManager.Instance.mScene!.SetIslandCameraMsg();
        var hand = new Driver().Wait(0.5f);
        DialogManager.Instance.CreateDialog(Constant.BuildShipDialog);
        hand.Wait(0.5f);
        Assert.Equal(StaticDataInterface.ShipData.GetShipData(TestPlayer.Data.mShipStage)!.Camera, Camera.Main!.Size);
        // Kept before anything happens and compared afterwards: both must be -4. Only when the
        // dialogs are gone may the camera return to 0.
        var height = Camera.Main.Object.LocalPosition.Y;
        if (isBuying)
        {
            GameFunction.OpenGetFunctionDialog(GetPropType.SeaMap);
            hand.Until("GetFunctionDialog").Wait(0.5f).Tap("商城").Until("ShopDialog").Wait(0.5f).Tap("ShopDialog/Panel/Footer/Back").UntilGone("ShopDialog");
        }
        else UI.Voyage.StopDialog.GoOnSail();
        hand.Wait(0.5f);
        Assert.Equal((-4, -4), (height, Camera.Main.Object.LocalPosition.Y));
        DialogManager.Instance.DestroyAllDialog();
        hand.Wait(0.5f);
        Assert.Equal(0, Camera.Main.Object.LocalPosition.Y);
    }

    [Fact]
    public void While_the_crew_is_at_work_there_is_no_button()
    {
        // A pending status means that work is going on, so the text takes the place of the button.
        using var yard = new OpenScreen(Constant.BuildShipDialog, Rudder, () => OpenScreen.Facility(ShipBuildType.Rudder).buildStatus = TaskStatus.Pending);
        yard.Expect("施工中，去甲板敲两下").ExpectNot("建造").Expect("1/2");
        // Finishes the work without the crew. The level goes from 0 to 1, and the count of "1/2"
        // starts again at "0/2".
        ApiHelper.UpLevelShipBuild(ShipBuildType.Rudder, null);
        yard.Wait(0.1f).Expect("升级").Expect("Lv.1/3").Expect("0/2");
    }

    /// <summary>
    /// Level 3 at stage 1 waits for the chapter while chapter 1 is open, and for the ship's
    /// promotion once chapter 9 is. Level 30 at stage 8 is the end.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 1, "通过第1章可升级")]
    [InlineData(3, 1, 9, "船只晋升可升级")]
    [InlineData(30, 8, 9, "已满级")]
    public void The_player_reads_what_the_next_level_waits_for(int level, int stage, int chapter, string text)
    {
        using var yard = new OpenScreen(Constant.BuildShipDialog, Rudder, () =>
        {
            (TestPlayer.Data.mShipStage, TestPlayer.Data.mUnlockChapterID) = (stage, chapter);
            OpenScreen.Facility(ShipBuildType.Rudder).buildLevel = level;
        });
        // The button can be tapped all the same, but the level must stay as it was.
        yard.Expect(text).Tap("UpLv").Wait(0.1f);
        Assert.Equal(level, OpenScreen.Facility(ShipBuildType.Rudder).buildLevel);
    }

    [Fact]
    public void All_built_and_the_sea_passed_the_ship_is_promoted()
    {
        using var yard = new OpenScreen(Constant.BuildShipDialog, prepare: OpenScreen.BuildAll);
        // Everything is built, yet the promotion stands at 93% and is refused, as chapter 1 has
        // not been passed.
        yard.Expect("93%").Tap("Promotion").Wait(0.5f).Expect("通过第1章").Expect("还差一点").Tap("UpStage").Wait(0.1f).Expect("未达到升阶条件").Tap("BuildShipUpStageDialog/Panel/Footer/Back").UntilGone("BuildShipUpStageDialog");

        // Unlocking chapter 2 counts as having passed chapter 1. The promotion dialog was closed
        // before, so it opens with the new state.
        TestPlayer.Data.mUnlockChapterID = 2;
        yard.Tap("Promotion").Wait(0.5f).ExpectNot("还差一点").Tap("UpStage").UntilGone("BuildShipUpStageDialog").UntilGone("BuildShipDialog");
        Assert.Equal(2, TestPlayer.Data.mShipStage);
    }
}
