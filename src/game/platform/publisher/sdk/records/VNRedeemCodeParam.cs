/*
 * Carries the text that useRedeemCode sends as the parameter code.
 */
namespace VornSDK_Core;

public sealed class VNRedeemCodeParam : VNParam<VNRedeemCodeResp>
{
    public string code = "";
}
