namespace Dragonship.Model;

// Points of the route where something is given: tribes, altars and buried boxes.
public sealed partial class RunningManager
{
    /// <summary>Takes the gifts of a tribe; twice of each for a video.</summary>
    public void BuySailRouteTriber(int muiply, Action<int, List<GoodsInfo>>? callback)
    {
        if (CurrentPoint?.tribeInfo is not { } tribe) ApiHelper.Refuse("当前不在友善部落事件", callback);
        else if (tribe.receiveTimes > 0) ApiHelper.Refuse("奖励已领取", callback);
        else
        {
            tribe.receiveTimes++;
            var granted = new List<GoodsInfo>();
            foreach (var gift in tribe.rewardInfos)
                for (var i = 0; i < muiply; i++) granted.AddRange(ApiHelper.UpdateGoods(gift, PropChannelType.None));
            callback?.Invoke(ApiHelper.Done, granted);
        }
    }

    /// <summary>Makes an offering, or watches a video, which brings several gifts. How often it may be done, the screen knows.</summary>
    public void BuySailRouteAltar(bool isAd, Action<int, List<GoodsInfo>>? callback)
    {
        if (CurrentPoint?.altarInfo is not { } altar)
        {
            ApiHelper.Refuse("当前不在祭坛事件", callback);
            return;
        }
        var gifts = 1;
        if (isAd)
        {
            altar.adsTimes++;
            gifts = StaticDataInterface.Configs.GetIntDataById("SailEventAltarAdsMultiple");
        }
        else if (ApiHelper.Pay(altar.costPropsID, altar.costPropsCount, PropChannelType.BuySailRouteAltar)) altar.buyTimes++;
        else
        {
            callback?.Invoke(ApiHelper.Refused, []);
            return;
        }
        var granted = new List<GoodsInfo>();
        for (var i = 0; i < gifts; i++)
            foreach (var gift in Gift(GiftType.Altar))
                foreach (var good in ApiHelper.UpdateGoods(gift, PropChannelType.BuySailRouteAltar)) ApiHelper.Merge(granted, good);
        callback?.Invoke(ApiHelper.Done, granted);
    }

    /// <summary>Digs out the box, once.</summary>
    public void ReceiveBoxIslandReward(Action<int, List<GoodsInfo>>? callback)
    {
        if (CurrentPoint?.boxIslandInfo is not { } box)
        {
            ApiHelper.Refuse("当前不在宝箱岛事件", callback);
            return;
        }
        var (rewards, granted) = (box.rewardInfos, new List<GoodsInfo>());
        box.rewardInfos = [];
        foreach (var good in rewards) granted.AddRange(ApiHelper.UpdateGoods(good, PropChannelType.ReceiveBoxIslandReward));
        callback?.Invoke(ApiHelper.Done, granted);
    }
}
