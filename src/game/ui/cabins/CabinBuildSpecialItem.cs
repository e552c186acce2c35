namespace Dragonship.UI.Cabins;

/// <summary>All rooms of one cabin, on ships that give each cabin a place of its own.</summary>
public sealed class CabinBuildSpecialItem : CabinRooms
{
    public void Init(ShipBuildType cabin, ICabinBuildInterface lender)
    {
        Begin(cabin, lender);
        for (var i = 0; i < mCabinBuildItems.Length; i++) mCabinBuildItems[i].Init(cabin, i + 1, lender);
    }
}
