namespace VornSDK_Core;

public sealed class VNUploadDataParam : VNParam<VNUploadDataResp>
{
    public string gameData = "";

    /// <summary>Empty for those of the login and of this program.</summary>
    public string uid = "", userId = "", version = "";
}
