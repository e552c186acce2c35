namespace VornSDK_Core;

public static class Platforms
{
    public static bool isAndroid() => DeviceInfo.androidWrapper != null || OperatingSystem.IsAndroid();
    public static bool isIos() => DeviceInfo.iosWrapper != null || OperatingSystem.IsIOS();
    public static bool isWebgl() => OperatingSystem.IsBrowser();
}
