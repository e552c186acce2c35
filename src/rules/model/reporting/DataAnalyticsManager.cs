/*
 * Builds one event for each thing that happens in play and hands it to ReportEvent, which adds the
 * game time and the number of ads and passes it to the receiver in Outside. That receiver has to
 * be set first: until then events are logged as an error and dropped, not kept for later. The
 * start and the end of a normal battle also go to hooks of their own in Outside, which do not
 * depend on the receiver.
 */
namespace Dragonship.Model;

/// <summary>Words what happens in the game as events with facts, for whoever counts them. Here are those of playing.</summary>
public static partial class DataAnalyticsManager
{
    /// <summary>Sends an event with the facts that belong to all of them.</summary>
    public static void ReportEvent(string eventName, Dictionary<string, object>? data)
    {
        // Read once into a local, so the delegate that was tested is the one called below.
        if (Outside.ReportEvent is not { } report)
        {
            Log.Error("数据接口未初始化");
            return;
        }
        // TryAdd keeps a fact of the same name that the caller has set. The facts go into the
        // caller's own dictionary, so each event needs a fresh one.
        data?.TryAdd("CommonData_GameTime", CommonEvent.Instance.GetTotalGameTime());
        data?.TryAdd("CommonData_AdsNum", Outside.AdsShown?.Invoke() ?? 0);
        // With null data the event goes out without the common facts; events that have no facts of
        // their own pass an empty dictionary to get them.
        report(eventName, data ?? []);
    }

    /// <summary>A step of the tutorial is done. Only the first ten of a group count.</summary>
    public static void OnGuideEvent(int groupId, int index, string desc)
    {
        // The id joins group and step: step 7 of group 3 becomes 3007. Steps up to 10 stay far
        // below 1000, so they cannot run into the next group.
        if (index <= 10) ReportEvent("vemari_game_guide", new() { ["guideid"] = groupId * 1000 + index, ["guidedesc"] = desc });
    }

    public static void OnLoginEvent() => ReportEvent("login", []);
    public static void RealName() => ReportEvent("custom_event_real_name", []);

    public static void TaskMainThread(string taskId, string taskName) => ReportTask("主线任务", taskId, taskName);
    public static void TaskDaliy(string taskId, string taskName) => ReportTask("每日任务", taskId, taskName);

    static void ReportTask(string kind, string id, string name) =>
        ReportEvent("vemari_game_task", new() { ["tasktype"] = kind, ["taskid"] = id, ["taskname"] = name, ["result"] = 1 });

    public static void CannonUpgrade(string positionIndex, int level) => ReportEvent("custom_event_cannon_upgrade", new() { ["index"] = positionIndex, ["level"] = level });
    public static void CannonTechUpgrade(string guntype, int level) => ReportEvent("custom_event_cannon_tech_upgrade", new() { ["guntype"] = guntype, ["level"] = level });
    public static void HeroUpgrade(string heroType, int level) => ReportEvent("custom_event_hero_upgrade", new() { ["type"] = heroType, ["level"] = level });
    public static void HeroUpgradeStar(string heroType, int star) => ReportEvent("custom_event_hero_upgrade_star", new() { ["type"] = heroType, ["star"] = star });

    /// <summary>
    /// The channel goes out as the enum value itself, neither as a number nor as text; the receiver
    /// has to cope with that.
    /// </summary>
    public static void HeroGet(string heroType, bool isNew, PropChannelType channel) =>
        ReportEvent("custom_event_hero_get", new() { ["channel"] = channel, ["roleId"] = heroType, ["isNew"] = isNew });

    public static void DrawCard(int times) => ReportEvent("custom_event_draw_card", new() { ["times"] = times });
    public static void ShipPromotion(int level) => ReportEvent("custom_event_ship_promotion", new() { ["level"] = level });

    /// <summary>
    /// Unlike StartBattle this sends only the event and leaves LevelBegun alone.
    /// </summary>
    public static void StartChallageBattle(int levelId, long curPower) =>
        ReportEvent("custom_event_start_challage", new() { ["levelid"] = levelId, ["curPower"] = curPower });

    public static void StartBattle(int levelId, long curPower)
    {
        ReportEvent("custom_event_start_battle", new() { ["levelid"] = levelId, ["curPower"] = curPower });
        Outside.LevelBegun?.Invoke(levelId.ToString());
    }

    public static void EndBattle(int levelId, long curPower, bool isWin)
    {
        ReportEvent("custom_event_end_battle", new() { ["levelid"] = levelId, ["curPower"] = curPower, ["win"] = isWin ? "胜利" : "失败" });
        // The hook takes an int, so the power is capped before the cast: 3,000,000,000 arrives as
        // 2,147,483,647, where a bare cast would wrap to a negative number. The event above
        // carries the full value.
        Outside.LevelEnded?.Invoke(levelId.ToString(), isWin, (int)Math.Min(curPower, int.MaxValue));
    }

    public static void PopEvent(string eventId, bool selectedTrue) => ReportEvent("custom_event_pop_event", new() { ["eventid"] = eventId, ["selected"] = selectedTrue ? "是" : "否" });
    public static void SelectIsLand(string islandType) => ReportEvent("custom_event_select_island", new() { ["islandType"] = islandType });
    public static void OpenBaoTu(string rewardType) => ReportEvent("custom_event_open_baotu", new() { ["rewardType"] = rewardType });

    public static void GetCollection(string collectionType, int level) =>
        ReportEvent("custom_event_get_collection", new() { ["collectionType"] = collectionType, ["level"] = level });

    public static void CabinBuildStartProuction(string collectionType, int level) =>
        ReportEvent("custom_event_cabin_build_start_production", new() { ["collectionType"] = collectionType, ["level"] = level });

    public static void DrawGun(int roomID, bool isAdRefresh) =>
        ReportEvent("custom_event_draw_gun", new() { ["roomID"] = roomID.ToString(), ["isAdRefresh"] = isAdRefresh ? "是" : "否" });

    /// <summary>
    /// A missing gunID is sent as empty text, since the facts hold no nulls. The quality goes out
    /// as text, the score as a number.
    /// </summary>
    public static void GetGun(string? gunID, string gunAptitude, int quality, int aptitudeScore) => ReportEvent("custom_event_get_gun", new()
    {
        ["gunID"] = gunID ?? "",
        ["gunAptitude"] = gunAptitude,
        ["quality"] = quality.ToString(),
        ["aptitudeScore"] = aptitudeScore,
    });

    /// <summary>Only the five currencies are counted.</summary>
    public static void UpdateProps(string propId, long num, PropChannelType channel)
    {
        var name = propId switch
        {
            Constant.Food_ID => "food",
            Constant.Wood_ID => "wood",
            Constant.Gold_ID => "gold",
            Constant.TechnologyPoint => "technology",
            Constant.Diamond_ID => "diamond",
            _ => null,
        };
        // The sign decides which fact is filled: 50 gives getNum 50 and useNum 0, -30 gives getNum
        // 0 and useNum -30. What is spent stays negative.
        if (name != null) ReportEvent("custom_event_change_" + name, new() { ["getNum"] = Math.Max(0, num), ["useNum"] = Math.Min(0, num), ["channel"] = channel });
    }
}
