namespace Dragonship.Platform;

/// <summary>Tells a phone's plugin which advertisement brought the player here.</summary>
public static class ByteDanceAPI
{
    public static string mAppId = "";
    public static string mChannel = "toutiao001";

    public static void InitConfig() => PlatformHelper.Plugin?.Invoke("com.tarbo.bytedance.ByteDanceAttribution", nameof(InitConfig), (mAppId, mChannel));
}
