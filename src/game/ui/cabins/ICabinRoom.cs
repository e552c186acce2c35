namespace Dragonship.UI.Cabins;

/// <summary>What stands in a room.</summary>
interface ICabinRoom
{
    void Init(int slotIndex, ShipBuildType cabin, ICabinBuildInterface lender);
    void RefreshState();
}
