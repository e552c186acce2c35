/*
 * Opens the fire and the rats by themselves and closes each by going back or by watching a film,
 * which returns one stolen thing.
 */
namespace Dragonship.Tests;

/// <summary>Fire and rats on board.</summary>
public sealed class MishapTests
{
    [Theory]
    [InlineData("Back")]
    [InlineData("看一段，修好它")]
    public void A_fire_is_told_and_over_either_way(string button)
    {
        using var screen = new ScreenAtStop(Constant.FireDialog);
        screen.Expect("船只当前耐久-25%").Tap(button).UntilGone("FireDialog");
    }

    [Theory]
    [InlineData("Back", false)]
    [InlineData("看一段，找回来", true)]
    public void A_film_brings_back_the_last_thing_that_the_rats_took(string button, bool isBack)
    {
        var lost = new List<string>();
        // The dialog's parameters hold this same list, so filling it here also fills what the
        // dialog reads. Two things are lost, to show that only the last returns.
        using var screen = new ScreenAtStop(Constant.RatInfestationDialog, parameters: new() { ["goodIds"] = lost }, prepare: () =>
            lost.AddRange(StaticDataInterface.Drift.Rows.Where(row => row.AddType == 1).Take(2).Select(row => row.ID)));
        screen.Tap(button).UntilGone("RatInfestationDialog");
        Assert.Equal(isBack ? [lost[1]] : [], TestPlayer.Data.mSalvageGoodsIDs);
    }
}
