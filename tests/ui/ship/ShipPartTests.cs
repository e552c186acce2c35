/*
 * Checks the ship building dialog: its page of facilities, its pages of parts, and the camera
 * behind them. LargestShip comes first where parts are needed, because a smaller ship shows
 * facilities even when shipPart is asked for. From a page of parts the first Back leads to the
 * facilities and the second closes the dialog.
 */
namespace Dragonship.Tests;

public sealed class ShipPartTests
{
    /// <summary>
    /// Climbs stage by stage through ShipUpStage until the table's highest stage is reached; a ship
    /// already there is left alone.
    /// </summary>
    static void LargestShip()
    {
        while (TestPlayer.Data.mShipStage < StaticDataInterface.ShipData.GetMaxStage()) TestPlayer.Data.ShipUpStage();
    }

    [Fact]
    public void A_part_is_put_together_worn_and_taken_off()
    {
        using var yard = new OpenScreen(Constant.BuildShipDialog, prepare: LargestShip);
        yard.Expect("造船").Tap("船尾").Wait(0.5f).ExpectNot("甲板").ExpectNot("造船").Expect("船饰").Expect("光着也好看，挑一件更好看");
        // The numbers are owned and needed: putting the part together uses 1 of 100000, so 99999/1
        // remains.
        yard.Tap("100000/1").Expect("航行收入加3%").Tap("拼起来").Wait(0.2f).Expect("打磨").Expect("99999/1");
        // This object is kept for the rest of the test, so the checks on isHide and partID see
        // what the buttons change in it.
        var worn = TestPlayer.Data.mNewWearShipPartInfos[ShipPartType.ShipTail];
        Assert.Equal(1, TestPlayer.Data.mNewShipPartInfos[worn.partID].qualityLevel);
        yard.Tap("藏起外观").Expect("HidePart/Check");
        Assert.True(worn.isHide);
        yard.Tap("藏起外观").ExpectNot("HidePart/Check").Tap("卸下").Wait(0.2f).Expect("船尾");
        Assert.Equal("", worn.partID);

        // Another place only changes the row.
        yard.Tap("船首").Wait(0.1f).Tap("100000/1").ExpectNot("航行收入加3%").ExpectNot("甲板");

        // Back leads to the facilities first, then out.
        yard.Tap("Footer/Back").Wait(0.5f).Expect("甲板").Expect("造船").Tap("Footer/Back").UntilGone("BuildShipDialog");
    }

    [Fact]
    public void Three_parts_of_a_suit_do_more_together()
    {
        using var yard = new OpenScreen(Constant.BuildShipDialog, new() { ["shipPart"] = true }, () =>
        {
            LargestShip();
            foreach (var part in StaticDataInterface.ShipPart.GetOneSuitDatas("6"))
            {
                // A part must be put together before it can be worn, so the order of these two
                // calls matters.
                ApiHelper.UpLevelShipPart(part.PartID, null);
                ApiHelper.WearShipPart(part.PartID, null);
            }
        });
        // The worn part is the last of its row, and in sight.
        yard.Tap("99999/1").Expect("火鸟套").Tap("套装效果").Wait(0.5f).Expect("船身耐久:(10%/15%/20%/25%/30%)").Tap("知道了").UntilGone("ShipPartEffectDialog");
        yard.Tap("全部套装").Wait(2).Expect("0/3").Expect("+1%").Tap("AllShipPartDialog/Panel/Back").UntilGone("AllShipPartDialog");
        yard.Tap("Footer/Back").UntilGone("BuildShipDialog");
    }

    [Fact]
    public void A_smaller_ship_opens_with_its_facilities()
    {
        using var yard = new OpenScreen(Constant.BuildShipDialog, new() { ["shipPart"] = true });
        yard.Expect("甲板").ExpectNot("船尾");
    }

    [Fact]
    public void The_camera_follows_the_pages()
    {
        using var sea = new SeaGame(stage: 8);
        DialogManager.Instance.CreateDialog(Constant.BuildShipDialog);
        var hand = new Driver().Wait(0.5f);
        // The steps build on each other: the stern page sets the camera to -2, Back to the
        // facilities to -4, and Back out of the dialog to 0.
        foreach (var (button, height) in new[] { ("船尾", -2), ("Footer/Back", -4), ("Footer/Back", 0) })
        {
            hand.Tap(button).Wait(0.5f);
            Assert.Equal(height, Camera.Main!.Object.LocalPosition.Y);
        }
    }
}
