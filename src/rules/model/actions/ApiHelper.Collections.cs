/*
 * Sells collectibles for goods and adds the goods up for the answer. SellCollection checks the
 * whole request before it changes anything, then pays, merges and removes one collectible after
 * another.
 */
namespace Dragonship.Model;

// Collectibles for sale.
public static partial class ApiHelper
{
    /// <summary>Sells collectibles, all or none: those at work stay.</summary>
    public static void SellCollection(List<long>? collectionUIDs, Action<int, List<GoodsInfo>>? callback)
    {
        if (collectionUIDs is not { Count: > 0 })
        {
            Refuse("请选择出售的收藏品", callback);
            return;
        }
        if (GameFunction.CollectionIsOnBuild().Exists(collectionUIDs.Contains))
        {
            Refuse("正在使用的收藏品不能出售", callback);
            return;
        }
        var income = new List<GoodsInfo>();
        // A copy, so the caller's list may change during the sale. UIDs the player does not own
        // are skipped without a refusal.
        foreach (var uid in collectionUIDs.ToArray())
        {
            if (!UserModel.Instance.mCollectInfos.TryGetValue(uid, out var collectible)) continue;
            foreach (var good in GameFunction.GetSellCollectionOutPutIncome(collectible.collectID, collectible.collectLv))
            {
                UpdateGoods(good, PropChannelType.SellCollection);
                Merge(income, good);
            }
            UserModel.Instance.SellCollection(uid);
        }
        callback?.Invoke(Done, income);
    }

    // Only items add up: the count of a collectible is its level.
    public static void Merge(List<GoodsInfo> goods, GoodsInfo more)
    {
        // Gains of 30 and 20 of one item become a single entry of 50, changed in place; two equal
        // collectibles of level 3 stay two entries.
        if (more.type == GoodsType.Props && goods.Find(good => good.type == more.type && good.ID == more.ID) is { } same) same.count += more.count;
        else goods.Add(more);
    }
}
