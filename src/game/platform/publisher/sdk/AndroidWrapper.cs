/*
 * Turns each member into one call of the delegate, with the operation's name and an argument
 * array. Only init and showTip pass the activity along. The getters go through Ask.
 */
namespace VornSDK_Core;

/// <summary>Asks the publisher's class on the phone. A call to it takes the operation's name and arguments, the app's activity among them.</summary>
public sealed class AndroidWrapper(object mCurrentActivity, Func<string, object[], object?> mDeviceInfoUtil) : IAndroidWrapper
{
    public void permissionMonitorCheck() => mDeviceInfoUtil("permissionMonitorCheck", []);
    public void init() => mDeviceInfoUtil("init", [mCurrentActivity]);
    public string getUid() => Ask("getUid");
    public string getOaid() => Ask("getOaid");
    public string getAndroid() => Ask("getAndroid");
    public string getCountryCode() => Ask("getCountryCode");
    public string getCurrencyCode() => Ask("getCurrencyCode");
    /// <summary>
    /// The phone's class is asked by this text, not by the member's name, so the two may be spelled
    /// differently.
    /// </summary>
    public string getOSVerison() => Ask("getOSVersion");
    public string getUserAgent() => Ask("getUserAgent");
    public string getManufacturer() => Ask("getManufacturer");
    public string getBrand() => Ask("getBrand");
    public string getModel() => Ask("getModel");
    public void isShowDebugger(bool isShow) => mDeviceInfoUtil("isShowDebugger", [isShow]);
    public void showTip(string title, string message) => mDeviceInfoUtil("showTip", [mCurrentActivity, title, message]);

    /// <summary>
    /// Null or a result that is not a string becomes an empty text, so callers need no null check.
    /// </summary>
    string Ask(string name) => mDeviceInfoUtil(name, []) as string ?? "";
}
