using System.Globalization;
using System.Text.Json.Nodes;

namespace VornSDK_Core;

/// <summary>
/// Checks once who the player is, and at every start whether a child may play now: on free days, for one hour in the evening. Names and
/// numbers go to the real-name service and nowhere else, not even into a log.
/// </summary>
public sealed class VornAuth
{
    const string Tag = "VornAuth checkRealName";
    static readonly string[] limiDays = ["周五", "周六", "周日"];

    string IS_REAL_NAME = "", USER_AGE = "";

    /// <summary>The check that is under way; a second one would store its answer for the wrong person.</summary>
    VNRealNameParam? mRealNameParam;

    static VornAuth() => World.OnReset(() => instance = new());

    public static VornAuth instance { get; private set; } = new();

    /// <summary>How old the player was when the service knew the name; 0 when it does not.</summary>
    public int getAge() => PlayerPrefsEx.GetInt(USER_AGE);

    public void checkRealName(VNRealNameParam? param)
    {
        if (param == null)
        {
            VornLogUtil.logE(Tag, "param is null");
            return;
        }
        var (name, number) = (param.user_name, param.user_idCard);
        if (string.IsNullOrWhiteSpace(name) || string.IsNullOrWhiteSpace(number)) param.fail?.Invoke(new("-1", "姓名或身份证号码不能为空"));
        else if (!IDCardUtil.IDcards_isright(number) && (number.Length != 18 || number != PublisherSettings.Instance.TestIdCard)) param.fail?.Invoke(new("-2", "身份证号码不合法"));
        else if (mRealNameParam != null) param.fail?.Invoke(new("-4", "正在认证，请稍候"));
        else
        {
            mRealNameParam = param;
            VornLogUtil.KeepOut(name, number);
            var person = IdentitySafe.Fingerprint(name, number);
            (IS_REAL_NAME, USER_AGE) = (person + "_is_real_name", person + "_user_age");
            var verified = PlayerPrefsEx.GetString(IS_REAL_NAME);
            VornLogUtil.logI(Tag + " isRealName", verified);
            if (verified == "true") CheckTime(param);
            else AskService(param);
        }
    }

    void AskService(VNRealNameParam param)
    {
        var (uid, time) = (DeviceInfo.getUid(), (Clock.Milliseconds / 1000).ToString(CultureInfo.InvariantCulture));
        var body = new JsonObject
        {
            ["appid"] = param.realName_appid,
            ["uid"] = uid,
            ["name"] = param.user_name,
            ["idcard"] = param.user_idCard,
            ["time"] = time,
            ["package"] = typeof(VornAuth).Assembly.GetName().Name,
            ["sign"] = MD5Util.ComputeHash(uid + time + VornGameServerUrl.VORN_AUTH_KEY, toUpper: false),
        };
        VornLogUtil.logI(Tag + " body", VornHttpParams.Masked(body));
        VornRequest.Post(Tag, PublisherSettings.Instance.RealNameHost.TrimEnd('/') + VornGameServerUrl.VORN_CHECK_REAL_NAME_URL, body, [], data =>
        {
            CheckAnswer(Reply.Parse(data.result));

            // By the server's clock where it tells the time: setting the device's forward makes nobody grow up.
            return IDCardUtil.GetBirthdayAgeSex(param.user_idCard, data.date)!.Age;
        }, age =>
        {
            VornLogUtil.logI(Tag + " age", $"{age}");
            PlayerPrefsEx.SetString(IS_REAL_NAME, "true");
            PlayerPrefsEx.SetInt(USER_AGE, age);
            CheckTime(param);
        }, error =>
        {
            mRealNameParam = null;
            param.fail?.Invoke(error);
        });
    }

    static void CheckAnswer(JsonObject reply)
    {
        // Codes go into the log, so they must be small numbers and can be nobody's.
        switch (checked((int)reply.Number("errcode")))
        {
            case 999: break;
            case 0:
                var status = checked((int)reply.Part("data").Part("result").Number("status"));
                if (status != 0) throw new RefusedException(status.ToString(CultureInfo.InvariantCulture), "实名认证失败");
                break;
            default: throw new RefusedException(reply.Text("errcode"), reply["errmsg"]?.ToString() is { Length: > 0 } reason ? reason : "实名认证失败");
        }
    }

    void CheckTime(VNRealNameParam param)
    {
        var age = getAge();
        VornLogUtil.logI(nameof(VornAuth), "年龄: " + age);
        if (age >= 18) Answer(true);
        else
        {
            VornRequest.Ask("queryHolidayInfo", VornGameServerUrl.VORN_JIARI_URL, new() { ["uid"] = DeviceInfo.getUid() },
                static reply => (IsFree: reply.Number("type") != 0 || limiDays.Contains(reply.Text("week_name")), IsEvening: reply.Number("is_twenty") == 1),
                now =>
                {
                    VornLogUtil.logI(nameof(VornAuth), "是否为周五-周日或者节假日: " + now.IsFree);
                    VornLogUtil.logI(nameof(VornAuth), "是否为20:00-21:00时间段: " + now.IsEvening);
                    Answer(now.IsFree && now.IsEvening);
                }, _ => Answer(false));
        }

        void Answer(bool isCanPlay)
        {
            mRealNameParam = null;
            param.success?.Invoke(new(isCanPlay, age));
        }
    }
}
