namespace VornSDK_Core;

public sealed class VNLoginParam : VNParam<VNLoginResp>
{
    /// <summary>Empty for the id of the device.</summary>
    public string uid = "";

    public int realname_type = VornLoginType.REAL_NAME_BEFORE;

    /// <summary>The channel that the player came by.</summary>
    public string cid = "";

    /// <summary>A game that is run together with the channel.</summary>
    public bool isUnion;

    public bool isAttribution = true;
}
