namespace Dragonship.UI.Ship;

/// <summary>What the suit that the ship wears gives now, and what it could give.</summary>
public sealed class ShipPartEffectDialog : NoticeDialog
{
    Image mSuitImg;
    Text mNameTxt, mDesTxt;

    protected override void OnStart()
    {
        var suits = StaticDataInterface.ShipPartSuit;
        if (GameFunction.GetShipPartSuitData() is not { } worn || suits.ShipPartSuitData(worn.suitID) is not { } suit) return;
        Icons.Show("ShipParts/" + suit.Icon, mSuitImg);
        mNameTxt.Value = suit.Name;
        mDesTxt.Value = suits.GetShipPartSuitDataDes(suit.SuitID, worn.attributes.Values.FirstOrDefault());
    }
}
