using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Dragonship.Model;

// A record that was read: whether it can be played at all, and where it goes on when the tables have changed since.
public sealed partial class UserModel : IJsonOnDeserialized
{
    // Whoever reads the record treats one that cannot be started like one that cannot be parsed, before it replaces a good one.
    void IJsonOnDeserialized.OnDeserialized()
    {
        // Saves from before these existed hold nothing in their place.
        mHeroBadgeShopInfos ??= [];
        mDungeonInfos ??= [];
        mDungeonRewardInfos ??= [];
        mMyGunInfos ??= [];
        mGunRoomInfos ??= [];
        mGunTechnologyUnlockQualitys ??= [];
        mChapterProcessRewardIDs ??= [];

        var latest = DateTimeOffset.MaxValue.AddYears(-1).ToUnixTimeMilliseconds();
        foreach (var time in (long[])[mLashLoginTime, mLastReflashTime, mActiveStartTimestampNow])
            if (time < 0 || time > latest) throw new JsonException($"{time} is no time.");
        RequireWhole(this, nameof(UserModel));
    }

    // No list or map of the record is ever null, nor is an entry in one.
    static void RequireWhole(object? part, string name)
    {
        if (part == null) throw new JsonException($"{name} is or holds null.");
        if (part is string or ValueType) return;
        if (part is ICollection entries)
        {
            foreach (var entry in (entries as IDictionary)?.Values ?? entries) RequireWhole(entry, name);
            return;
        }
        foreach (var field in part.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
            if (field.FieldType.IsAssignableTo(typeof(ICollection))) RequireWhole(field.GetValue(part), field.Name);
    }

    // A row that is gone can never be won or claimed, so the voyage moves to the nearest one that exists.
    void FitToTables()
    {
        FitLevel();
        FitMainTask();
        FitChallengeRound();
    }

    void FitLevel()
    {
        var chapters = StaticDataInterface.Chapter.Rows;
        var behindLast = chapters[^1].Id + 1;
        if (mUnlockChapterID < chapters[0].Id || mUnlockChapterID > behindLast)
            mUnlockChapterID = chapters.FirstOrDefault(row => CellLists.Numbers(row.BattleLevelID).Contains(mUnlcokLevelID))?.Id ?? Math.Clamp(mUnlockChapterID, chapters[0].Id, behindLast);
        if (HasPassedAllChapters()) mChapterState = ChapterState.None;
        mUnlcokLevelID = CellLists.Numbers(StaticDataInterface.Chapter.GetChapter(mUnlockChapterID)!.BattleLevelID).MinBy(level => Math.Abs((long)level - mUnlcokLevelID));
    }

    // The next task by its number; an id without one goes on with the boss of the sea.
    void FitMainTask()
    {
        if (string.IsNullOrEmpty(mMainTaskID) || StaticDataInterface.Task.GetTask(mMainTaskID) != null) return;
        var chain = StaticDataInterface.Task.GetTasksByKind((int)TaskKind.Daily);
        var next = Number(mMainTaskID) is > 0 and var gone
            ? chain.Find(row => Number(row.ID) > gone)
            : chain.Find(row => row.TaskType == (int)TaskType.ChapterID && Utils.IntParseByString(row.CompleteCondition) >= mUnlockChapterID);
        SetMainTask(next?.ID ?? "");

        static int Number(string id) => Utils.IntParseByString(string.Concat(id.Where(char.IsAsciiDigit)));
    }

    // A milestone that is gone would hold the week on its last day for ever.
    void FitChallengeRound()
    {
        mAllChallengeTaskInfos = new(StaticDataInterface.Task.GetChallengeTaskByRound(mChallengeTaskRoundIndex, -1)
            .Select(row => KeyValuePair.Create(row.ID, mAllChallengeTaskInfos.GetValueOrDefault(row.ID) ?? NewTask(row))));
        mChallengeTaskRoundRewards = new(StaticDataInterface.SevenDayTaskReward.GetTaskRewardByRound(mChallengeTaskRoundIndex)
            .Select(row => KeyValuePair.Create(row.Id, mChallengeTaskRoundRewards.GetValueOrDefault(row.Id))));
    }
}
