namespace Dragonship.Model;

// What luck brings: heroes, treasure maps, the offers of the badge shop. Granting it and counting is left to the caller.
public static partial class GameFunction
{
    /// <summary>Heroes of a quality whom the player has and who still need cards, drawn without repetition from those whom the badge shop sells.</summary>
    public static List<string> GetHeroIDOnMyHerosByQuality(int quality, int count)
    {
        var types = new List<string>();
        foreach (var hero in UserModel.Instance.mMyHeroInfos.Values)
            if (StaticDataInterface.Hero.GetData(hero.heroID) is { } row && row.Quality == quality && !HeroIsMaxStar(row.HeroTypeID)
                && StaticDataInterface.HeroCard.GetHeroCardDataByHeroType(row.HeroTypeID)?.CostHeroBadgeCount > 0) types.Add(row.HeroTypeID);
        return [.. RandomHelper.RandomSortList(types).Take(count)];
    }

    /// <summary>The heroes whom the badge shop may offer: nobody whose card would only become badges again. A missing one (null) leaves its place empty.</summary>
    public static List<string?> GetHeroBadgeShopInfos()
    {
        var pool = StaticDataInterface.Configs.GetStringArrayDataById("HeroBadgePool").ConvertAll<string?>(type => type);
        var places = pool.Count;
        pool.RemoveAll(type => HeroIsMaxStar(type!));
        if (UserModel.Instance.mMyHeroInfos.Count < places) return pool;

        // What a better quality cannot fill goes to the next one.
        var offers = new List<string?>();
        var free = 0;
        foreach (var (quality, count) in StaticDataInterface.DrawCard.GetAllHeroDatas().OrderBy(pair => pair.Key))
        {
            free += count;
            var found = GetHeroIDOnMyHerosByQuality(quality, free);
            free -= found.Count;
            offers.AddRange(found);
        }
        if (offers.Count >= places) return offers;
        foreach (var offer in offers) pool.Remove(offer);
        offers.AddRange(RandomHelper.RandomSortList(pool).Take(places - offers.Count));
        while (offers.Count < places) offers.Add(null);
        return offers;
    }

    /// <summary>A hero card for the tavern.</summary>
    public static string? GetHeroDropIDOnShopBox() => RandomHelper.RandomItem(GetOpenHeroCards())?.DropID;

    static List<Static_HeroCard_t> GetOpenHeroCards() => [.. StaticDataInterface.HeroCard.Rows.Where(row => row.UnlockChapter <= UserModel.Instance.mUnlockChapterID)];

    public static int GetSeaMapDropIDScore() => UserModel.Instance.mSeaMapDropIDs.Sum(id => StaticDataInterface.SeaMap.GetSeaMapData(id)?.AddScore ?? 0);

    public static string? GetSeaMapDropIDOnShopBox()
    {
        var score = GetSeaMapDropIDScore();
        var found = UserModel.Instance.mSeaMapDropIDs;
        var maps = StaticDataInterface.SeaMap.Rows.Where(row => row.UnlockChapter <= UserModel.Instance.mUnlockChapterID && row.UnlockScore <= score).ToList();
        return RandomHelper.RandomItemByWeights(maps, maps.ConvertAll(row => found.Contains(row.DropID) ? row.PropWeight : row.SeaMapWeight))?.DropID;
    }

    /// <summary>One draw of the hero box: first what is fixed, then what is promised, then luck, which grows with every miss.</summary>
    public static GoodsInfo GetDrawCardHeroID()
    {
        var player = UserModel.Instance;
        if (TakeGMHero() is { } chosen) return new(GoodsType.Hero, chosen, 0);
        if (StaticDataInterface.DrawCardList.GetDrawCardListHeroID(player.mDrawCardListHeroIndex) is { } scripted)
            return scripted.RewardType switch
            {
                (int)GoodsType.Hero => new(GoodsType.Hero, scripted.RewardID, 0),
                (int)GoodsType.Props => new(GoodsType.Props, scripted.RewardID, scripted.RewardCount),
                _ => DrawItem(null),
            };

        foreach (var row in StaticDataInterface.DrawCard.GetFloorDatas().OrderBy(row => row.Type))
            if (player.mDrawCardHeroTimes.GetValueOrDefault(row.Type) + 1 >= row.Floors) return DrawHero(row.Type);

        var rows = StaticDataInterface.DrawCard.Rows.Where(row => row.AppearStartChapterID <= player.mUnlockChapterID).ToList();
        var drawn = RandomHelper.RandomItemByWeights(rows, rows.ConvertAll(row =>
            row.Weight + Math.Max(0, player.mDrawCardHeroTimes.GetValueOrDefault(row.Type) - row.IncrementalPrefaceNum) * row.IncrementalProbability));
        return drawn == null || drawn.Type == StaticDrawCard.ItemType ? DrawItem(drawn) : DrawHero(drawn.Type);
    }

    // The debug tool may name the next hero, once.
    static string? TakeGMHero()
    {
        var type = RunningManager.Instance.GMShopHeroBoxNextHeroTypeID;
        RunningManager.Instance.GMShopHeroBoxNextHeroTypeID = "";
        return type.Length > 0 ? type : null;
    }

    // The draw is paid already, so a quality without an open card gives the next worse one, and no card at all an item.
    static GoodsInfo DrawHero(int quality)
    {
        var cards = GetOpenHeroCards();
        var given = cards.Select(card => card.HeroQuality).Distinct().OrderBy(other => other < quality).ThenBy(other => Math.Abs(other - quality)).FirstOrDefault();
        return RandomHelper.RandomItem(cards.FindAll(card => card.HeroQuality == given)) is { } drawn ? new(GoodsType.Hero, drawn.HeroTypeID, 0) : DrawItem(null);
    }

    static GoodsInfo DrawItem(Static_DrawCard_t? row)
    {
        row ??= StaticDataInterface.DrawCard.GetRandomPropList(UserModel.Instance.mUnlockChapterID);
        return row != null && GetGoodsInfo(row.RewardTypes, row.RewardIDs, row.RewardCounts) is [var first, ..] ? first : new(GoodsType.Props, Constant.HeroBadge_ID, 1);
    }
}
