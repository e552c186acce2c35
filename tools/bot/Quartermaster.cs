/*
 * Decides what the player buys and does it at once. Shop repeats BuyOne, which tries a promotion,
 * then the best wish with a fixed price, then the draws and upgrades that depend on luck, until
 * none of them does anything. Wishes are built anew from the player's state for each purchase, so
 * prices and levels are current. Purchases are told to the logbook, and when no wish can be bought
 * its Wants is set, from which the logbook books waiting time. MountGuns and SendCrew put new guns
 * and crew to use after a draw.
 */
namespace Dragonship.Bot;

/// <summary>Spends what the voyage brings: what gives most for its price comes first, and the next ship is saved for.</summary>
/// <param name="leaning">What he buys before anything else and saves for; Even for a sensible player.</param>
sealed class Quartermaster(Logbook log, Strength leaning)
{
    /// <summary>While something is saved for, other things may cost this part of its price.</summary>
    const double SmallChange = 0.07;

    /// <summary>From this worth on it is the first of its kind: nobody saves for more of another while one is missing.</summary>
    const double New = 3;

    const double SecondsPerPurchase = 1.5, SecondsToOpen = 5;

    static UserModel Player => UserModel.Instance;
    /// <summary>
    /// The unlocked chapter can run past the last row, so it is capped for looking up a chapter.
    /// </summary>
    static int Sea => Math.Min(Player.mUnlockChapterID, StaticDataInterface.Chapter.Rows[^1].Id);
    static Static_ShipData_t Ship => StaticDataInterface.ShipData.GetShipData(Player.mShipStage)!;

    /// <summary>Buys until nothing more can be had.</summary>
    /// <param name="look">Called after each purchase.</param>
    public void Shop(Action? look)
    {
        // The first purchase is tried before any time is spent, so a visit that buys nothing costs
        // no seconds.
        if (!BuyOne()) return;
        Hands.Work(SecondsToOpen);
        do
        {
            look?.Invoke();
            Hands.Work(SecondsPerPurchase);
        }
        while (BuyOne());
    }

    /// <summary>
    /// Stops at the first that succeeds, so one call does one thing. Each part must return true
    /// only if it changed something, or Shop would never end.
    /// </summary>
    bool BuyOne() => Promote() || BuyBest() || Draw();

    bool Promote()
    {
        if (!GameFunction.IsBuildUpStage()) return false;
        ApiHelper.ShipUpStage(null);
        log.Promoted();
        return true;
    }

    bool BuyBest()
    {
        // Favourites first, then the lowest cost per worth: cost 90 at worth 3 (30) goes before
        // cost 40 at worth 1. Ties keep the order facilities, guns, crew.
        var wishes = GetWishes().OrderBy(wish => IsFavourite(wish) ? 0 : 1).ThenBy(wish => wish.Cost / wish.Worth).ToList();
        // The next ship is a wish only to save for: it is not in the list and its action is empty,
        // since Promote does the buying. Otherwise a favourite is saved for, the first in the
        // sorted list, but not while any wish is worth New or more. An Even player then saves for
        // nothing.
        var saving = GameFunction.ShipCanUpStage() ? new Wish("next ship", Ship.UseGoodsIDs, Ship.UseGoodsCounts, 1, () => { })
            : wishes.Exists(wish => wish.Worth >= New) ? null : wishes.Find(IsFavourite);
        foreach (var wish in wishes)
        {
            // While 1000 wood are saved for, another wish may take 70 wood but not 71. Goods that
            // the saved wish does not need may be spent freely, and the saved wish itself is
            // exempt.
            if (!wish.IsAffordable || wish != saving && saving?.Price.Any(saved => wish.Price.Any(part => part.Id == saved.Id && part.Count > SmallChange * saved.Count)) == true) continue;
            wish.Buy();
            log.Bought(wish.Name);
            // One purchase only, because the remaining wishes were reckoned with the old stock and
            // levels.
            return true;
        }
        // Reached only if nothing was bought. It becomes null when there are no wishes at all.
        log.Wants = saving ?? wishes.FirstOrDefault();
        return false;
    }

    /// <summary>
    /// Without the first test an Even player would favour all facilities that are marked Even.
    /// </summary>
    bool IsFavourite(Wish wish) => leaning != Strength.Even && wish.Strength == leaning;

    IEnumerable<Wish> GetWishes() => GetFacilities().Concat(GetGuns()).Concat(GetCrew());

    static IEnumerable<Wish> GetFacilities()
    {
        foreach (var (type, facility) in Player.mShipBuildInfos)
        {
            // Leaves out what is still being built, has no price for its next level, or belongs to
            // a later chapter.
            if (facility.buildStatus == TaskStatus.Pending || facility.GetRow() is not { UseGoodsIDs.Length: > 0 } row || row.UnlcokChapterID > Player.mUnlockChapterID) continue;
            if (facility.buildLevel >= StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)type, Player.mShipStage)) continue;
            var isCabin = row.BuildPageType != (int)BuildPageType.Deck;
            if (isCabin ? !GameFunction.IsUnlockFunctionCabinBuild(false) : !GameFunction.ShipBuildIsCanStartMark()) continue;

            // The first matching arm counts. An unbuilt rudder at cost 900 ranks like cost 10 at
            // worth 1. Hull stands before the arm for level 0, so it is 1.7 even when unbuilt and
            // does not hold up saving, while other unbuilt facilities reach New and do.
            var worth = (type, facility.buildLevel) switch
            {
                (ShipBuildType.Rudder or ShipBuildType.SalvageGun, 0) => 90,
                (ShipBuildType.Hull, _) => 1.7,
                (_, 0) => 3,
                _ => isCabin ? 1 : 1.3, // the next ship asks for all that is on deck
            };
            yield return new($"{row.Name} {facility.buildLevel + 1}", row.UseGoodsIDs, row.UseGoodsCounts, worth, () => Build(type))
            {
                Strength = type switch
                {
                    ShipBuildType.Hull or ShipBuildType.Armor or ShipBuildType.RepairKits or ShipBuildType.MaintenanceRoom => Strength.Hull,
                    ShipBuildType.OowderKeg or ShipBuildType.WarRoom => Strength.Guns,
                    ShipBuildType.WarDurm => Strength.Crew,
                    _ => Strength.Even,
                },
            };
        }
    }

    static void Build(ShipBuildType type)
    {
        ApiHelper.StartUpLevelShipBuild(type, null);
        // If the order leaves the facility Pending, the scene gets a building event for it. Until
        // that status changes, GetFacilities does not offer it again.
        if (Player.mShipBuildInfos[type].buildStatus == TaskStatus.Pending) Voyage.Sea.mScene.CreateBuildingEventUnit(default, 0, 1, (int)type);
    }

    IEnumerable<Wish> GetGuns()
    {
        // The text must match the logbook's note letter for letter, or no gun is ever wished for.
        if (!log.Firsts.ContainsKey("first barrel")) yield break;
        foreach (var (slot, gun) in Player.mGunSlotInfos)
        {
            if (StaticDataInterface.GunUpLevel.GetGunData(gun.gunLevel) is not { UseGoodsIDs.Length: > 0 } row || row.UnlcokChapterID > Player.mUnlockChapterID) continue;
            // The first gun in slot 1 is exempt from the unlock check; further levels and other
            // slots are not.
            if ((slot > 1 || gun.gunLevel > 0) && !GameFunction.IsUnlockGun(false)) continue;
            // An empty slot is worth 8, above New, so it holds up saving for a favourite until it
            // is filled.
            yield return new($"gun {slot} level {gun.gunLevel + 1}", row.UseGoodsIDs, row.UseGoodsCounts, gun.gunLevel == 0 ? 8 : 1.8, () => ApiHelper.UpLevelGunSlot(slot, null)) { Strength = Strength.Guns };
        }
    }

    static IEnumerable<Wish> GetCrew()
    {
        if (!GameFunction.IsUnlockCrew(false)) yield break;
        // Only heroes on deck are levelled, so a hero in a cabin must first be brought there by
        // SendCrew.
        foreach (var uid in GameFunction.GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck))
            if (Player.mMyHeroInfos.TryGetValue(uid, out var hero) && StaticDataInterface.HeroUpLevel.GetData(hero.level) is { UseGoodsIDs.Length: > 0 } row
                && row.UnlcokChapterID <= Player.mUnlockChapterID)
                yield return new($"{hero.heroID} level {hero.level + 1}", row.UseGoodsIDs, row.UseGoodsCounts, 1.5, () => ApiHelper.UpLevelHero(uid, null)) { Strength = Strength.Crew };
    }

    // ---- what luck brings

    bool Draw() => RaiseTreasures() || RaiseStars() || DrawGun() || DrawHero() || HuntTreasure() || BuyForBadges();

    static bool RaiseTreasures()
    {
        foreach (var row in StaticDataInterface.Treasure.Rows)
        {
            // A treasure the player does not have yet counts as level 0.
            var level = Player.mTreasureInfos.GetValueOrDefault(row.ID)?.level ?? 0;
            // Pieces are held as goods under the treasure's own ID, and the row of the present
            // level tells how many the next one takes.
            if (StaticDataInterface.TreasureUpLevel.IsMaxLevel(level) || StaticDataInterface.TreasureUpLevel.GetData(level) is not { } next || Wish.Have(row.ID) < next.Exp) continue;
            ApiHelper.UpLevelTreasure(row.ID, null);
            return true;
        }
        return false;
    }

    static bool RaiseStars()
    {
        foreach (var (uid, hero) in Player.mMyHeroInfos)
        {
            // Skips heroes whose star has no price or whose next star has no row.
            if (StaticDataInterface.Hero.GetData(hero.heroID) is not { UsePropIDs.Length: > 0 } row || StaticDataInterface.Hero.GetData(row.NextID) == null) continue;
            if (!ApiHelper.PropsCostIsEnough(row.UsePropIDs, row.UsePropCounts, false)) continue;
            ApiHelper.UpStarHero(uid, null);
            // Leaves at once, so the dictionary is not walked on after the upgrade; BuyOne comes
            // back for the next hero.
            return true;
        }
        return false;
    }

    bool DrawGun()
    {
        var room = StaticDataInterface.Chapter.GetChapter(Sea)!.GunTechnologyQuality;
        if (!GameFunction.IsUnlockFunctionGunTechnology(false) || StaticDataInterface.GunCardPool.GetGunCardData(room) is not { } pool) return false;
        if (!ApiHelper.CanDrawGunCard(pool)) return false;
        ApiHelper.StartDrawGunCard(room, 0, false, (_, cards) =>
        {
            // Of the cards that beat the aptitude already owned for the same gun, takes the one
            // with the highest attack, all compared at level 10. With 60 owned, a card of 55 is
            // passed over however strong; a gun not owned counts as 0. If none is better, nothing
            // is added.
            var best = cards.OrderByDescending(card => GameFunction.GetGunAttack(card.gunId, 10, card.gunAptitude, true))
                .FirstOrDefault(card => card.gunAptitude > (Player.mMyGunInfos.GetValueOrDefault(card.gunId)?.gunAptitude ?? 0));
            if (best != null) ApiHelper.AddMyGunInfo(best.gunId, best.gunAptitude, null);
        });
        // Reads the guns owned, so the callback above must have run by now.
        MountGuns();
        log.Bought("gun draw");
        return true;
    }

    /// <summary>The best guns go to the highest slots. A gun stands as often as its aptitude allows.</summary>
    public static void MountGuns()
    {
        // How often each gun may still be placed in this plan, counted down as slots are filled.
        var left = Player.mMyGunInfos.Values.ToDictionary(gun => gun.gunId, gun => (int)StaticDataInterface.GunTechnology.GetGunTechnologyData(
            gun.gunId, GameFunction.GetGunAptitudeScoreID(gun), (int)AttributeType.TurretCanUseNum));
        // The whole plan is made before any gun moves. It is then gone through as many times as it
        // has entries, because a gun at its limit can be refused in one pass and free in the next.
        var rack = new List<(int Slot, string Gun)>();
        foreach (var slot in Player.mGunSlotInfos.Values.Where(slot => slot.gunLevel > 0).OrderByDescending(slot => slot.gunLevel))
        {
            // Guns are compared by the ship's power with each in this very slot. When no gun is
            // left the result is null and the slot keeps what it has.
            var best = left.Where(gun => gun.Value > 0).Select(gun => gun.Key).MaxBy(gun => GameFunction.GetShipFightPower(slot.gunSlot, gun));
            if (best == null) continue;
            left[best]--;
            rack.Add((slot.gunSlot, best));
        }
        // A gun must leave its old slot before it can stand on another one.
        for (var i = 0; i < rack.Count; i++)
            foreach (var (slot, gun) in rack)
                if (Player.mGunSlotInfos[slot].gunID != gun && Player.mGunSlotInfos.Values.Count(other => other.gunID == gun) < GetMost(gun)) ApiHelper.ChangeGun(slot, gun, null);

        // Looks the limit up again, since left holds only what the plan did not use.
        static float GetMost(string gun) => StaticDataInterface.GunTechnology.GetGunTechnologyData(
            gun, GameFunction.GetGunAptitudeScoreID(Player.mMyGunInfos[gun]), (int)AttributeType.TurretCanUseNum);
    }

    bool DrawHero()
    {
        if (!GameFunction.IsUnlockShop(false) || Wish.Have(Constant.Diamond_ID) < StaticDataInterface.Configs.GetLongDataById("ShopHeroBoxGold1")) return false;
        ApiHelper.OpenShopHeroBoxByGold(1, false, null);
        SendCrew();
        log.Bought("crew draw");
        return true;
    }

    /// <summary>The strongest fight on deck, the others work in the cabins.</summary>
    public static void SendCrew()
    {
        var deck = GameFunction.GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck);
        // May be fewer than SailorCount if the player has fewer heroes.
        var best = Player.mMyHeroInfos.Keys.OrderByDescending(GetWorth).Take(Ship.SailorCount).ToList();
        // ToList fixes who comes before the first swap, so the changes in the loop cannot alter
        // the list being walked.
        foreach (var comer in best.Where(uid => !deck.Contains(uid)).ToList())
        {
            // 0 means that nobody has to leave because a place is free. On a full deck there is
            // someone outside the best, since the best are no more than the places and this comer
            // is not on it yet.
            var leaver = deck.Count < Ship.SailorCount ? 0 : deck.Where(uid => !best.Contains(uid)).MinBy(GetWorth);
            if (leaver != 0) ApiHelper.ShipBuildOffWarHero(leaver, null);
            ApiHelper.ShipBuildOnWarHero(ShipBuildType.Deck, comer, null);
            Voyage.Sea.mScene.ChangeCrew(leaver, comer, HeroJobType.None);
        }
        // Comes last, so that the cabins are manned only once the deck is settled.
        ApiHelper.ShipBuildOneKeyOnWarHero(null);

        static double GetWorth(long uid)
        {
            var hero = Player.mMyHeroInfos[uid];
            var row = StaticDataInterface.Hero.GetData(hero.heroID)!;
            // A star weighs as much as three levels, and a higher Quality number lowers the worth:
            // level 10, star 2, quality 3 give 10 + 6 - 6 = 10.
            return hero.level + 3 * row.Star - 2 * row.Quality;
        }
    }

    bool HuntTreasure()
    {
        if (!GameFunction.IsUnlockFunctionTreasure(false) || Wish.Have(Constant.SeaMap_ID) < StaticDataInterface.Configs.GetIntDataById("SeaMapFragmentCount")) return false;
        ApiHelper.OpenSeaMap((_, offers) =>
        {
            // Takes the offer that leads to the largest stock, to reach the next level in
            // RaiseTreasures sooner: 8 owned plus 1 beats 3 owned plus 5.
            if (offers.MaxBy(offer => Wish.Have(offer.ID) + offer.count) is { } best) ApiHelper.UpdateGoods(best, PropChannelType.None);
        });
        log.Bought("treasure hunt");
        return true;
    }

    bool BuyForBadges()
    {
        if (!GameFunction.IsUnlockShop(false)) return false;
        ApiHelper.StartEntryHeroBadgeShop();
        // All is also true for an empty shop, so that is refreshed too. A refresh alone does not
        // count as a purchase, so Shop can still end.
        if (Player.mHeroBadgeShopInfos.Values.All(offer => offer.isBuy)) ApiHelper.RefreshHeroBadgeShop(null);
        foreach (var (slot, offer) in Player.mHeroBadgeShopInfos)
        {
            // Takes the first offer that the badges pay for, not the best one.
            if (offer.isBuy || offer.price > Wish.Have(Constant.HeroBadge_ID)) continue;
            ApiHelper.BuyHeroBadgeShop(slot, null);
            SendCrew();
            log.Bought("crew for badges");
            return true;
        }
        return false;
    }
}
