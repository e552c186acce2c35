namespace Dragonship.Platform;

/// <summary>Shows a short card in place of a video. It needs no network, so there is always one.</summary>
public sealed class AdInterfaceDesktop : AdInterface
{
    public override bool IsReadying(string adName) => true;
    public override void LoadAd(Action<bool>? callback) => callback?.Invoke(true);

    public override void ShowAd(string adPosition, Action<AdCloseType, double>? callback, Action? onAdShow)
    {
        if (AdvertCard.Show(callback)) onAdShow?.Invoke();
        else callback?.Invoke(AdCloseType.LOAD_FAILED, 0);
    }
}
