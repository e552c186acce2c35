namespace Dragonship.Model;

/// <summary>A trading stop: what it sells and what it pays.</summary>
public sealed class TradeInfo
{
    public List<TradeGoodsInfo> buyGoods = [];
    public List<TradeGoodsInfo> sellGoods = [];
}
