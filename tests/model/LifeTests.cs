/*
 * Drives one unlocked player through 20,000 random deeds and checks after each that no stock is
 * negative. Act picks among gaining, paying, drawing, fighting and letting time pass, and now and
 * then the game is restarted so that play goes on from the save. The seed goes to TestPlayer.
 */
namespace Dragonship.Tests;

/// <summary>A long life with random deeds: nothing breaks, nothing goes below nothing, and every save opens to the same player.</summary>
public sealed class LifeTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whatever_happens_the_player_stays_whole(int seed)
    {
        using var game = new TestPlayer(seed, () => TestPlayer.Unlock());
        var items = StaticDataInterface.Props.Rows.Select(row => row.Id).ToList();
        var heroes = StaticDataInterface.HeroCard.Rows.Select(row => row.HeroTypeID).ToList();
        for (var i = 0; i < 20_000; i++)
        {
            Act(Dice.Source.Next(8));
            DialogManager.Instance.DestroyAllDialog(); // what is lacking opens a guide
            Assert.DoesNotContain(TestPlayer.Data.mProps.Values, count => count < 0);
            // This also holds for i = 0, so there are 20 restarts, the first after a single deed.
            if (i % 1000 == 0) game.Restart(after: Dice.Source.Next(200_000));
        }

        void Act(int deed)
        {
            var item = RandomHelper.RandomItem(items)!;
            switch (deed)
            {
                case 0: ApiHelper.UpdateGoods(GoodsType.Props, item, Dice.Source.Next(1, 50), PropChannelType.None); break;
                // Both picks may be the same item, and the price is often too high, so refused
                // payments are tried as well.
                case 1: ApiHelper.CostProps($"{item};{RandomHelper.RandomItem(items)}", "3;4", PropChannelType.None); break;
                case 2: ApiHelper.UpdateProps(item, -Dice.Source.Next(1, 50), PropChannelType.None); break;
                case 3: ApiHelper.UpdateGoods(GoodsType.Hero, RandomHelper.RandomItem(heroes)!, 1, PropChannelType.None); break;
                case 4: ApiHelper.UpdateGoods(GameFunction.GetDrawCardHeroID(), PropChannelType.None); break;
                // About one battle in fifty is won, the rest are lost.
                case 5: TestPlayer.Data.EndBattle(Dice.Source.Next(50) == 0); break;
                case 6: TestPlayer.Data.UpdateOffLineData(Dice.Source.Next(1000)); break;
                case 7: game.Away(Dice.Source.Next(100)); TestPlayer.Data.CkeckDayData(); break;
            }
        }
    }
}
