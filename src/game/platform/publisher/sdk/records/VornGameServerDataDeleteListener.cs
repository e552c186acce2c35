/*
 * Splits the outcome of a deletion in two; only failure brings details.
 */
namespace VornSDK_Core;

public interface VornGameServerDataDeleteListener
{
    void onDeleteDataSuccess();
    void onDeleteDataFailed(string errCode, string errMsg);
}
