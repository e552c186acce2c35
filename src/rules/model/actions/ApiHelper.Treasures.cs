/*
 * Turns map pieces into offers of treasure, gives out pieces for videos, and raises treasures.
 * OpenSeaMap takes its price first and then rolls offers that it only answers, without granting
 * them. AdGetSeaMap refills the same item under a limit on its count. UpLevelTreasure works on its
 * own, paying with pieces of the treasure itself.
 */
namespace Dragonship.Model;

// Treasure maps, and the treasures that they lead to.
public static partial class ApiHelper
{
    /// <summary>Opens a treasure map. The player may keep one of what is answered; nothing is granted yet.</summary>
    public static void OpenSeaMap(Action<int, List<GoodsInfo>>? callback)
    {
        var config = StaticDataInterface.Configs;
        var price = config.GetIntDataById("SeaMapFragmentCount");
        // No tip is asked for here, because the refusal below brings its own.
        if (!PropsIsEnough(Constant.SeaMap_ID, -price, false))
        {
            Refuse("数量不足", callback);
            return;
        }
        UpdateProps(Constant.SeaMap_ID, -price, PropChannelType.None);
        var (counts, weights) = (config.GetIntArrayDataById("TreasureShardCount"), config.GetIntArrayDataById("TreasureShardCountWeight"));
        var offers = new List<GoodsInfo>();
        // Three rolls need not give three offers: a roll without a drop or row is skipped, and a
        // row with several goods adds each of them.
        for (var i = 0; i < 3; i++)
        {
            if (GameFunction.GetSeaMapDropIDOnShopBox() is not { } drop || StaticDataInterface.SeaMap.GetSeaMapData(drop) is not { } row) continue;
            foreach (var good in GameFunction.GetGoodsInfo(row.RewardGoodsTypes, row.RewardGoodsIDs, row.RewardGoodsCounts))
            {
                // The rolled number replaces the count from the table row.
                good.count = RandomHelper.RandomItemByWeights(counts, weights);
                offers.Add(good);
            }
        }
        callback?.Invoke(Done, offers);
        GameFunction.ExecTaskEvent(TaskType.SeaMapOpenOnce, 1, "-1");
        // When all rolls were skipped there is no first offer to report.
        if (offers.Count > 0) DataAnalyticsManager.OpenBaoTu(((int)offers[0].type).ToString());
    }

    /// <summary>Pieces of a treasure map for a video that was watched.</summary>
    public static void AdGetSeaMap(Action<int, List<GoodsInfo>>? callback)
    {
        var config = StaticDataInterface.Configs;
        if (UserModel.Instance.mSeaMapAdCount >= config.GetIntDataById("SeaMapAdCount"))
        {
            Refuse("广告次数不足", callback);
            return;
        }
        var granted = UpdateProps(Constant.SeaMap_ID, config.GetLongDataById("AdSeaMapGetCount"), ShowRewardEffectType.None, PropChannelType.None);
        UserModel.Instance.UpdateSeaMapAdCount(1);
        callback?.Invoke(Done, granted);
    }

    /// <summary>Puts a treasure together from its pieces, or raises it.</summary>
    public static void UpLevelTreasure(string treasureID, Action<int>? callback)
    {
        // A treasure not yet owned counts as level 0, so the first pieces build it. Treasure and
        // pieces share one ID, which is why Pay takes treasureID.
        var level = UserModel.Instance.mTreasureInfos.GetValueOrDefault(treasureID)?.level ?? 0;
        if (StaticDataInterface.TreasureUpLevel.IsMaxLevel(level)) Refuse("已达最大等级", callback);
        else if (StaticDataInterface.TreasureUpLevel.GetData(level) is not { } row) Refuse($"不存在的宝藏等级:{level}", callback);
        else if (!Pay(treasureID, row.Exp, PropChannelType.None)) callback?.Invoke(Refused);
        else
        {
            UserModel.Instance.UpLevelTreasure(treasureID);
            Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
            GameFunction.ExecTaskEvent(TaskType.TreasureIdUpStarID, 1, treasureID);
            callback?.Invoke(Done);
        }
    }
}
