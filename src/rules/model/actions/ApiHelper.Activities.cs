/*
 * Pays out two limited activities. Each claim runs through a chain of checks that refuses at the
 * first failure; only the last branch grants the goods, then records the claim in UserModel, then
 * answers with what was granted. For fishing, StartGoFish trades a rod for a point,
 * GetGoFishReward draws the catch, and ReceiveFishReward adds further shares of it. Gathered
 * points are measured against the point rewards, and time on board against its tasks.
 */
namespace Dragonship.Model;

// The limited activities: fishing and time on board.
public static partial class ApiHelper
{
    static bool IsRunning(string activeID) => RunningManager.Instance.IsDuringLimitActive(activeID) >= 0;

    // ---- fishing

    public static void ReceiveActiveGoFishingTaskReward(string taskID, Action<int, List<GoodsInfo>>? callback)
    {
        // The checks also supply the values: a failed lookup refuses, so task and row are set
        // wherever a later branch reads them.
        if (!UserModel.Instance.mGoFishingTaskInfos.TryGetValue(taskID, out var task)) RefuseThenTip("不存在的任务", callback);
        else if (StaticDataInterface.Task.GetTask(taskID) is not { } row) RefuseThenTip("不存在的任务:" + taskID, callback);
        else if (task.taskStatus != TaskStatus.Completed) RefuseThenTip("完成任务可领取奖励", callback);
        else
        {
            var granted = UpdateGoods(row.RewardTypes, row.RewardIDs, row.RewardCounts, PropChannelType.ReceiveActiveGoFishingTaskReward);
            UserModel.Instance.ReceiveActioveGoFishingTaskReward(taskID);
            callback?.Invoke(Done, granted);
        }
    }

    /// <summary>
    /// The points are compared, not spent, so one total can open several rows: 30 points satisfy
    /// rows that require 10, 20 and 30.
    /// </summary>
    public static void ReceiveActiveGoFishingPointReward(string pointTaskID, Action<int, List<GoodsInfo>>? callback)
    {
        if (!IsRunning(Constant.Active_GoFishing)) RefuseThenTip("请等待活动开启", callback);
        else if (UserModel.Instance.mReceiveActiveGoFishingPointReward.Contains(pointTaskID)) RefuseThenTip("该奖励已领取", callback);
        else if (StaticDataInterface.FishTaskPointReward.GetGoFishingPointReward(pointTaskID) is not { } row) RefuseThenTip("不存在的在线奖励:" + pointTaskID, callback);
        else if (GetCount(Constant.GoFishingTaskPoint) < row.RequirePoint) RefuseThenTip("继续完成任务既可以领取奖励", callback);
        else
        {
            var granted = UpdateGoods(row.RewardType, row.RewardId, row.RewardNum, PropChannelType.ReceiveActiveGoFishingPointReward);
            UserModel.Instance.ReceiveActiveGoFishPointReward(pointTaskID);
            callback?.Invoke(Done, granted);
        }
    }

    /// <summary>Casts a rod, which is worth a point.</summary>
    public static void StartGoFish(Action<int>? callback)
    {
        // The amount is the signed change, as UpdateProps takes it, so -1 asks whether one rod can
        // be taken. This must come before both updates, or a point could be earned without a rod.
        if (!PropsIsEnough(Constant.FishingRod, -1, false))
        {
            Refuse("鱼竿不足", callback);
            return;
        }
        UpdateProps(Constant.FishingRod, -1, PropChannelType.None);
        UpdateProps(Constant.GoFishingTaskPoint, 1, PropChannelType.None);
        callback?.Invoke(Done);
    }

    /// <summary>What a fish brings. How well it was caught does not matter here.</summary>
    public static void GetGoFishReward(string fishID, FishWaveType waveType, Action<int, List<GoodsInfo>>? callback)
    {
        if (StaticDataInterface.Fishing.GetFishReward(fishID) is not { } row)
        {
            RefuseThenTip("不存在的钓鱼id:" + fishID, callback);
            return;
        }
        // Weights, ids and counts are parallel lists: a drawn index of 1 takes the second id with
        // the second count, so the three columns must keep the same length and order.
        var drawn = RandomHelper.RandomWeightsIndex(CellLists.Numbers(row.PropWeight));
        var granted = UpdateProps(CellLists.Texts(row.PropId)[drawn], CellLists.Counts(row.PropValue)[drawn], ShowRewardEffectType.None, PropChannelType.Fish);
        callback?.Invoke(Done, granted);
    }

    /// <summary>Multiplies a catch that is granted once already.</summary>
    public static void ReceiveFishReward(int mulpitly, List<GoodsInfo> rewards, Action<int, List<GoodsInfo>>? callback)
    {
        // A copy, because adding to the list that the inner loop walks would throw; the caller's
        // list stays as it was.
        var granted = new List<GoodsInfo>(rewards);
        // Starts at 2 because the first share is already paid: 3 grants two more shares and
        // answers three, while 1 or less grants nothing and answers the catch alone.
        for (var i = 2; i <= mulpitly; i++)
            foreach (var good in rewards) granted.AddRange(UpdateProps(good.ID, good.count, ShowRewardEffectType.None, PropChannelType.Fish));
        callback?.Invoke(Done, granted);
    }

    // ---- time on board

    public static void ReceiveActiveDayOnLineTaskReward(string taskID, Action<int, List<GoodsInfo>>? callback)
    {
        // CompleteNumber is measured in sixties of mActiveDayOnLineTime: 10 asks for 600.
        if (!IsRunning(Constant.Active_Online)) RefuseThenTip("请等待活动开启", callback);
        else if (UserModel.Instance.mReceiveActiveDayOnLineTaskReward.Contains(taskID)) RefuseThenTip("该奖励已领取", callback);
        else if (StaticDataInterface.Task.GetTask(taskID) is not { } row) RefuseThenTip("不存在的任务:" + taskID, callback);
        else if (UserModel.Instance.mActiveDayOnLineTime < row.CompleteNumber * 60) RefuseThenTip("请保持在线即可领取奖励", callback);
        else
        {
            var granted = UpdateGoods(row.RewardTypes, row.RewardIDs, row.RewardCounts, PropChannelType.ReceiveActiveDayOnLineTaskReward);
            UserModel.Instance.ReceiveActioveDayOnLineTaskReward(taskID);
            callback?.Invoke(Done, granted);
        }
    }

    /// <summary>
    /// Works like the fishing point reward, with OnlineTimePoint as the total that is compared and
    /// left unspent.
    /// </summary>
    public static void ReceiveActiveDayOnLinePointReward(string pointTaskID, Action<int, List<GoodsInfo>>? callback)
    {
        if (!IsRunning(Constant.Active_Online)) RefuseThenTip("请等待活动开启", callback);
        else if (UserModel.Instance.mReceiveActiveDayOnLinePointReward.Contains(pointTaskID)) RefuseThenTip("该奖励已领取", callback);
        else if (StaticDataInterface.OnlinePointTaskReward.GetOnLinePointReward(pointTaskID) is not { } row) RefuseThenTip("不存在的在线奖励:" + pointTaskID, callback);
        else if (GetCount(Constant.OnlineTimePoint) < row.RequirePoint) RefuseThenTip("请保持在线即可领取奖励", callback);
        else
        {
            var granted = UpdateGoods(row.RewardType, row.RewardId, row.RewardNum, PropChannelType.ReceiveActiveDayOnLinePointReward);
            UserModel.Instance.ReceiveActioveDayOnLinePointReward(pointTaskID);
            callback?.Invoke(Done, granted);
        }
    }
}
