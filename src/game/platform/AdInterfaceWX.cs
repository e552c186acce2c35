namespace Dragonship.Platform;

/// <summary>The videos of a host of small games. A build for one joins the handlers to the host's events; until then none is ever ready.</summary>
public sealed class AdInterfaceWX : AdInterface
{
    Action<AdCloseType, double>? showCallback;
    Action? onAdShow;

    public IReadOnlyList<string> AdUnitIds { get; } = PublisherSettings.Instance.HostAdUnits;
    public bool IsReady { get; set; }

    /// <summary>Waits for the host's answer.</summary>
    public Action<bool>? LoadCallback { get; private set; }

    public override bool IsReadying(string adName) => IsReady;
    public override void LoadAd(Action<bool>? callback) => LoadCallback = callback;
    public override void ShowAd(string adPosition, Action<AdCloseType, double>? callback, Action? onAdShow) => (showCallback, this.onAdShow) = (callback, onAdShow);

    public void OnShown() => Interlocked.Exchange(ref onAdShow, null)?.Invoke();
    public void OnClosed() => showCallback?.Invoke(AdCloseType.CLOSE, 0);
    public void OnError() => showCallback?.Invoke(AdCloseType.LOAD_FAILED, 0);
    public void OnComplete() => showCallback?.Invoke(AdCloseType.FINISHED, 0);
}
