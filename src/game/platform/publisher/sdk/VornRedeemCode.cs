namespace VornSDK_Core;

/// <summary>Gift codes that the publisher gives out.</summary>
public sealed class VornRedeemCode
{
    public static VornRedeemCode instance { get; } = new();

    public void useRedeemCode(VNRedeemCodeParam param) =>
        VornRequest.Ask(nameof(useRedeemCode), VornGameServerUrl.VORN_CODE_SUB_URL, VornGameServerLogin.instance.Player(("code", param.code)),
            reply => new VNRedeemCodeResp(reply["content"]?.ToJsonString(NetManager.Json) ?? throw new FormatException("no content")), param.success, param.fail);

    /// <summary>Whether codes are taken at the moment: 0 when not, or when nobody knows.</summary>
    public void redeemCodeSwitch(Action<int> callback)
    {
        var login = VornGameServerLogin.instance;
        if (login.IsMissing(nameof(VornRedeemCode), nameof(redeemCodeSwitch), Close)) return;
        VornRequest.Ask(nameof(redeemCodeSwitch), VornGameServerUrl.VORN_CHECK_OPEN_URL, login.Player(), reply => (int)reply.Number("is_open"), callback, Close);

        void Close(VNErrorResp error) => callback(0);
    }
}
