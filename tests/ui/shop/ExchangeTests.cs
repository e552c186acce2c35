/*
 * Checks the exchange where sailors are hired for badges. ApiHelper.StartEntryHeroBadgeShop makes
 * the offers and has to run before the dialog opens, so tests that need special offers or a
 * special crew change the data around that call. The tests then compare the cells on the screen
 * with the badges, the crew and the offers in TestPlayer.
 */
namespace Dragonship.Tests;

public sealed class ExchangeTests
{
    static long Badges { get => TestPlayer.Data.mProps[Constant.HeroBadge_ID]; set => TestPlayer.Data.mProps[Constant.HeroBadge_ID] = value; }

    static OpenScreen Exchange() => new(Constant.ExChangeHeroDialog, prepare: ApiHelper.StartEntryHeroBadgeShop);

    [Fact]
    public void Badges_bring_a_sailor_once()
    {
        using var screen = Exchange();
        // MinBy picks the lowest Quality number, and the first offer on a tie. The test expects
        // this same offer in Cell0.
        var best = TestPlayer.Data.mHeroBadgeShopInfos.Values.MinBy(offer => StaticDataInterface.Hero.GetData(offer.heroID)!.Quality)!;
        // Exactly the price, so hiring leaves 0 badges and the next sailor, in Cell1, cannot be
        // paid.
        Badges = best.price;
        screen.Tap("Cell0/Buy").Until("欢迎上船").Wait(1).Tap("欢迎上船").UntilGone("SturdyCrewDialog").Tap("收进船舱").UntilGone("ShowRewardPropsDialog");
        Assert.Equal(0, Badges);
        Assert.Contains(TestPlayer.Data.mMyHeroInfos.Values, hero => hero.heroID == best.heroID);
        screen.Tap("Cell0/Bought").Until("已雇佣该英雄").Tap("Cell1/Buy").Until("船员徽章不足");
    }

    [Fact]
    public void Who_is_aboard_leaves_a_card_and_who_has_all_stars_is_not_for_sale()
    {
        // Six offers are made. A cook with one star turns his into a card, 5 + 1; one with all
        // five stars is left out, 5 + 0. In the last case the card was offered, but he has reached
        // five stars before the dialog opens, so it is not shown.
        Assert.Equal((6, 0), Offers());
        Assert.Equal((5, 1), Offers("cook_1"));
        Assert.Equal((5, 0), Offers("cook_5"));
        Assert.Equal((5, 0), Offers("cook_1", "cook_5"));

        // The cook when the offers are made, and after he has got more stars.
        static (int Sailors, int Cards) Offers(params string[] cook)
        {
            using var screen = new OpenScreen(Constant.ExChangeHeroDialog, prepare: () =>
            {
                var uid = cook.Length > 0 ? TestPlayer.Data.AddMyHero(cook[0]) : 0;
                ApiHelper.StartEntryHeroBadgeShop();
                // Only the hero behind the uid changes. The offers above were made for cook_1 and
                // stay as they are.
                if (cook.Length > 1) TestPlayer.Data.mMyHeroInfos[uid].heroID = cook[1];
            });
            return (ScreenReader.Find("请上船").Count, ScreenReader.Find("收名帖").Count);
        }
    }

    /// <param name="missing">The one sailor who still lacks stars. Today nobody waits.</param>
    [Theory]
    [InlineData("cook", "换一批瞧瞧", true)]
    [InlineData("", "没人等了", false)]
    public void A_film_for_others_is_offered_while_there_are_others(string missing, string words, bool isFilmOffered)
    {
        using var screen = new OpenScreen(Constant.ExChangeHeroDialog, prepare: () =>
        {
            ApiHelper.StartEntryHeroBadgeShop();
            TestPlayer.Data.mHeroBadgeShopInfos.Clear();
            TestPlayer.Data.mMyHeroInfos.Clear();
            // Adds the last row of each hero type, which counts as having all stars, so the rows
            // of a type must be in rising order. An empty missing matches no type, and then nobody
            // is left to wait.
            foreach (var stars in StaticDataInterface.Hero.Rows.GroupBy(hero => hero.HeroTypeID).Where(stars => stars.Key != missing)) TestPlayer.Data.AddMyHero(stars.Last().ID);
        });
        screen.Expect(words).ExpectNot("码头上等着的");
        Assert.Equal(isFilmOffered, ScreenReader.Find("Film").Count == 1);
    }

    [Fact]
    public void After_a_film_or_at_midnight_others_wait()
    {
        using var screen = Exchange();
        Outside.ShowRewardAd = (_, answer) => answer(AdCloseType.FINISHED);
        // Marks one offer as bought, so that the missing Bought after the film proves the offers
        // were replaced.
        TestPlayer.Data.mHeroBadgeShopInfos.Values.First().isBuy = true;
        screen.Tap("Film").Wait(0.2f).ExpectNot("Bought");

        // Nobody gets someone else than the one on the screen.
        TestPlayer.Data.RefreshHeroBadgeShop();
        var badges = Badges;
        // The data has changed behind the screen, so this tap takes no badges. The next tap, on
        // the offer now shown, does.
        screen.Tap("Cell0/Buy").Wait(0.5f);
        Assert.Equal(badges, Badges);
        screen.Tap("Cell0/Buy").Wait(0.5f);
        Assert.True(badges > Badges);
    }
}
