namespace VornSDK_Core;

public sealed class VNRequestDataParam : VNParam<VNRequestDataResp>
{
    /// <summary>Empty for those of the login.</summary>
    public string uid = "", userId = "";
}
