namespace Dragonship.Model;

/// <summary>An offer of the badge shop.</summary>
public sealed class HeroBadgeShopInfo
{
    public int slotIndex;
    public string heroID;
    public bool isBuy;
    public long price;
}
