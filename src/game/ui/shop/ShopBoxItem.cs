namespace Dragonship.UI.Shop;

/// <summary>A box in the shop: what is in it, how often it still opens today, and the button that opens it.</summary>
public sealed class ShopBoxItem : Component
{
    const string Open = "打开";

    Image mIcon;
    Text mContentTxt, mTimesTxt;

    /// <summary>The price, or how long the box stays closed.</summary>
    Text mButtonTxt;
    SceneObject mButtonIcon;
    ReadyLook mButton;

    public void ShowContent(string propID, long count)
    {
        if (StaticDataInterface.Props.GetProps(propID) is not { } row) return;
        EngineHelper.UpdateSprite($"Common/ImageRes/PropIcons/{row.BigIcon}.png", mIcon, isSetNativeSize: false);
        mContentTxt.Value = $"{row.Name} ×{GameFunction.GetScienceNumberNormalFont(count)}";
    }

    /// <summary>A box that opens for a film, some times a day and not too often.</summary>
    public void ShowFilm(ShopBoxInfo? box, int mostTimes)
    {
        var left = mostTimes - (box?.times ?? 0);
        var isCooling = left > 0 && box?.downTime > 0;
        mTimesTxt.Value = $"剩 {left} 次";
        mButtonTxt.Value = isCooling ? Utils.GetTimeMS(box!.downTime) : Open;
        mButtonIcon.SetActive(!isCooling);
        mButton.Show(left > 0 && !isCooling);
    }

    /// <summary>A box that is sold for diamonds.</summary>
    public void ShowPrice(long price, ShopBoxInfo? box, int mostTimes)
    {
        var times = box?.times ?? 0;
        mTimesTxt.Value = $"今日 {times}/{mostTimes}";
        mButton.Show(ShopDialog.ShowPrice(mButtonTxt, price) && times < mostTimes);
    }
}
