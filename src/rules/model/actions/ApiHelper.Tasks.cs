/*
 * Records tutorial progress and hands out rewards for signing in, for the main task and for the
 * seven days' tasks. Each reward method looks up its table row, checks the player's state, grants
 * the goods, marks the reward as taken in the model and then answers with what was granted. Points
 * earned from challenge tasks open the milestones of ReceiveChallengeTaskRoundReward.
 */
namespace Dragonship.Model;

// The tutorial, the daily sign-in and the rewards of tasks.
public static partial class ApiHelper
{
    public static void RefreshGuide(int groupID, int guideIndx, Action<int>? callback)
    {
        UserModel.Instance.UpdateGuide(groupID, guideIndx);
        callback?.Invoke(Done);
    }

    public static void AddFinishedGuideGroupID(int groupId, Action<int>? callback)
    {
        UserModel.Instance.AddFinishedGuideGroupID(groupId);
        callback?.Invoke(Done);
    }

    public static void SignIn(Action<int, List<GoodsInfo>?>? callback)
    {
        var player = UserModel.Instance;
        // The day index finds the row, so an index without a row means that the sign-in has ended.
        if (player.mIsSignIn) RefuseWithNothing("今日已签到", callback);
        else if (StaticDataInterface.SignIn.GetSignInData(player.mSignInDayIndex) is not { } row) RefuseWithNothing("签到已结束", callback);
        else
        {
            var granted = UpdateGoods((GoodsType)row.GoodsType, row.GoodsID, row.GoodsCount, PropChannelType.SignIn);
            player.SignIn();
            callback?.Invoke(Done, granted);
        }
    }

    /// <summary>Takes the reward of the main task and goes on to the next.</summary>
    public static void ReceiveGuideTaskReward(Action<int, List<GoodsInfo>?>? callback)
    {
        var player = UserModel.Instance;
        if (StaticDataInterface.Task.GetTask(player.mMainTaskID) is not { } row) RefuseWithNothing("当前任务不存在", callback);
        else if (player.mMainTaskStatus != TaskStatus.Completed) RefuseWithNothing("请完成任务后领取奖励", callback);
        else
        {
            // The row was fetched before the model moves on to the next task, so the goods belong
            // to the task just completed.
            var granted = UpdateGoods(row.RewardTypes, row.RewardIDs, row.RewardCounts, PropChannelType.ReceiveGuideTaskReward);
            player.ReceiveMainTaskReward();
            callback?.Invoke(Done, granted);
        }
    }

    /// <summary>
    /// Answers null where Refuse answers an empty list, so callbacks of the sign-in and the main
    /// task must expect null.
    /// </summary>
    static void RefuseWithNothing(string tip, Action<int, List<GoodsInfo>?>? callback)
    {
        Tip(tip);
        callback?.Invoke(Refused, null);
    }

    /// <summary>Takes the reward of one of the seven days' tasks. Its points are granted but not answered: the screen counts them itself.</summary>
    public static void ReceiveChallengeTaskReward(string taskID, Action<int, List<GoodsInfo>>? callback)
    {
        // Completion is judged by the recorded times against CompleteNumber, and the status only
        // tells whether the reward was taken: 3 of 5 is refused, 5 of 5 passes unless it is
        // Received.
        if (StaticDataInterface.Task.GetTask(taskID) is not { } row) Refuse("任务不存在:" + taskID, callback);
        else if (!UserModel.Instance.mAllChallengeTaskInfos.TryGetValue(taskID, out var task)) Refuse("挑战任务没有记录:" + taskID, callback);
        else if (task.times < row.CompleteNumber) Refuse("任务未完成", callback);
        else if (task.taskStatus == TaskStatus.Received) Refuse("任务已领取", callback);
        else
        {
            var granted = UpdateGoods(row.RewardTypes, row.RewardIDs, row.RewardCounts, PropChannelType.ReceiveChallengeTaskReward);
            UserModel.Instance.ReceiveChallengeTaskReward(taskID);
            // Only the answer is filtered, after everything was granted. From 10 points and 100
            // wood the caller hears of the wood alone.
            callback?.Invoke(Done, granted.FindAll(good => good.ID != Constant.ChallengeTaskRewardPoint && good.count != 0));
        }
    }

    /// <summary>Takes a milestone of the seven days.</summary>
    public static void ReceiveChallengeTaskRoundReward(string taskRewardID, Action<int, List<GoodsInfo>>? callback)
    {
        if (StaticDataInterface.SevenDayTaskReward.GetSevenTaskReward(taskRewardID) is not { } row) Refuse("不存在的任务奖励" + taskRewardID, callback);
        else if (UserModel.Instance.mChallengeTaskRoundRewards.GetValueOrDefault(taskRewardID)) Refuse("已经领取过奖励", callback);
        else if (GetCount(Constant.ChallengeTaskRewardPoint) < row.RequirePoint) Refuse("完成足够多的任务即可领取", callback);
        else
        {
            var granted = UpdateGoods(row.RewardType, row.RewardId, row.RewardNum, PropChannelType.ReceiveChallengeTaskRoundReward);
            UserModel.Instance.ReceiveChallengeTaskRoundReward(taskRewardID);
            callback?.Invoke(Done, granted);
        }
    }
}
