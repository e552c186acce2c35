/*
 * Stands apart from VNParam because success brings no value here.
 */
namespace VornSDK_Core;

public sealed class VNEmailManageParam
{
    public Action? success;
    public Action<VNErrorResp>? fail;
}
