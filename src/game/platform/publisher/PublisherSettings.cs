namespace Dragonship.Platform;

/// <summary>
/// Where the publisher's services are and what they must be told. The values belong to a publisher, not to the game: a build for one
/// brings them in a file of the content that stays out of the repository. Whatever is empty is off.
/// </summary>
public sealed class PublisherSettings
{
    public const string FileName = "PublisherSettings.json";

    static PublisherSettings? instance;

    // A slip in the file must not let everybody in without the publisher.
    bool isFaulty;

    static PublisherSettings() => World.OnReset(() => instance = null);

    public static PublisherSettings Instance => instance ??= GameSettings.Read<PublisherSettings>(FileName) ?? new() { isFaulty = true };

    /// <summary>Such as "https://api.example.com". Without it the game runs as if it had no publisher.</summary>
    public string ApiHost = "";
    public string AppKey = "";
    public string Channel = "zaro";

    /// <summary>Without this address nobody is asked for a name.</summary>
    public string RealNameHost = "";
    public string RealNameAppId = "761412";
    public string RealNameSalt = "";

#if DEBUG
    /// <summary>An identity number that needs no right check digit. Release builds know none.</summary>
    public string TestIdCard = "";
#else
    public string TestIdCard => "";
#endif

    public string PrivacyUrl = "";
    public string AgreementUrl = "";

    /// <summary>Where the filing number of the game can be looked up.</summary>
    public string FilingUrl = "";

    public string AnalyticsKey = "";
    public string AnalyticsUrl = "";

    /// <summary>Under which the advertisers know the game.</summary>
    public string AdAppId = "";
    public string AdAppName = "龙船远航";

    /// <summary>The place of the rewarded videos, and the short name of who delivers them.</summary>
    public string AdSlot = "";
    public string AdSource = "";

    /// <summary>What the advertisers' servers are told with each request for a video.</summary>
    public Dictionary<string, string> AdExtras = [];

    /// <summary>The places of the videos at a host of small games.</summary>
    public List<string> HostAdUnits = [];

    /// <summary>Whether the game is to speak with a publisher at all.</summary>
    public static bool IsOn => GameSettings.Instance.PUBLISHER_MODE != PUBLISHER_MODE.Offline && (Instance.ApiHost.Length > 0 || Instance.isFaulty);

    /// <summary>Names and saves travel over closed lines only; a stand-in server is one on this machine.</summary>
    public static bool Allows(Uri address) => GameSettings.Instance.PUBLISHER_MODE switch
    {
        PUBLISHER_MODE.Live => address.Scheme == Uri.UriSchemeHttps,
        PUBLISHER_MODE.Stub => address.IsLoopback,
        _ => false,
    };
}
