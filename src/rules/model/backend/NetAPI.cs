using System.Text.Json.Nodes;

namespace Dragonship.Model;

/// <summary>What the game asks of its own server. Every request is a small JSON object; a reply with the code 0 is a success.</summary>
public static class NetAPI
{
    /// <summary>The remote configuration, null when the server has none.</summary>
    public static void LoadConfig(Action<JsonNode?>? success, Action? fail) => Send("services/loadConfig", [], reply => success?.Invoke(reply["config"]), fail);

    /// <summary>The name of the player's test group, "default" when the server does not say.</summary>
    public static void LoadABTest(bool isTest, Action<string>? callback) =>
        Send("services/abtest", new() { ["test"] = isTest ? "true" : "false" },
            reply => callback?.Invoke(reply["group"]?.ToString() ?? "default"), () => callback?.Invoke("default"));

    /// <summary>Sends the player's feedback.</summary>
    public static void commitIssue(string content, Action? success, Action? fail)
    {
        if (!GameSettings.Instance.NetEnable)
        {
            Log.Warning("提交失败：服务器未启用");
            return;
        }
        var fields = new Dictionary<string, object>
        {
            ["did"] = UserId,
            ["content"] = content,
            ["version"] = Outside.AppVersion?.Invoke() ?? "",
            ["platform"] = "Android",
            ["deviceKind"] = Outside.DeviceKind?.Invoke() ?? "",
        };
        if (RunningManager.Instance.mIsInited) (fields["level"], fields["chapterId"]) = (UserModel.Instance.mShipStage, UserModel.Instance.mUnlcokLevelID);
        Send("player/commitIssue", fields, _ => success?.Invoke(), fail);
    }

    /// <summary>Redeems a gift code; the success names the kind of the gift and its parameter.</summary>
    public static void RequestGiftCode(string giftCode, Action<string, string>? success, Action? fail)
    {
        if (!CheckGiftCode(giftCode, ""))
        {
            fail?.Invoke();
            return;
        }
        Send("services/giftCode", new() { ["giftCode"] = giftCode }, reply =>
        {
            var batch = Text(reply, "batchId");
            if (!CheckGiftCode(giftCode, batch))
            {
                fail?.Invoke();
                return;
            }
            success?.Invoke(Text(reply, "PropType"), Text(reply, "PropParameter"));
            AddUsedGiftCode(giftCode, batch);
        }, fail);
    }

    public static void Lottery(int lotteryCount, Action<int>? success, Action? fail) =>
        Send("services/lottery", new() { ["did"] = UserId, ["lotteryCount"] = lotteryCount }, reply => success?.Invoke(Utils.IntParseByString(Text(reply, "rewardType"))), fail);

    /// <summary>Where a prize is to be sent.</summary>
    public static void CommitAddress(string name, string phone, string qq, string address, Action? success, Action? fail) =>
        Send("services/commitAddress", new() { ["did"] = UserId, ["name"] = name, ["phone"] = phone, ["qq"] = qq, ["address"] = address }, _ => success?.Invoke(), fail);

    static string UserId => Outside.UserId?.Invoke() ?? "";

    static string Text(JsonObject reply, string field) => reply[field]?.ToString() ?? "";

    static void Send(string path, Dictionary<string, object> fields, Action<JsonObject> success, Action? fail) =>
        NetManager.Instance.Post(GameSettings.Instance.HttpUrl + path, fields, reply =>
        {
            if (reply?["code"]?.ToString() == "0") success(reply);
            else fail?.Invoke();
        }, error =>
        {
            Log.Warning(error);
            fail?.Invoke();
        });

    // ---- gift codes that were used on this machine

    /// <summary>Whether a code can be a good one: not used yet, and with its check digit in place.</summary>
    public static bool CheckGiftCode(string code, string batchId)
    {
        if (Used(Constant.KEY_USED_GIFT_CODE_LIST).Contains(code) || batchId.Length > 0 && Used(Constant.KEY_USED_GIFT_BATCH_LIST).Contains(batchId)) return false;
        return code.Length switch
        {
            >= 6 and <= 8 => char.IsAsciiDigit(code[^1]),

            // The second character says how far behind it the check digit stands.
            12 => code[1] is >= '1' and <= '9' && code[code[1] - '0' + 1] is >= '1' and <= '9',
            _ => false,
        };
    }

    public static void AddUsedGiftCode(string code, string batchId)
    {
        if (AddUsed(Constant.KEY_USED_GIFT_CODE_LIST, code)) AddUsed(Constant.KEY_USED_GIFT_BATCH_LIST, batchId);
    }

    static List<string> Used(string key) => PlayerPrefsEx.GetObject<List<string>>(key) ?? [];

    static bool AddUsed(string key, string id)
    {
        var used = Used(key);
        if (used.Contains(id)) return false;
        used.Add(id);
        PlayerPrefsEx.SetObject(key, used);
        return true;
    }
}
