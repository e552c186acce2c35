namespace VornSDK_Core;

/// <summary>What the game calls of the publisher's client.</summary>
public sealed class VornSDK
{
    public static VornSDK instance { get; } = new();

    public void initSDK(Component? hostObject, VNInitParam param) => VornCore.instance.initSDK(hostObject, param);

    /// <summary>Never answers: the publisher has nothing to say here yet.</summary>
    public void getParams(VNGeneralParam param) { }

    public void login(VNLoginParam param) => VornGameServerLogin.instance.login(param);
    public void login(int realname_type, VNLoginParam param) => login(new() { realname_type = realname_type, success = param.success, fail = param.fail });
    public void vnLogin(string cid, VNLoginParam param) => login(new() { cid = cid, success = param.success, fail = param.fail });

    /// <summary>The player looks at the game, or away from it.</summary>
    public void gameActive(bool isActive) => VornGameServerData.instance.gameActive(isActive);
}
