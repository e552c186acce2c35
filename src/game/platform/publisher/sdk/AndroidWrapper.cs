namespace VornSDK_Core;

/// <summary>Asks the publisher's class on the phone. The call takes the operation's name and arguments, the app's activity among them.</summary>
public sealed class AndroidWrapper(object activity, Func<string, object[], object?> call) : IAndroidWrapper
{
    public void permissionMonitorCheck() => call("permissionMonitorCheck", []);
    public void init() => call("init", [activity]);
    public string getUid() => Ask("getUid");
    public string getOaid() => Ask("getOaid");
    public string getAndroid() => Ask("getAndroid");
    public string getCountryCode() => Ask("getCountryCode");
    public string getCurrencyCode() => Ask("getCurrencyCode");
    public string getOSVerison() => Ask("getOSVersion");
    public string getUserAgent() => Ask("getUserAgent");
    public string getManufacturer() => Ask("getManufacturer");
    public string getBrand() => Ask("getBrand");
    public string getModel() => Ask("getModel");
    public void isShowDebugger(bool isShow) => call("isShowDebugger", [isShow]);
    public void showTip(string title, string message) => call("showTip", [activity, title, message]);

    string Ask(string name) => call(name, []) as string ?? "";
}
