namespace Dragonship.Model;

/// <summary>A tribe and its gifts.</summary>
public sealed class TribeInfo
{
    public int receiveTimes;
    public List<GoodsInfo> rewardInfos = [];
}
