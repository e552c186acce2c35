/*
 * Turns the steps of a start and the stages of a rewarded video into named events with facts,
 * which all go out through ReportEvent. The start event also carries the kind of network, which
 * FindNetworks gathers and NameNetwork puts into a word. The video events begin with the facts of
 * Video(), a new dictionary on each call, so what is added to one event cannot show up in another.
 */
using System.Net.NetworkInformation;

namespace Dragonship.Model;

// The events of the start and of the rewarded videos.
public static partial class DataAnalyticsManager
{
    const string RewardPosition = "多倍奖励";

    /// <summary>The start has come one step further.</summary>
    public static void OnGameInit(DataGameInitSetp setp)
    {
        // Comes before the report, so the step is passed on even when ReportEvent has no receiver
        // and drops the event.
        Outside.StartReached?.Invoke(setp);
        ReportEvent("vemari_game_init", new()
        {
            ["initid"] = (int)setp,
            ["initname"] = setp switch
            {
                DataGameInitSetp.Open => "打开App",
                DataGameInitSetp.InitTime => "初始化时间",
                DataGameInitSetp.LoadData => "加载配置文件",
                DataGameInitSetp.LoadRes => "加载资源",
                DataGameInitSetp.LoadSaveData => "加载用户存档",
                DataGameInitSetp.EnterMain => "进入主界面",
                _ => "",
            },
            ["network"] = NameNetwork(FindNetworks()),
        });
    }

    /// <summary>
    /// Runs only while it is being enumerated, so an exception of the system call comes up inside
    /// the try of NameNetwork and not in OnGameInit.
    /// </summary>
    static IEnumerable<NetworkInterfaceType> FindNetworks()
    {
        foreach (var way in NetworkInterface.GetAllNetworkInterfaces())
            if (way.OperationalStatus == OperationalStatus.Up) yield return way.NetworkInterfaceType;
    }

    /// <summary>How the device reaches others, by the kinds of its connections that are up. A local network goes before the mobile one.</summary>
    public static string NameNetwork(IEnumerable<NetworkInterfaceType> kinds)
    {
        List<NetworkInterfaceType> ways;
        try
        {
            // Copied into a list here because the lazy source has to be read within the try.
            ways = [.. kinds.Where(kind => kind is not (NetworkInterfaceType.Loopback or NetworkInterfaceType.Tunnel))];
        }
        catch (NetworkInformationException)
        {
            return ""; // a sandbox may keep them to itself
        }
        // The empty list is tested first, as TrueForAll is true for it and would name a mobile
        // network. One connection of another kind is enough for "WiFi": Wwanpp with Ethernet gives
        // "WiFi", Wwanpp alone "移动网络".
        return ways.Count == 0 ? "无网络" : ways.TrueForAll(kind => kind is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2 or NetworkInterfaceType.Wman) ? "移动网络" : "WiFi";
    }

    public static void OnRewardVideoRequest() => ReportEvent("vemari_game_request", Video());

    public static void OnRewardVideoSend(string errCode, bool isSuccess) =>
        ReportEvent("vemari_game_send", new(Video()) { ["ad_code"] = errCode, ["result"] = isSuccess ? "成功" : "失败" });

    public static void OnRewardVideoButtonShow(string adPosition) => ReportEvent("vemari_game_button_show", Video(adPosition));
    public static void OnRewardVideoButtonClick(string adPosition) => ReportEvent("vemari_game_button_click", new(Video(adPosition)) { ["growth_deepevent"] = 1 });

    public static void OnRewardVideoShow(string adPosition) => ReportEvent("vemari_game_show", new(Video(adPosition))
    {
        ["rit_scene"] = "0",
        ["rit_scene_describe"] = GetRitSceneDescribe(GetPositionType(adPosition)),
        ["growth_deepevent"] = 1,
    });

    /// <summary>
    /// Only the two named ways of closing are told apart; any other value of AdCloseType counts as
    /// a success.
    /// </summary>
    public static void OnRewardVideoShowEnd(string adPosition, AdCloseType closeType, double revenue) => ReportEvent("vemari_game_show_end", new(Video(adPosition))
    {
        ["result1"] = closeType switch { AdCloseType.LOAD_FAILED => "失败", AdCloseType.CLOSE => "跳过", _ => "成功" },
        ["growth_deepevent"] = 1,
        ["revenue"] = revenue,
    });

    /// <summary>What a video is good for, as the number that the advertisers use.</summary>
    public static string GetRitSceneDescribe(string adPositionType) => adPositionType switch
    {
        "抽奖" => "1",
        "复活" => "2",
        "体力获取" => "4",
        "解锁物品" => "5",
        "解锁关卡" => "6",
        "加速" => "7",
        "升级物品" => "8",
        "跳过" => "9",
        "保留进度" => "10",
        "每日任务" => "11",
        "分享" => "12",
        _ => "3",
    };

    /// <summary>
    /// The answer is the same for every position. GetRitSceneDescribe has no arm for it, so
    /// OnRewardVideoShow sends "3".
    /// </summary>
    public static string GetPositionType(string adPosition) => RewardPosition;

    static Dictionary<string, object> Video() => new() { ["ad_type"] = "激励视频", ["rit_id"] = GameSettings.Instance.AdId_Android };
    static Dictionary<string, object> Video(string adPosition) => new(Video()) { ["ad_position"] = adPosition, ["ad_position_type"] = GetPositionType(adPosition) };
}
