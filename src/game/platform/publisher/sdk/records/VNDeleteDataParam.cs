namespace VornSDK_Core;

public sealed class VNDeleteDataParam
{
    /// <summary>Empty for those of the login.</summary>
    public string uid = "", userId = "";

    public Action? success;
    public Action<VNErrorResp>? fail;
}
