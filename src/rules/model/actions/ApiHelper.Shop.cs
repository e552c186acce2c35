/*
 * Sells hero draws, resource boxes and single heroes, and counts their use in the player model.
 * Boxes opened for a video pass AdBoxIsReady, which looks at a daily limit and a waiting time;
 * boxes bought with diamonds share BuyBox, which knows only a limit and a price. Hero draws go one
 * by one through DrawHeroOnce, which also grants the badges that BuyHeroBadgeShop later takes as
 * payment.
 */
namespace Dragonship.Model;

// The shop: heroes, boxes and badges.
public static partial class ApiHelper
{
    /// <summary>
    /// Takes the place of a hero's quality when the draw gave something else, so that the
    /// bookkeeping after a draw needs no second path.
    /// </summary>
    const int NoHeroQuality = 107;

    /// <summary>Draws heroes for diamonds, or for having shared the game.</summary>
    public static void OpenShopHeroBoxByGold(int times, bool isShare, Action<int, List<GoodsInfo>, long>? callback)
    {
        // A shared draw is counted and costs nothing. Otherwise the price is looked up by the
        // number of draws: 10 draws read ShopHeroBoxGold10, so each number offered needs its own
        // entry.
        if (isShare) UserModel.Instance.AddShopHeroShareTimes(1);
        else if (!Pay(Constant.Diamond_ID, StaticDataInterface.Configs.GetLongDataById($"ShopHeroBoxGold{times}"), PropChannelType.Shop))
        {
            callback?.Invoke(Refused, [], 0);
            return;
        }
        var (granted, badges) = (new List<GoodsInfo>(), 0L);
        for (var i = 0; i < times; i++) badges += DrawHeroOnce(granted);
        callback?.Invoke(Done, granted, badges);
        DataAnalyticsManager.DrawCard(times);
    }

    // Answers the badges that come with the draw.
    static long DrawHeroOnce(List<GoodsInfo> granted)
    {
        UserModel.Instance.DrawCardHeroOnce();
        var drawn = GameFunction.GetDrawCardHeroID();
        granted.AddRange(UpdateGoods(drawn, PropChannelType.Shop));

        var hero = drawn.type == GoodsType.Hero ? StaticDataInterface.Hero.GetFirstDataByHeroTypeID(drawn.ID) : null;
        // Without a hero the row for ItemType decides, and a missing row or count gives 0. The
        // badges are granted here but not put into the list; the caller gets their sum as a
        // separate number.
        var badges = StaticDataInterface.DrawCard.GetDrawDataByType(hero?.Quality ?? StaticDrawCard.ItemType)?.HeroBadgeCount ?? 0;
        if (badges > 0) UpdateProps(Constant.HeroBadge_ID, badges, PropChannelType.Shop);

        var quality = hero?.Quality ?? NoHeroQuality;
        // Each quality that was not drawn counts one more miss, and the drawn one starts again.
        // With qualities 1, 2 and 3 and a hero of 2, the misses of 1 and 3 grow and those of 2 are
        // cleared.
        foreach (var other in StaticDataInterface.Hero.GetAllHeroQualitys())
            if (other != quality) UserModel.Instance.DrawCardHeroMantisOnce(other);
        UserModel.Instance.ClearDrawCardHeroMantisTimes(quality);
        GameFunction.ExecTaskEvent(TaskType.HeroRecruitOnce, 1, "-1");
        return badges;
    }

    // ---- boxes for a video

    public static void OpenShopSeaMapBoxByAds(Action<int, List<GoodsInfo>>? callback)
    {
        UserModel.Instance.InitShopInfo();
        if (!AdBoxIsReady(ShopBoxType.SeaMap, StaticDataInterface.Configs.GetIntDataById("ShopSeaMapAdsBoxTimes"), callback)) return;
        // The indexer throws when there is no entry, and AdBoxIsReady lets a missing box pass, so
        // InitShopInfo has to run first. The reward is read from the box before OpenShopBox
        // touches it.
        var box = UserModel.Instance.mShopBoxInfos[ShopBoxType.SeaMap];
        var granted = UpdateGoods(box.rewardType, box.rewardID, box.rewardCount, PropChannelType.OpenShopSeaMapBoxByAds);
        UserModel.Instance.OpenShopBox(ShopBoxType.SeaMap, 1);
        callback?.Invoke(Done, granted);
    }

    /// <summary>The box of diamonds.</summary>
    public static void OpenShopGoldBoxByAds(Action<int, List<GoodsInfo>>? callback)
    {
        if (!AdBoxIsReady(ShopBoxType.Gold, StaticDataInterface.Configs.GetIntDataById("ShopGoldAdsBoxTimes"), callback)) return;
        UserModel.Instance.OpenShopBox(ShopBoxType.Gold, 1);
        var granted = UpdateProps(Constant.Diamond_ID, StaticDataInterface.Configs.GetLongDataById("ShopGoldAdsBoxReward"), PropChannelType.Shop);
        callback?.Invoke(Done, granted);
    }

    static bool AdBoxIsReady(ShopBoxType type, int mostTimes, Action<int, List<GoodsInfo>>? callback)
    {
        // A box without a record has not been opened yet and is ready. With a limit of 5, a fifth
        // opening still passes at times 4 if downTime is below 1; at 5 the limit refuses first.
        if (!UserModel.Instance.mShopBoxInfos.TryGetValue(type, out var box)) return true;
        if (box.times >= mostTimes) Refuse("今日已达次数上限", callback);
        else if (box.downTime >= 1) Refuse("宝箱收集中", callback);
        else return true;
        return false;
    }

    // ---- boxes for diamonds

    public static void OpenShopWoodBoxByGold(Action<int, List<GoodsInfo>>? callback) => BuyBox(ShopBoxType.Wood, Constant.Wood_ID, row => row.WoodCount, callback);
    public static void OpenShopSliverBoxByGold(Action<int, List<GoodsInfo>>? callback) => BuyBox(ShopBoxType.Sliver, Constant.Gold_ID, row => row.SliverCount, callback);
    public static void OpenShopFoodBoxByGold(Action<int, List<GoodsInfo>>? callback) => BuyBox(ShopBoxType.Food, Constant.Food_ID, row => row.FoodCount, callback);

    static void BuyBox(ShopBoxType type, string propsID, Func<Static_Shop_t, long> count, Action<int, List<GoodsInfo>>? callback)
    {
        var player = UserModel.Instance;
        // The highest unlocked chapter picks limit, price and amount, so the table needs a row for
        // it. UseGoldCount is paid in diamonds, despite its name.
        var row = StaticDataInterface.Shop.GetShopData(player.mUnlockChapterID)!;
        if (player.mShopBoxInfos.TryGetValue(type, out var box) && box.times >= row.MaxTimes) Refuse("今日已达次数上限", callback);
        else if (!PropsIsEnough(Constant.Diamond_ID, -row.UseGoldCount, true)) callback?.Invoke(Refused, []);
        else
        {
            player.OpenShopBox(type, 1);
            // The result is not looked at, so the PropsIsEnough check above must stay: on a
            // shortage UpdateProps only answers an empty list.
            UpdateProps(Constant.Diamond_ID, -row.UseGoldCount, PropChannelType.Shop);
            var granted = UpdateProps(propsID, count(row), PropChannelType.Shop);
            callback?.Invoke(Done, granted);
        }
    }

    // ---- heroes for badges

    public static void StartEntryHeroBadgeShop() => UserModel.Instance.StartEntryHeroBadgeShop();

    public static void RefreshHeroBadgeShop(Action<int>? callback)
    {
        UserModel.Instance.RefreshHeroBadgeShop();
        callback?.Invoke(Done);
    }

    public static void BuyHeroBadgeShop(int slotIndex, Action<int, List<GoodsInfo>>? callback)
    {
        if (!UserModel.Instance.mHeroBadgeShopInfos.TryGetValue(slotIndex, out var offer)) Refuse($"不存在的槽位id:{slotIndex}", callback);
        else if (offer.isBuy) Refuse("该商品已售罄", callback);
        else if (!Pay(Constant.HeroBadge_ID, offer.price, PropChannelType.Shop)) callback?.Invoke(Refused, []);
        else
        {
            var granted = new List<GoodsInfo>();
            Add(granted, AddMyHero(new HeroBaseInfo { heroID = offer.heroID, level = 1 }));
            // The offer is changed directly and not by a method of the model, so the change flag
            // has to be set here as well.
            offer.isBuy = true;
            UserModel.Instance.mDataIsChanged = true;
            callback?.Invoke(Done, granted);
        }
    }
}
