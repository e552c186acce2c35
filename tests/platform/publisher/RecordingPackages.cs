namespace Dragonship.Tests;

/// <summary>A publisher's packages for counting and for videos, which take down what they are told. A video is there at once.</summary>
sealed class RecordingPackages : IAnalytics, IAdPackage, IRewardVideo
{
    public List<string> Calls { get; } = [];

    /// <summary>Who waits to hear of the video.</summary>
    public IAdListener Listener { get; private set; } = null!;

    public bool HasVideo { get; set; } = true;
    public string SlotId => "shown slot";
    public string Ecpm { get; set; } = "1250";

    public void Start(string projectKey, string receiver) => Calls.Add("count " + projectKey);
    public void SetCommon(string name, string value) => Calls.Add($"{name} {value}");
    public void TrackAutomatically() => Calls.Add("auto");
    public void Track(string eventName, Dictionary<string, object> data) => Calls.Add($"{eventName} {data.GetValueOrDefault("revenue")}".Trim());
    public void Init(AdPackageConfig config) => Calls.Add("init " + config.AppId);
    public void Start(Action<bool, string> receiver) => Calls.Add("start");
    public void Show(IAdListener listener) => Listener = listener;
    public void Dispose() => Calls.Add("release");

    public void LoadRewardVideo(AdRequest request, IAdListener listener)
    {
        Calls.Add("load " + request.Slot);
        Listener = listener;
        if (HasVideo) listener.OnLoaded(this);
        else listener.OnLoadError(20001, "no video");
        listener.OnCached(HasVideo ? this : null);
    }
}
