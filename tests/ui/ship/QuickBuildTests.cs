/*
 * Checks the dialog that offers one thing to build. With too few goods, UpLv opens
 * GetFunctionDialog and the level stays 0; after OpenScreen.Give has filled the stock, the same
 * button raises the level to 1 and the dialog closes. Level hides that guns and facilities keep
 * their levels in different places.
 */
namespace Dragonship.Tests;

public sealed class QuickBuildTests
{
    [Theory]
    [InlineData(ShipBuildType.Rudder, "船舵")]
    [InlineData(ShipBuildType.Turret1, "老实铁炮")]
    [InlineData(ShipBuildType.AnimalHouse, "Lv.0/3")]
    public void One_tap_raises_one_thing_if_it_can_be_paid(ShipBuildType type, string name)
    {
        using var yard = new OpenScreen(Constant.QuickBuildDialog, new() { ["buildType"] = type }, () =>
        {
            TestPlayer.Data.ShipUpStage();
            TestPlayer.Data.mUnlockChapterID = 9;
            OpenScreen.Give(0);
        });
        yard.Expect(name).Tap("UpLv").Until("GetFunctionDialog").Wait(0.5f).Tap("GetFunctionDialog/Panel/Footer/Back").UntilGone("GetFunctionDialog").Expect("QuickBuildDialog");
        Assert.Equal(0, Level(type));

        OpenScreen.Give(1000);
        yard.Tap("UpLv").UntilGone("QuickBuildDialog");
        Assert.Equal(1, Level(type));
    }

    [Fact]
    public void Without_a_suggestion_it_says_so()
    {
        using var yard = new OpenScreen(Constant.QuickBuildDialog, new() { ["buildType"] = ShipBuildType.None });
        yard.Expect("眼下没有能敲打的").ExpectNot("UpLv").Tap("Back").UntilGone("QuickBuildDialog");
    }

    /// <summary>
    /// Turret1 keeps its level in the first gun slot, the other types tested here in their
    /// facility.
    /// </summary>
    static int Level(ShipBuildType type) =>
        type == ShipBuildType.Turret1 ? OpenScreen.Slot(1).gunLevel : OpenScreen.Facility(type).buildLevel;

    [Fact]
    public void A_price_turns_payable_as_soon_as_the_goods_are_there()
    {
        using var yard = new OpenScreen(Constant.QuickBuildDialog, new() { ["buildType"] = ShipBuildType.Rudder }, () => OpenScreen.Give(0));
        // Taken while nothing can be paid. The goods then arrive with the dialog still open, and
        // one text in another colour is enough to pass.
        var tooLittle = Colors();
        OpenScreen.Give(100_000);
        Assert.NotEqual(tooLittle, Colors());

        static Color[] Colors() => [.. Scenes.Find("QuickBuildDialog")!.GetComponentsInChildren<Text>().Select(text => text.Color)];
    }
}
