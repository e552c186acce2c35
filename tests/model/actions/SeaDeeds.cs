/*
 * Tests salvage and the hold, fishing, ship facilities, the compass and events on board. Rows
 * gives three floaters, the compass and the sea events fixed values; helpers fill the hold or set
 * counters and call ApiHelper, and state functions such as Hold and Compass supply the text after
 * the equals sign. DeedTable.Check runs the rows by name. The game of the three cups has its own
 * test, since its outcome varies and has to be judged over many rounds.
 */
using System.Numerics;
using static Dragonship.Tests.Deed;

namespace Dragonship.Tests;

/// <summary>Salvage, fishing, the compass and what happens on board.</summary>
public sealed class SeaDeeds
{
    /// <summary>
    /// A story that starts with " = " has told nothing, neither a message nor an answer, and one
    /// that ends with "= " has an empty hold. The blanks belong to the text compared, so do not
    /// trim them.
    /// </summary>
    static readonly DeedTable deeds = new()
    {
        { "a floater gives its goods", deed => Salvage(deed, "barrel"), "salvaged Wood 15; 0 Wood+15; Wood+15 = ", Hold, Rows },
        { "a floater goes into the hold", deed => Salvage(deed, "clock"), "0 Salvage clock+1 = clock", Hold, Rows },
        { "a floater that is neither", deed => Salvage(deed, "crate"), " = ", Hold, Rows },
        { "a floater that nobody knows", deed => Salvage(deed, "none"), "不存在的打捞物none; 10 = ", Hold, Rows },
        { "a thing is thrown back", deed => WithHold(deed, 3, () => ApiHelper.RemoveSalvageGoods(1, deed.Answer)), "0 'clock' = barrel barrel", Hold, Rows },
        { "there is nothing to throw back", deed => WithHold(deed, 2, () => ApiHelper.RemoveSalvageGoods(2, deed.Answer)), "删除打捞物品数组越界; 10 '' = barrel clock", Hold, Rows },
        { "the hold is paid out once", deed => WithHold(deed, 3, () => Twice(() => ApiHelper.ReceiveSalvageGoods(deed.Answer))), "0 Wood+15,Gold+2,Wood+15; 0; Gold+2 Wood+30 = ", Hold, Rows },
        { "a lost fight costs half the hold", deed => WithHold(deed, 7, () => deed.Answer(ApiHelper.RemoveSalvageGoodsByBattleLose().Count)), "4 = 3", player => player.mSalvageGoodsIDs.Count, Rows },
        { "salvaging goes by itself, or not", deed => ApiHelper.ChangeAutoSalvage(), " = True", player => player.mIsAutoSalvage },

        { "a catch", deed => deed.Answer($"'{ApiHelper.ExecFishing(Vector3.Zero)}'"), "CollectFishCount; ''; Wood+15", null, () => Fish("barrel;none") },
        { "a catch to be shown first", deed => deed.Answer($"'{ApiHelper.ExecFishing(Vector3.Zero)}'"), "CollectFishCount; 'clock'", null, () => Fish("clock") },
        { "no fish anywhere", deed => deed.Answer($"'{ApiHelper.ExecFishing(Vector3.Zero)}'"), "CollectFishCount; ''", null, () => Fish("none") },
        { "the kitchen delivers", deed => ApiHelper.ReceiveShipBuildReward(ShipBuildType.Food, "barrel", Vector3.Zero, deed.Answer), "0 Wood+15; CollectFoodCount; Wood+15", null, Rows },
        { "another facility delivers", deed => ApiHelper.ReceiveShipBuildReward(ShipBuildType.Decomposing, "barrel", Vector3.Zero, deed.Answer), "0 Wood+15; Wood+15", null, Rows },
        { "a facility works faster for a minute, or two", deed => Twice(() => ApiHelper.ActivateShipBuildBuf(ShipBuildType.Food, deed.Answer)), "0; 0 = (120, 2)", player => (player.mShipBuildBuf[ShipBuildType.Food].bufDownTime, player.mShipBuildBuf[ShipBuildType.Food].times) },

        { "the compass shows what is written", deed => Explore(deed, 2, 0), "0 [5,6,7] = (1, 6, 1)", Compass, Rows },
        { "the compass shows what the sea has", deed => Explore(deed, 2, 5), "0 [3,8] = (1, 6, 6)", Compass, Rows },
        { "the compass rests", deed => Explore(deed, 0, 0), "没有罗盘次数; 10 [] = (0, 0, 0)", Compass, Rows },
        { "nobody is told of the end of an exploration", deed => ApiHelper.EndShipCompass(3, deed.Answer), "" },
        { "compass uses for videos", deed => Twice(() => ApiHelper.AddShipCompassCountByAd(deed.Answer)), "0; 今日次数已上限; 10 = 8", player => player.mShipCompassTimes, Rows },
        { "the compass recovers sooner", deed => Recover(deed, 1, 40), "0 = (1, 60)", Recovery, Rows },
        { "the compass recovers at once", deed => Recover(deed, 1, 100), "0 = (2, 300)", Recovery, Rows },
        { "the compass needs no recovery", deed => Recover(deed, 10, 40), "10 = (10, 100)", Recovery, Rows },

        { "the player agrees to an event, once", deed => OnBoard(deed, 1, 1, times: 2), "0; pop_event; 10 = 0", Points },
        { "to agree costs a point", deed => OnBoard(deed, 1, 0), "10 = 0", Points },
        { "to decline costs nothing", deed => OnBoard(deed, 2, 0), "0; pop_event = 0", Points },
        { "videos on board are counted in silence", deed => ApiHelper.AddTrainAdsTimes(2, deed.Answer), " = 2", player => player.mTrainEventAdsTimes },
    };

    public static TheoryData<string> Names => deeds.Names;

    [Theory]
    [MemberData(nameof(Names))]
    public void Is_done_or_refused_as_told(string name) => deeds.Check(name);

    /// <summary>
    /// A game must hide two different goods and leave one cup empty, at a place that changes. The
    /// checks inside the callback would be skipped if it were not called, but then the count of
    /// empty places at the end would fail.
    /// </summary>
    [Fact]
    public void Two_of_three_cups_hold_different_things()
    {
        using var deed = new Deed();
        // The weights make the choices certain. Gold has all the weight and Wood none, yet both
        // must appear, because the second cup may not repeat the first. Four exchanges with the
        // weights "0;1" give the action 2 four times.
        var row = StaticDataInterface.MiniGameSanXian.GetMiniGameData(1)!;
        (row.RewardType, row.RewardID, row.RewardCount, row.RewardWeight, row.ExchangeNum, row.ActionWeight) = ("1;1", "Gold;Wood", "5;6", "9;0", 4, "0;1");
        var empty = new HashSet<int>();
        // Thirty games make a missed place very unlikely: with three equal chances, about 3 ×
        // (2/3)^30, or less than 1 in 50,000.
        for (var i = 0; i < 30; i++)
            ApiHelper.StartPlaySanXianGuiDong(false, true, (code, game) =>
            {
                // IndexOf gives -1 if no cup is empty; the check of the goods below rules that
                // out.
                empty.Add(game.goodsList.IndexOf(null));
                Assert.Equal((0, 4, row.ExchangeSpeed), (code, game.times, game.speed));
                Assert.Equal([2, 2, 2, 2], game.actionTypes);
                // Places differ from game to game, so the names are sorted first; the empty text
                // comes ahead of the others.
                Assert.Equal(["", "Gold+5", "Wood+6"], game.goodsList.Select(good => good == null ? "" : Deed.Name(good)).Order());
            });
        Assert.Equal(3, empty.Count);
        // Starting a game pays nothing and tells nothing.
        Assert.Equal("", deed.End());
    }

    // A barrel is wood at once, a clock coins from the hold, a crate something else.
    static void Rows()
    {
        foreach (var (id, addType, goods, count) in ((string, int, string, string)[])[("barrel", 2, "Wood", "15"), ("clock", 1, "Gold", "2"), ("crate", 3, "Gold", "9")])
        {
            var row = StaticDataInterface.Drift.GetDrift(id)!;
            (row.AddType, row.RewardTypes, row.RewardIDs, row.RewardCounts, row.RewardWeight) = (addType, "1", goods, count, "1");
        }
        // Dividing by 100 drops the last two digits, so all rows of an attribute are met, as 1203
        // and 1207 would both give 12. Without a bonus on salvage or food, a barrel stays at
        // exactly 15 wood.
        foreach (var row in StaticDataInterface.ShipAttribute.Rows)
            if (row.AttributeType / 100 is (int)AttributeType.SalvageGain or (int)AttributeType.FoodProduction) row.BaseValue = 0;
        // With a loss of 0.5, a hold of 7 gives up 4 things and keeps 3. One video a day adds 3
        // uses to the 5 at the start, which makes 8, and the second video is refused. Ten uses is
        // the full compass, and 300 is the time to which a recovery starts again.
        foreach (var (key, value) in ((string, object)[])[("BattleLoseFallCountOnSalvage", 0.5), ("CompassAdCount", 1), ("CompassAdRecoveryCount", 3), ("ShipCompassStartTimes", 5), ("ShipCompassMaxTimes", 10),
            ("ShipCompassRecoveTime", 300)]) TestPlayer.Tune(key, value);
        // The first use finds the written entry 1 and shows 5, 6 and 7. For the sixth there is no
        // entry, so the events come from the groups of the chapter.
        StaticDataInterface.ShipCompassList.mDatas.Clear();
        StaticDataInterface.ShipCompassList.mDatas[1] = new() { SailEventCount = 1, SailEventType = "5;6;7" };
        var chapter = StaticDataInterface.Chapter.GetChapter(1)!;
        (chapter.SailEventProgress, chapter.SailEventGroupID) = (6, "11;12");
        // Group 11 can give 3 alone. Group 12 has 3 and 8 at equal weight, but the story is always
        // [3,8], so an event that was already drawn may not come again.
        foreach (var (id, type) in ((int, string)[])[(11, "3"), (12, "3;8")])
        {
            // The weights must match the types in number: one for "3", two for "3;8".
            var group = StaticDataInterface.SailEventGroup.GetEventGroupData(id)!;
            (group.SailEventType, group.SailEventTypeWeight) = (type, type.Length == 1 ? "1" : "1;1");
        }
    }

    /// <summary>
    /// Rows runs first, as the catch depends on its floaters. Unknown ids are passed over, so
    /// "barrel;none" always gives the barrel and its 15 wood, "none" gives an empty answer, and
    /// "clock" is handed back by name without being paid.
    /// </summary>
    static void Fish(string ids)
    {
        Rows();
        StaticDataInterface.Chapter.GetChapter(1)!.FishIDs = ids;
    }

    static object Hold(UserModel player) => string.Join(" ", player.mSalvageGoodsIDs);

    /// <summary>
    /// The listener must be set before the floater is added. It hears of the barrel, which is paid
    /// at once, and not of the clock, which goes into the hold.
    /// </summary>
    static void Salvage(Deed deed, string id)
    {
        Outside.Salvaged = (goods, count) => deed.Answer($"salvaged {goods} {count}");
        ApiHelper.AddSalvageGoods(id, deed.Answer);
    }

    static void WithHold(Deed deed, int count, Action act)
    {
        // Barrels and clocks take turns, starting with a barrel: 3 things are barrel, clock,
        // barrel. Index 1 is therefore the clock, and index 2 is out of bounds in a hold of two.
        for (var i = 0; i < count; i++) deed.Player.mSalvageGoodsIDs.Add(i % 2 == 0 ? "barrel" : "clock");
        act();
    }

    static object Compass(UserModel player) => (player.mShipCompassTimes, player.mSailExplore, player.mShipCompassExecTimes);

    /// <summary>
    /// Both counters are set, so that explored picks the entry: 0 makes the coming use the first, 5
    /// the sixth. A use lowers the one counter, raises the other and takes the exploration to 6,
    /// the progress in Rows. Without uses the answer is 10 with no events, and nothing moves.
    /// </summary>
    static void Explore(Deed deed, long uses, int explored)
    {
        (deed.Player.mShipCompassTimes, deed.Player.mShipCompassExecTimes) = (uses, explored);
        ApiHelper.StartShipCompass((code, events) => deed.Answer($"{code} [{string.Join(",", events)}]"));
    }

    static object Recovery(UserModel player) => (player.mShipCompassTimes, player.mShipCompassRecoveTime);

    /// <summary>
    /// The time left is always 100 at the start. Taking off 40 leaves 60; taking off 100 reaches
    /// zero, which adds a use and begins again at 300. With 10 uses the compass is full, so the
    /// call is refused and the 100 stays.
    /// </summary>
    static void Recover(Deed deed, long uses, long seconds)
    {
        (deed.Player.mShipCompassTimes, deed.Player.mShipCompassRecoveTime) = (uses, 100);
        ApiHelper.ReduceShipCompassCD(seconds, deed.Answer);
    }

    static object Points(UserModel player) => player.mTrainEventPointCount;

    /// <summary>
    /// Choice 1 costs a point and choice 2 does not, so with no points the first is refused and the
    /// second goes through. The dictionary key and eventUID are both 9, the number by which the
    /// event is called; eventID picks what kind of event it is.
    /// </summary>
    static void OnBoard(Deed deed, int choice, long points, int times = 1)
    {
        deed.Player.mTrainEventPointCount = points;
        deed.Player.mTrainEventInfos[9] = new() { eventUID = 9, eventID = 1 };
        for (var i = 0; i < times; i++) ApiHelper.ExectTrainEvent(9, choice, false, deed.Answer);
    }
}
