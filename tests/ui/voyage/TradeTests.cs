/*
 * Sets purse, hold and price of a trade stop, deals through the dialog as a player would, and
 * compares the coins. Whether tea is on board decides if it is a sale or a purchase.
 */
namespace Dragonship.Tests;

public sealed class TradeTests
{
    const long Gold = 1000;
    const string Tea = "trade_tea";

    /// <summary>Five chests of tea at 7 coins each: a film halves what they cost, and doubles what they bring.</summary>
    [Theory]
    [InlineData(0, "买进", -35)]
    [InlineData(0, "看一段，半价", -17)]
    [InlineData(5, "卖出", 35)]
    [InlineData(5, "看一段，双倍", 70)]
    public void A_film_makes_a_better_deal(long held, string button, long change)
    {
        using var stop = new ScreenAtStop(Constant.TradeDialog, 4, prepare: () =>
        {
            TestPlayer.Data.mProps[Constant.Gold_ID] = Gold;
            TestPlayer.Data.UpdateDealGoods(Tea, held);
            // The hold ends at 5 chests, so the slider's far end means 5 × 7 = 35 coins, although
            // 1000 coins would pay for more.
            RunningManager.Instance.mShipFinialAttribute[AttributeType.ShipCapacity] = 5;
            var trade = ScreenAtStop.Here.tradeInfo!;
            trade.buyGoods = held > 0 ? [] : [new() { propsID = Tea, price = 7 }];
            trade.sellGoods = [new() { propsID = Tea, price = 7 }];
        });
        // The full 35 is expected before the film too; half of it is then charged as 17, rounded
        // down.
        stop.Tap("TradeItem").Until("TradeDealDialog").Wait(0.5f).Drag("Slider/Knob", new System.Numerics.Vector2(900, 0)).Expect("35").Tap(button);
        stop.PutAwayRewards().Expect(held > 0 ? "0/5" : "5/5");
        Assert.Equal(Gold + change, TestPlayer.Data.mProps[Constant.Gold_ID]);
    }
}
