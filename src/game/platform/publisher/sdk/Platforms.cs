/*
 * Tells the platform by an installed wrapper or else the operating system; either is enough.
 */
namespace VornSDK_Core;

public static class Platforms
{
    public static bool isAndroid() => DeviceInfo.getIAW() != null || OperatingSystem.IsAndroid();
    public static bool isIos() => DeviceInfo.getIOW() != null || OperatingSystem.IsIOS();
    public static bool isWebgl() => OperatingSystem.IsBrowser();
}
