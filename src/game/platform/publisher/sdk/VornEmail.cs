/*
 * Lists the player's mails and marks one as read, receives it or deletes it. Each call first has
 * VornGameServerLogin confirm a login, then sends that player's ids through VornRequest. The three
 * changes share manageEmail and differ only in their path.
 */
using System.Globalization;

namespace VornSDK_Core;

/// <summary>The player's mailbox at the publisher.</summary>
public sealed class VornEmail
{
    /// <summary>
    /// With no fields of its own, the instance can outlive World's reset.
    /// </summary>
    public static VornEmail instance { get; } = new();

    public void getEmailInfo(VNEmailInfoParam param)
    {
        var login = VornGameServerLogin.instance;
        if (login.IsMissing(nameof(VornEmail), nameof(getEmailInfo), param.fail)) return;
        VornRequest.Ask(nameof(getEmailInfo), VornGameServerUrl.VORN_EMAIL_LIST_URL, login.Player(), reply => new VNEmailInfoResp(reply.ToJsonString(NetManager.Json)), param.success, param.fail);
    }

    public void readEmail(int id, VNEmailManageParam param) => manageEmail(VornGameServerUrl.VORN_EMAIL_READ_URL, id, param);
    public void receiveEmail(int id, VNEmailManageParam param) => manageEmail(VornGameServerUrl.VORN_EMAIL_RECEIVE_URL, id, param);
    public void deleteEmail(int id, VNEmailManageParam param) => manageEmail(VornGameServerUrl.VORN_EMAIL_DEL_URL, id, param);

    static void manageEmail(string path, int id, VNEmailManageParam param)
    {
        var login = VornGameServerLogin.instance;
        if (login.IsMissing(nameof(VornEmail), nameof(manageEmail), param.fail)) return;
        // The last part of the path names the operation; without a slash LastIndexOf gives -1 and
        // the whole path is taken.
        VornRequest.Tell(path[(path.LastIndexOf('/') + 1)..], path, login.Player(("id", id.ToString(CultureInfo.InvariantCulture))), param.success, param.fail);
    }
}
