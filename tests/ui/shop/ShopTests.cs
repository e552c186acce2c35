/*
 * Plays the shop: hiring sailors, boxes opened by films, and supplies bought with diamonds. Each
 * test reads the player's stock through Own before and after the taps and compares the difference
 * with the price or the reward. To reach a limit without playing a whole day, tests write times
 * and downTime straight into mShopBoxInfos while the shop is open, and wait until the screen
 * follows.
 */
using Dragonship.UI.Common;
using Dragonship.UI.Shop;

namespace Dragonship.Tests;

public sealed class ShopTests
{
    /// <summary>
    /// A thing the player has never had is missing from the stock and counts as 0.
    /// </summary>
    static long Own(string propID) => TestPlayer.Data.mProps.GetValueOrDefault(propID);


    [Fact]
    public void Each_new_sailor_steps_forward_before_the_next_one_is_drawn()
    {
        using var shop = new OpenScreen(Constant.ShopDialog, prepare: () => TestPlayer.Data.mProps[Constant.HeroBadge_ID] = 100);
        var diamonds = Own(Constant.Diamond_ID);
        shop.Expect("80").Expect("720").Tap("招十位").Until("TenLotteriesDialog");
        // Ten at once cost 720, less than ten times the single price of 80.
        Assert.Equal(diamonds - 720, Own(Constant.Diamond_ID));
        var sailors = 0;
        // New sailors appear one after another, and each must be welcomed before the drawing goes
        // on. The loop looks every 0.1 seconds until the button that ends the draw is there.
        while (ScreenReader.Find("一起出海").Count == 0)
        {
            if (ScreenReader.Find("欢迎上船").Count > 0)
            {
                sailors++;
                shop.Wait(1).Tap("欢迎上船").Wait(0.4f);
            }
            shop.Wait(0.1f);
        }
        // Only new sailors step forward, so there may be fewer than ten, while the list below
        // always holds all 10 goods.
        Assert.InRange(sailors, 2, 10);
        Assert.Equal(10, Scenes.Find("TenLotteriesDialog")!.GetComponentsInChildren<GoodsItem>(false).Count);
        shop.Tap("一起出海").UntilGone("TenLotteriesDialog").Expect($"{Own(Constant.HeroBadge_ID)}").Tap("Back").UntilGone("ShopDialog");
    }

    [Fact]
    public void A_film_opens_a_box_which_then_rests_and_is_empty_one_day()
    {
        var ending = AdCloseType.CLOSE;
        using var shop = new OpenScreen(Constant.ShopDialog);
        TestFilms.End(() => ending);
        var diamonds = Own(Constant.Diamond_ID);
        shop.Expect("剩5次").Tap("Diamonds/Button").Wait(0.5f).ExpectNot("收进船舱");
        ending = AdCloseType.FINISHED;
        shop.Tap("Diamonds/Button").Until("收进船舱").Wait(0.5f).Tap("收进船舱").UntilGone("ShowRewardPropsDialog");
        Assert.Equal(diamonds + 30, Own(Constant.Diamond_ID));
        // Matches 09:50 to 09:59, so the ten-minute rest is recognised even some seconds after it
        // began. A tap during the rest pays nothing.
        shop.Expect("剩4次").Until("09:5").Tap("Diamonds/Button").Until("宝箱收集中");

        (TestPlayer.Data.mShopBoxInfos[ShopBoxType.Gold].downTime, TestPlayer.Data.mShopBoxInfos[ShopBoxType.Gold].times) = (0, 5);
        // The box on the Diamonds button is kept as ShopBoxType.Gold. Its rest was just set to 0,
        // so the refusal comes from the 5 films seen and not from the clock.
        shop.Until("剩0次").Tap("Diamonds/Button").Until("今日已达次数上限");
        Assert.Equal((true, false), (FilmTests.IsGrey("Diamonds/Button/Ready/Mark"), FilmTests.IsGrey("MapPieces/Button/Ready/Mark")));
        Assert.Equal(diamonds + 30, Own(Constant.Diamond_ID));
    }

    [Fact]
    public void Nobody_is_hired_for_sharing_and_the_crew_box_stays_out_of_sight()
    {
        using var shop = new OpenScreen(Constant.ShopDialog);
        Scenes.Find("ShopDialog")!.GetComponent<ShopDialog>()!.ButtonClick("heroShare");
        shop.Wait(2).ExpectNot("TenLotteriesDialog").ExpectNot("船员宝箱");

        // Gives the hidden box a state by hand: one film left and 600 seconds of rest, which must
        // read as 09:5x once the box is made visible.
        TestPlayer.Data.mShopBoxInfos[ShopBoxType.Hero] = new() { boxType = ShopBoxType.Hero, times = 1, downTime = 600 };
        Scenes.Find("ShopDialog")!.FindDeep("CrewBox")!.SetActive(true);
        shop.Until("剩1次").Until("09:5");
    }

    [Fact]
    public void The_box_with_the_map_holds_what_it_shows()
    {
        using var shop = new OpenScreen(Constant.ShopDialog);
        TestFilms.End(() => AdCloseType.FINISHED);
        var box = TestPlayer.Data.mShopBoxInfos[ShopBoxType.SeaMap];
        // Noted before the film, so that what is paid is compared with what the box had promised.
        var (shown, count) = (box.rewardID, box.rewardCount);
        var owned = Own(shown);
        shop.Expect($"{StaticDataInterface.Props.GetProps(shown)!.Name} ×{count}").Tap("MapPieces/Button").Until("收进船舱");
        Assert.Equal(owned + count, Own(shown));
    }

    [Fact]
    public void Supplies_are_bought_until_the_diamonds_or_the_day_run_out()
    {
        // Enough for one purchase at 20 but not for two: 39 - 20 leaves 19, which is also too
        // little for a sailor at 80.
        using var shop = new OpenScreen(Constant.ShopDialog, prepare: () => TestPlayer.Data.mProps[Constant.Diamond_ID] = 39);
        var wood = Own(Constant.Wood_ID);
        shop.Tap("Wood/Button").Until("收进船舱").Wait(0.5f).Tap("收进船舱").UntilGone("ShowRewardPropsDialog");
        Assert.Equal((19L, wood + 250), (Own(Constant.Diamond_ID), Own(Constant.Wood_ID)));
        shop.Expect("今日 1/8").Tap("Wood/Button").Until("钻石不足").Tap("招一位").Wait(0.5f).ExpectNot("TenLotteriesDialog");

        TestPlayer.Data.mProps[Constant.Diamond_ID] = 1000;
        // Now there are diamonds enough, so only the day's limit of 8 can stop the purchase, and
        // the 1000 must stay untouched.
        TestPlayer.Data.mShopBoxInfos[ShopBoxType.Wood].times = 8;
        shop.Until("今日 8/8").Tap("Wood/Button").Until("今日已达次数上限");
        Assert.Equal(1000, Own(Constant.Diamond_ID));
    }
}
