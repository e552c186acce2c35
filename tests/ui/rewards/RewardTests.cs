/*
 * Opens the reward dialog with chosen goods and checks what the player sees and in which order:
 * the cells, the introductions of new heroes and curios, and the details behind a tap. The test
 * player lives as long as the test, and the driver does the tapping and waiting. Goods are built
 * from the game's own tables, so the expected names are looked up there and not written out.
 */
using Dragonship.UI.Common;

namespace Dragonship.Tests;

public sealed class RewardTests : IDisposable
{
    readonly TestPlayer player = new();
    readonly Driver screen = new();

    public void Dispose() => player.Dispose();

    static GoodsInfo Item(string id, long count = 3) => new(GoodsType.Props, id, count);

    /// <summary>
    /// Rows are reduced to one per hero type, so two different values of i give two different
    /// heroes. An i beyond the number of types throws.
    /// </summary>
    static GoodsInfo Hero(int i)
    {
        var row = StaticDataInterface.Hero.Rows.DistinctBy(hero => hero.HeroTypeID).ElementAt(i);
        return GameFunction.GetGoodsInfo(GoodsType.Hero, row.HeroTypeID, 1)!.Single();
    }

    /// <summary>
    /// The goods carry a hero type as their ID, so the name is found through the heroID inside the
    /// parameters.
    /// </summary>
    static string NameOf(GoodsInfo hero) => StaticDataInterface.Hero.GetData(((HeroBaseInfo)hero.parameters!["heroInfo"]).heroID)!.Name;

    [Fact]
    public void The_voyage_goes_on_once_when_the_rewards_are_put_away()
    {
        var goneOn = 0;
        // 12,345 is shortened to "1.2万", that is 1.2 times ten thousand. The wood with a count of
        // 0 must get no cell, which leaves a single one.
        GameFunction.OpenRewardDialog([Item(Constant.Gold_ID, 12_345), Item(Constant.Wood_ID, 0)], () => goneOn++);
        screen.Wait(1).Expect("1.2万");
        Assert.Single(DialogManager.Instance.Object.GetComponentsInChildren<GoodsItem>(false));
        screen.Tap("收进船舱").Wait(1).ExpectNot("收进船舱");
        Assert.Equal(1, goneOn);
    }

    [Fact]
    public void Only_the_last_of_several_new_heroes_steps_forward_and_not_before_the_card_is_open()
    {
        GameFunction.OpenRewardDialog([Hero(0), Hero(1)]);
        screen.Until("SturdyCrewDialog").Expect(NameOf(Hero(1))).ExpectNot(NameOf(Hero(0)));
        // Both cells are marked as new, though only the second hero is introduced.
        Assert.Equal(2, DialogManager.Instance.Object.FindDeep("Heroes")!.Children.Count(cell => cell.FindDeep("New")!.ActiveSelf));
        screen.Tap(new System.Numerics.Vector2(540, 100)).Wait(0.3f).Expect("SturdyCrewDialog"); // still unfolding
        // The reward's button stays out of reach until the hero has been welcomed.
        screen.Wait(1).ExpectNot("收进船舱").Tap("欢迎上船").Wait(1).ExpectNot("SturdyCrewDialog").Expect("收进船舱");
    }

    [Fact]
    public void Curios_introduce_themselves_one_by_one()
    {
        var rows = StaticDataInterface.Collectibles.Rows;
        // The second curio comes twice but introduces itself once: after its button is tapped, the
        // show must be gone.
        GameFunction.OpenRewardDialog([new(GoodsType.Collection, rows[0].CollectionID, 1), new(GoodsType.Collection, rows[1].CollectionID, 2)]);
        screen.Until(rows[0].Name).Wait(0.5f).Tap("留在船上").Until(rows[1].Name).Wait(0.5f).Tap("留在船上").UntilGone("CollectionShowDialog").Expect("收进船舱");
    }

    [Fact]
    public void A_tap_on_any_goods_tells_what_they_are()
    {
        var part = StaticDataInterface.ShipPart.Rows[0];
        foreach (var (goods, name) in new (GoodsInfo, string)[]
        {
            (Item(Constant.Wood_ID), StaticDataInterface.Props.GetProps(Constant.Wood_ID)!.Name),
            (new(GoodsType.Treasure, StaticDataInterface.Treasure.Rows[0].ID, 1), StaticDataInterface.Treasure.Rows[0].Name),
            (new(GoodsType.Salvage, StaticDataInterface.Drift.Rows[0].ID, 1), StaticDataInterface.Drift.Rows[0].Name),
            (new(GoodsType.ShipPart, part.PartID, 1), part.Name),
        })
        {
            GameFunction.OpenRewardDialog([goods]);
            // The text may not contain a raw "<0>". Both dialogs are closed before the next round,
            // so its taps cannot land on these.
            screen.Wait(1).Tap("GoodsItem").Until("PropMsgDialog").Until(name).ExpectNot("<0>").Wait(0.5f).Tap("PropMsgDialog/Card/Close").UntilGone("PropMsgDialog");
            screen.Tap("收进船舱").UntilGone("ShowRewardPropsDialog");
        }
    }

    [Fact]
    public void A_cell_can_keep_its_secret_or_show_only_a_shadow()
    {
        // Hides the field of the same name: here the whole main screen is needed, as the cell is
        // hung below it.
        using var screen = new MainScreen();
        var cell = Templates.Create("Common/Piece/GoodsItem.prefab", screen.Main.Object)!.GetComponent<UI.Common.GoodsItem>()!;
        var gold = new GoodsInfo(GoodsType.Props, Constant.Gold_ID, 37);
        // One cell is filled again and again, so each state must wipe out the one before: the "?"
        // goes when the hero comes, and "Stranger" goes when the gold returns.
        cell.Init(gold, true);
        cell.InitUnknownReward();
        screen.Wait(0.1f).Expect("?").ExpectNot("37");
        cell.Init(Hero(0), true);
        cell.SetHaveHeroState(false);
        screen.Wait(0.1f).Expect("Stranger").ExpectNot("?");
        cell.Init(gold, true);
        screen.Wait(0.1f).Expect("37").ExpectNot("Stranger");
    }
}
