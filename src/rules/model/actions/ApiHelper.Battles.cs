/*
 * Starts and ends fights, for progress and for practice. A chapter fight goes through StartBattle
 * and EndBattle, which tell UserModel, and EndBattleState leaves a cleared chapter and pays the
 * gifts of the next. The practice pair takes its data and rewards from the same levels but reports
 * no progress to UserModel. Callbacks are answered before analytics and task events are sent.
 */
namespace Dragonship.Model;

// The fights of the chapters.
public static partial class ApiHelper
{
    static long Power => (long)RunningManager.Instance.CurFightPower;

    public static void StartBattle(int levelID, Action<int, BattleChapterData?>? callback)
    {
        // The existence check stands first, so an unknown level never reaches the unlock check.
        // LevelExists shows its own tip, so here only the refusal is answered.
        if (!LevelExists(levelID) || !GameFunction.IsUnlockLevelID(levelID, true))
        {
            callback?.Invoke(Refused, null);
            return;
        }
        var fight = GameFunction.GetBattleData(levelID, BattleType.LevelId);
        UserModel.Instance.StartBattle(levelID);
        callback?.Invoke(Done, fight);
        DataAnalyticsManager.StartBattle(levelID, Power);
    }

    static bool LevelExists(int levelID)
    {
        if (StaticDataInterface.Level.GetChapter(levelID) != null) return true;
        Tip($"不存在的关卡{levelID}");
        return false;
    }

    /// <summary>Ends the fight for the next level. A victory pays and opens what follows.</summary>
    public static void EndBattle(int levelID, bool isWin, int multiple, Action<int, List<GoodsInfo>>? callback)
    {
        var granted = new List<GoodsInfo>();
        // A defeat skips this block and is still answered with Done and an empty list; the task
        // events below count it too.
        if (isWin)
        {
            var (player, running) = (UserModel.Instance, RunningManager.Instance);
            // Kept from before player.EndBattle, which can open a chapter: the comparison below
            // needs the old number. Going from 3 to 4 shows the dialog if the configured chapter
            // is 3, not if it is 4.
            var chapter = player.mUnlockChapterID;

            // Behind the last chapter its last level stays open, but its first victory was paid.
            if (!player.HasPassedAllChapters()) granted = GrantFirstRewards(levelID, multiple, ShowRewardEffectType.None, PropChannelType.EndBattleState); // the map that comes now has no counters
            // Comes after the payment, since it may change what HasPassedAllChapters answers.
            player.EndBattle(true);
            Emit(Constant.MSG_NOTIFY_PASS_LEVEL);
            if (player.mUnlockChapterID > chapter && player.mUnlockChapterID > StaticDataInterface.Configs.GetIntDataById("FiveStarOpenChapterID")) running.ShowFiveStarDialog();
            running.mCanBuildMinLvShipBuildType = ShipBuildType.None;
            running.UpdateFunctionActiveIsOpen();
        }
        callback?.Invoke(Done, granted);
        GameFunction.ExecTaskEvent(TaskType.BattleOnce, 1, "-1");
        GameFunction.ExecTaskEvent(TaskType.ChapterID, 1, "-1");
        DataAnalyticsManager.EndBattle(levelID, Power, isWin);
    }

    static List<GoodsInfo> GrantFirstRewards(int levelID, int multiple, ShowRewardEffectType effectType, PropChannelType channel)
    {
        var granted = new List<GoodsInfo>();
        if (StaticDataInterface.Level.GetChapter(levelID) is not { } row) return granted;
        // Parallel lists, read by one index, so each type needs an id and a count. Salvage is left
        // out of the payment.
        var (types, ids, counts) = (CellLists.Numbers(row.FirstRewardTypes), CellLists.Texts(row.FirstRewardIDs), CellLists.Counts(row.FirstRewardCounts));
        for (var i = 0; i < types.Count; i++)
            if (types[i] != (int)GoodsType.Salvage) granted.AddRange(Multiply((GoodsType)types[i], ids[i], counts[i], multiple, effectType, channel));
        return granted;
    }

    /// <summary>Leaves a chapter that is cleared and sails into the next, which brings its gifts.</summary>
    public static void EndBattleState(Action<int, List<GoodsInfo>>? callback)
    {
        UserModel.Instance.EndBattleState();
        RunningManager.Instance.EndSailRouteEvent(null);
        Outside.SailStart?.Invoke();
        Emit(Constant.MSG_NOTIFY_REFRESH_TOCONTINUESAIL);
        Outside.TriggerCommand?.Invoke(GuideCommand.ChapterFinish);
        // The gifts come from the row of the chapter that is unlocked once the state has ended.
        if (!StaticDataInterface.Chapter.GetAllDatas().TryGetValue(UserModel.Instance.mUnlockChapterID, out var row)) return;
        var granted = UpdateGoods(row.UnlockPropTypes, row.UnlockPropIDs, row.UnlockPropCounts, PropChannelType.EndBattleState);
        callback?.Invoke(Done, granted);
    }

    /// <summary>Fights any level for practice.</summary>
    public static void StartBattleChallage(int levelID, Action<int, BattleChapterData?>? callback)
    {
        if (!LevelExists(levelID))
        {
            callback?.Invoke(Refused, null);
            return;
        }
        callback?.Invoke(Done, GameFunction.GetBattleData(levelID, BattleType.Challenge));
        DataAnalyticsManager.StartChallageBattle(levelID, Power);
    }

    /// <summary>
    /// Pays a victory from the same columns as a chapter fight, but with the Fly effect and without
    /// calling EndBattle on UserModel. A defeat grants nothing and still counts for the task.
    /// </summary>
    public static void EndBattleChallage(int levelID, bool isWin, int multiple, Action<int, List<GoodsInfo>>? callback)
    {
        var granted = isWin ? GrantFirstRewards(levelID, multiple, ShowRewardEffectType.Fly, PropChannelType.EndBattleChallage) : [];
        callback?.Invoke(Done, granted);
        GameFunction.ExecTaskEvent(TaskType.BattleOnce, 1, "-1");
    }
}
