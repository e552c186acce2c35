namespace Dragonship.Model;

// Exploring, and what happens on board meanwhile.
public static partial class ApiHelper
{
    /// <summary>Compass uses for a video that was watched.</summary>
    public static void AddShipCompassCountByAd(Action<int>? callback)
    {
        var config = StaticDataInterface.Configs;
        if (UserModel.Instance.mShipCompassAdCount >= config.GetIntDataById("CompassAdCount"))
        {
            Refuse("今日次数已上限", callback);
            return;
        }
        UserModel.Instance.AddShipCompassCountByAd(config.GetIntDataById("CompassAdRecoveryCount"));
        callback?.Invoke(Done);
    }

    /// <summary>Looks out for events. Answers those that the player may choose from: scripted ones first, later what the chapter draws.</summary>
    public static void StartShipCompass(Action<int, List<int>>? callback)
    {
        var (player, running) = (UserModel.Instance, RunningManager.Instance);
        if (player.mShipCompassTimes <= 0)
        {
            Tip("没有罗盘次数");
            callback?.Invoke(Refused, []);
            return;
        }
        player.StartShipCompass();
        player.AddSaileExplore(StaticDataInterface.Chapter.GetChapter(player.mUnlockChapterID)?.SailEventProgress ?? 0);
        var events = StaticDataInterface.ShipCompassList.GetShipCompassEventList(player.mShipCompassExecTimes);
        if (events.Count == 0) events = StaticDataInterface.Chapter.GetRandomSailEventType(player.mUnlockChapterID);
        if (GameSettings.Instance.GM_TOOL_ENBALE && running.GMNextSailEventID != 0 && !events.Contains(running.GMNextSailEventID))
        {
            if (events.Count > 0) events.RemoveAt(0);
            events.Add(running.GMNextSailEventID);
            running.GMNextSailEventID = 0;
        }
        callback?.Invoke(Done, events);
    }

    /// <summary>Nothing is left to do once the player has chosen, and nobody is answered.</summary>
    public static void EndShipCompass(int sailEventID, Action<int>? callback) { }

    /// <summary>Brings the next free compass use nearer.</summary>
    public static void ReduceShipCompassCD(long time, Action<int>? callback)
    {
        var isFull = UserModel.Instance.mShipCompassTimes >= StaticDataInterface.Configs.GetLongDataById("ShipCompassMaxTimes");
        if (!isFull) UserModel.Instance.ReduceShipCompassCD(time);
        callback?.Invoke(isFull ? Refused : Done);
    }

    /// <summary>Ends an event on board. To agree (1) costs an event point; what it brings is granted by the screen.</summary>
    public static void ExectTrainEvent(long eventUID, int selectIndex, bool isAds, Action<int>? callback)
    {
        var (player, isAgreed) = (UserModel.Instance, selectIndex == 1);
        if (!player.mTrainEventInfos.TryGetValue(eventUID, out var trainEvent) || isAgreed && player.mTrainEventPointCount < 1)
        {
            callback?.Invoke(Refused);
            return;
        }
        player.RemoveTrainEvent(eventUID);
        if (isAgreed) player.UpdateTrainPoint(-1);
        callback?.Invoke(Done);
        DataAnalyticsManager.PopEvent(trainEvent.eventID.ToString(), isAgreed);
    }

    /// <summary>Only counts; there is no answer.</summary>
    public static void AddTrainAdsTimes(int times, Action<int, List<GoodsInfo>>? callback) => UserModel.Instance.AddTrainEventAdsTimes(times);

    /// <summary>Sets up a game of the cup shuffle. What lies under the chosen cup is granted by the screen.</summary>
    public static void StartPlaySanXianGuiDong(bool isAd, bool isGuide, Action<int, SanXianGuiDongInfo>? callback)
    {
        if (StaticDataInterface.MiniGameSanXian.GetRandomMiniGameDataByWeight(isGuide ? 1 : -1) is not { } row)
        {
            callback?.Invoke(Refused, new());
            return;
        }
        var game = new SanXianGuiDongInfo { times = row.ExchangeNum, speed = row.ExchangeSpeed };
        var (types, ids, counts) = (CellLists.Numbers(row.RewardType), CellLists.Texts(row.RewardID), CellLists.Counts(row.RewardCount));
        var weights = CellLists.Numbers(row.RewardWeight);
        var left = Enumerable.Range(0, weights.Count).ToList();
        var empty = RandomHelper.RandomRange(0, 3);
        for (var cup = 0; cup < 3; cup++)
        {
            if (cup == empty)
            {
                game.goodsList.Add(null);
                continue;
            }
            var drawn = left[RandomHelper.RandomWeightsIndex(left.ConvertAll(reward => weights[reward]))];
            left.Remove(drawn);
            game.goodsList.Add(GameFunction.GetGoodsInfo((GoodsType)types[drawn], ids[drawn], counts[drawn])?.FirstOrDefault());
        }
        for (var i = 0; i < row.ExchangeNum; i++) game.actionTypes.Add(RandomHelper.RandomWeightsIndex(CellLists.Numbers(row.ActionWeight)) + 1);
        callback?.Invoke(Done, game);
    }
}
