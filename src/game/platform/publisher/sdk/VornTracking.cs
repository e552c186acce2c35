namespace VornSDK_Core;

/// <summary>Reports to the publisher what is worth money. Nobody waits for the answer, and what is lost is lost.</summary>
public sealed class VornTracking
{
    public static VornTracking instance { get; } = new();

    /// <summary>A rewarded video was watched to the end.</summary>
    public void adLogEvent(string adId, string sourceId, string ecpm) =>
        Report(nameof(adLogEvent), "rewardEvent", VornGameServerUrl.VORN_LOG_URL, "激励视频广告上报成功\necpm: " + ecpm,
            ("ad_id", adId), ("source_id", sourceId), ("ecpm", ecpm), ("type", VornEventType.AD_COMPLETED));

    /// <summary>An advertisement between other news was seen.</summary>
    public void flowEvent(string adId, string sourceId, string ecpm) =>
        Report(nameof(flowEvent), "flowEvent", VornGameServerUrl.VORN_FLOW_URL, "信息流广告上报成功\necpm: " + ecpm,
            ("ad_id", adId), ("source_id", sourceId), ("ecpm", ecpm), ("type", VornEventType.AD_COMPLETED));

    public void sendEvent(string event_id) =>
        Report(nameof(sendEvent), "sendEvent", VornGameServerUrl.VORN_EVENT_URL, "关键行为上报成功\nevent_id: " + event_id, ("event_id", event_id));

    public void payEvent(string orderId, string amount, string payType) =>
        Report(nameof(payEvent), "payEvent", VornGameServerUrl.VORN_PAY_EVENT_URL, $"内购上报成功\namount: {amount}\norderId: {orderId}",
            ("order_id", orderId), ("type", payType), ("amount", amount));

    static void Report(string operation, string label, string path, string tip, params ReadOnlySpan<(string, string)> facts)
    {
        var login = VornGameServerLogin.instance;
        if (!login.IsMissing(nameof(VornTracking), operation)) VornRequest.Tell(label, path, login.Player(facts), () => DeviceInfo.showTip("BI事件", tip), null);
    }
}
