/*
 * Adds three texts, empty unless set, to the two callbacks.
 */
namespace VornSDK_Core;

public sealed class VNRealNameParam : VNParam<VNRealNameResp>
{
    public string realName_appid = "", user_name = "", user_idCard = "";
}
