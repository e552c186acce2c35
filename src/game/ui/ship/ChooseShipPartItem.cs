/*
 * Draws one cell of the part list and handles its click. Init gives it index, part, place and
 * callback, and Refresh derives from them which of the kinds it is: take-off at index 0, filler
 * without an id, or a part, locked or not. A click wears or takes off through ApiHelper, which
 * gets RefreshShip as its callback, and then reports the cell to the owner.
 */
namespace Dragonship.UI.Ship;

/// <summary>A part to choose for a place of the ship. The first cell takes off what is worn; cells without a part only fill the row.</summary>
public sealed class ChooseShipPartItem : Component
{
    SceneObject mTakeOffObj, mPartObj, mLockObj, mLightObj, mUpSignObj;
    Image mGround, mFrameImg, mIconImg, mCountImg;
    Text mCountTxt;

    /// <summary>
    /// Until Init runs, -1 keeps the cell from counting as the take-off cell.
    /// </summary>
    int mIndex = -1;
    string mShipPartId = "";
    ShipPartType mShipPartType;
    Action<int, string>? mClickCallBack;

    /// <summary>A part that the player does not have yet can be looked at, but not worn.</summary>
    bool mIsLock;

    bool IsTakeOff => mIndex == 0;
    bool IsFiller => !IsTakeOff && mShipPartId == "";

    public void Init(int index, string partID, ShipPartType type, Action<int, string> callBack)
    {
        (mIndex, mShipPartId, mShipPartType, mClickCallBack) = (index, partID, type, callBack);
        Refresh();
    }

    public void Refresh()
    {
        var part = ShipPartAllItem.GetRow(mShipPartId);
        // Level 0 marks a part not owned yet; without a row the comparison is false, so such a
        // cell is not locked.
        mIsLock = part?.QualityLevel == 0;
        mGround.Color = Color.White.WithAlpha(IsFiller ? 0.4f : 1);
        mTakeOffObj.SetActive(IsTakeOff);
        mPartObj.SetActive(part != null);
        if (part == null) return;
        Icons.Show($"QualityImages/img_tongyong_daojudi{part.Quality}", mFrameImg);
        Icons.Show("PropIcons/" + part.Icon, mIconImg);
        mLockObj.SetActive(mIsLock);

        var copies = UserModel.Instance.mProps.GetValueOrDefault(part.PartID);
        // Zero stands for "no further level": the count then shows without a target, the bar is
        // full and the upgrade sign stays off.
        var needed = StaticDataInterface.ShipPartUpLevel.IsMaxLevel(part.QualityLevel) ? 0 : StaticDataInterface.ShipPartUpLevel.GetLevelData(part.QualityLevel)?.Exp ?? 0;
        mCountTxt.Value = needed > 0 ? $"{copies}/{needed}" : $"{copies}";
        // With 3 copies of 4 needed, the text is 3/4 and the bar fills to 0.75; the cast keeps the
        // division from being cut to 0.
        mCountImg.FillAmount = needed > 0 ? copies / (float)needed : 1;
        mUpSignObj.SetActive(needed > 0 && copies >= needed);
    }

    public void SetLight(bool isLit) => mLightObj.SetActive(isLit);

    [ButtonCall]
    public void ButtonClick()
    {
        if (IsFiller) return;
        AudioManager.Instance.PlayDefaultClickSound();
        if (IsTakeOff) ApiHelper.UnWearShipPart(mShipPartType, ShipPartAllItem.RefreshShip);
        else if (!mIsLock) ApiHelper.WearShipPart(mShipPartId, ShipPartAllItem.RefreshShip);
        // Locked parts are reported too, so that the owner can show them though they are not worn.
        mClickCallBack?.Invoke(mIndex, mShipPartId);
    }
}
