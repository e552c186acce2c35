namespace Dragonship.Model;

/// <summary>A field that gives food.</summary>
public sealed class FoodField
{
    public int receiveTimes;
    public List<GoodsInfo> rewardInfos = [];
}
