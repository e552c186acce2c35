using System.Numerics;

namespace Dragonship.Model;

// What the sea brings: catches of the deck, floaters, the salvage hold, and the cargo of the trading stops.
public static partial class ApiHelper
{
    /// <summary>One catch of the fishing rod. Answers a drift that the deck has to show first, or "" when the goods are granted already.</summary>
    public static string ExecFishing(Vector3 worldPosition)
    {
        if (StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID) is not { } chapter) return "";
        GameFunction.ExecTaskEvent(TaskType.CollectFishCount, 1, "-1");
        var fish = CellLists.Texts(chapter.FishIDs).Select(StaticDataInterface.Drift.GetDrift).OfType<Static_Drift_t>().ToList();
        if (RandomHelper.RandomItemByWeights(fish, fish.ConvertAll(row => row.Weight)) is not { } caught) return "";
        if (caught.AddType != GoodsAtOnce) return caught.ID;
        foreach (var good in GameFunction.GetDriftGoodsInfo(caught.ID, ShipBuildType.Fishing))
            UpdateGoods(good, ShowRewardEffectType.Slip, worldPosition, PropChannelType.ExecFishing);
        return "";
    }

    /// <summary>Grants what a facility of the deck made of a drift.</summary>
    public static void ReceiveShipBuildReward(ShipBuildType buildType, string driftID, Vector3 worldPosition, Action<int, List<GoodsInfo>>? callback)
    {
        var goods = GameFunction.GetDriftGoodsInfo(driftID, buildType);
        foreach (var good in goods) UpdateGoods(good, ShowRewardEffectType.Slip, worldPosition, PropChannelType.ReceiveShipBuildReward);
        callback?.Invoke(Done, goods);
        if (buildType == ShipBuildType.Food) GameFunction.ExecTaskEvent(TaskType.CollectFoodCount, 1, "-1");
    }

    public static void ActivateShipBuildBuf(ShipBuildType buildType, Action<int>? callback)
    {
        UserModel.Instance.ActivateShipBuildBuf(buildType);
        callback?.Invoke(Done);
    }

    // ---- salvage

    // Drift.AddType
    const int IntoTheHold = 1;
    const int GoodsAtOnce = 2;

    /// <summary>Takes a floater on board: its goods, or the thing itself into the hold. There is no answer for what can be neither.</summary>
    public static void AddSalvageGoods(string driftId, Action<int, List<GoodsInfo>>? callback)
    {
        switch (StaticDataInterface.Drift.GetDrift(driftId)?.AddType)
        {
            case null: Refuse("不存在的打捞物" + driftId, callback); break;
            case IntoTheHold:
                UserModel.Instance.AddSalvageGoods(driftId);
                Emit(Constant.MSG_UPDATE_PROPS);
                callback?.Invoke(Done, [new(GoodsType.Salvage, driftId, 1)]);
                break;
            case GoodsAtOnce:
                var granted = new List<GoodsInfo>();
                foreach (var good in GameFunction.GetDriftGoodsInfo(driftId, ShipBuildType.SalvageGun))
                {
                    Outside.Salvaged?.Invoke(good.ID, good.count);
                    granted.AddRange(UpdateGoods(good, ShowRewardEffectType.Slip, Vector3.Zero, PropChannelType.AddSalvageGoods));
                }
                callback?.Invoke(Done, granted);
                break;
        }
    }

    /// <summary>Takes a part of the hold, as a lost fight could; answers what is gone. No fight does: a defeat costs nothing of the hold.</summary>
    public static List<string> RemoveSalvageGoodsByBattleLose()
    {
        var kept = (int)((1 - StaticDataInterface.Configs.GetFloatDataById("BattleLoseFallCountOnSalvage")) * UserModel.Instance.mSalvageGoodsIDs.Count);
        return UserModel.Instance.KeepSalvageGoods(Math.Max(kept, (int)RunningManager.Instance.GetShipAttribute(AttributeType.BattleLoseSaveSalvageCount)));
    }

    public static void RemoveSalvageGoods(int goodsListIndex, Action<int, string>? callback)
    {
        var removed = UserModel.Instance.RemoveSalvageGoods(goodsListIndex);
        if (removed.Length == 0) Tip("删除打捞物品数组越界");
        callback?.Invoke(removed.Length == 0 ? Refused : Done, removed);
    }

    /// <summary>Turns all that is in the hold into goods.</summary>
    public static void ReceiveSalvageGoods(Action<int, List<GoodsInfo>>? callback)
    {
        // The hold is empty before the first good is paid, so nothing can be paid twice.
        var hold = UserModel.Instance.mSalvageGoodsIDs;
        UserModel.Instance.ReceiveSalvageGoods();
        var granted = new List<GoodsInfo>();
        foreach (var drift in hold)
            foreach (var good in GameFunction.GetDriftGoodsInfo(drift, ShipBuildType.SalvageGun)) granted.AddRange(UpdateGoods(good, PropChannelType.ReceiveSalvageGoods));
        callback?.Invoke(Done, granted);
    }

    public static void ChangeAutoSalvage() => UserModel.Instance.ChangeAutoSalvage();

    // ---- cargo

    /// <summary>Loads trade goods, or unloads them for a count below 0.</summary>
    public static List<GoodsInfo> UpdateDealGoods(string goodsID, long count)
    {
        var goods = GameFunction.GetGoodsInfo(GoodsType.Props, goodsID, count) ?? [];
        UserModel.Instance.UpdateDealGoods(goodsID, count);
        return goods;
    }
}
