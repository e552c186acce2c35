/*
 * Opens the dialog that closes a mini game with a given result and checks what the player's data
 * holds afterwards. The parameters carry the goods won, the chest level and the kind of chest; the
 * tests then tap through the dialog or quit in the middle.
 */
namespace Dragonship.Tests;

public sealed class ClearTests
{
    /// <summary>
    /// Unknown is a kind for which no chest is found, so level 1 with it must yield nothing and
    /// still let the dialog close.
    /// </summary>
    const int Plants = 2, Unknown = 9;

    /// <summary>Whatever was won, and even if nobody knows the chest: the ship sails on.</summary>
    [Theory]
    [InlineData(0, Plants, 0, 0)]
    [InlineData(0, Plants, 40, 0)]
    [InlineData(2, Plants, 40, 1)]
    [InlineData(1, Unknown, 40, 0)]
    public void A_game_with_its_own_scene_leads_back_to_the_voyage(int chest, int kind, int wood, int found)
    {
        var goods = new List<GoodsInfo> { new(GoodsType.Props, "Wood", wood) };
        using var game = new ScreenAtStop(Constant.MiniGameClearDialog, 21, new() { ["goodsInfoList"] = goods, ["rewardLever"] = chest, ["ColectType"] = kind });
        var before = TestPlayer.Data.mProps.Values.Sum();
        game.Wait(1).Tap("带回船上").Wait(2.5f);
        if (found > 0) game.Until("留在船上").Wait(0.5f).Tap("留在船上").Wait(0.5f);
        if (wood > 0) game.PutAwayRewards();
        game.UntilGone("MiniGameClearDialog");
        Assert.Equal((1, false), (ScreenAtStop.Route.eventIndex, ScreenAtStop.Route.isArrived));
        // The sum of props stays the same even with 40 wood on show: the dialog displays these
        // goods but does not credit them. Only the chest adds something, one entry in
        // mCollectInfos.
        Assert.Equal((before, found), (TestPlayer.Data.mProps.Values.Sum(), TestPlayer.Data.mCollectInfos.Count));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)] // the chest opens
    [InlineData(5)]
    public void A_chest_on_the_screen_is_given_once_when_the_game_is_closed(float secondsAfterTap)
    {
        using var game = new ScreenAtStop(Constant.MiniGameClearDialog, 21, new() { ["rewardLever"] = 2, ["ColectType"] = Plants });
        if (secondsAfterTap > 0) game.Tap("带回船上").Wait(secondsAfterTap);
        // Quitting comes before the tap, while the chest opens, or well after it. Single fails
        // both when the chest is lost and when the tap and the quitting each give one.
        AppEvents.RaiseQuitting();
        Assert.Single(TestPlayer.Data.mCollectInfos);
    }
}
