namespace VornSDK_Core;

public static class VornEventType
{
    /// <summary>What the player did with an advertisement.</summary>
    public const string AD_COMPLETED = "1", AD_CLICKED = "2";

    /// <summary>How the player paid.</summary>
    public const string PAY_WX = "1", PAY_ALIPAY = "2", PAY_APPLE = "4";
}
