namespace Dragonship.Model;

/// <summary>A market and its offers.</summary>
public sealed class MarketInfo
{
    public int refreshTimes;
    public List<MarketGoodsInfo> marketGoodsInfos = [];
}
