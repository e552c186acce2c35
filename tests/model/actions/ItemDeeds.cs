/*
 * Tests how goods are granted, paid and checked by ApiHelper.UpdateGoods, PropsIsEnough and
 * CostProps. Grant ties the props message, the reward effect and the event reports to the deed
 * before it calls UpdateGoods, so a story lists them in the order in which they happen, followed
 * by the answer. Rows prepares items, boxes and chapter values whose results can be worked out by
 * hand. The rows run by name through DeedTable.Check.
 */
using static Dragonship.Tests.Deed;

namespace Dragonship.Tests;

/// <summary>Every kind of goods, looked at closely: each message, each gain that shows, each report.</summary>
public sealed class ItemDeeds
{
    /// <summary>
    /// A last part such as navigator+2 is the net change over the whole deed: 3 cards gained and 1
    /// paid. The paid card leaves the second answer at a bare 0, whereas paid coins are listed as
    /// Gold-5. On a shortage, 1000 coins are enough and 1001 are not.
    /// </summary>
    static readonly DeedTable deeds = new()
    {
        { "coins", deed => Grant(deed, "Gold", 5), "UPDATE_PROPS; Fly Gold 5; gold 5/0; UPDATE_PROPS; 0 Gold+5; Gold+5" },
        { "coins are paid", deed => Grant(deed, "Gold", -5), "UPDATE_PROPS; gold 0/-5; UPDATE_PROPS; 0 Gold-5; Gold-5" },
        { "time is money, but is reported as time", deed => Grant(deed, "Gold01", 2), "UPDATE_PROPS; Fly Gold 600; UPDATE_PROPS; 0 Gold+600; Gold+600", null, Rows },
        { "cards of a hero", deed => Grant(deed, "navigator", 3), "UPDATE_PROPS; 0 navigator+3; navigator+3" },
        { "cards are paid in silence", deed => Twice(() => Grant(deed, "navigator", deed.Player.mProps.GetValueOrDefault("navigator") == 0 ? 3 : -1)), "UPDATE_PROPS; 0 navigator+3; UPDATE_PROPS; 0; navigator+2" },
        { "a compass ticket", deed => Grant(deed, Constant.ShipCompassTicket, 2), "UPDATE_PROPS; 0 ShipCompassTicket+2 = 2", player => player.mShipCompassTimes, Rows },
        { "a ship part comes alone", deed => Grant(deed, "a_part", 4), "UPDATE_PROPS; 0 part_gull_head+1; part_gull_head+1", null, Rows },
        { "a gun", deed => Grant(deed, "a_gun", 1), "REFRESH_SHIP_INFO; CLICK_NEW_GUN; GunPowerUpXQuality; UPDATE_PROPS; 0 a_gun+1 = True", player => player.mNewGunRedIds["gun_twin"], Rows },
        { "a box with an animal", deed => Grant(deed, "a_box", 1), "get_collection; UPDATE_PROPS; 0 Collection animal_turtle+3 = 1", player => player.mCollectInfos.Count, Rows },
        { "an empty box", deed => Grant(deed, "no_box", 1), "找不到宝箱：类型2，奖励等级99; UPDATE_PROPS; 0", null, Rows },
        { "nobody knows the item", deed => Grant(deed, "none", 1), "不存在的道具idnone; 找不到道具id:none; 0" },

        { "a collectible of its level", deed => Grant(deed, "animal_turtle", 7, GoodsType.Collection), "get_collection; 0 Collection animal_turtle+7" },
        { "a piece of a treasure", deed => Grant(deed, "treasure_goblet", 5, GoodsType.Treasure), "UPDATE_PROPS; Fly treasure_goblet 1; UPDATE_PROPS; 0 treasure_goblet+1; treasure_goblet+1" },
        { "a hero, whatever the count", deed => Grant(deed, "cook", 5, GoodsType.Hero), "hero_get; REFRESH_SHIP_INFO; CHANGE_SHIP_CREW; HeroAllStarCount; 0 cook_1" },
        { "a hero whom nobody knows", deed => Grant(deed, "none", 1, GoodsType.Hero), "0" },
        { "salvage is no reward", deed => Grant(deed, "barrel", 1, GoodsType.Salvage), "配置数据错误,道具表不能配置打捞物; 0" },
        { "lists that do not match", deed => deed.Answer(0, ApiHelper.UpdateGoods("1;1", "Gold", "5;5", PropChannelType.None)), "0" },
        { "a list is granted in its order, multiplied", deed => deed.Answer(0, ApiHelper.UpdateGoods("1;1", "Wood;Gold", "5;6", 2, PropChannelType.None)), "0 Wood+10,Gold+12; Gold+12 Wood+10" },

        { "a shortage is told", deed => deed.Answer($"{ApiHelper.PropsIsEnough("Gold", -1001, true)}"), "金币不足; False" },
        { "a shortage is kept to itself", deed => deed.Answer($"{ApiHelper.PropsIsEnough("Gold", -1001, false)} {ApiHelper.PropsIsEnough("Gold", -1000, false)}"), "False True" },
        { "of two shortages the first is told", deed => deed.Answer($"{ApiHelper.CostProps("Wood;Gold;Food", "1;1001;1001", PropChannelType.None)}"), "金币不足; False" },
    };

    public static TheoryData<string> Names => deeds.Names;

    [Theory]
    [MemberData(nameof(Names))]
    public void Is_done_or_refused_as_told(string name) => deeds.Check(name);

    static void Rows()
    {
        // With no uses at the start, the state of 2 comes from the two tickets alone.
        TestPlayer.Tune("ShipCompassStartTimes", 0);
        // Time is turned into coins: parameter 30, times 10 coins from chapter 1, times a count of
        // 2 gives the 600 of the story.
        StaticDataInterface.Props.GetProps("Gold01")!.Parameter = "30";
        (StaticDataInterface.Chapter.GetChapter(1)!.TimeGold, StaticDataInterface.Chapter.GetChapter(1)!.CollictibleLevel) = (10, "3;3");
        // A single part is left to draw, so the result is certain. The count of 4 still yields one
        // part.
        StaticDataInterface.ShipPart.mDatas.RemoveAll(row => row.PartID != "part_gull_head");
        // The box type matches parameter 9 of a_box, so the turtle can come out of it, three at a
        // time by the collectible level "3;3".
        StaticDataInterface.Collectibles.GetCollectibles("animal_turtle")!.BoxType = 9;
        // The items are written by key, which replaces an entry of the same id. For no_box, 99 is
        // a reward level that has no box: the miss is reported and nothing is granted.
        foreach (var (id, type, parameter) in ((string, PropType, string)[])[("a_part", PropType.ShipPart, "105"), ("a_gun", PropType.GunTechnology, "gun_twin"),
            ("a_box", PropType.CollectionBoxByAnimal, "9"), ("no_box", PropType.CollectionBoxByPlant, "99")])
            StaticDataInterface.Props.mDatas[id] = new() { Id = id, Type = (int)type, Parameter = parameter };
    }

    /// <summary>
    /// Listeners must be in place before UpdateGoods runs, or the story would lack their parts.
    /// </summary>
    static void Grant(Deed deed, string id, long count, GoodsType type = GoodsType.Props)
    {
        MessageManager.Instance.AddListener(Constant.MSG_UPDATE_PROPS, deed);
        Outside.ShowRewardEffect = (item, number, effect, _) => deed.Answer($"{effect} {item} {number}");
        // Reports of a change are shortened to the name and gained/used, so
        // custom_event_change_gold becomes "gold 5/0". Others lose their prefix and their facts.
        Outside.ReportEvent = (name, facts) =>
            deed.Answer(name.StartsWith("custom_event_change_") ? $"{name["custom_event_change_".Length..]} {facts["getNum"]}/{facts["useNum"]}" : name.Replace("custom_event_", ""));
        // The 0 is written here and is no verdict of UpdateGoods; a 0 with no goods behind it
        // means that nothing was granted. The grant is evaluated before Answer is called, so its
        // messages stand ahead of the 0.
        deed.Answer(0, ApiHelper.UpdateGoods(type, id, count, PropChannelType.None));
    }
}
