/*
 * Adds a platform text, empty unless set, to the two callbacks.
 */
namespace VornSDK_Core;

public sealed class VNGeneralParam : VNParam<VNGeneralResp>
{
    public string platform = "";
}
