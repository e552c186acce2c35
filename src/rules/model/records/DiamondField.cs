namespace Dragonship.Model;

/// <summary>A field that gives diamonds.</summary>
public sealed class DiamondField
{
    public int receiveTimes;
    public List<GoodsInfo> rewardInfos = [];
}
