/*
 * Gives the player items, guns, collectibles and heroes, and tells the caller what really arrived.
 * GrantProps resolves an item into goods and offers each to GrantSpecial, which deals with the
 * types that act at once or become something else; the rest are added to the stock. Special types
 * lead on to the gun, collection and hero card methods, whose results flow back into the same
 * granted list. AddMyHero stores a newcomer and tries to send them to the deck, or falls back to
 * an item for a hero already hired.
 */
using System.Numerics;

namespace Dragonship.Model;

// Items: most are counted, some turn into something else when the player gets them.
public static partial class ApiHelper
{
    /// <summary>
    /// Fills the caller's list instead of returning one, and a count below 0 takes items away. One
    /// item may resolve into several goods, so the list can hold other IDs than propsID.
    /// </summary>
    static void GrantProps(List<GoodsInfo> granted, string propsID, long count, ShowRewardEffectType effectType, Vector3 vec, PropChannelType channel)
    {
        if (GameFunction.GetGoodsInfo(GoodsType.Props, propsID, count) is not { } goods)
        {
            Tip("找不到道具id:" + propsID);
            return;
        }
        foreach (var good in goods)
        {
            if (StaticDataInterface.Props.GetProps(good.ID) is not { } row)
            {
                Tip("找不到道具id:" + good.ID);
                return;
            }
            // Special goods skip the stock, the effect and the analytics below; GrantSpecial has
            // stored and listed whatever they bring.
            if (GrantSpecial(granted, row, good)) continue;
            UserModel.Instance.UpdateProps(good.ID, good.count);
            Emit(Constant.MSG_UPDATE_PROPS);
            // Tests the count that was asked for, so taking items away shows no reward effect.
            if (count >= 1) Outside.ShowRewardEffect?.Invoke(good.ID, good.count, effectType, vec);
            granted.Add(good);
            DataAnalyticsManager.UpdateProps(propsID, count, channel);
        }
        // Sent once more because special goods pass over the event inside the loop.
        Emit(Constant.MSG_UPDATE_PROPS);
        RunningManager.Instance.mCanBuildMinLvShipBuildType = ShipBuildType.None;
    }

    // Items that are not simply kept; false for all others.
    static bool GrantSpecial(List<GoodsInfo> granted, Static_Prop_t row, GoodsInfo good)
    {
        // True means "dealt with", not "granted": a case may return true and leave the list as it
        // was.
        switch ((PropType)row.Type)
        {
            case PropType.Ticket:
                // Only the compass ticket is counted here; another ticket ends at this line with
                // nothing stored or listed.
                if (row.Id != Constant.ShipCompassTicket) return true;
                UserModel.Instance.AddShipCompassCoun((int)good.count);
                granted.Add(good);
                return true;
            case PropType.HeroSuiPian: GrantHeroCards(granted, good); return true;
            case PropType.Attribute:
                // Types and values are parallel lists, so each type needs a value at its index.
                // The new total is passed on, not the increase: an attribute at 10 with a value of
                // 5 is updated with 15, and one not yet set counts as 0.
                var (types, values) = (CellLists.Numbers(row.Parameter), CellLists.Floats(row.Parameter2));
                for (var i = 0; i < types.Count; i++)
                    UpdateShipAttribute((AttributeType)types[i], UserModel.Instance.mShipAttributes.GetValueOrDefault((AttributeType)types[i]) + values[i]);
                return true;
            case PropType.GunTechnology:
                // The gun is listed only if AddMyGunInfo accepts it. Its callback runs before it
                // returns, so the list is complete when this case ends.
                if (GameFunction.GetGunBaseInfoByGunId(row.Parameter, false, false) is { } gun)
                    AddMyGunInfo(gun.gunId, gun.gunAptitude, code =>
                    {
                        if (code == Done) granted.Add(good);
                    });
                return true;
            case PropType.CollectionBoxByAnimal or PropType.CollectionBoxByPlant or PropType.CollectionBoxByTreasure:
                // Maps the box type to the 1, 2 or 3 that ReceiveSmallGameCollections expects.
                // This holds only while the three enum values follow each other in the order
                // animal, plant, treasure.
                var family = row.Type - (int)PropType.CollectionBoxByAnimal + 1;
                ReceiveSmallGameCollections(family, Utils.IntParseByString(row.Parameter), (_, found) => granted.AddRange(found));
                return true;
            case PropType.ShipPart:
                // The item stands for a random part of the quality in its parameter. The list
                // names the part drawn, not the item that brought it.
                if (StaticDataInterface.ShipPart.GetRandomShipPartDataByQuality(Utils.IntParseByString(row.Parameter)) is not { } part) return true;
                UserModel.Instance.UpdateProps(part.PartID, 1);
                granted.Add(new(GoodsType.Props, part.PartID, 1));
                return true;
            default: return false;
        }
    }

    // A hero at the highest star needs no more cards: they become badges.
    static void GrantHeroCards(List<GoodsInfo> granted, GoodsInfo card)
    {
        // The card's item ID is also the hero type ID. At 10 badges a card, 3 cards become 30
        // badges. A count below 0 is a withdrawal, so it is neither converted nor listed.
        if (card.count >= 0 && GameFunction.HeroIsMaxStar(card.ID))
            card = new(GoodsType.Props, Constant.HeroBadge_ID, card.count * StaticDataInterface.HeroCard.GetHeroBadgeCountByHeroTypeID(card.ID));
        UserModel.Instance.UpdateProps(card.ID, card.count);
        if (card.count >= 0) granted.Add(card);
    }

    public static void UpdateShipAttribute(AttributeType type, float value) => UserModel.Instance.UpdateShipAttribute(type, value);

    /// <summary>Takes a gun. One that is no better than the player's own is refused.</summary>
    public static void AddMyGunInfo(string gunID, int gunAptitude, Action<int>? callback)
    {
        var owned = UserModel.Instance.mMyGunInfos.GetValueOrDefault(gunID);
        // Equal aptitude is refused as well: against an owned 50, a 50 fails and a 51 is taken. A
        // gun not yet owned passes with any aptitude.
        if (owned != null && owned.gunAptitude >= gunAptitude)
        {
            Tip("不能选择火力低的火炮");
            callback?.Invoke(Refused);
            return;
        }
        UserModel.Instance.AddMyGunInfo(gunID, gunAptitude);
        callback?.Invoke(Done);
        Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
        Emit(Constant.MSG_NOTIFY_CLICK_NEW_GUN);
        GameFunction.ExecTaskEvent(TaskType.GunPowerUpXQuality, 1, "-1");
        if (owned != null)
            DataAnalyticsManager.GetGun(gunID, gunAptitude.ToString(), StaticDataInterface.GunType.GetGunTypeData(gunID)?.Quality ?? 0, GameFunction.GetGunAptitudeScoreID(owned));
    }

    /// <summary>Opens a box of animals (1), plants (2) or curios (3).</summary>
    public static void ReceiveSmallGameCollections(int collectType, int rewardLevel, Action<int, List<GoodsInfo>>? callback)
    {
        if (GameFunction.GetCollectionBox(collectType, rewardLevel) is { } box)
        {
            // The count of a box is the level of its collectible, not a number of pieces. The
            // callback therefore gets exactly one entry.
            AddCollections(box.ID, (int)box.count, (_, uid) => callback?.Invoke(Done, [GetCollectionGoods(uid)]));
            return;
        }
        callback?.Invoke(Refused, []);
        Tip($"找不到宝箱：类型{collectType}，奖励等级{rewardLevel}");
    }

    /// <summary>
    /// The callback comes after the model has stored the collectible, so it may look the new UID up
    /// at once.
    /// </summary>
    public static void AddCollections(string collectionID, int collectionLevel, Action<int, long>? callback)
    {
        var uid = UserModel.Instance.AddCollections(collectionID, collectionLevel);
        callback?.Invoke(Done, uid);
        DataAnalyticsManager.GetCollection(collectionID, collectionLevel);
    }

    /// <summary>
    /// Needs a UID that is already stored. The level travels in the place of the count, as it does
    /// in the boxes.
    /// </summary>
    static GoodsInfo GetCollectionGoods(long uid)
    {
        var collectible = UserModel.Instance.mCollectInfos[uid];
        return new(GoodsType.Collection, collectible.collectID, collectible.collectLv);
    }

    /// <summary>
    /// Answers the first of the goods granted, or null if none were.
    /// </summary>
    public static GoodsInfo? AddTreasure(string treasireID) => UpdateProps(treasireID, 1, PropChannelType.None).FirstOrDefault();

    /// <summary>
    /// A hero hired by type starts at level 1 with the row of the lowest star; an unknown type
    /// gives null.
    /// </summary>
    public static GoodsInfo? AddMyHero(string heroTypeID) =>
        StaticDataInterface.Hero.GetMinStarDataByHeroID(heroTypeID) is { } row ? AddMyHero(new HeroBaseInfo { heroID = row.ID, level = 1 }) : null;

    /// <summary>Hires a hero. One whom the player has already brings a card instead.</summary>
    public static GoodsInfo? AddMyHero(HeroBaseInfo? heroInfo)
    {
        if (heroInfo == null || StaticDataInterface.Hero.GetData(heroInfo.heroID) is not { } row) return null;
        // Asked before the hero is stored, since afterwards every hero would count as owned.
        var isNew = !GameFunction.IsAlreadyHasHero(row.HeroTypeID);
        DataAnalyticsManager.HeroGet(row.HeroTypeID, isNew, PropChannelType.None);
        if (!isNew) return UpdateProps(row.HeroTypeID, 1, PropChannelType.None).FirstOrDefault();
        var uid = UserModel.Instance.AddMyHero(heroInfo);
        // The hero must be stored first: CheckAutoOnWarHero would take an unknown UID as a call
        // for the first idle hero.
        CheckAutoOnWarHero(uid);
        GameFunction.ExecTaskEvent(TaskType.HeroAllStarCount, 0, "-1"); // a newcomer brings a star along
        // The hero's data travels in the parameters, under the key "heroInfo"; ID and count are
        // not set here.
        return new() { type = GoodsType.Hero, parameters = new() { ["heroInfo"] = UserModel.Instance.mMyHeroInfos[uid] } };
    }
}
