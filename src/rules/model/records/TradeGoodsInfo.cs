namespace Dragonship.Model;

/// <summary>The price of one good.</summary>
public sealed class TradeGoodsInfo
{
    public string propsID;
    public long price;
}
