namespace Dragonship.Model;

// Rewards and costs as the tables write them, turned into goods.
public static partial class GameFunction
{
    /// <summary>
    /// The goods of one entry. Time items become the currency they are worth in the player's chapter. Null when there is no such item,
    /// empty when the kind gives nothing.
    /// </summary>
    public static List<GoodsInfo>? GetGoodsInfo(GoodsType goodsType, string goodsID, long goodsCount)
    {
        switch (goodsType)
        {
            case GoodsType.Props when StaticDataInterface.Props.GetProps(goodsID) is { } row: return [GetProps(row, goodsCount)];
            case GoodsType.Props:
                Log.Error("不存在的道具id" + goodsID);
                return null;
            case GoodsType.Hero: return [new(goodsType, goodsID, goodsCount) { parameters = new() { ["heroInfo"] = ShowHero(goodsID) } }];
            case GoodsType.Treasure or GoodsType.Salvage or GoodsType.Collection: return [new(goodsType, goodsID, goodsCount)];
            default: return [];
        }
    }

    static GoodsInfo GetProps(Static_Prop_t row, long count)
    {
        if (StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID) is not { } chapter) return new(GoodsType.Props, row.Id, count);
        (string? id, long worth) = (PropType)row.Type switch
        {
            PropType.TimeGold => (Constant.Gold_ID, chapter.TimeGold),
            PropType.TimeWood => (Constant.Wood_ID, chapter.TimeWood),
            PropType.TimeFood => (Constant.Food_ID, chapter.TimeFood),
            PropType.TimeDiamond => (Constant.Diamond_ID, chapter.TimeDiamond),
            PropType.TimeTechnology => (Constant.TechnologyPoint, chapter.TimeTechnologyPoint),
            _ => (null, 0),
        };
        return id == null ? new(GoodsType.Props, row.Id, count) : new(GoodsType.Props, id, count * Utils.LongParseByString(row.Parameter) * worth);
    }

    // A hero of the first star, only to look at.
    static HeroBaseInfo ShowHero(string heroTypeID) => new() { heroID = StaticDataInterface.Hero.GetDataByTypeID(heroTypeID)?.ID ?? heroTypeID, level = 1 };

    /// <summary>The goods of three list cells side by side. Unknown items are left out.</summary>
    public static List<GoodsInfo> GetGoodsInfo(string? goodsTypes, string? goodsIDs, string? counts) =>
        GetGoodsInfo(CellLists.Numbers(goodsTypes), CellLists.Texts(goodsIDs), [.. CellLists.Floats(counts).Select(count => (long)count)]);

    public static List<GoodsInfo> GetGoodsInfo(IReadOnlyList<int> goodsTypes, IReadOnlyList<string> goodsIDs, IReadOnlyList<long> counts)
    {
        var goods = new List<GoodsInfo>();
        for (var i = 0; i < goodsTypes.Count; i++)
            if (GetGoodsInfo((GoodsType)goodsTypes[i], goodsIDs[i], counts[i]) is { } found) goods.AddRange(found);
        return goods;
    }
}
