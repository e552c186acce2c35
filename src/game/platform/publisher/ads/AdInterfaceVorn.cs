/*
 * Joins the game's ad calls to a publisher's package and listens to its events. LoadAd requests a
 * video, OnLoaded or OnCached stores it, and ShowAd plays it with this object as listener. The
 * stored callbacks carry the results back; load and shown callbacks are taken out as they are
 * called, so each fires once. A video is held until the next LoadAd disposes of it.
 */
using System.Globalization;
using VornSDK_Core;

namespace Dragonship.Platform;

/// <summary>The videos of the publisher's package, each view to the end reported with what it earned.</summary>
public sealed class AdInterfaceVorn(IAdPackage package) : AdInterface, IAdListener
{
    IRewardVideo? video;
    Action<bool>? loadCallback;
    Action<AdCloseType, double>? showCallback;
    Action? onAdShow;

    static PublisherSettings Settings => PublisherSettings.Instance;

    public override bool IsReadying(string adName) => video != null;

    public override void LoadAd(Action<bool>? callback)
    {
        // Set before the request, because a package may answer within the call, as CardAdPackage
        // does.
        loadCallback = callback;
        video?.Dispose();
        video = null;
        package.LoadRewardVideo(new(Settings.AdSlot, Settings.AdExtras), this);
    }

    public override void ShowAd(string adPosition, Action<AdCloseType, double>? callback, Action? onAdShow)
    {
        (showCallback, this.onAdShow) = (callback, onAdShow);
        if (video == null) callback?.Invoke(AdCloseType.LOAD_FAILED, 0);
        else video.Show(this);
    }

    // ---- what the package tells

    public void OnLoaded(IRewardVideo video)
    {
        // Stored before the answer, so that a callback which shows the video at once finds it.
        this.video = video;
        AnswerLoad(true);
    }

    public void OnCached(IRewardVideo? video)
    {
        // A null video cannot be played, so this is only logged and the load stays unanswered
        // until OnLoaded or OnLoadError.
        if (video == null) OnOtherEvent("cached");
        else OnLoaded(video);
    }

    public void OnLoadError(int code, string message)
    {
        Log.Warning($"【AdInterfaceVorn】加载失败:{code}|{message}");
        AnswerLoad(false);
    }

    public void OnShown() => Interlocked.Exchange(ref onAdShow, null)?.Invoke();
    public void OnClosed() => showCallback?.Invoke(AdCloseType.CLOSE, 0);
    public void OnVideoError() => showCallback?.Invoke(AdCloseType.LOAD_FAILED, 0);
    public void OnOtherEvent(string name) => Log.Info("【AdInterfaceVorn】" + name);

    public void OnRewardArrived(bool isValid, string? ecpm)
    {
        if (!isValid) return;
        // The video's own price goes before the one passed in. "1250" gives 12.5; a text that is
        // no finite number gives 0.
        var revenue = double.TryParse(video?.Ecpm ?? ecpm, CultureInfo.InvariantCulture, out var price) && double.IsFinite(price) ? price / 100 : 0;
        if (video is { SlotId.Length: > 0 }) VornTracking.instance.adLogEvent(video.SlotId, Settings.AdSource, revenue.ToString(CultureInfo.InvariantCulture));
        showCallback?.Invoke(AdCloseType.FINISHED, revenue);
    }

    // A video that is loaded and then cached is one answer.
    void AnswerLoad(bool isLoaded) => Interlocked.Exchange(ref loadCallback, null)?.Invoke(isLoaded);
}
