namespace Dragonship.Model;

/// <summary>A field that gives wood.</summary>
public sealed class WoodField
{
    public int receiveTimes;
    public List<GoodsInfo> rewardInfos = [];
}
