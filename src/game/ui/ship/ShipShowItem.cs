/*
 * Fills one entry of a list of suits: picture, texts, its parts and how many of them the player
 * has.
 */
namespace Dragonship.UI.Ship;

/// <summary>A suit with its three parts.</summary>
public sealed class ShipShowItem : Component
{
    Image mSuitImg;
    Text mNameTxt, mDesTxt, mCountTxt;
    ShipPartShowItem[] mParts;

    public void Init(Static_ShipPartSuit_t suit)
    {
        Icons.Show("ShipParts/" + suit.Icon, mSuitImg);
        mNameTxt.Value = suit.Name;
        // Breaks the line after each colon, so "A:5" shows as "A:" with "5" below.
        mDesTxt.Value = suit.Des.Replace(":", ":\n");
        var parts = StaticDataInterface.ShipPart.GetOneSuitDatas(suit.SuitID);
        // Zip stops at the shorter side, so surplus items or parts are passed over.
        foreach (var (item, part) in mParts.Zip(parts)) item.Init(part.PartID);
        // Counts parts above level 0; two of them with three items give "2/3".
        mCountTxt.Value = $"{parts.Count(part => ShipPartAllItem.GetRow(part.PartID)?.QualityLevel > 0)}/{mParts.Length}";
    }
}
