/*
 * Tests what ApiHelper does when fights, replays and dungeons are started, won, lost and claimed.
 * DeedTable.Check runs a row by name: it hands the row's preparation to a new Deed, runs the act,
 * ends the deed and compares what was told, with the player's state appended where the row asks
 * for it. The helpers below the table put player fields in place just before the call, and Rows
 * fixes the reward data, so the numbers in the stories follow from those two. The film test works
 * without the table and reads the player's goods directly.
 */
namespace Dragonship.Tests;

/// <summary>Chapter fights, replays and dungeons.</summary>
public sealed class FightDeeds
{
    /// <summary>
    /// The level where the stories expect the player to stand: a victory here moves the state on to
    /// 100102, a defeat leaves it at 100101, and starting First + 1 is refused because this one
    /// comes first.
    /// </summary>
    const int First = 100101;

    /// <summary>
    /// Names are keys, so a second row with the same name throws while this field is initialised
    /// and takes the whole class down with it. Parts of a story are split at "; ", and an error is
    /// expected only if it equals a whole part, so keep that separator exact.
    /// </summary>
    static readonly DeedTable deeds = new()
    {
        { "a fight begins", deed => StartBattle(deed, 100), "0 fight; start_battle" },
        { "a fight is too far away", deed => StartBattle(deed, 2), "需要探索度达到3才可解锁; 10 null" },
        { "fights come in their order", deed => StartBattle(deed, 100, First + 1), "请先挑战前面的关卡; 10 null" },
        { "a fight that nobody knows", deed => ApiHelper.StartBattle(5, deed.Answer), "不存在的关卡5; 10 null" },

        { "a victory pays all but salvage", deed => ApiHelper.EndBattle(First, true, 2, deed.Answer), "PASS_LEVEL; 0 Gold+10,Wood+12; BattleOnce; ChapterID; end_battle; Gold+10 Wood+12 = (1, 100102, None)", Way, Rows },
        { "a defeat pays nothing", deed => ApiHelper.EndBattle(First, false, 2, deed.Answer), "0; BattleOnce; ChapterID; end_battle = (1, 100101, None)", Way, Rows },
        { "the last victory opens the next sea and asks for a rating", deed => WinChapter(deed, 1), "PASS_LEVEL; 0 Gold+5,Wood+6; BattleOnce; ChapterID; end_battle; 已经存在相同UI; Gold+5 Wood+6 = (2, 100201, WaitEnd)", Way, Rows },
        { "early seas ask for no rating", deed => WinChapter(deed, 2), "PASS_LEVEL; 0 Gold+5,Wood+6; BattleOnce; ChapterID; end_battle; Gold+5 Wood+6 = (2, 100201, WaitEnd)", Way, Rows },
        { "the end of the world pays once", WinLast, "PASS_LEVEL; 0 Gold+5,Wood+6; BattleOnce; ChapterID; end_battle; PASS_LEVEL; 0; BattleOnce; ChapterID; end_battle; Gold+5 Wood+6 = True", player => player.HasPassedAllChapters(), Rows },

        { "the ship enters a new sea", deed => EnterChapter(deed, 2), "sail; REFRESH_TOCONTINUESAIL; guide ChapterFinish; 0 Wood+30; Wood+30 = (2, 100101, None)", Way, Rows },
        { "there is no further sea", deed => EnterChapter(deed, 99), "sail; REFRESH_TOCONTINUESAIL; guide ChapterFinish" },

        { "any fight can be tried again", deed => ApiHelper.StartBattleChallage(100301, deed.Answer), "0 fight; start_challage" },
        { "a replay that nobody knows", deed => ApiHelper.StartBattleChallage(5, deed.Answer), "不存在的关卡5; 10 null" },
        { "a replay pays again and opens nothing", deed => ApiHelper.EndBattleChallage(First, true, 1, deed.Answer), "0 Gold+5,Wood+6; BattleOnce; Gold+5 Wood+6 = (1, 100101, None)", Way, Rows },
        { "a lost replay", deed => ApiHelper.EndBattleChallage(First, false, 1, deed.Answer), "0; BattleOnce" },

        { "a dungeon has two entries a day", deed => Repeat(3, () => ApiHelper.StartDungeon(1001, deed.Answer)), "0 fight; 0 fight; 该副本今日次数已用完; 10 null = 2", Entries, Rows },
        { "an entry comes back", deed => Repeat(2, () => ApiHelper.AddChallengeDungeonCount(DungeonsType.WavesType, deed.Answer)), "0; 0 = -2", Entries },
        { "a dungeon without a limit", deed => Repeat(3, () => ApiHelper.StartDungeon(1001, deed.Answer)), "0 fight; 0 fight; 0 fight", null, () => StaticDataInterface.DungeonType.mDatas[1].EntryTimes = 0 },
        { "a dungeon is too hard", deed => ApiHelper.StartDungeon(1002, deed.Answer), "该副本难度未解锁; 10 null" },
        { "a dungeon that nobody knows", deed => ApiHelper.StartDungeon(5, deed.Answer), "不存在的副本id：5; 10 null" },

        { "waves pay once", deed => EndDungeon(deed, 2, 1, 3), "0 Gold+3; Gold+3 = (1, 3)", Dungeon, Rows },
        { "damage pays every time", deed => EndDungeon(deed, 2, 2, 3), "0 Gold+1,Gold+2,Gold+3; Gold+6 = (1, 3)", Dungeon, Rows },
        { "a dungeon is cleared", deed => EndDungeon(deed, 2, 1, 4), "0 Gold+3,Gold+4; Gold+7 = (2, 0)", Dungeon, Rows },
        { "clearing an easy dungeon opens nothing", deed => EndDungeon(deed, 0, 1, 4, open: 3), "0 Gold+1,Gold+2,Gold+3,Gold+4; Gold+10 = (3, 0)", Dungeon, Rows },
        { "the end of a dungeon that nobody knows", deed => ApiHelper.EndDungeon(5, 1, deed.Answer), "不存在的副本id：5; 10" },

        { "a cleared dungeon pays once a day", deed => Sweep(deed, true), "0 Wood+6; 该奖励已经领取过了; 10; Wood+6", null, Rows },
        { "a dungeon is not cleared", deed => ApiHelper.ReceiveDungeonReward(1001, 2, deed.Answer), "请先通关此副本; 10" },
    };

    /// <summary>
    /// MemberData finds this by name and needs it public and static. It hands out keys alone; Check
    /// looks the rest of the row up again.
    /// </summary>
    public static TheoryData<string> Names => deeds.Names;

    [Theory]
    [MemberData(nameof(Names))]
    public void Is_done_or_refused_as_told(string name) => deeds.Check(name);

    /// <summary>
    /// The box holds ship parts instead of coins here, to show that the multiple reaches goods that
    /// are drawn from a box: 1 gives one part, 3 gives three.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void A_film_multiplies_the_box_too(int multiple)
    {
        using var player = new TestPlayer();
        var level = StaticDataInterface.Level.Rows[0];
        (level.FirstRewardTypes, level.FirstRewardIDs, level.FirstRewardCounts) = ("1", "box_part_105", "1");
        // No callback is passed, so the outcome is read from the player's goods below.
        ApiHelper.EndBattleChallage(level.Id, true, multiple, null);
        // Which part comes out is not fixed, so the counts of all part ids are added up, with 0
        // for those not owned. Distinct keeps a part id that stands in several rows from being
        // counted twice.
        Assert.Equal(multiple, StaticDataInterface.ShipPart.Rows.Select(part => part.PartID).Distinct().Sum(part => TestPlayer.Data.mProps.GetValueOrDefault(part)));
    }

    static void Rows()
    {
        // The three lists belong together by position. With a multiple of 2, Gold 5 and Wood 6
        // become Gold+10 and Wood+12, while the barrel, type 4, must not appear in the story.
        foreach (var level in StaticDataInterface.Level.Rows) (level.FirstRewardTypes, level.FirstRewardIDs, level.FirstRewardCounts) = ("1;4;1", "Gold;barrel;Wood", "5;1;6");
        // Entering chapter 2 pays this, hence Wood+30 in the story of the new sea.
        var chapter = StaticDataInterface.Chapter.GetChapter(2)!;
        (chapter.UnlockPropTypes, chapter.UnlockPropIDs, chapter.UnlockPropCounts) = ("1", "Wood", "30");
        // Two entries let the first two starts through, and the third is refused.
        foreach (var type in StaticDataInterface.DungeonType.Rows) type.EntryTimes = 2;
        // Stage n pays n coins, so a sum tells which stages were paid: Gold+7 can be read as
        // stages 3 and 4. The skip reward of 3 wood is doubled to 6 by Sweep.
        foreach (var row in StaticDataInterface.Dungeon.Rows)
        {
            (row.RewardStage, row.RewardTypes, row.RewardIDs, row.RewardCounts) = ("1;2;3;4", "1;1;1;1", "Gold;Gold;Gold;Gold", "1;2;3;4");
            (row.SkipRewardTypes, row.SkipRewardIDs, row.SkipRewardCounts) = ("1", "Wood", "3");
        }
    }

    /// <summary>
    /// The runs share one deed and one player, so a later run meets what the earlier ones left
    /// behind.
    /// </summary>
    static void Repeat(int times, Action act)
    {
        for (var i = 0; i < times; i++) act();
    }

    /// <summary>
    /// The tuple's own text, such as (1, 100102, None), is what the story ends with, so the order
    /// of the fields matters.
    /// </summary>
    static object Way(UserModel player) => (player.mUnlockChapterID, player.mUnlcokLevelID, player.mChapterState);
    /// <summary>
    /// Starting a dungeon raises this count and a returned entry lowers it, even below zero: two
    /// returns end at -2.
    /// </summary>
    static object Entries(UserModel player) => player.mDungeonInfos[1].entryTimes;
    /// <summary>
    /// EndDungeon sets the waves of one type, and the larger of the two is shown so that the same
    /// state serves both. The difficulty is read from type 1 in either case.
    /// </summary>
    static object Dungeon(UserModel player) => (player.mDungeonInfos[1].unlockDiff, Math.Max(player.mDungeonInfos[1].waveTimes, player.mDungeonInfos[2].waveTimes));

    /// <summary>
    /// Exploration of 100 is enough to fight, while 2 is refused because the level asks for 3.
    /// </summary>
    static void StartBattle(Deed deed, float explored, int level = First)
    {
        deed.Player.mSailExplore = explored;
        ApiHelper.StartBattle(level, deed.Answer);
    }

    /// <summary>
    /// Winning 100105 completes chapter 1 and leads to 100201 with the state WaitEnd. With
    /// ratingChapter 1 the dialog is queued by the victory, so adding it once more tells 已经存在相同UI;
    /// with 2 that part is missing, which shows that nothing was queued.
    /// </summary>
    static void WinChapter(Deed deed, int ratingChapter)
    {
        TestPlayer.Tune("FiveStarOpenChapterID", ratingChapter);
        GameSettings.Instance.FIVE_START_ENABLED = true;
        deed.Player.mUnlcokLevelID = 100105;
        ApiHelper.EndBattle(100105, true, 1, deed.Answer);

        // A dialog that waits already is not queued again.
        RunningManager.Instance.AddDelayDialog(Constant.FiveStarAppraiseDialog, null, 0);
    }

    static void WinLast(Deed deed)
    {
        var last = StaticDataInterface.Chapter.GetLastChapter();
        // The level ids are joined by semicolons, and the last one is the final fight of the
        // chapter.
        var level = int.Parse(last.BattleLevelID.Split(';')[^1]);
        (deed.Player.mUnlockChapterID, deed.Player.mUnlcokLevelID) = (last.Id, level);
        // The second victory answers a bare 0, without goods, and the total stays at Gold+5
        // Wood+6.
        Repeat(2, () => ApiHelper.EndBattle(level, true, 1, deed.Answer));
    }

    /// <summary>
    /// The state must be WaitEnd before the call. Chapter 2 then pays and returns to None; for 99
    /// the story stops after the guide, with no answer at all.
    /// </summary>
    static void EnterChapter(Deed deed, int chapter)
    {
        (deed.Player.mUnlockChapterID, deed.Player.mChapterState) = (chapter, ChapterState.WaitEnd);
        ApiHelper.EndBattleState(deed.Answer);
    }

    /// <summary>
    /// Type 1 pays the stages above paidStages, type 2 all that were reached: with 2 paid and 3
    /// reached, that is 3 coins against 1+2+3 = 6. Reaching stage 4 clears the dungeon, sets the
    /// waves back to 0 and raises the open difficulty from 1 to 2, but leaves it at 3 if it was
    /// there already.
    /// </summary>
    static void EndDungeon(Deed deed, int paidStages, int type, int reached, int open = 1)
    {
        (deed.Player.mDungeonInfos[type].waveTimes, deed.Player.mDungeonInfos[type].unlockDiff) = (paidStages, open);
        var id = StaticDataInterface.Dungeon.GetAllDungeonDataByType(type)[0].ID;
        ApiHelper.EndDungeon(id, reached, deed.Answer);
    }

    static void Sweep(Deed deed, bool isWaiting)
    {
        // True marks a reward as waiting. The first claim takes it, and the second is told that it
        // has been received.
        deed.Player.mDungeonRewardInfos[1001] = isWaiting;
        Repeat(2, () => ApiHelper.ReceiveDungeonReward(1001, 2, deed.Answer));
    }
}
