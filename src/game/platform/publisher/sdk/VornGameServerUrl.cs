/*
 * Joins one configured host with fixed service paths. VornRequest puts VORN_HOST_URL in front of
 * the path it is given, so each path starts with its own slash and the host must end without one.
 * The signing salt is read from the same settings.
 */
namespace VornSDK_Core;

/// <summary>The services of the publisher's hosts. Large and small letters count.</summary>
public static class VornGameServerUrl
{
    /// <summary>
    /// Token and the two code services are spelled v2.Index and v2.Code, unlike their neighbours,
    /// so don't even them out. VORN_DELETE_FILE_URL leads to logout, not to a path named after
    /// deleting.
    /// </summary>
    public const string
        VORN_CONFIG_URL = "/api/v2.index/config",
        VORN_PARAMS_URL = "/api/v2.index/params",
        VORN_LOGIN_URL = "/api/v2.index/login",
        VORN_VN_LOGIN_URL = "/api/v2.index/vnLogin",
        VORN_TOKEN_URL = "/api/v2.Index/token",
        VORN_JIARI_URL = "/api/v2.index/jiari",
        VORN_CHECK_REAL_NAME_URL = "/Home/GameAuth/check",
        VORN_ONLINE_URL = "/api/v2.index/online",
        VORN_SAVE_FILE_URL = "/api/v2.user/saveFile",
        VORN_GET_FILE_URL = "/api/v2.user/getFile",
        VORN_DELETE_FILE_URL = "/api/v2.user/logout",
        VORN_LOG_URL = "/api/v2.index/bxLog",
        VORN_FLOW_URL = "/api/v2.index/messageFlow",
        VORN_EVENT_URL = "/api/v2.index/eventLog",
        VORN_PAY_EVENT_URL = "/api/v2.index/eventPay",
        VORN_EMAIL_LIST_URL = "/api/v2.email/lists",
        VORN_EMAIL_READ_URL = "/api/v2.email/read",
        VORN_EMAIL_RECEIVE_URL = "/api/v2.email/receive",
        VORN_EMAIL_DEL_URL = "/api/v2.email/del",
        VORN_CODE_SUB_URL = "/api/v2.Code/sub",
        VORN_CHECK_OPEN_URL = "/api/v2.Code/checkOpen";

    /// <summary>
    /// Read anew at each use, so a changed setting counts from the next request. All slashes at the
    /// end go: "host//" plus "/api" gives "host/api".
    /// </summary>
    public static string VORN_HOST_URL => PublisherSettings.Instance.ApiHost.TrimEnd('/');

    /// <summary>Signs the real-name requests.</summary>
    public static string VORN_AUTH_KEY => PublisherSettings.Instance.RealNameSalt;
}
