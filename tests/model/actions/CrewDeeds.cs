/*
 * Tells stories of the tutorial, sign-in, tasks and heroes: the table pairs an act on a Deed with
 * the text it must leave behind. Rows fixes rewards, costs and limits in the static data first, so
 * the amounts in the stories can be worked out by hand. The helpers then set the player's own
 * state, such as points, cards or a task's status, and make one ApiHelper call. Deed collects what
 * is told and compares the props with those it noted at the start, so whatever a helper hands out
 * afterwards counts as a gain unless it is spent or removed.
 */
using static Dragonship.Tests.Deed;

namespace Dragonship.Tests;

/// <summary>Sign-in, tasks and heroes.</summary>
public sealed class CrewDeeds
{
    /// <summary>
    /// After the name come the act, the expected story, a view of the player whose result follows "
    /// = ", and a set-up. Refusals answer 10, with "null" where the call also returns goods. A row
    /// without Rows is refused before the adjusted numbers matter. The last part before " = " is
    /// the net change in props, so a refusal that cost something would show there.
    /// </summary>
    static readonly DeedTable deeds = new()
    {
        { "the tutorial moves on", deed => ApiHelper.RefreshGuide(3, 2, deed.Answer), "0 = (3, 2)", player => (player.mGuideGroupID, player.mGuideIndexID) },
        { "a tutorial group ends once", deed => Twice(() => ApiHelper.AddFinishedGuideGroupID(3, deed.Answer)), "0; 0 = 1", player => player.mFinishedGuideGroupList.Count },

        { "signing in, once a day", deed => Twice(() => ApiHelper.SignIn(deed.Answer)), "0 Gold+20; 今日已签到; 10 null; Gold+20 = 2", player => player.mSignInDayIndex, Rows },
        { "no more days to sign in", deed => ApiHelper.SignIn(deed.Answer), "签到已结束; 10 null", null, () => StaticDataInterface.SignIn.mDatas.Clear() },

        { "a main task is done", deed => ClaimMain(deed, TaskStatus.Completed), "REFRESH_MAIN_TASK; REFRESH_MAIN_TASK; 0 Wood+7; Wood+7 = MainTask2 Pending", MainTask, Rows },
        { "a main task is not done", deed => ClaimMain(deed, TaskStatus.Pending), "请完成任务后领取奖励; 10 null = MainTask1 Pending", MainTask, Rows },
        { "there is no main task", deed => ClaimMain(deed, TaskStatus.Pending, "none"), "当前任务不存在; 10 null" },

        { "a day's task, once", deed => Twice(() => Challenge(deed, 3)), "0 Gold+6; 任务已领取; 10; Gold+6 ChallengeRewardPoint+5", null, Rows },
        { "a day's task is not done", deed => Challenge(deed, 2), "任务未完成; 10", null, Rows },
        { "a day's task that never began", deed => ApiHelper.ReceiveChallengeTaskReward("MainTask1", deed.Answer), "挑战任务没有记录:MainTask1; 10" },
        { "a day's task that nobody knows", deed => ApiHelper.ReceiveChallengeTaskReward("none", deed.Answer), "任务不存在:none; 10" },
        { "a milestone keeps its points", deed => Milestone(deed, 40), "0 Diamond+9; Diamond+9 = True", player => player.mChallengeTaskRoundRewards["week1_1"], Rows },
        { "a milestone, once", deed => Twice(() => Milestone(deed, 40)), "0 Diamond+9; 已经领取过奖励; 10; Diamond+9", null, Rows },
        { "a milestone is too far", deed => Milestone(deed, 39), "完成足够多的任务即可领取; 10 = False", player => player.mChallengeTaskRoundRewards["week1_1"], Rows },
        { "a milestone that nobody knows", deed => ApiHelper.ReceiveChallengeTaskRoundReward("none", deed.Answer), "不存在的任务奖励none; 10" },

        { "a hero learns", UpLevel, "REFRESH_SHIP_INFO; HeroLevelUpOnce; HeroIDUpLevelID; 0; hero_upgrade; Food-40 = 2", Level, Rows },
        { "a stranger cannot learn", deed => ApiHelper.UpLevelHero(5, deed.Answer), "不存在的英雄UID; 10" },
        { "a hero knows everything", deed => UpLevel(deed, hero => hero.level = StaticDataInterface.HeroUpLevel.GetMaxLv()), "达到最大等级; 10" },
        { "a hero without a row", deed => UpLevel(deed, hero => hero.heroID = "none"), "不存在的英雄IDnone; 10" },
        { "a level without a row", deed => UpLevel(deed, _ => StaticDataInterface.HeroUpLevel.mDatas.Remove(1)), "不存在的英雄等级数据1; 10" },
        { "a hero has to see more of the world", deed => UpLevel(deed, _ => StaticDataInterface.HeroUpLevel.GetData(1)!.UnlcokChapterID = 2), "已达最大等级上限; 10" },
        { "a hero is hungry", deed => UpLevel(deed, _ => deed.Player.mProps["Food"] = 0), "食物不足; 10; Food-1000 = 1", Level, Rows },

        { "a hero rises", deed => UpStar(deed, 5), "REFRESH_SHIP_INFO; HeroStarUpOnce; HeroStarCount; HeroAllStarCount; HeroIDUpStarID; 0; hero_upgrade_star; navigator+3 = navigator_2", Star, Rows },
        {
            "the last star turns the cards into badges", deed => UpStar(deed, 6, "navigator_1", last: true),
            "REFRESH_SHIP_INFO; HeroStarUpOnce; HeroStarCount; HeroAllStarCount; HeroIDUpStarID; 0 HeroBadge+40; hero_upgrade_star; HeroBadge+40", null, Rows
        },
        { "a stranger cannot rise", deed => ApiHelper.UpStarHero(5, deed.Answer), "不存在的英雄UID; 10" },
        { "a hero without a row cannot rise", deed => UpStar(deed, 9, "none"), "不存在的英雄IDnone; 10; navigator+9" },
        { "a hero is at the top", deed => UpStar(deed, 9, StaticDataInterface.Hero.GetCurLastHero("navigator")!.ID), "已达最大星级; 10; navigator+9" },
        { "a hero lacks cards", deed => UpStar(deed, 1), "阿北的名帖不足; 10; navigator+1 = navigator_1", Star, Rows },
    };

    public static TheoryData<string> Names => deeds.Names;

    [Theory]
    [MemberData(nameof(Names))]
    public void Is_done_or_refused_as_told(string name) => deeds.Check(name);

    static void Rows()
    {
        var sign = StaticDataInterface.SignIn.mDatas[1];
        (sign.GoodsType, sign.GoodsID, sign.GoodsCount) = (1, "Gold", 20);
        var main = StaticDataInterface.Task.GetTask("MainTask1")!;
        (main.TaskNext, main.RewardTypes, main.RewardIDs, main.RewardCounts) = ("MainTask2", "1", "Wood", "7");
        // The follow-up must exist for the main task to move on to it. It asks for 2, so it is
        // still Pending when the story ends.
        StaticDataInterface.Task.mDatas["MainTask2"] = new() { ID = "MainTask2", TaskType = (int)TaskType.BattleOnce, CompleteCondition = "-1", CompleteNumber = 2, TaskKind = 4 };
        var milestone = StaticDataInterface.SevenDayTaskReward.GetSevenTaskReward("week1_1")!;
        (milestone.RequirePoint, milestone.RewardType, milestone.RewardId, milestone.RewardNum) = (40, "1", "Diamond", "9");
        var level = StaticDataInterface.HeroUpLevel.GetData(1)!;
        (level.UseGoodsIDs, level.UseGoodsCounts, level.UnlcokChapterID) = ("Food", "40", 1);
        // A star costs 2 cards and leads from navigator_1 to navigator_2.
        var star = StaticDataInterface.Hero.GetData("navigator_1")!;
        (star.UsePropIDs, star.UsePropCounts, star.NextID) = ("navigator", "2", "navigator_2");
        StaticDataInterface.HeroCard.GetHeroCardDataByHeroType("navigator")!.BreakHeroBadgeCount = 10;
    }

    static string MainTask(UserModel player) => $"{player.mMainTaskID} {player.mMainTaskStatus}";

    /// <summary>
    /// Puts the player straight onto a main task in the given state; the ID "none" has no row and
    /// stands for a missing task.
    /// </summary>
    static void ClaimMain(Deed deed, TaskStatus status, string id = "MainTask1")
    {
        (deed.Player.mMainTaskID, deed.Player.mMainTaskStatus) = (id, status);
        ApiHelper.ReceiveGuideTaskReward(deed.Answer);
    }

    /// <summary>
    /// The count decides and not the stored status: the record always says Completed, yet 2 of 3
    /// times is refused. The reward lists pair by position, giving 5 points and 6 gold, but the
    /// answer lists only the gold.
    /// </summary>
    static void Challenge(Deed deed, long times)
    {
        StaticDataInterface.Task.mDatas["day"] = new()
        {
            ID = "day", CompleteNumber = 3, RewardTypes = "1;1", RewardIDs = $"{Constant.ChallengeTaskRewardPoint};Gold", RewardCounts = "5;6",
        };
        // TryAdd keeps the record of the first call, so a second claim finds it already taken
        // instead of starting afresh.
        deed.Player.mAllChallengeTaskInfos.TryAdd("day", new() { taskID = "day", times = times, taskStatus = TaskStatus.Completed });
        ApiHelper.ReceiveChallengeTaskReward("day", deed.Answer);
    }

    static void Milestone(Deed deed, long points)
    {
        // Not gained but there already.
        deed.Player.mProps.Remove(Constant.ChallengeTaskRewardPoint);
        deed.Player.mProps[Constant.ChallengeTaskRewardPoint] = points;
        ApiHelper.ReceiveChallengeTaskRoundReward("week1_1", deed.Answer);
        // A claim only needs the points and does not spend them: 40 are enough, 39 are not, and
        // either number is unchanged afterwards.
        Assert.Equal(points, deed.Player.mProps[Constant.ChallengeTaskRewardPoint]);
        // Without this the points handed out above would appear in the story as a gain.
        deed.Player.mProps.Remove(Constant.ChallengeTaskRewardPoint);
    }

    static object Level(UserModel player) => player.mMyHeroInfos.Values.First().level;
    static object Star(UserModel player) => player.mMyHeroInfos.Values.First().heroID;

    static void UpLevel(Deed deed) => ApiHelper.UpLevelHero(deed.Hero, deed.Answer);

    /// <summary>
    /// Spoils one condition, in the hero, the props or the static rows, just before the call, so it
    /// overrides what Rows set. Food set to 0 therefore reads as "Food-1000" in the story: the loss
    /// comes from the set-up and not from the refused lesson.
    /// </summary>
    static void UpLevel(Deed deed, Action<MyHeroInfo> prepare)
    {
        prepare(deed.Player.mMyHeroInfos[deed.Hero]);
        UpLevel(deed);
    }

    static void UpStar(Deed deed, long cards, string heroID = "navigator_1", bool last = false)
    {
        // Removes the rows above two stars, so that rising from navigator_1 reaches the top. Of 6
        // cards 2 are paid, and the 4 left over become 4 * 10 = 40 badges.
        if (last)
            foreach (var row in StaticDataInterface.Hero.GetDataByHeroID("navigator"))
                if (row.Star > 2) StaticDataInterface.Hero.mDatas.Remove(row.ID);
        // Deed does not hand out these cards at the start, so what is left reads as a gain: 5
        // cards less 2 give "navigator+3", and a refusal shows the full number.
        deed.Player.mProps["navigator"] = cards;
        deed.Player.mMyHeroInfos[deed.Hero].heroID = heroID;
        ApiHelper.UpStarHero(deed.Hero, deed.Answer);
    }
}
