namespace Dragonship.Model;

/// <summary>An offer of the market.</summary>
public sealed class MarketGoodsInfo
{
    public string marketGoodsID;
    public bool isBuy;
}
