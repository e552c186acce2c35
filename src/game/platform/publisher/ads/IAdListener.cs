namespace Dragonship.Platform;

/// <summary>Hears what becomes of a video, from the request to the end of its showing.</summary>
public interface IAdListener
{
    void OnLoaded(IRewardVideo video);

    /// <summary>All of it is on the device; some networks do not say which one.</summary>
    void OnCached(IRewardVideo? video);

    void OnLoadError(int code, string message);
    void OnShown();
    void OnClosed();
    void OnVideoError();

    /// <summary>Only a valid reward pays. It may bring a price of its own.</summary>
    void OnRewardArrived(bool isValid, string? ecpm);

    /// <summary>Anything else: a click, a skip, the last frame, the question whether to play another.</summary>
    void OnOtherEvent(string name);
}
