/*
 * Gives the abstract operations of SDKInterface an answer on a platform that offers none of them,
 * mostly by logging the gap through Lacks.
 */
using System.Collections;

namespace Dragonship.Platform;

/// <summary>A platform without a publisher: everything works, nothing leaves the machine.</summary>
public class SDKInterfaceDefault : SDKInterface
{
    public override IEnumerator Init()
    {
        yield return null;
    }

    public override bool OpenPersonalPrivacySettingWindow() => Lacks("打开隐私协议");
    public override bool OpenUserProtocol() => Lacks("打开用户协议");
    public override void ReportEvent(string eventName, Dictionary<string, object> data) => Lacks("数据上报--" + eventName);
    public override bool InAppRating() => Lacks("评分");

    public override void VerifySensitiveWords(string words, Action<bool>? callback)
    {
        Lacks("敏感词检测");
        // Answers at once that the words pass; the base method never calls back, which would leave
        // a waiting caller without an answer.
        callback?.Invoke(true);
    }

    public override string FilterSensitiveWords(string words)
    {
        Lacks("过滤敏感词");
        return words;
    }

    /// <summary>
    /// The constant false lets the bool operations log and refuse in one expression.
    /// </summary>
    static bool Lacks(string what)
    {
        Log.Info("当前平台不支持：" + what);
        return false;
    }
}
