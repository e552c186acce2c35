/*
 * Answers each request at once with a failure, so AdManager can hold it from the start and need no
 * null checks.
 */
namespace Dragonship.Platform;

/// <summary>No videos at all.</summary>
public sealed class AdInterfaceDefault : AdInterface
{
    public override bool IsReadying(string adName) => false;
    public override void LoadAd(Action<bool>? callback) => callback?.Invoke(false);
    public override void ShowAd(string adPosition, Action<AdCloseType, double>? callback, Action? onAdShow) => callback?.Invoke(AdCloseType.LOAD_FAILED, 0);
}
