using System.Text.Json.Nodes;

namespace VornSDK_Core;

/// <summary>One question to the publisher. Whatever the server does, exactly one of the two callbacks is answered.</summary>
static class VornRequest
{
    const string Invalid = "服务器回复无效";

    /// <summary>Sends the parameters in the envelope and reads what the server wrote into its own.</summary>
    public static void Ask<T>(string label, string path, JsonObject parameters, Func<JsonObject, T> read, Action<T>? success, Action<VNErrorResp>? fail) =>
        Enclose(label, path, parameters, (reply, key, iv) => read(Reply.Parse(VornHttpParams.decryptData(reply, key, iv))), success, fail);

    /// <summary>Sends the parameters in the envelope; the server only has to accept them.</summary>
    public static void Tell(string label, string path, JsonObject parameters, Action? success, Action<VNErrorResp>? fail) =>
        Enclose(label, path, parameters, static (_, _, _) => true, _ => success?.Invoke(), fail);

    /// <summary>Sends a body as it is. Reading throws what it cannot read or what the server refused.</summary>
    public static void Post<T>(string label, string url, JsonObject body, IEnumerable<(string, string)> headers, Func<VNNetData, T> read, Action<T>? success, Action<VNErrorResp>? fail)
    {
        NetManager.instance.sendPostJson(url, body, headers, new() { success = Receive, fail = Fail });

        void Receive(VNNetData data)
        {
            T answer;
            try
            {
                answer = read(data);
            }
            catch (RefusedException e)
            {
                fail?.Invoke(e.Answer);
                return;
            }
            catch (Exception)
            {
                // No word about what was wrong with it: that would help to forge a better one.
                Fail(new("-3", Invalid));
                return;
            }
            success?.Invoke(answer);
        }

        void Fail(VNErrorResp error)
        {
            VornLogUtil.logE(label + " fail", $"errCode: {error.errCode} , errMsg: {error.errMsg}");
            fail?.Invoke(error);
        }
    }

    /// <summary>The reply, unless the server refused.</summary>
    public static JsonObject Accepted(string label, VNNetData data)
    {
        var reply = Reply.Parse(data.result);
        if (VornLogUtil.isDebug) VornLogUtil.logI(label + " success", VornHttpParams.Masked(reply));
        return reply.Number("status") == 200 ? reply : throw new RefusedException(reply.Text("status"), reply["message"]?.ToString() ?? "");
    }

    static void Enclose<T>(string label, string path, JsonObject parameters, Func<JsonObject, string, string, T> read, Action<T>? success, Action<VNErrorResp>? fail)
    {
        if (VornCore.instance.getConfigXmlKey().Length == 0)
        {
            fail?.Invoke(new("-1", "sdk do not init"));
            return;
        }
        var (key, iv) = (VornHttpParams.GetAesKey(), VornHttpParams.GetIv());
        List<(string, string)> headers;
        try
        {
            headers = VornHttpParams.getHeaders(label, key, iv);
        }
        catch (FormatException)
        {
            fail?.Invoke(new("-3", Invalid));
            return;
        }
        Post(label, VornGameServerUrl.VORN_HOST_URL + path, VornHttpParams.getBody(parameters, key, iv), headers, data => read(Accepted(label, data), key, iv), success, fail);
    }
}
