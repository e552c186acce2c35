namespace VornSDK_Core;

/// <summary>What the publisher asks about the device. A phone answers through its wrapper; a computer says nothing about itself.</summary>
public static class DeviceInfo
{
    static DeviceInfo() => World.OnReset(() => (androidWrapper, iosWrapper) = (null, null));

    /// <summary>Put in by the build for the phone.</summary>
    public static IAndroidWrapper? androidWrapper { get; set; }
    public static IIOSWrapper? iosWrapper { get; set; }

    public static void init()
    {
        androidWrapper?.init();
        iosWrapper?.init();
    }

    /// <summary>On a computer an id made up for this installation: the machine's own would follow the player everywhere.</summary>
    public static string getUid() => androidWrapper?.getUid() ?? iosWrapper?.getUid() ?? SDKManager.Instance.GetUserID();

    public static string getOaid() => androidWrapper?.getOaid() ?? "";
    public static string getAndroid() => androidWrapper?.getAndroid() ?? "";
    public static string getManufacturer() => androidWrapper?.getManufacturer() ?? "";
    public static string getBrand() => androidWrapper?.getBrand() ?? "";
    public static string getModel() => androidWrapper?.getModel() ?? "";
    public static string getOSVerison() => androidWrapper?.getOSVerison() ?? iosWrapper?.getOSVerison() ?? "10";
    public static string getUserAgent() => androidWrapper?.getUserAgent() ?? iosWrapper?.getUserAgent() ?? "null";
    public static string getCountryCode() => androidWrapper?.getCountryCode() ?? iosWrapper?.getCountryCode() ?? "CN";
    public static string getCurrencyCode() => androidWrapper?.getCurrencyCode() ?? iosWrapper?.getCurrencyCode() ?? "CNY";
    public static void permissionMonitorCheck() => androidWrapper?.permissionMonitorCheck();

    public static void isShowDebugger(bool isShow)
    {
        androidWrapper?.isShowDebugger(isShow);
        iosWrapper?.isShowDebugger(isShow);
    }

    /// <summary>A note for testers; players on a computer see none.</summary>
    public static void showTip(string title, string message)
    {
        androidWrapper?.showTip(title, message);
        iosWrapper?.showTip(title, message);
    }
}
