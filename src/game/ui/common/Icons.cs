namespace Dragonship.UI.Common;

/// <summary>The pictures of Common/ImageRes, by their path there ("HeroIcon/cook"), each in the size that the screen has for it.</summary>
static class Icons
{
    public static void Show(string name, Image? image) => EngineHelper.UpdateSprite($"Common/ImageRes/{name}.png", image, isSetNativeSize: false);
}
