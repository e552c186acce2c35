/*
 * Answers questions about dungeons, worn ship parts and activities from the player's state in
 * UserModel and the static tables. The methods do not call one another, apart from
 * GetShipPartSuitData, which resolves worn parts through GetPartRow. A missing row or entry
 * becomes a plain answer (false, null or the not-open text) and not an exception.
 */
namespace Dragonship.Model;

// Dungeons, ship parts and activities.
public static partial class GameFunction
{
    const int WornParts = 3;

    /// <summary>Whether a dungeon has something for the player today.</summary>
    public static bool IsShowRedDungeons(DungeonsType dungeonsType)
    {
        var player = UserModel.Instance;
        // The comparison is strict: with UnlockLevelID 5 the dungeon opens once mUnlcokLevelID is
        // 6, not at 5.
        if (StaticDataInterface.DungeonType.GetDungeonTypeTypeData((int)dungeonsType) is not { } row || row.UnlockLevelID >= player.mUnlcokLevelID) return false;
        // For DemageType a dungeon without an entry gives a null entryTimes, and null < EntryTimes
        // is false, so no mark is shown.
        return dungeonsType switch
        {
            DungeonsType.WavesType => player.mDungeonRewardInfos.Any(sweep => sweep.Value && StaticDataInterface.Dungeon.GetDungeonData(sweep.Key)?.Type == row.Type), // no screen hands out those of the giants
            DungeonsType.DemageType => player.mDungeonInfos.GetValueOrDefault((int)dungeonsType)?.entryTimes < row.EntryTimes,
            _ => false,
        };
    }

    /// <summary>The bonus of three worn parts of one suit, null without it.</summary>
    public static ShipSuitData? GetShipPartSuitData()
    {
        var worn = UserModel.Instance.mNewWearShipPartInfos.Values.Select(part => GetPartRow(part.partID)).ToList();
        if (worn.Count < WornParts || worn[0] is not { } first || !worn.TrueForAll(row => row?.SuitId == first.SuitId)) return null;
        if (StaticDataInterface.ShipPartSuit.ShipPartSuitData(first.SuitId) is not { } suit) return null;
        // The weakest part sets the level: 3, 5 and 4 give 3. That level must occur in the suit's
        // list, as its position there also picks the value.
        var level = worn.Min(row => row!.QualityLevel);
        var at = CellLists.Numbers(suit.QualityLevel).IndexOf(level);
        var values = CellLists.Floats(suit.AttributeValue);
        if (at < 0 || at >= values.Count) return null;
        return new() { suitID = suit.SuitID, qualityLevel = level, attributes = { [(AttributeType)Utils.IntParseByString(suit.AttributeType)] = values[at] } };
    }

    static Static_ShipPart_t? GetPartRow(string partID) =>
        UserModel.Instance.mNewShipPartInfos.TryGetValue(partID, out var part) ? StaticDataInterface.ShipPart.GetShipPartData(partID, part.qualityLevel) : null;

    public static int GetShipPartAllLevel() => UserModel.Instance.mNewShipPartInfos.Values.Sum(part => part.qualityLevel);

    /// <summary>How long an activity stays open.</summary>
    public static string GetActiveDuringDownTime(string activeID)
    {
        if (RunningManager.Instance.GetActivityTime(activeID) is not (var row, _, var position)) return "未开启";
        var (opens, closes) = (row.StartCD * RunningManager.Day, (row.StartCD + row.KeepTime) * RunningManager.Day);
        // Both ends count as open: with StartCD 2 and KeepTime 3 the window runs from day 2 to day
        // 5 inclusive.
        return position < opens ? "未开启" : position > closes ? "已结束" : Utils.GetTimeDHMS((closes - position) / 1000);
    }
}
