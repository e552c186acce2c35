/*
 * Checks single parts of the crew screens without opening their dialogs: a hero's card, the bars
 * of a hero's abilities and the colours of the stars. The parts are created from templates under a
 * bare canvas, and a Driver reads and taps them as it would on a full screen. The card test goes
 * through one hero's life in order, from unknown to owned to ready for more stars, so its steps
 * build on each other.
 */
using Dragonship.UI.Crew;

namespace Dragonship.Tests;

public sealed class CrewCellTests : IDisposable
{
    readonly TestPlayer player = new();
    readonly Driver screen = new();
    readonly SceneObject ui = new("Ui");

    public CrewCellTests() => ui.AddComponent<Canvas>();
    public void Dispose() => player.Dispose();

    /// <summary>
    /// Searches again at each use and skips heroes the player owns. After a hero is added it would
    /// name another one, so the tests keep the row in a variable.
    /// </summary>
    static Static_Hero_t Row => StaticDataInterface.Hero.Rows.First(row => row.Star == 1 && !GameFunction.IsAlreadyHasHero(row.HeroTypeID));

    [Fact]
    public void Cards_and_the_dot_follow_what_the_player_gets()
    {
        var row = Row;
        var cell = Templates.Create("Dialog/MyHerosDialog/CrewCard.prefab", ui)!.GetComponent<HeroUIItem>()!;
        var chosen = new List<string>();
        cell.Init(row.ID, 0, (id, _) => chosen.Add(id));
        screen.Wait(0.1f).Expect("还没结识").Tap("CrewCard").Expect("没有结识该船员");

        ApiHelper.AddMyHero(row.HeroTypeID);
        var needed = Utils.LongParseByString(row.UsePropCounts);
        cell.Init(row.ID, 0, null);
        // The hero is owned now but has none of the pieces for the next star, so the bar is empty.
        Assert.Equal(0, cell.Object.FindDeep("Fill")!.GetComponent<Image>()!.FillAmount);
        ApiHelper.UpdateProps(row.UsePropIDs, needed + 5, PropChannelType.None);
        cell.Init(row.ID, 0, (id, _) => chosen.Add(id));
        screen.Wait(0.1f).Expect($"{needed + 5}/{needed}").Expect("CrewCard/Card/Red").Tap("CrewCard").Wait(0.1f);
        // Just one entry, although the card was tapped twice: the tap on the unknown hero gave a
        // message and did not reach the callback.
        Assert.Equal([row.ID], chosen);
        // Takes the hero off every place in the ship, so that no work is left that could keep the
        // dot lit.
        foreach (var place in TestPlayer.Data.mShipBuildInfos.Values) place.heroUIDs.Remove(cell.GetHeroUid());
        // Init is not called again; the change of a prop has to make the card look at its dot
        // anew.
        ApiHelper.UpdateProps(Constant.Gold_ID, 1, PropChannelType.None);
        screen.Wait(0.1f).ExpectNot("CrewCard/Card/Red"); // seen, and without work it wants nothing
    }

    [Fact]
    public void The_best_ability_of_a_full_grown_hero_reaches_the_end_of_its_bar()
    {
        var row = Row;
        var best = StaticDataInterface.HeroUpLevel.GetMaxLv();
        var rows = Enumerable.Range(0, 3).Select(i =>
        {
            var one = Templates.Create("Dialog/MyHerosDialog/CrewValue.prefab", ui)!.GetComponent<HeroAttrItem>()!;
            one.SetDefaultValue(row.ID, best, i);
            return one;
        }).ToList();
        // Only the ability that reaches farthest has to meet the end of the bar; the other two may
        // stop short of it.
        Assert.Equal(rows[0].Object.FindDeep("High")!.Position.X, rows.Max(one => one.GetCirclePos().X), 1);
    }

    /// <summary>
    /// Stars recolour the row from the left: three turn the first three to picture 2, five turn the
    /// whole row, and with seven the two beyond five bring picture 3 to the first two.
    /// </summary>
    [Theory]
    [InlineData(0, "11111")]
    [InlineData(3, "22211")]
    [InlineData(5, "22222")]
    [InlineData(7, "33222")]
    public void Every_fifth_star_gives_the_row_its_next_colour(int stars, string pictures) =>
        Assert.Equal(pictures, string.Concat(Enumerable.Range(0, 5).Select(i => HeroPortrait.GetStarPicture(stars, i))));
}
