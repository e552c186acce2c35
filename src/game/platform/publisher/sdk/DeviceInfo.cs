namespace VornSDK_Core;

/// <summary>What the publisher asks about the device. A phone answers through its wrapper; a computer says nothing about itself.</summary>
public static class DeviceInfo
{
    static DeviceInfo() => World.OnReset(() => (androidWrapper, iosWrapper) = (null, null));

    /// <summary>Put in by the build for the phone.</summary>
    public static IAndroidWrapper? androidWrapper { private get; set; }
    public static IIOSWrapper? iosWrapper { private get; set; }

    /// <summary>The wrapper of this kind of phone; null anywhere else.</summary>
    public static IAndroidWrapper? getIAW() => androidWrapper;
    public static IIOSWrapper? getIOW() => iosWrapper;

    public static void init()
    {
        getIAW()?.init();
        getIOW()?.init();
    }

    /// <summary>On a computer an id made up for this installation: the machine's own would follow the player everywhere.</summary>
    public static string getUid() => getIAW()?.getUid() ?? getIOW()?.getUid() ?? SDKManager.Instance.GetUserID();

    public static string getOaid() => getIAW()?.getOaid() ?? "";
    public static string getAndroid() => getIAW()?.getAndroid() ?? "";
    public static string getManufacturer() => getIAW()?.getManufacturer() ?? "";
    public static string getBrand() => getIAW()?.getBrand() ?? "";
    public static string getModel() => getIAW()?.getModel() ?? "";
    public static string getOSVerison() => getIAW()?.getOSVerison() ?? getIOW()?.getOSVerison() ?? "10";
    public static string getUserAgent() => getIAW()?.getUserAgent() ?? getIOW()?.getUserAgent() ?? "null";
    public static string getCountryCode() => getIAW()?.getCountryCode() ?? getIOW()?.getCountryCode() ?? "CN";
    public static string getCurrencyCode() => getIAW()?.getCurrencyCode() ?? getIOW()?.getCurrencyCode() ?? "CNY";
    public static void permissionMonitorCheck() => getIAW()?.permissionMonitorCheck();

    public static void isShowDebugger(bool isShow)
    {
        getIAW()?.isShowDebugger(isShow);
        getIOW()?.isShowDebugger(isShow);
    }

    /// <summary>A note for testers; players on a computer see none.</summary>
    public static void showTip(string title, string message)
    {
        getIAW()?.showTip(title, message);
        getIOW()?.showTip(title, message);
    }
}
