/*
 * Runs production in the cabins' places. A place moves from None through Pending to Completed: a
 * collectible is put in, started, perhaps hurried with hourglasses, then harvested. The single
 * steps check and refuse, then change UserModel, send messages and answer; the one-key methods
 * walk the cabins and call those same steps. They rely on the callback having run before a step
 * returns.
 */
namespace Dragonship.Model;

// Collectibles produce goods in the cabins: placed, started, harvested, and placed again.
public static partial class ApiHelper
{
    /// <summary>
    /// Null for a place without an entry; placing accepts that, the other steps refuse it.
    /// </summary>
    static CollectiblesSlotInfo? GetSlot(ShipBuildInfo cabin, int slotIndex) => cabin.collectiblesSlotInfos.GetValueOrDefault(slotIndex);

    // A copy, for what is done to a cabin may change the list.
    static List<ShipBuildInfo> GetCabins() =>
        [.. UserModel.Instance.mShipBuildInfos.Values.Where(facility => facility.GetRow() is { } row && row.BuildPageType != (int)BuildPageType.Deck)];

    /// <summary>
    /// Places count from 1: with three unlocked, 1 to 3 pass and 0 or 4 is refused. A place without
    /// an entry also passes the last check, which turns away only those with a status other than
    /// None.
    /// </summary>
    public static void ShipBuildOnWearCollectibles(ShipBuildType buildTypeID, int collectSlotIndex, long collectUID, Action<int>? callback)
    {
        if (!UserModel.Instance.mShipBuildInfos.TryGetValue(buildTypeID, out var cabin)) Refuse("该设施暂未解锁", callback);
        else if (collectSlotIndex < 1 || collectSlotIndex > GameFunction.GetUnLockCabinBuildSlotCount(buildTypeID)) Refuse("该槽位暂未解锁", callback);
        else if (!UserModel.Instance.mCollectInfos.ContainsKey(collectUID)) Refuse("该收藏品暂无获得", callback);
        else if (GameFunction.CollectionIsOnBuild().Contains(collectUID)) Refuse("该收藏品已被占用", callback);
        else if (GetSlot(cabin, collectSlotIndex) is { makeStatus: not TaskStatus.None }) Refuse("该槽位已处于生产状态", callback);
        else
        {
            UserModel.Instance.ShipBuildOnWearCollection(buildTypeID, collectSlotIndex, collectUID);
            Emit(Constant.MSG_NOTIFY_CHANGE_CABINSHIPBUILD);
            callback?.Invoke(Done);
        }
    }

    /// <summary>
    /// An entry alone is not enough: its collectUID must also be found in mCollectInfos, which is
    /// how a place cleared to -1 is turned away.
    /// </summary>
    public static void ShipBuildCollectiblesStartMake(ShipBuildType buildTypeID, int collectSlotIndex, Action<int>? callback)
    {
        if (!UserModel.Instance.mShipBuildInfos.TryGetValue(buildTypeID, out var cabin)) Refuse("该设施暂未解锁", callback);
        else if (GetSlot(cabin, collectSlotIndex) is not { } slot) Refuse("该槽位未设置收藏品", callback);
        else if (!UserModel.Instance.mCollectInfos.TryGetValue(slot.collectUID, out var collectible)) Refuse("请先放置收藏品", callback);
        else if (slot.makeStatus != TaskStatus.None) Refuse("该槽位已处于生产状态", callback);
        else
        {
            UserModel.Instance.ShipBuildCollectiblesStartMake(buildTypeID, collectSlotIndex);
            Emit(Constant.MSG_NOTIFY_CABINE_BUILD_REFRESH);
            callback?.Invoke(Done);
            DataAnalyticsManager.CabinBuildStartProuction(collectible.collectID, collectible.collectLv);
        }
    }

    /// <summary>Harvests. The collectible stays in its place.</summary>
    public static void ShipBuildCollectiblesEndMake(ShipBuildType buildTypeID, int collectSlotIndex, Action<int, List<GoodsInfo>>? callback)
    {
        if (!UserModel.Instance.mShipBuildInfos.TryGetValue(buildTypeID, out var cabin)) Refuse("该设施暂不存在", callback);
        else if (GetSlot(cabin, collectSlotIndex) is not { } slot) Refuse("该槽位未放置收藏品", callback);
        else if (slot.makeStatus != TaskStatus.Completed) Refuse("该槽位未处于收获状态", callback);
        else
        {
            // The income is worked out from the collectible's id and level and paid before
            // UserModel ends the production.
            var granted = new List<GoodsInfo>();
            if (UserModel.Instance.mCollectInfos.TryGetValue(slot.collectUID, out var collectible))
                foreach (var good in GameFunction.GetReceiveCollectionOutPutIncome(buildTypeID, collectible.collectID, collectible.collectLv))
                    granted.AddRange(UpdateGoods(good, PropChannelType.ShipBuildCollectiblesEndMake));
            UserModel.Instance.ShipBuildCollectiblesEndMake(buildTypeID, collectSlotIndex);
            Emit(Constant.MSG_NOTIFY_CABINE_BUILD_REFRESH);
            Emit(Constant.MSG_NOTIFY_REFRESH_ONEKEYBTNS);
            callback?.Invoke(Done, granted);
            GameFunction.ExecTaskEvent(TaskType.ReceiveShipBuildRewardOnce, 1, ((int)buildTypeID).ToString());
        }
    }

    /// <summary>Finishes a production for one hourglass a minute, a started minute being a whole one.</summary>
    public static void ShipBuildCollectiblesAddSpeedMake(ShipBuildType buildTypeID, int collectSlotIndex, Action<int>? callback)
    {
        // The price is rounded up: a time of 0 costs 0, 1 to 60 cost 1, 61 costs 2. Math.Max keeps
        // a negative time from giving a negative price, which would turn the charge into a gift.
        // The var pattern always matches and only names the price for the last branch.
        if (!UserModel.Instance.mShipBuildInfos.TryGetValue(buildTypeID, out var cabin)) Refuse("该设施暂未解锁", callback);
        else if (GetSlot(cabin, collectSlotIndex) is not { } slot) Refuse("该槽位未设置收藏品", callback);
        else if (slot.makeStatus != TaskStatus.Pending) Refuse("该槽位未处于制造状态", callback);
        else if ((Math.Max(0, slot.downTime) + 59) / 60 is var need && !PropsIsEnough(Constant.MinTimeProp_ID, -need, false)) Refuse("加速道具不足", callback);
        else
        {
            UpdateProps(Constant.MinTimeProp_ID, -need, PropChannelType.None);
            UserModel.Instance.ShipBuildCollectiblesAddSpeedMake(buildTypeID, collectSlotIndex, 0);
            Emit(Constant.MSG_NOTIFY_CABINE_BUILD_REFRESH);
            Emit(Constant.MSG_NOTIFY_REFRESH_ONEKEYBTNS);
            callback?.Invoke(Done);
        }
    }

    /// <summary>Hourglasses for a video that was watched. They serve every place, not only the one where the player asked.</summary>
    public static void ShipBuildCollectionAdAddSpeedProp(ShipBuildType shipBuildType, int collectionSlotIndex, Action<int>? callback)
    {
        UpdateProps(Constant.MinTimeProp_ID, StaticDataInterface.Configs.GetLongDataById("AdCabinBuildMultSpeedCount"), ShowRewardEffectType.None, PropChannelType.None);
        UserModel.Instance.UpdateCabinBuildMultSpeedAdCount(1);
        callback?.Invoke(Done);
    }

    /// <summary>Harvests all that is ready.</summary>
    public static void OneKeyReceiveCabinAllReward(Action<int, List<GoodsInfo>>? callback)
    {
        // Filled by the callback of each harvest, which has run by the time the loop goes on. Each
        // harvest also sends its own messages and task event.
        var granted = new List<GoodsInfo>();
        // The places are copied too, since a harvest may change them while the loop runs. A
        // completed place whose collectible is not among the player's is left as it is.
        foreach (var cabin in GetCabins())
            foreach (var slot in cabin.collectiblesSlotInfos.Values.ToArray())
                if (slot.makeStatus == TaskStatus.Completed && UserModel.Instance.mCollectInfos.ContainsKey(slot.collectUID))
                    ShipBuildCollectiblesEndMake(cabin.buildTypeID, slot.slotIndex, (_, goods) => granted.AddRange(goods));
        Emit(Constant.MSG_NOTIFY_REFRESH_ONEKEYBTNS);
        callback?.Invoke(Done, granted);
    }

    /// <summary>Takes the collectibles out of all idle places.</summary>
    public static void ClearCanbinOnBuildGood()
    {
        // Places at work keep theirs. Only a field of the slot changes, not the dictionary, so the
        // values need no copy here.
        foreach (var cabin in GetCabins())
            foreach (var slot in cabin.collectiblesSlotInfos.Values)
                if (slot.makeStatus == TaskStatus.None) slot.collectUID = -1;
    }

    /// <summary>Puts the best free collectibles into all idle places and starts them.</summary>
    public static void OneKeyCanbinPlant(Action<int, List<GoodsInfo>>? callback)
    {
        foreach (var cabin in GetCabins())
        {
            // Frees what waits in idle places first, so that it can be given out again and is not
            // refused as occupied.
            ClearCanbinOnBuildGood();
            var free = GameFunction.GetOneTypeCollectSortUIDs(cabin.buildTypeID);
            foreach (var slot in cabin.collectiblesSlotInfos.Values.ToArray())
            {
                if (free.Count == 0) break;
                if (slot.makeStatus != TaskStatus.None) continue;
                var isPlaced = false;
                // The callback sets isPlaced before the call returns. On a refusal, such as a
                // locked place, free[0] stays in the list for the next place: with 7 and 9 free
                // and the first place refused, the second is offered 7.
                ShipBuildOnWearCollectibles(cabin.buildTypeID, slot.slotIndex, free[0], code => isPlaced = code == Done);
                if (!isPlaced) continue;
                ShipBuildCollectiblesStartMake(cabin.buildTypeID, slot.slotIndex, null);
                // Touches only places still at None, so one that has started keeps its
                // collectible.
                ClearCanbinOnBuildGood();
                free.RemoveAt(0);
            }
        }
        callback?.Invoke(Done, []);
    }
}
