/*
 * Draws one part by its id, with a lock while its level is 0, and opens the goods dialog for that
 * id on a tap.
 */
namespace Dragonship.UI.Ship;

/// <summary>A part of a suit. A tap tells more about it.</summary>
public sealed class ShipPartShowItem : Component
{
    Image mFrameImg, mIconImg;
    SceneObject mLockObj;
    string mShipPartID = "";

    public void Init(string partID)
    {
        // Kept before the lookup, so a tap asks about this id even when no row is found and the
        // pictures stay unchanged.
        mShipPartID = partID;
        if (ShipPartAllItem.GetRow(partID) is not { } part) return;
        mLockObj.SetActive(part.QualityLevel == 0);
        Icons.Show($"QualityImages/img_tongyong_daojudi{part.Quality}", mFrameImg);
        Icons.Show("PropIcons/" + part.Icon, mIconImg);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        GameFunction.OpenGoodsMsgDialog(new(GoodsType.ShipPart, mShipPartID, 1));
    }
}
