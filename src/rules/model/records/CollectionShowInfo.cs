namespace Dragonship.Model;

/// <summary>A collectible with what it gives.</summary>
public sealed class CollectionShowInfo
{
    public CollectInfo collectionInfo;
    public int status;
    public List<GoodsInfo> rewardList = [];
}
