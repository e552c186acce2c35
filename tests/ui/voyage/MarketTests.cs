/*
 * Buys one of three offers, tries it again, changes the goods once and sails on, checking that
 * neither the sale nor the change can be repeated.
 */
namespace Dragonship.Tests;

public sealed class MarketTests
{
    [Fact]
    public void Each_thing_is_sold_once_and_there_are_other_things_once()
    {
        using var stop = new ScreenAtStop(Constant.MarketDialog, 5, prepare: () =>
        {
            // Plenty of everything, so whatever an offer costs can be paid.
            foreach (var good in StaticDataInterface.Props.Rows) TestPlayer.Data.mProps[good.Id] = 1000;
        });
        var offers = ScreenAtStop.Here.marketInfo!.marketGoodsInfos;
        stop.Tap("Cell1/Buy");
        stop.PutAwayRewards().Tap("Cell1/Bought").ExpectNot("Cell0/Bought").ExpectNot("Cell2/Bought");
        Assert.True(stop.WasTold("商品已售罄"));
        Assert.Equal([false, true, false], offers.Select(offer => offer.isBuy));

        stop.Tap("换货").ExpectNot("Cell1/Bought").Tap("没货了");
        Assert.True(stop.WasTold("没有刷新次数"));
        stop.Tap("继续航行").UntilGone("MarketDialog");
        Assert.False(ScreenAtStop.Route.isArrived);
    }
}
