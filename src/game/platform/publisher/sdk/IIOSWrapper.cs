/*
 * Supplies DeviceInfo on an iOS phone, asked for a value after the Android wrapper gave none.
 */
namespace VornSDK_Core;

public interface IIOSWrapper
{
    void init();
    string getUid();
    string getCountryCode();
    string getCurrencyCode();
    string getOSVerison();
    string getUserAgent();
    string getModel();
    void isShowDebugger(bool isShow);
    void showTip(string title, string message);
}
