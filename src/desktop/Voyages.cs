/*
 * Brings the player's model to the state of a later sea and then loads the main scene, either to
 * sail or to begin a fight there. Both entries read the static tables first, because Launch takes
 * the ship's stage, stores, guns and crew from them. Launch ends with FillCabins, which adds
 * further heroes and collectibles. A fight then corrects the unlocked chapter and level that
 * Launch has set and trains guns and crew before the scene loads. All of it works on the shared
 * UserModel.
 */
using Dragonship.Battle;
using Dragonship.Data;
using Dragonship.Framework;
using Dragonship.Model;
using Dragonship.Platform;
using Dragonship.Sea;

namespace Dragonship.Desktop;

/// <summary>Ships as players have them later on, to measure the game with and to look at it.</summary>
static class Voyages
{
    const int LevelsPerSea = 5;

    /// <summary>Shows the sea with a well-kept ship of a stage, in the sea where players have it.</summary>
    public static void Sail(int stage)
    {
        StaticDataInterface.Init();
        Launch(stage);
        Scenes.LoadAsync(Constant.MainScene);
    }

    /// <summary>Lets a well-kept ship fight a level or a dungeon; false when there is neither.</summary>
    public static bool Fight(int id)
    {
        StaticDataInterface.Init();
        var dungeon = StaticDataInterface.Dungeon.GetDungeonData(id);
        // A dungeon names its level; any other id is taken as the level itself. This is checked
        // before Launch, so an unknown id leaves the player unchanged.
        if (StaticDataInterface.Level.GetChapter(dungeon?.LevelID ?? id) is not { } level) return false;
        // For a level the sea is in the hundreds of the id: 100303 / 100 is 1003, and 1003 % 100
        // gives sea 3. The clamp keeps it among the chapters there are.
        var sea = dungeon?.Difficult ?? Math.Clamp(id / 100 % 100, 1, StaticDataInterface.Chapter.Rows.Count);
        Launch(sea);
        // Must follow Launch, which writes the chapter of the ship's row and a level from the
        // middle of that sea.
        UserModel.Instance.mUnlockChapterID = sea;
        if (dungeon == null && StaticDataInterface.Chapter.GetChapter(sea)!.BattleLevelID.Contains($"{id}")) UserModel.Instance.mUnlcokLevelID = id;
        Train(sea);
        // The fight starts half a second after the scene reports that it is loaded, so true means
        // only that it has been arranged.
        Scenes.LoadAsync(Constant.MainScene, () => SceneHelper.Instance.StartSchedulerOnce(
            () => BattleManager.Instance.BeginFight(GameFunction.GetBattleData(id, dungeon == null ? BattleType.LevelId : BattleType.Dungeon)), 0.5f));
        return true;
    }

    /// <summary>Gives guns and crew what players have taught them by the end of a sea.</summary>
    static void Train(int sea)
    {
        var player = UserModel.Instance;
        // In sea 3 guns get level 15, unless the table's highest level is lower.
        foreach (var gun in player.mGunSlotInfos.Values) gun.gunLevel = Math.Min(5 * sea, StaticDataInterface.GunUpLevel.GetGunMaxLevel());
        foreach (var hero in player.mMyHeroInfos.Values)
        {
            hero.level = 5 * sea;
            // Climbs one row per sea after the first, so at most two in sea 3, and stops early
            // where a hero has no next row.
            for (var star = 1; star < sea && StaticDataInterface.Hero.GetNextHeroData(hero.heroID) is { } next; star++) hero.heroID = next.ID;
        }
        // Launch has already run this, but before the levels above were changed.
        RunningManager.Instance.Init();
    }

    /// <summary>
    /// Only raises the ship, up to the highest stage of the table. What follows goes by the row of
    /// the stage reached, not by the one asked for.
    /// </summary>
    static void Launch(int stage)
    {
        GameSettings.Instance.GAME_GUIDE_OFF = true;
        SDKManager.Instance.StartRoutine(SDKManager.Instance.Init());
        var player = UserModel.Instance;
        while (player.mShipStage < Math.Min(stage, StaticDataInterface.ShipData.GetMaxStage())) player.ShipUpStage();
        var row = StaticDataInterface.ShipData.GetShipData(player.mShipStage)!;
        player.mUnlockChapterID = row.ShipStage;
        // With five levels in a sea, index 2 is the third, so the voyage stands halfway through
        // it.
        player.mUnlcokLevelID = Utils.ParseIntStrings(StaticDataInterface.Chapter.GetChapter(row.ShipStage)?.BattleLevelID)[LevelsPerSea / 2];

        // Facilities get their highest level for this stage, but the rudder and the types from
        // AnimalHouse on stay two levels below it.
        foreach (var (type, facility) in player.mShipBuildInfos)
            facility.buildLevel = StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)type, row.ShipStage) - (type is ShipBuildType.Rudder or >= ShipBuildType.AnimalHouse ? 2 : 0);
        // Sets the amount instead of adding to it: at stage 8 there are 16000 of each.
        foreach (var good in Utils.ParseStrings(row.UseGoodsIDs).Concat([Constant.Gold_ID, Constant.Wood_ID, Constant.Food_ID, Constant.Diamond_ID, Constant.TechnologyPoint]))
            player.mProps[good] = 2000 * row.ShipStage;
        player.InitGunInfo();
        var guns = StaticDataInterface.GunType.Rows;
        foreach (var (slot, gun) in player.mGunSlotInfos)
        {
            gun.gunLevel = 3 * row.ShipStage;
            // Steps five rows per slot and wraps around: with 12 rows, slots 1, 2 and 3 would take
            // rows 5, 10 and 3.
            gun.gunID = guns[slot * 5 % guns.Count].ID;
            player.AddMyGunInfo(gun.gunID, 50);
        }
        // The first row of each hero type is a candidate; those already owned are passed over, and
        // the deck takes no more once it holds the row's SailorCount.
        var deck = player.mShipBuildInfos[ShipBuildType.Deck].heroUIDs;
        foreach (var hero in StaticDataInterface.Hero.Rows.DistinctBy(hero => hero.HeroTypeID))
            if (deck.Count < row.SailorCount && !player.mMyHeroInfos.Values.Any(one => one.heroID == hero.ID))
                player.ShipBuildOnWarHero(ShipBuildType.Deck, player.AddMyHero(hero.ID));

        // Else the first event on board comes up at once and covers the screen that somebody wants to see.
        player.mTrainEventTriggerDownTime = StaticDataInterface.Configs.GetLongDataById("EventTriggerCD");

        RunningManager.Instance.InitStaticData();
        player.Init();
        RunningManager.Instance.Init();
        player.InitActiveGoFishingTask(); // when the fishing days begin, they take the rods of the last ones
        // Set after the call above, which would otherwise take these rods too.
        player.mProps[Constant.FishingRod] = 5;
        FillCabins(player);
    }

    static void FillCabins(UserModel player)
    {
        // Adds the types still lacking, except the last in the table; the deck has been manned
        // before this.
        foreach (var hero in StaticDataInterface.Hero.Rows.DistinctBy(hero => hero.HeroTypeID).SkipLast(1))
            if (!GameFunction.IsAlreadyHasHero(hero.HeroTypeID)) player.AddMyHero(hero.ID);
        // The collectibles have to be owned before the loop below looks for one to put into each
        // slot.
        foreach (var collectible in StaticDataInterface.Collectibles.Rows) player.AddCollections(collectible.CollectionID, player.mShipStage);
        ApiHelper.ShipBuildOneKeyOnWarHero(null);
        foreach (var cabin in player.mShipBuildInfos.Keys.Where(type => type is >= ShipBuildType.AnimalHouse and <= ShipBuildType.TreasureHouse))
            for (var slot = 1; slot <= GameFunction.GetUnLockCabinBuildSlotCount(cabin); slot++)
            {
                // The first slot is filled, started and sped up, the second filled and started,
                // and from the third on they are only filled.
                ApiHelper.ShipBuildOnWearCollectibles(cabin, slot, GameFunction.GetFirstCollectUID(cabin), null);
                if (slot < 3) ApiHelper.ShipBuildCollectiblesStartMake(cabin, slot, null);
                if (slot == 1) player.ShipBuildCollectiblesAddSpeedMake(cabin, slot, 0);
            }
    }
}
