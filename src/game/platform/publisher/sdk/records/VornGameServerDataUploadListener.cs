/*
 * Receives either a bean with the time, or an error code and text.
 */
namespace VornSDK_Core;

public interface VornGameServerDataUploadListener
{
    void onUploadDataSuccess(VornUploadDataBean data);
    void onUploadDataFailed(string errCode, string errMsg);
}
