namespace Dragonship.Platform;

/// <summary>Where rewarded videos come from.</summary>
public abstract class AdInterface
{
    /// <summary>Whether a video can be shown now.</summary>
    public abstract bool IsReadying(string adName);

    /// <summary>Fetches the next video and answers whether that worked.</summary>
    public abstract void LoadAd(Action<bool>? callback);

    /// <summary>
    /// Shows the video. The callback hears everything that becomes of it, with what the view was worth; a view to the end is FINISHED first
    /// and CLOSE when the player has left it.
    /// </summary>
    public abstract void ShowAd(string adPosition, Action<AdCloseType, double>? callback, Action? onAdShow);
}
