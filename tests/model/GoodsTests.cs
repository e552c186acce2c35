/*
 * Checks how goods are written, created, paid for and turned into other goods. Most tests set a
 * few amounts or table rows, call GameFunction or ApiHelper, and compare both the returned goods
 * and what the player then holds. CostProps and the list form of UpdateProps differ: the first
 * pays a whole price or nothing, the second settles each change by itself.
 */
using System.Numerics;

namespace Dragonship.Tests;

public sealed class GoodsTests : IDisposable
{
    readonly TestPlayer game = new();

    static UserModel Player => TestPlayer.Data;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Digits are cut and not rounded, so 19,990 stays at 1.9. The short form starts at 10,000,
    /// changes unit again for hundreds of millions, and leaves the negative number here in full.
    /// </summary>
    [Theory]
    [InlineData(-12345, "-12345", "-12345")]
    [InlineData(9999, "9999", "9999")]
    [InlineData(10_000, "1m", "1万")]
    [InlineData(19_990, "1.9m", "1.9万")]
    [InlineData(12_345_678, "1234.5m", "1234.5万")]
    [InlineData(99_999_999, "9999.9m", "9999.9万")]
    [InlineData(250_000_000, "2.5b", "2.5亿")]
    public void Large_numbers_are_written_short(long number, string text, string chinese) =>
        Assert.Equal((text, chinese), (GameFunction.GetScienceNumber(number), GameFunction.GetScienceNumberNormalFont(number)));

    /// <summary>
    /// Degrees run counterclockwise from the positive x axis. The z of 5 must not matter, and two
    /// equal points give 90 where no direction exists.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 90)]
    [InlineData(0, -1, -90)]
    [InlineData(-1, 0, 180)]
    [InlineData(1, 0, 0)]
    [InlineData(0, 0, 90)]
    public void Directions_are_counted_from_the_right(float x, float y, float angle) =>
        Assert.Equal(angle, GameFunction.GetAngleByPoint(new(x, y, 5), Vector3.Zero), 3);

    [Fact]
    public void Reward_cells_become_goods_and_time_becomes_currency()
    {
        Faults.Expect("不存在的道具idnothing");
        // Three of Gold01, each worth 2 units of time at 50 gold a unit, make 3 × 2 × 50 = 300
        // Gold. The player's chapter is set one past the last, where the last chapter's rate still
        // holds.
        var time = StaticDataInterface.Props.GetProps("Gold01")!;
        var chapter = StaticDataInterface.Chapter.GetAllChapter()[^1];
        (time.Parameter, chapter.TimeGold, Player.mUnlockChapterID) = ("2", 50, chapter.Id + 1);

        // The three lists are read side by side. The count 2.7 is cut to 2, and the cell of type 6
        // and the unknown item are left out without stopping the others.
        var goods = GameFunction.GetGoodsInfo("1;1;3;2;6;1", "Gold01;Wood;t;cook;x;nothing", "3;2.7;1;1;1;1");

        Assert.Equal([("Gold", 300), ("Wood", 2), ("t", 1), ("cook", 1)], goods.Select(good => (good.ID, good.count)));
        Assert.Equal(StaticDataInterface.Hero.GetDataByTypeID("cook")!.ID, ((HeroBaseInfo)goods[3].parameters!["heroInfo"]).heroID);
        Assert.Null(GameFunction.GetGoodsInfo(GoodsType.Props, "nothing", 1));
    }

    /// <summary>
    /// Wood is 10 and Gold 5. Two cells for the same item are added up, so 6 and 5 Wood make 11 and
    /// fail although each alone would fit. Lists of unequal length are refused, and an empty price
    /// counts as paid.
    /// </summary>
    [Theory]
    [InlineData("Wood;Gold", "10;5", true)]
    [InlineData("Wood;Gold", "10;6", false)]
    [InlineData("Wood;Wood", "6;5", false)]
    [InlineData("Wood;nothing", "1;1", false)]
    [InlineData("Wood", "1;1", false)]
    [InlineData("", "", true)]
    public void A_price_is_paid_whole_or_not_at_all(string ids, string counts, bool isPaid)
    {
        RunningManager.Instance.UserGroup = 1;
        (Player.mProps["Wood"], Player.mProps["Gold"]) = (10, 5);
        Assert.Equal(isPaid, ApiHelper.PropsCostIsEnough(ids, counts, false));
        Assert.Equal(isPaid, ApiHelper.CostProps(ids, counts, PropChannelType.None));
        if (!isPaid) Assert.Equal((10, 5), (Player.mProps["Wood"], Player.mProps["Gold"]));
        else if (ids.Length > 0) Assert.Equal((0, 0), (Player.mProps["Wood"], Player.mProps["Gold"]));
        // The check and the payment together may complain once at most, even if both goods are
        // short.
        Assert.True(game.Heard.Count(text => text.EndsWith("不足")) <= 1);
    }

    [Fact]
    public void Some_items_turn_into_something_else()
    {
        var cook = StaticDataInterface.HeroCard.GetHeroCardDataByHeroType("cook")!;
        // Without a cook the cards stay cards. Once GetCurLastHero's cook has joined, each card
        // turns into BreakHeroBadgeCount badges.
        Assert.Equal(("cook", 3), One("cook", 3));
        Player.AddMyHero(StaticDataInterface.Hero.GetCurLastHero("cook")!.ID);
        Assert.Equal((Constant.HeroBadge_ID, 3 * cook.BreakHeroBadgeCount), One("cook", 3));

        var uses = Player.mShipCompassTimes;
        Assert.Equal((Constant.ShipCompassTicket, 2), One(Constant.ShipCompassTicket, 2));
        // The ticket is reported as a good, and it also raises the count of compass uses by the
        // same 2.
        Assert.Equal(uses + 2, Player.mShipCompassTimes);

        // The gun is already at its highest aptitude, so an item that would raise it brings
        // nothing.
        Player.mMyGunInfos["gun_iron"].gunAptitude = StaticDataInterface.GunType.GetGunTypeData("gun_iron")!.MaxAptitude;
        StaticDataInterface.Props.mDatas["a_gun"] = new() { Id = "a_gun", Type = (int)PropType.GunTechnology, Parameter = "gun_iron" };
        Assert.Empty(ApiHelper.UpdateGoods(GoodsType.Props, "a_gun", 1, PropChannelType.None));

        static (string, long) One(string id, long count)
        {
            var good = Assert.Single(ApiHelper.UpdateGoods(GoodsType.Props, id, count, PropChannelType.None));
            return (good.ID, good.count);
        }
    }

    [Fact]
    public void A_hero_comes_once_and_then_brings_cards()
    {
        // The first cook joins as a person and goes straight to the deck, and the second becomes
        // one card. The two heroes at the end are the starting one and this cook.
        var joined = (MyHeroInfo)Assert.Single(ApiHelper.UpdateGoods(GoodsType.Hero, "cook", 1, PropChannelType.None)).parameters!["heroInfo"];
        Assert.True(joined.isNew);
        Assert.Contains(joined.uid, Player.mShipBuildInfos[ShipBuildType.Deck].heroUIDs);
        var card = Assert.Single(ApiHelper.UpdateGoods(GoodsType.Hero, "cook", 1, PropChannelType.None));
        Assert.Equal(("cook", 1), (card.ID, card.count));
        Assert.Equal(2, Player.mMyHeroInfos.Count);
    }

    [Fact]
    public void What_waits_for_a_reward_pop_up_goes_on_without_one()
    {
        var ran = 0;
        // An empty list opens no pop-up that could be put away, so the follow-up has to run at
        // once or it would be lost.
        GameFunction.OpenRewardDialog([], () => ran++);
        Assert.Equal(1, ran);
    }

    /// <summary>
    /// With 10 of each, taking 30 Wood is skipped while the 5 Gold are still added. One count for
    /// two items changes neither.
    /// </summary>
    [Theory]
    [InlineData("5;-3", 15, 7)]
    [InlineData("5;-30", 15, 10)]
    [InlineData("5", 10, 10)]
    public void Of_a_list_of_changes_each_is_made_that_can_be_paid(string counts, long gold, long wood)
    {
        (Player.mProps[Constant.Gold_ID], Player.mProps[Constant.Wood_ID]) = (10, 10);
        ApiHelper.UpdateProps($"{Constant.Gold_ID};{Constant.Wood_ID}", counts, ShowRewardEffectType.None);
        Assert.Equal((gold, wood), (Player.mProps[Constant.Gold_ID], Player.mProps[Constant.Wood_ID]));
    }

    [Fact]
    public void An_item_that_mends_the_hull_is_used_at_once_instead_of_kept()
    {
        // Parameter names the attribute and Parameter2 the amount, so a hull of 5 rises to 45 and
        // no plank is left in the hold.
        StaticDataInterface.Props.mDatas["plank"] = new() { Id = "plank", Type = (int)PropType.Attribute, Parameter = $"{(int)AttributeType.Hp}", Parameter2 = "40" };
        Player.UpdateShipAttribute(AttributeType.Hp, 5);
        ApiHelper.UpdateProps("plank", 1, PropChannelType.None);
        Assert.Equal((45, 0), (Player.mShipAttributes[AttributeType.Hp], Player.mProps.GetValueOrDefault("plank")));
    }
}
