/*
 * Shows what is worn in one place of the ship and hands a tap to one of two callbacks, picked by
 * mStateIndex. The owner passes both callbacks through Init and sets the state and the light from
 * outside.
 */
namespace Dragonship.UI.Ship;

/// <summary>One of the three places where the ship wears something.</summary>
public sealed class ShipPartItem : Component
{
    const string Empty = "QualityImages/img_tongyong_daojudi106";

    /// <summary>Set by the template.</summary>
    ShipPartType mShipPartType;
    Image mFrameImg, mIconImg;
    SceneObject mEmptyObj, mLightObj;

    /// <summary>
    /// Null until Init has run; a tap before that only makes the click sound.
    /// </summary>
    Action<ShipPartType>? mTurnPage, mChangePlace;

    public ShipPartType Type => mShipPartType;

    /// <summary>1 once the page of the parts is open.</summary>
    public int mStateIndex { get; set; }

    public void Init(Action<ShipPartType> turnPage, Action<ShipPartType> changePlace) => (mTurnPage, mChangePlace) = (turnPage, changePlace);

    public void Refresh()
    {
        // Goes from the place to the worn id, and from the id to its row at the player's level; a
        // null row is drawn as an empty place.
        var part = ShipPartAllItem.GetRow(ShipPartAllItem.GetWorn(mShipPartType));
        mEmptyObj.SetActive(part == null);
        mIconImg.Object.SetActive(part != null);
        // A part of quality 3 gets the frame ending in "daojudi3"; an empty place gets the fixed
        // one.
        Icons.Show(part == null ? Empty : $"QualityImages/img_tongyong_daojudi{part.Quality}", mFrameImg);
        if (part != null) Icons.Show("PropIcons/" + part.Icon, mIconImg);
    }

    public void SetLight(bool isLit) => mLightObj.SetActive(isLit);

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        (mStateIndex == 1 ? mChangePlace : mTurnPage)?.Invoke(mShipPartType);
    }
}
