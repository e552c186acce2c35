/*
 * Tests the task tables and what hangs on them: rewards, milestones, unlocks, the guide and the
 * materials for ships. Check runs the subjects one after another, and they share no state beyond
 * the loaded tables. Much of the work is weighing what the player can earn against what is asked,
 * for which Points and Count add up one item across reward cells. CheckTasks comes before
 * CheckChallenge, which takes task IDs apart and needs a malformed one to be reported first.
 */
using System.Text.RegularExpressions;
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>Tasks, their milestones, the tutorial and the opening of functions.</summary>
sealed partial class TaskRules : TableRules
{
    /// <summary>
    /// Compared as the text of the cell, not as a number. CanMove takes it as a condition that
    /// anything meets, and only for some task types.
    /// </summary>
    const string Any = "-1";
    /// <summary>
    /// Presents also serves as an index from zero in CheckMilestones, where it picks the sixth row
    /// of a round.
    /// </summary>
    const int Presents = 5, MainRewards = 5, OtherRewards = 2;

    protected override void Check()
    {
        CheckTasks();
        CheckChallenge();
        CheckMilestones(All.SevenDayTaskReward.Rows, row => row.Round, row => row.RequirePoint);
        CheckMilestones(All.FishTaskPointReward.Rows, row => row.Round, row => row.RequirePoint);
        CheckMilestones(All.OnlinePointTaskReward.Rows, row => row.Round, row => row.RequirePoint);
        // Both parts must hold for the same row: a login task that asks for 2 days does not count.
        Must(All.Task.GetTasksByKind((int)TaskKind.GoFishing).Exists(row => row.TaskType == (int)TaskType.LoginDayCount && row.CompleteNumber == 1),
            All.Task, "the fishing activity needs a task that the first login finishes");
        // Points adds the rods of all fishing tasks, so this supposes that the player finishes
        // every one. An equal sum is enough: 40 rods pay for a last milestone of 40.
        Must(Points(TaskKind.GoFishing, Constant.FishingRod) >= All.FishTaskPointReward.GetMaxPoint(),
            All.FishTaskPointReward, "the fishing tasks give fewer rods than the last milestone takes");
        Must(Points(TaskKind.OnLine, Constant.OnlineTimePoint) >= All.OnlinePointTaskReward.GetMaxPoint(),
            All.OnlinePointTaskReward, "the tasks on board give fewer points than the last milestone takes");
        Must(All.SignIn.GetCount() == 14, All.SignIn, "the screen shows 14 days");
        CheckUnlocks();
        CheckGuide();
        CheckMaterials();
    }

    void CheckTasks()
    {
        // Follows TaskNext from MainTask1 until it names no task. The set is both the result and
        // the guard: in 1, 2, 3, 2 the second visit to 2 is reported and ends the walk, which
        // would otherwise never stop. Without a MainTask1 the set stays empty, and every task of
        // kind Daily is reported below.
        var chain = new HashSet<Static_Task_t>();
        for (var task = All.Task.GetTask("MainTask1"); task != null; task = All.Task.GetTask(task.TaskNext))
        {
            Must(!chain.Contains(task), task, nameof(task.ID), "the main tasks run in a circle");
            if (!chain.Add(task)) break;
        }
        foreach (var row in All.Task.Rows)
        {
            var kind = (TaskKind)row.TaskKind;
            Must(kind is TaskKind.Daily or TaskKind.Challenge or TaskKind.GoFishing or TaskKind.OnLine,
                row, nameof(row.TaskKind), "the game has no such tasks");
            // Reads as (kind == Daily) == LeadsInto, so it fails both ways: for a daily task off
            // the chain and for another kind that leads into it.
            Must(kind == TaskKind.Daily == LeadsInto(chain, row), row, nameof(row.TaskKind), "the tasks of the main chain, and only they, have kind 1");
            Must(CanMove(row),
                row, nameof(row.CompleteCondition), $"a task of type {row.TaskType} to {row.CompleteNumber} never moves with this condition");
            var most = kind == TaskKind.Daily ? MainRewards : OtherRewards;
            Must(Texts(row.RewardIDs).Length <= most, row, nameof(row.RewardIDs), $"the screen shows only {most}");
            Must(row.TaskType != (int)TaskType.ActiveOnLine || kind == TaskKind.OnLine,
                row, nameof(row.TaskType), "minutes on board count for tasks of kind 11 only");
            // The rest holds for challenge tasks alone, so a new rule for all kinds belongs above
            // this line.
            if (kind != TaskKind.Challenge) continue;
            // CheckChallenge splits the ID at its underscores and reads the round and the day from
            // the parts, so a bad ID must be reported here before it fails there.
            Must(ChallengeId().IsMatch(row.ID), row, nameof(row.ID), "must read word_round_nnn, where nnn is the day × 100 + a number");
            Must(Texts(row.RewardIDs).Contains(Constant.ChallengeTaskRewardPoint),
                row, nameof(row.RewardIDs), $"pays no {Constant.ChallengeTaskRewardPoint}");
        }
    }

    // Older saves may stand at a task that nobody else comes to any more.
    static bool LeadsInto(HashSet<Static_Task_t> chain, Static_Task_t? task)
    {
        // A task in the chain succeeds after zero steps. The limit is for circles outside the
        // chain, which never reach it: no path without a repeat has more tasks than the table has
        // rows.
        for (var steps = 0; task != null && steps < All.Task.Rows.Count && !chain.Contains(task); steps++) task = All.Task.GetTask(task.TaskNext);
        return task != null && chain.Contains(task);
    }

    /// <summary>
    /// Tells whether the condition of a task can be met, by looking up what it names in the table
    /// that belongs to the task type.
    /// </summary>
    static bool CanMove(Static_Task_t row)
    {
        // The same cell is taken as text and as a number, because some types name a prop or hero
        // and others a numbered row.
        var (condition, id, count) = (row.CompleteCondition, Utils.IntParseByString(row.CompleteCondition), row.CompleteNumber);
        // The number to complete is part of the key for some types: ShipBuildUpLv with condition 3
        // and number 5 needs a row for building 3 at level 5. Types that are not listed accept
        // only -1, so a new type with a real condition needs its own arm here. The two types that
        // give false are refused whatever their condition.
        return (TaskType)row.TaskType switch
        {
            TaskType.ChapterID => All.Chapter.mDatas.ContainsKey(id),
            TaskType.PropsCount => condition == Any || All.Props.GetProps(condition) != null,
            TaskType.HeroStarCount => All.Hero.Rows.Any(hero => hero.Star == id),
            TaskType.HeroIDUpLevelID or TaskType.HeroIDUpStarID => condition == Any || All.Hero.GetDataByTypeID(condition) != null,
            TaskType.ShipBuildUpLv => All.ShipBuild.GetShipBuildData(id, count) != null,
            TaskType.TreasureIdUpStarID => condition == Any || All.Treasure.GetTreasure(condition) != null,
            TaskType.GunUpLvToLvCount => All.GunUpLevel.GetGunData(id) != null && count <= All.ShipData.GetShipMaxGunCount(),
            TaskType.ReceiveShipBuildRewardOnce => (ShipBuildType)id is ShipBuildType.AnimalHouse or ShipBuildType.PlantHouse or ShipBuildType.TreasureHouse,
            TaskType.ExtractXGun => All.GunCardPool.GetGunCardData(id) != null,
            TaskType.GunPowerUpXQuality => All.GunType.GetGunDatasByQuality(id).Count > 0 && All.GunAptitudeScore.GetGunAptitudeScoreData(count) != null
                && (row.TaskKind != (int)TaskKind.Challenge || count == 1),
            TaskType.SailDiastance or TaskType.GunTechnologyUplevelOnce => false,
            _ => condition == Any,
        };
    }

    void CheckChallenge()
    {
        var round = 0;
        // GroupBy keeps the order in which rounds first appear, so the groups can be counted
        // against 1, 2, 3.
        foreach (var tasks in All.Task.GetTasksByKind((int)TaskKind.Challenge).GroupBy(row => row.ID.Split('_')[1]))
        {
            var first = tasks.First();
            // The increment happens before the fault text is built, so both use the new number.
            // With rounds 1 and 3, the second group is reported as the place of round 2.
            Must(tasks.Key == (++round).ToString(), first, nameof(first.ID), $"round {round} belongs here");
            // The first digit of the last part is the day, so 305 counts for day 3.
            Must(tasks.Select(row => row.ID.Split('_')[2][0]).Distinct().Count() == 7, first, nameof(first.ID), "a round needs tasks for seven days");
            // A round without milestones gets a need that no sum of points is likely to reach, and
            // so is reported instead of passing with a need of 0.
            var needed = All.SevenDayTaskReward.Rows.Where(row => row.Round == round).Select(row => row.RequirePoint).DefaultIfEmpty(int.MaxValue).Max();
            Must(tasks.Sum(row => Count(row.RewardIDs, row.RewardCounts, Constant.ChallengeTaskRewardPoint)) >= needed,
                first, nameof(first.RewardCounts), "the round pays fewer points than its last milestone takes");
        }
    }

    // The bar on the screen always ends with the points of the last row.
    void CheckMilestones<T>(IReadOnlyList<T> rows, Func<T, int> round, Func<T, int> points) where T : class
    {
        // Rounds of five rows or fewer give null here, which OfType drops. What is left is one row
        // for each round that is too long, and it is reported without a further test.
        foreach (var sixth in rows.GroupBy(round).Select(all => all.ElementAtOrDefault(Presents)).OfType<T>())
            Must(false, sixth, "Round", $"the screen shows only {Presents} presents a round");
        // Starts at the second row because each row is compared with the one before.
        for (var i = 1; i < rows.Count; i++)
        {
            var (row, before) = (rows[i], rows[i - 1]);
            if (round(row) == round(before)) Must(points(row) > points(before), row, "RequirePoint", "must rise within a round");
            else Must(round(row) > round(before), row, "Round", "must rise");
            // True for the last row of a round: either the table ends or the next row has another
            // round. If rounds end with 100, 120 and 120, the first is reported.
            if (i + 1 == rows.Count || round(rows[i + 1]) != round(row))
                Must(points(row) == points(rows[^1]), row, "RequirePoint", $"every round must end with {points(rows[^1])}");
        }
    }

    void CheckUnlocks()
    {
        // One flat list in the order of the table, so that a place in it tells how far the player
        // has come.
        var fights = All.Chapter.Rows.SelectMany(row => Ints(row.BattleLevelID)).ToList();
        foreach (var row in All.Unlock.Rows)
        {
            // What the number means depends on Type: a fight for 1, a ship stage for 3. For other
            // types it only has to be a number.
            if (!int.TryParse(row.Parameter, out var id)) Must(false, row, nameof(row.Parameter), "must be a whole number");
            else if (row.Type == 1)
                Must(id == 0 || fights.IndexOf(id) is var at and >= 0 && at < fights.Count - 1,
                    row, nameof(row.Parameter), "must be 0 or a fight of a sea before the last");
            else if (row.Type == 3) Must(All.ShipData.GetShipData(id) != null, row, nameof(row.Parameter), "is no stage of the ship");
            // Exactly one row may hold the prop: none and two both fail, and so does a row found
            // with no advert times.
            if (row.UnlockPropID != "")
                Must(All.AdsAssistance.Rows.Count(reward => reward.RewardIDs.Contains(row.UnlockPropID)) == 1
                    && All.AdsAssistance.GetAdsTimesByUnlokProp(row.UnlockPropID) > 0,
                    row, nameof(row.UnlockPropID), "must stand alone in one row of AdsAssistance");
        }
        // The parameter of this unlock is taken as the number of a fight. If no such fight is
        // found, there is no first reward to weigh and the test is left out.
        var draw = All.Level.GetChapter(Utils.IntParseByString(All.Unlock.GetUnlockValue("FunctionGunTechnology")?.Parameter));
        if (draw != null)
            Must(Count(draw.FirstRewardIDs, draw.FirstRewardCounts, Constant.TechnologyPoint) >= All.GunCardPool.Rows[0].CostTechnologyCount,
                draw, nameof(draw.FirstRewardCounts), "this fight opens the gun draw, but does not pay for the first one");
    }

    void CheckGuide()
    {
        // Gathers the step names from the text of all prefabs and scenes once, before the loop.
        // Group 1 is the part between the quotes.
        var steps = ContentFiles.All(".prefab", ".scene").SelectMany(file => GuideStep().Matches(Assets.LoadText(file)!)).Select(step => step.Groups[1].Value).ToHashSet();
        foreach (var row in All.Guide.Rows)
        {
            Must(row.RequireGuideGroupID != row.ID, row, nameof(row.RequireGuideGroupID), "a group cannot wait for itself");
            Must(steps.Contains(row.GuideID), row, nameof(row.GuideID), "no screen has a GuideItem for this step, so it never comes");
        }
    }

    // What a new ship is built of comes from the first victories alone.
    void CheckMaterials()
    {
        foreach (var stage in All.ShipData.Rows.SkipLast(1))
        {
            // Only seas before the unlocking one count: a stage that unlocks at chapter 4 can draw
            // on chapters 1 to 3.
            var won = All.Chapter.Rows.Where(row => row.Id < stage.UnlcokChapterID).SelectMany(row => Ints(row.BattleLevelID)).Select(All.Level.GetChapter).ToList();
            foreach (var material in Texts(stage.UseGoodsIDs).Where(id => All.Props.GetProps(id)?.Type == (int)PropType.ResearchMaterials))
            {
                var given = won.Sum(fight => Count(fight?.FirstRewardIDs, fight?.FirstRewardCounts, material));
                // Adds the cost of this stage and all before it, since the victories must pay for
                // them together. If two stages take 10 and 15, the second needs 25 won by then.
                var needed = All.ShipData.Rows.Where(row => row.ShipStage <= stage.ShipStage).Sum(row => Count(row.UseGoodsIDs, row.UseGoodsCounts, material));
                Must(given >= needed,
                    stage, nameof(stage.UseGoodsCounts), $"by then the player has won {given} {material}, and the ships took {needed}");

                // The fights give none to spare, and cannot be won twice. A boss can be beaten with any ship, so this one may still be there in every sea.
                foreach (var (row, column, goods, sea) in Trades)
                    Must(!Texts(goods).Contains(material) || ComesAgain(material, sea, stage),
                        row, column, $"{material} hardly comes again: whoever gives it away here is left with ship {stage.ShipStage}");
            }
        }
    }

    /// <summary>Whatever takes goods from the player, except for the next ship: where it says so, which goods, and from which sea on.</summary>
    static IEnumerable<(object Row, string Column, string Goods, int Sea)> Trades =>
    [
        .. All.Market.Rows.Select(row => ((object)row, nameof(row.CostID), row.CostID, row.UnlockChapter)),
        .. All.HeroCard.Rows.Select(row => ((object)row, nameof(row.CostPropsID), row.CostPropsID, row.UnlockChapter)),
        .. All.Chapter.Rows.Select(row => ((object)row, nameof(row.AltarCostPropIDs), row.AltarCostPropIDs, row.Id)),
        .. All.ShipBuild.Rows.Select(row => ((object)row, nameof(row.UseGoodsIDs), row.UseGoodsIDs, row.UnlcokChapterID)),
        .. All.GunUpLevel.Rows.Select(row => ((object)row, nameof(row.UseGoodsIDs), row.UseGoodsIDs, row.UnlcokChapterID)),
        .. All.HeroUpLevel.Rows.Select(row => ((object)row, nameof(row.UseGoodsIDs), row.UseGoodsIDs, row.UnlcokChapterID)),
        .. All.Hero.Rows.Select(row => ((object)row, nameof(row.UsePropIDs), row.UsePropIDs, 1)),
    ];

    /// <summary>A field grows it, or it floats by in a form that this ship can use. What lies in one buried box of twelve does not count.</summary>
    static bool ComesAgain(string material, int sea, Static_ShipData_t ship)
    {
        // Floating goods with an AddType of 3 or more count only if this ship has the building
        // that takes them apart.
        var canTakeApart = Ints(ship.UnlockBuildIDs).Contains((int)ShipBuildType.Decomposing);
        // Both ends of a gift's chapters count: 3 to 5 takes in sea 5. A floater must hold the
        // material and also be listed for this very sea.
        return All.Gift.Rows.Any(gift => gift.Type >= (int)GiftType.FoodField && gift.StartChapter <= sea && sea <= gift.EndChapter && Texts(gift.RewardIDs).Contains(material))
            || All.Drift.Rows.Any(floater => (floater.AddType < 3 || canTakeApart) && Texts(floater.RewardIDs).Contains(material)
                && All.Chapter.GetChapter(sea) is { } chapter && Texts(chapter.DriftIDs).Contains(floater.ID));
    }

    static long Points(TaskKind kind, string item) => All.Task.GetTasksByKind((int)kind).Sum(row => Count(row.RewardIDs, row.RewardCounts, item));

    /// <summary>
    /// Pairs ids and counts by their place, and an item that stands there twice is added up: A, B,
    /// A with 5, 2, 3 gives 8 for A. Zip stops at the shorter list, so an id without a count adds
    /// nothing.
    /// </summary>
    static long Count(string? ids, string? counts, string item) =>
        Utils.ParseStrings(ids).Zip(Utils.ParseLongStrings(counts)).Where(goods => goods.First == item).Sum(goods => goods.Second);

    /// <summary>
    /// Task_2_305 fits, as round 2 and day 3. Task_0_305 fails because a round cannot start with 0,
    /// and Task_2_805 because days end at 7.
    /// </summary>
    [GeneratedRegex(@"^[A-Za-z]+_[1-9]\d*_[1-7]\d\d$")]
    private static partial Regex ChallengeId();

    [GeneratedRegex("mGuideID=\"([^\"]+)\"")]
    private static partial Regex GuideStep();
}
