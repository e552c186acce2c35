/*
 * Supplies DeviceInfo with its answers on an Android phone; a null from one of the texts sends
 * DeviceInfo on to its next source or default.
 */
namespace VornSDK_Core;

public interface IAndroidWrapper
{
    void permissionMonitorCheck();
    void init();
    string getUid();
    string getOaid();
    string getAndroid();
    string getCountryCode();
    string getCurrencyCode();
    string getOSVerison();
    string getUserAgent();
    string getManufacturer();
    string getBrand();
    string getModel();
    void isShowDebugger(bool isShow);
    void showTip(string title, string message);
}
