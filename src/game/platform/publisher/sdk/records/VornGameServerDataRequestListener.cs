/*
 * Receives either the data with its bean, or an error code and text.
 */
namespace VornSDK_Core;

public interface VornGameServerDataRequestListener
{
    void onRequestDataSuccess(string data, VornRequestDataBean bean);
    void onRequestDataFailed(string errCode, string errMsg);
}
