/*
 * Raises heroes by level and by star, and mans the deck without the player's help. Both upgrades
 * run a chain of tests that ends with the payment, then change UserModel, send the refresh event,
 * report to the tasks and answer the caller. A star upgrade also hands over to BreakCards, which
 * turns cards without further use into badges. CheckAutoOnWarHero relies on the placement method
 * for the crew and only picks the hero and checks the room.
 */
namespace Dragonship.Model;

// The crew learns, rises and goes to work.
public static partial class ApiHelper
{
    /// <summary>Sends a new hero, or else the first idle one, to the deck if it has room.</summary>
    public static void CheckAutoOnWarHero(long myUID)
    {
        var player = UserModel.Instance;
        if (!player.mShipBuildInfos.TryGetValue(ShipBuildType.Deck, out var deck) || StaticDataInterface.ShipData.GetShipData(player.mShipStage) is not { } ship) return;
        if (deck.heroUIDs.Count >= ship.SailorCount) return;
        // A UID that the player does not own stands for "anyone idle". AddMyHero stores the
        // newcomer before it calls, so the newcomer is the one who goes.
        if (!player.mMyHeroInfos.ContainsKey(myUID))
        {
            if (GameFunction.GetHeroNotOnShipBuild() is not [var idle, ..]) return;
            myUID = idle;
        }
        ShipBuildOnWarHero(ShipBuildType.Deck, myUID, null);
        Emit(Constant.MSG_NOTIFY_CHANGE_SHIP_CREW, new Dictionary<string, object> { ["CurUid"] = myUID, ["ChangeUid"] = myUID, ["HeroJobType"] = HeroJobType.None });
    }

    /// <summary>The player has looked at a hero.</summary>
    public static void ChangeHeroIsNotNew(long myHeroUID)
    {
        // The pattern also fails for an unknown UID, so the event goes out only when a flag really
        // changes.
        if (UserModel.Instance.mMyHeroInfos.GetValueOrDefault(myHeroUID) is not { isNew: true }) return;
        UserModel.Instance.ChangeHeroIsNotNew(myHeroUID);
        Emit(Constant.MSG_NOTIFY_CHANGE_SHIP_CREW); // nobody moves, but the red dot looks again
    }

    public static void UpLevelHero(long myHeroUID, Action<int>? callback)
    {
        var levels = StaticDataInterface.HeroUpLevel;
        // The payment is the last test, so a hero who fails an earlier one costs nothing. The
        // level row is that of the present level: going from 4 to 5 uses the cost and the chapter
        // of row 4.
        if (!UserModel.Instance.mMyHeroInfos.TryGetValue(myHeroUID, out var hero)) Refuse("不存在的英雄UID", callback);
        else if (hero.level >= levels.GetMaxLv()) Refuse("达到最大等级", callback);
        else if (StaticDataInterface.Hero.GetData(hero.heroID) is not { } row) Refuse("不存在的英雄ID" + hero.heroID, callback);
        else if (levels.GetData(hero.level) is not { } level) Refuse($"不存在的英雄等级数据{hero.level}", callback);
        else if (UserModel.Instance.mUnlockChapterID < level.UnlcokChapterID) Refuse("已达最大等级上限", callback);
        else if (!CostProps(level.UseGoodsIDs, level.UseGoodsCounts, PropChannelType.None)) callback?.Invoke(Refused);
        else
        {
            UserModel.Instance.UpLevelHero(myHeroUID, 1);
            Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
            GameFunction.ExecTaskEvent(TaskType.HeroLevelUpOnce, 1, "-1");
            GameFunction.ExecTaskEvent(TaskType.HeroIDUpLevelID, 1, "-1");
            callback?.Invoke(Done);
            DataAnalyticsManager.HeroUpgrade(row.HeroTypeID, hero.level);
        }
    }

    /// <summary>Raises a hero by a star. At the highest one the cards that are left become badges, which are the answer.</summary>
    public static void UpStarHero(long myHeroUID, Action<int, List<GoodsInfo>>? callback)
    {
        // Each star is a hero row of its own, linked by NextID, and a row without a successor is
        // the highest star. The price stands in the present row, not in the next.
        if (!UserModel.Instance.mMyHeroInfos.TryGetValue(myHeroUID, out var hero)) Refuse("不存在的英雄UID", callback);
        else if (StaticDataInterface.Hero.GetData(hero.heroID) is not { } row) Refuse("不存在的英雄ID" + hero.heroID, callback);
        else if (StaticDataInterface.Hero.GetData(row.NextID) is not { } next) Refuse("已达最大星级", callback);
        else if (!CostProps(row.UsePropIDs, row.UsePropCounts, PropChannelType.None)) callback?.Invoke(Refused, []);
        else
        {
            // This must come before BreakCards, which asks whether the hero is at the highest star
            // now. The price is paid by then too, so only cards that are left over are broken.
            UserModel.Instance.UpStarHero(myHeroUID, next.ID);
            var badges = BreakCards(row.HeroTypeID);
            Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
            foreach (var type in (TaskType[])[TaskType.HeroStarUpOnce, TaskType.HeroStarCount, TaskType.HeroAllStarCount, TaskType.HeroIDUpStarID])
                GameFunction.ExecTaskEvent(type, 1, "-1");
            callback?.Invoke(Done, badges);
            DataAnalyticsManager.HeroUpgradeStar(row.HeroTypeID, next.Star);
        }
    }

    /// <summary>
    /// Cards are kept as items under the hero type ID. With 7 cards left and 10 badges for each,
    /// the 7 are removed and 70 badges granted; below the highest star the cards stay and the list
    /// is empty.
    /// </summary>
    static List<GoodsInfo> BreakCards(string heroTypeID)
    {
        var cards = GetCount(heroTypeID);
        if (cards <= 0 || !GameFunction.HeroIsMaxStar(heroTypeID)) return [];
        UserModel.Instance.UpdateProps(heroTypeID, -cards);
        return UpdateGoods(GoodsType.Props, Constant.HeroBadge_ID, cards * StaticDataInterface.HeroCard.GetHeroBadgeCountByHeroTypeID(heroTypeID), PropChannelType.UpStarHero);
    }
}
