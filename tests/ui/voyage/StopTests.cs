/*
 * Takes the ship to stops of many kinds and plays them from arrival to departure. Arrive brings
 * her there and waits for the dialog, PutAway takes in a reward, and most tests end on the route
 * or on the player's goods. A finished stop shows as eventIndex 1 with isArrived false. Films are
 * answered at once as watched to the end, through a hook set in the constructor.
 */
namespace Dragonship.Tests;

public sealed class StopTests : IDisposable
{
    readonly MainScreen screen = new(() => TestPlayer.Tune("SailEventAltarAdsMultiple", 3));

    /// <summary>
    /// The screen is a field with an initialiser, so it already exists when this runs, and the
    /// answer set here is the one that films get.
    /// </summary>
    public StopTests() => Outside.ShowRewardAd = (_, answer) => answer(AdCloseType.FINISHED);
    public void Dispose() => screen.Dispose();

    static long Gold => TestPlayer.Data.mProps.GetValueOrDefault(Constant.Gold_ID);

    void Arrive(int sailEvent, string dialog)
    {
        screen.Arrive(sailEvent);
        screen.Until(dialog, 3).Wait(0.5f);
    }

    /// <summary>
    /// Reward dialogs need a moment before they take a tap, and the next step may only begin once
    /// the button is gone.
    /// </summary>
    void PutAway() => screen.Until("收进船舱").Wait(1).Tap("收进船舱").UntilGone("收进船舱");

    [Fact]
    public void A_discovery_is_paid_once_and_makes_way_for_the_stop()
    {
        var before = Gold;
        Arrive(8, "AltarDialog");
        var paid = Gold - before;
        Assert.True(paid > 0);
        screen.ExpectNot("DiscoveryRewardDialog").Tap("Back").UntilGone("AltarDialog");
        // The message opens the altar anew. Gold is compared with the first payment, so a second
        // one would show.
        MainScreen.Send(Constant.MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI); // as after a fight in between
        screen.Until("AltarDialog");
        Assert.Equal(paid, Gold - before);
    }

    /// <summary>
    /// The stops close in different ways: some by sailing on, some by taking in a reward, some by
    /// going back. After each, the shop must be there again.
    /// </summary>
    [Theory]
    [InlineData(3, "继续航行")]
    [InlineData(10, "收进船舱")]
    [InlineData(12, "SailEventEntryDialog/Panel/Footer/Back")]
    [InlineData(15, "收进船舱")]
    public void What_the_player_looks_at_makes_way_for_a_stop_and_comes_back(int sailEvent, string close)
    {
        DialogManager.Instance.CreateDialog(Constant.ShopDialog);
        screen.Wait(1).Expect("招募船员");
        screen.Arrive(sailEvent);
        screen.Wait(3).ExpectNot("招募船员").Tap(close).Wait(1).Expect("招募船员");
    }

    [Fact]
    public void A_stop_waits_until_the_player_has_seen_what_he_drew()
    {
        DialogManager.Instance.CreateDialog(Constant.TenLotteriesDialog, new() { ["goodlist"] = Enumerable.Repeat(new GoodsInfo(GoodsType.Props, Constant.Gold_ID, 1), 10).ToList() });
        screen.Wait(0.5f);
        // The screen's own Arrive is used because the one in this class would wait for a dialog
        // that must not come yet.
        screen.Arrive(8);
        screen.Until("一起出海").Wait(3).ExpectNot("DiscoveryRewardDialog").ExpectNot("AltarDialog").Tap("一起出海").Until("AltarDialog", 3);
    }

    [Fact]
    public void An_altar_takes_so_many_offerings_and_one_film()
    {
        Arrive(8, "AltarDialog");
        var altar = MainScreen.Route.eventInfos[0].altarInfo!;
        Assert.Equal($"{altar.costPropsCount}", Scenes.Find("Offer")!.FindDeep("Count")!.GetComponent<Text>()!.Value);
        // A hundred times the price covers the offerings in the loop, so the altar stops at its
        // limit and not for want of goods.
        ApiHelper.UpdateProps(altar.costPropsID, 100 * altar.costPropsCount, PropChannelType.None);
        for (var i = 0; i < StaticDataInterface.SailEvent.GetSailEvent(8)!.BuyTimes; i++)
        {
            screen.Tap("Offer/Take");
            PutAway();
        }
        screen.Tap("Offer/Taken").Expect("购买次数已用尽").Tap("Light/Take");
        PutAway();
        screen.Tap("Light/Taken").Expect("广告次数已用完").Tap("继续航行").Wait(0.5f);
        Assert.Equal((1, false), (MainScreen.Route.eventIndex, MainScreen.Route.isArrived));
    }

    [Fact]
    public void A_present_is_given_once()
    {
        Arrive(6, "TribeDialog");
        screen.Tap("Double/Take");
        PutAway();
        // Both presents share one claim: after the double one, the plain one shows as taken as
        // well, even when the panel is opened again.
        screen.Tap("Back").Wait(1).Tap("再去看看").Until("TribeDialog").Wait(0.5f).ExpectNot("Plain/Take").Tap("Plain/Taken").Expect("奖励已领取");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_buried_box_never_keeps_the_ship(bool isEmpty)
    {
        RunningManager.Instance.AddSailRoutEvent(10);
        // The box has to be emptied between adding the stop and reaching it, which is why Arrive
        // cannot be used here.
        if (isEmpty) MainScreen.Route.eventInfos[0].boxIslandInfo!.rewardInfos = [];
        RunningManager.Instance.UpdteSailRouteDistance(1000);
        MainScreen.Send(Constant.MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI);
        // An empty box has no reward to put away, so the stop must end by itself.
        if (isEmpty) screen.Wait(2);
        else PutAway();
        Assert.Equal((1, false), (MainScreen.Route.eventIndex, MainScreen.Route.isArrived));
        Assert.False(DialogManager.Instance.IsDialogExist());
    }

    [Fact]
    public void A_hired_sailor_comes_aboard()
    {
        Arrive(3, "PubDialog");
        var guest = MainScreen.Route.eventInfos[0].pubInfo!.heroInfos[0];
        var price = Assert.Single(ScreenReader.Find("Cell0/Buy/Price")).GetComponent<Text>()!;
        // The player cannot pay yet. The colour is kept to compare it with that of the same price
        // once the exact sum is there and the panel has been reopened.
        var tooDear = price.Color;
        Assert.Equal($"{guest.costPropsCount}", price.Value);
        ApiHelper.UpdateProps(guest.costPropsID, guest.costPropsCount, PropChannelType.None);
        screen.Tap("Back").Wait(1).Tap("再去看看").Until("PubDialog").Wait(0.5f);
        Assert.NotEqual(tooDear, Assert.Single(ScreenReader.Find("Cell0/Buy/Price")).GetComponent<Text>()!.Color);
        screen.Tap("Cell0/Buy").Until("欢迎上船").Wait(1).Tap("欢迎上船");
        PutAway();
        Assert.True(GameFunction.IsAlreadyHasHero(guest.heroTypeID));
        screen.Tap("Cell0/Bought").Expect("已雇佣该英雄");
    }

    [Theory]
    [InlineData("", "雇佣")]
    [InlineData("_1", "收名帖")]
    [InlineData("_5", "换徽章")]
    public void The_tavern_says_what_comes_for_the_price(string star, string word)
    {
        // The ending picks what the player already owns. With nobody aboard the guest is hired, at
        // _1 he brings cards, and at _5 badges.
        foreach (var card in StaticDataInterface.HeroCard.Rows)
            if (star != "") TestPlayer.Data.AddMyHero(card.HeroTypeID + star);
            else TestPlayer.Data.mMyHeroInfos.Clear();
        Arrive(3, "PubDialog");
        Assert.All(ScreenReader.Find("Buy/Label"), label => Assert.Equal(word, label.GetComponent<Text>()!.Value));
    }

    [Fact]
    public void A_film_brings_other_guests_once()
    {
        Outside.ShowRewardAd = (_, answer) => answer(AdCloseType.FINISHED);
        Arrive(3, "PubDialog");
        var guests = ScreenAtStop.Here.pubInfo!.heroInfos;
        screen.Tap("Change").Wait(0.2f).ExpectNot("Change").Tap("NoChange").Until("没有刷新次数");
        // The change must put a new list in place of the old one, so the reference is compared and
        // not the guests.
        Assert.NotSame(guests, ScreenAtStop.Here.pubInfo.heroInfos);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_box_at_the_end_of_a_sea_opens_the_next_one(bool isTapped)
    {
        // The sea must be waiting for its end before the ship arrives, for the box to have
        // something to finish.
        TestPlayer.Data.mUnlockChapterID = 2;
        TestPlayer.Data.mChapterState = ChapterState.WaitEnd;
        Arrive(22, "NewDiscoveriesDialog");
        var gifts = Utils.ParseStrings(StaticDataInterface.Chapter.GetChapter(2)!.UnlockPropIDs);
        // The name of the last gift is awaited, so the dialog has come to the end of the list
        // before it is closed.
        screen.Tap("打开看看").Until(StaticDataInterface.Props.GetProps(gifts[^1])!.Name);
        // Closing by message must finish the chapter and the stop just as the button does.
        if (isTapped) screen.Tap("带上出发");
        else MainScreen.Send(Constant.MSG_NOTIFY_CLOSE_NEWDISCOVER_DIALOG);
        screen.UntilGone("NewDiscoveriesDialog");
        Assert.Equal(ChapterState.None, TestPlayer.Data.mChapterState);
        Assert.Equal((1, false), (MainScreen.Route.eventIndex, MainScreen.Route.isArrived));
    }

    [Fact]
    public void Cargo_is_bought_by_the_slider_and_sold_again()
    {
        Arrive(4, "TradeDialog");
        var offers = MainScreen.Route.eventInfos[0].tradeInfo!.buyGoods;
        var names = offers.ConvertAll(offer => StaticDataInterface.Props.GetProps(offer.propsID)!.Name);
        var goods = offers[0];
        var room = GameFunction.GetMaxCapacity();
        // Gold for a full hold is added to what the player has, so room and not money limits the
        // purchase.
        ApiHelper.UpdateProps(Constant.Gold_ID, room * goods.price, PropChannelType.None);
        screen.Expect("舱里空空，先进点货吧").Tap(names[0]).Until("TradeDealDialog").Wait(0.5f).Drag("Knob", new System.Numerics.Vector2(900, 0)).Tap("买进");
        PutAway();
        Assert.Equal(room, TestPlayer.Data.mDealGoodsIDs[goods.propsID]);
        screen.Expect($"{room}/{room}").Tap(names[1]).Expect("船装不下更多货物了");

        screen.Tap("Cargo/TradeItem").Until("TradeDealDialog").Wait(0.5f).Tap("看一段，双倍"); // one piece
        PutAway();
        // The slider was not moved and stands at one, so one chest leaves the hold; the film
        // doubles the pay and not the number sold.
        Assert.Equal(room - 1, TestPlayer.Data.mDealGoodsIDs[goods.propsID]);
    }

    [Fact]
    public void After_a_salvage_run_the_ship_sails_on()
    {
        Arrive(12, "SailEventEntryDialog");
        screen.Tap("Back").UntilGone("SailEventEntryDialog");
        // Three of eight are 37.5%, shown as 37% because the fraction is cut; rounding would give
        // 38%.
        DialogManager.Instance.CreateDialog(Constant.SalvageClearDialog, new()
        {
            ["SalvageAppearNum"] = 8, ["SalvageGetNum"] = 3, ["SalvageGetProps"] = new Dictionary<string, long> { [Constant.Gold_ID] = 77 },
        });
        screen.Until("37%").Expect("77").Wait(0.5f).Tap("SalvageClearDialog/Panel/Main").Wait(0.5f);
        // Going back from the entry had left the stop open, and closing the summary is what ends
        // it.
        Assert.Equal((1, false), (MainScreen.Route.eventIndex, MainScreen.Route.isArrived));
    }
}
