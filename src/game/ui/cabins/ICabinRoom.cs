namespace Dragonship.UI.Cabins;

/// <summary>What stands in a room.</summary>
interface ICabinRoom
{
    /// <summary>Without a lender the room shows no crew, no signs and no dust.</summary>
    void Init(int slotIndex, ShipBuildType cabin, ICabinBuildInterface? lender);
    void RefreshState();
}
