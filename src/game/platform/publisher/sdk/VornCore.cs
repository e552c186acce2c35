/*
 * Starts the client in two stages. The initSDK methods store app id and channel and set up logging
 * and the device at once; then a routine on the host object waits a second and fetches the keys,
 * and after them the parameters. Other classes read these values from the shared instance, which
 * World's reset replaces.
 */
using System.Collections;

namespace VornSDK_Core;

/// <summary>Brings the client up and holds what all its requests need.</summary>
public sealed class VornCore
{
    const string NoHost = "the host object must not be null";

    /// <summary>
    /// Says that the wait in Start is over, not that the keys have arrived; VornGameServerLogin
    /// refuses a login until then.
    /// </summary>
    bool isInit;
    string mAppId = "", mChannel = "", mKye = "", mXmlKye = "", mCid = "";

    static VornCore() => World.OnReset(() => instance = new());

    public static VornCore instance { get; private set; } = new();

    public string getAppid() => mAppId;
    public string getChannel() => mChannel;
    public string getConfigKey() => mKye;
    public string getConfigXmlKey() => mXmlKye;
    public void setConfigXmlKey(string key) => mXmlKye = key;
    public string getCid() => mCid;
    public void setCid(string cid) => mCid = cid;
    public bool isInitSDK() => isInit;

    /// <summary>Fetches the server's keys and parameters. Requests run on the host object.</summary>
    public void initSDK(Component? hostObject, VNInitParam param)
    {
        if (!hostObject.IsAlive())
        {
            VornLogUtil.logE(nameof(VornCore), NoHost);
            param.fail?.Invoke(new("-1", NoHost));
            return;
        }
        NetManager.instance.init(hostObject);
        initSDK(param.logDebug, param.netDebug, param.appid, param.channel);
        hostObject.StartRoutine(Start(param));
    }

    /// <summary>
    /// Called by itself this fetches no keys and leaves isInit false, because only Start sets it.
    /// </summary>
    public void initSDK(bool logDebug, bool netDebug, string appid, string channel)
    {
        VornLogUtil.setDebug(logDebug);
        VornHttpParams.setLogger(netDebug);
        (mAppId, mChannel) = (appid, channel);
        VornLogUtil.logI(nameof(VornCore), $"initSDK appid: {appid} ,channel: {channel}");
        DeviceInfo.init();
    }

    IEnumerator Start(VNInitParam param)
    {
        yield return Wait.Seconds(1);
        isInit = true;
        VornGameServerData.instance.getConfig(new()
        {
            success = config =>
            {
                (mKye, mXmlKye) = (config.key, config.xml_key);
                // Asked for only now, since this request needs the keys stored just before.
                VornGameServerData.instance.getParam(param);
            },
            fail = param.fail,
        });
    }
}
