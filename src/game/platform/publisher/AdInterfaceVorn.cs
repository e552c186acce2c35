/*
 * Wraps the desktop videos and passes each call on to them. ShowAd puts its own handler in
 * between, which reports a finished view and then hands the ending and revenue to the caller
 * unchanged.
 */
using System.Globalization;
using VornSDK_Core;

namespace Dragonship.Platform;

/// <summary>The videos of this platform, each view to the end reported to the publisher.</summary>
public sealed class AdInterfaceVorn : AdInterface
{
    readonly AdInterfaceDesktop videos = new();

    public override bool IsReadying(string adName) => videos.IsReadying(adName);
    public override void LoadAd(Action<bool>? callback) => videos.LoadAd(callback);

    public override void ShowAd(string adPosition, Action<AdCloseType, double>? callback, Action? onAdShow) => videos.ShowAd(adPosition, (end, revenue) =>
    {
        var settings = PublisherSettings.Instance;
        // An empty AdSlot turns the report off. The invariant culture writes 0.5 with a point
        // whatever the player's language.
        if (end == AdCloseType.FINISHED && settings.AdSlot.Length > 0) VornTracking.instance.adLogEvent(settings.AdSlot, settings.AdSource, revenue.ToString(CultureInfo.InvariantCulture));
        callback?.Invoke(end, revenue);
    }, onAdShow);
}
