/*
 * Raises, wears, removes and hides ship parts in the shared player model. Owned parts are kept by
 * part ID, worn ones by slot type, so a part must be owned before WearShipPart accepts it. Changes
 * of level or wear end in AnswerAndRefreshShip, while hiding only answers the caller.
 */
namespace Dragonship.Model;

// Head, body and tail of the ship.
public static partial class ApiHelper
{
    /// <summary>Puts a part together from its copies, or raises it.</summary>
    public static void UpLevelShipPart(string shipPartID, Action<int>? callback)
    {
        // A part not yet owned counts as level 0, so building and raising share one path. The row
        // of the present level holds the price, paid in items whose ID is the part's own: at a
        // price of 10, 9 copies are refused and stay untouched.
        var level = UserModel.Instance.mNewShipPartInfos.GetValueOrDefault(shipPartID)?.qualityLevel ?? 0;
        if (StaticDataInterface.ShipPartUpLevel.IsMaxLevel(level)) Refuse("已达最大等级", callback);
        else if (StaticDataInterface.ShipPartUpLevel.GetLevelData(level) is not { } row) Refuse($"不存在的部件等级:{level}", callback);
        else if (!Pay(shipPartID, row.Exp, PropChannelType.None)) callback?.Invoke(Refused);
        else
        {
            UserModel.Instance.UpLevelShipPart(shipPartID);
            AnswerAndRefreshShip(callback);
        }
    }

    public static void WearShipPart(string shipPartID, Action<int>? callback)
    {
        if (!UserModel.Instance.mNewShipPartInfos.ContainsKey(shipPartID)) Refuse("不存在的部件", callback);
        else
        {
            UserModel.Instance.WearShipPart(shipPartID);
            AnswerAndRefreshShip(callback);
        }
    }

    public static void UnWearShipPart(ShipPartType shipPartType, Action<int>? callback)
    {
        var player = UserModel.Instance;
        // The slot must be filled and its part still owned; either lack gets the same refusal.
        if (!player.mNewWearShipPartInfos.TryGetValue(shipPartType, out var worn) || !player.mNewShipPartInfos.ContainsKey(worn.partID)) Refuse("当前没有装备", callback);
        else
        {
            player.UnWearShipPart(shipPartType);
            AnswerAndRefreshShip(callback);
        }
    }

    static void AnswerAndRefreshShip(Action<int>? callback)
    {
        callback?.Invoke(Done);
        Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
    }

    /// <summary>The part goes on working but no longer shows.</summary>
    public static void HideShipPartEffect(ShipPartType shipPartType, bool isHide, Action<int>? callback)
    {
        if (!UserModel.Instance.mNewWearShipPartInfos.ContainsKey(shipPartType)) Refuse("当前没有装备", callback);
        else
        {
            UserModel.Instance.HideShipPartEffect(shipPartType, isHide);
            callback?.Invoke(Done);
        }
    }
}
