namespace Dragonship.UI.Ship;

/// <summary>A part to choose for a place of the ship. The first cell takes off what is worn; cells without a part only fill the row.</summary>
public sealed class ChooseShipPartItem : Component
{
    SceneObject mTakeOffObj, mPartObj, mLockObj, mLightObj, mUpSignObj;
    Image mGround, mFrameImg, mIconImg, mCountImg;
    Text mCountTxt;

    Action<ChooseShipPartItem>? mClickCallBack;

    /// <summary>"" takes off what is worn; null only fills the row.</summary>
    public string? ShipPartId { get; private set; }

    public void Init(string? partID, Action<ChooseShipPartItem> callBack)
    {
        (ShipPartId, mClickCallBack) = (partID, callBack);
        Refresh();
    }

    public void Refresh()
    {
        var part = ShipPartAllItem.GetRow(ShipPartId);
        mGround.Color = Color.White.WithAlpha(ShipPartId == null ? 0.4f : 1);
        mTakeOffObj.SetActive(ShipPartId == "");
        mPartObj.SetActive(part != null);
        if (part == null) return;
        GunPictures.Show($"QualityImages/img_tongyong_daojudi{part.Quality}", mFrameImg);
        GunPictures.Show("PropIcons/" + part.Icon, mIconImg);
        mLockObj.SetActive(part.QualityLevel == 0);

        var copies = UserModel.Instance.mProps.GetValueOrDefault(part.PartID);
        var needed = StaticDataInterface.ShipPartUpLevel.IsMaxLevel(part.QualityLevel) ? 0 : StaticDataInterface.ShipPartUpLevel.GetLevelData(part.QualityLevel)?.Exp ?? 0;
        mCountTxt.Value = needed > 0 ? $"{copies}/{needed}" : $"{copies}";
        mCountImg.FillAmount = needed > 0 ? copies / (float)needed : 1;
        mUpSignObj.SetActive(needed > 0 && copies >= needed);
    }

    public void SetLight(bool isLit) => mLightObj.SetActive(isLit);

    [ButtonCall]
    public void ButtonClick()
    {
        if (ShipPartId == null) return;
        AudioManager.Instance.PlayDefaultClickSound();
        mClickCallBack?.Invoke(this);
    }
}
