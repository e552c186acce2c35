/*
 * Moves the ship along a list of points, of which eventIndex marks the next one or the one where
 * it stands. AddSailRoutEvent appends a point with its content already drawn,
 * UpdteSailRouteDistance sails until that point is reached and sets isArrived, and
 * EndSailRouteEvent goes on to the next. While isArrived is set the ship does not move, so each
 * stop has to be ended before sailing goes on.
 */
namespace Dragonship.Model;

// The route: points lie ahead, the ship sails to the next one, stands there and sails on.
public sealed partial class RunningManager
{
    /// <summary>
    /// Null once the last point has been left and no new one added. While the ship is still
    /// sailing, this is the point ahead of it.
    /// </summary>
    SailRouteEventInfo? CurrentPoint => mSailRouteInfo.eventInfos.ElementAtOrDefault(mSailRouteInfo.eventIndex);

    /// <summary>Puts an event on the route, a good way ahead of the ship.</summary>
    public void AddSailRoutEvent(int sailEventID)
    {
        if (StaticDataInterface.SailEvent.GetSailEvent(sailEventID) is not { } row) return;
        // The point lies two intervals beyond the next full one: with an interval of 100, a ship
        // at 250 gets it at 500, and so does one at exactly 200. Events added within the same
        // interval therefore share one distance and are met one after the other.
        var point = new SailRouteEventInfo
        {
            sailEventID = sailEventID,
            eventType = (SailRouteEventType)row.EventTypeId,
            distance = mSailRouteInfo.distance + (Constant.SailIntervalDistance - mSailRouteInfo.distance % Constant.SailIntervalDistance) + 2 * Constant.SailIntervalDistance,
        };
        // The content is drawn now and not on arrival, so a battle gets its level from the chapter
        // unlocked at this moment. The point joins the list before the message, so listeners can
        // find it.
        Fill(point);
        mSailRouteInfo.eventInfos.Add(point);
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_FIND_EVENTLAND);
    }

    static void Fill(SailRouteEventInfo point)
    {
        // Fills only the info that belongs to the type. The others stay null, by which methods
        // such as BuySailRouteTriber know that they are at the wrong kind of point.
        switch (point.eventType)
        {
            case SailRouteEventType.Battle or SailRouteEventType.EliteBattle:
                point.levelInfo = new() { levelID = StaticDataInterface.SailEventLevel.GetBattleLevel(UserModel.Instance.mUnlockChapterID, (int)point.eventType) };
                break;
            case SailRouteEventType.Pub: point.pubInfo = new() { heroInfos = GameFunction.GeneratePubInfo() }; break;
            case SailRouteEventType.Trade: point.tradeInfo = GameFunction.GenerateTradeInfo(); break;
            case SailRouteEventType.Market: point.marketInfo = new() { marketGoodsInfos = GameFunction.GenerateMarketGoodsInfo() }; break;
            case SailRouteEventType.Tribe: point.tribeInfo = new() { rewardInfos = Gift(GiftType.Tribe) }; break;
            case SailRouteEventType.Altar:
                // An altar that knows no price cannot be paid.
                var cost = GameFunction.GetAltarCostGoodsInfo() ?? new(GoodsType.Props, "", 1);
                point.altarInfo = new() { costPropsID = cost.ID, costPropsCount = cost.count };
                break;
            case SailRouteEventType.BoxIsland: point.boxIslandInfo = new() { rewardInfos = Gift(GiftType.Treasure) }; break;
            case SailRouteEventType.FoodField: point.foodFieldInfo = new() { rewardInfos = Gift(GiftType.FoodField) }; break;
            case SailRouteEventType.DiamondField: point.diamondFieldInfo = new() { rewardInfos = Gift(GiftType.DiamondField) }; break;
            case SailRouteEventType.WoodField: point.woodFieldInfo = new() { rewardInfos = Gift(GiftType.WoodField) }; break;
        }
    }

    static List<GoodsInfo> Gift(GiftType type) => GameFunction.GenerateGiftGoodsInfo((int)type);

    /// <summary>The ship has sailed on; called every frame.</summary>
    public void UpdteSailRouteDistance(float distance)
    {
        var route = mSailRouteInfo;
        if (route.isArrived) return;
        route.distance += distance;
        // Exploring grows with the way sailed, so it stands still at a point; an unknown chapter
        // adds 0.
        UserModel.Instance.AddSaileExplore((StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID)?.AddProgress ?? 0) * distance);
        // The index is checked first, since there may be no point left. The distance is not set
        // back to that of the point if the ship overshoots it.
        route.isArrived = route.eventIndex < route.eventInfos.Count && route.distance >= route.eventInfos[route.eventIndex].distance;
    }

    /// <summary>Leaves the point where the ship stands.</summary>
    public void EndSailRouteEvent(Action<int>? callback)
    {
        // Counts on only from a point that was reached, so a second call skips nothing. The
        // callback hears Done either way.
        if (mSailRouteInfo.isArrived) mSailRouteInfo.eventIndex++;
        mSailRouteInfo.isArrived = false;
        callback?.Invoke(ApiHelper.Done);
    }
}
