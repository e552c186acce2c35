namespace Dragonship.Model;

/// <summary>A buried box.</summary>
public sealed class BoxIslandInfo
{
    public List<GoodsInfo> rewardInfos = [];
}
