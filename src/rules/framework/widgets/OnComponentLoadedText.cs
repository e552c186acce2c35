namespace Dragonship.Framework;

/// <summary>Has its text written in the host's font, where there is one. All texts share one typeface, so the later ones follow.</summary>
public sealed class OnComponentLoadedText : CustomBehaviour
{
    protected override void OnStart()
    {
        Log.Warning("OnComponentLoaded");
        if (GetComponent<Text>() != null && MiniGameHelper.Instance.mWxFont is { Length: > 0 } font && Fonts.Prefer(font)) Log.Warning("替换微信字体");
    }
}
