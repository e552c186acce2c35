/*
 * Plays the trade stop through its panel, buying a hold full of tea and selling one, each by the
 * plain button and by the one with better terms. Land fixes gold, cargo, room and price
 * beforehand, so the sums checked at the end are exact.
 */
namespace Dragonship.Tests;

public sealed class TradeTests
{
    const long Gold = 1000;
    const string Tea = "trade_tea";

    /// <summary>Tea at 7 coins, for buyers and sellers, and room for so many chests.</summary>
    static Stop Land(long held, int room = 5) => new(Constant.TradeDialog, 4, prepare: () =>
    {
        TestPlayer.Data.mProps[Constant.Gold_ID] = Gold;
        if (held > 0) TestPlayer.Data.UpdateDealGoods(Tea, held);
        RunningManager.Instance.mShipFinialAttribute[AttributeType.ShipCapacity] = room;
        var trade = Stop.Here.tradeInfo!;
        (trade.buyGoods, trade.sellGoods) = ([new() { propsID = Tea, price = 7 }], [new() { propsID = Tea, price = 7 }]);
    });

    /// <summary>
    /// Five chests at 7 make 35. Half of that is 17.5, of which 17 is paid: the total is halved and
    /// cut, while a unit price cut to 3 first would give 15.
    /// </summary>
    [Theory]
    [InlineData("装船", 35)]
    [InlineData("半价装船", 17)]
    public void A_hold_can_be_filled_and_then_takes_no_more(string button, long paid)
    {
        using var stop = Land(held: 0);
        stop.Expect("货舱空着呢").Tap("Offers/BuyCell").Until("TradeDealDialog").Wait(0.5f).Expect("1");
        // The drag goes far past the end of the slider, which stops at the 5 chests that fit.
        stop.Drag("Slider/Knob", new System.Numerics.Vector2(900, 0)).Expect("35").Tap(button);
        stop.PutAwayRewards().ExpectNot("TradeDealDialog").Expect("5/5").ExpectNot("货舱空着呢");
        Assert.Equal(Gold - paid, TestPlayer.Data.mProps[Constant.Gold_ID]);

        stop.Tap("Offers/BuyCell").Wait(0.5f).ExpectNot("TradeDealDialog");
        Assert.True(stop.WasTold("船装不下更多货物了"));
    }

    [Theory]
    [InlineData("卖出", 35)]
    [InlineData("双倍卖出", 70)]
    public void What_is_on_board_can_be_sold(string button, long earned)
    {
        using var stop = Land(held: 5);
        stop.Tap("Cargo/SellCell").Until("TradeDealDialog").Wait(0.5f).Drag("Slider/Knob", new System.Numerics.Vector2(900, 0)).Tap(button);
        stop.PutAwayRewards().Expect("0/5").Expect("货舱空着呢").ExpectNot("Cargo/SellCell");
        Assert.Equal(Gold + earned, TestPlayer.Data.mProps[Constant.Gold_ID]);
    }
}
