using Dragonship.Battle;
using Dragonship.Data;
using Dragonship.Framework;
using Dragonship.Model;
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

    /// <summary>Lets a well-kept ship fight a level.</summary>
    public static void Fight(int level)
    {
        StaticDataInterface.Init();
        var sea = StaticDataInterface.Chapter.Rows.FirstOrDefault(row => Utils.ParseIntStrings(row.BattleLevelID).Contains(level))?.Id ?? 1;
        Launch(Math.Min(sea, StaticDataInterface.ShipData.GetMaxStage()));
        UserModel.Instance.mUnlockChapterID = sea;
        UserModel.Instance.mUnlcokLevelID = level;
        Scenes.LoadAsync(Constant.MainScene, () => SceneHelper.Instance.StartSchedulerOnce(() =>
        {
            var manager = BattleManager.Instance;
            manager.StopShipAllAct();
            manager.mCurBattleChapterData = GameFunction.GetBattleData(level, BattleType.LevelId);
            manager.mScene.StartFight(true);
        }, 0.5f));
    }

    static void Launch(int stage)
    {
        GameSettings.Instance.GAME_GUIDE_OFF = true;
        var player = UserModel.Instance;
        while (player.mShipStage < Math.Min(stage, StaticDataInterface.ShipData.GetMaxStage())) player.ShipUpStage();
        var row = StaticDataInterface.ShipData.GetShipData(player.mShipStage)!;
        player.mUnlockChapterID = row.ShipStage;
        player.mUnlcokLevelID = Utils.ParseIntStrings(StaticDataInterface.Chapter.GetChapter(row.ShipStage)?.BattleLevelID)[LevelsPerSea / 2];

        foreach (var (type, facility) in player.mShipBuildInfos)
            facility.buildLevel = StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)type, row.ShipStage) - (type is ShipBuildType.Rudder or >= ShipBuildType.AnimalHouse ? 2 : 0);
        foreach (var good in Utils.ParseStrings(row.UseGoodsIDs).Concat([Constant.Gold_ID, Constant.Wood_ID, Constant.Food_ID, Constant.Diamond_ID, Constant.TechnologyPoint]))
            player.mProps[good] = 2000 * row.ShipStage;
        player.mProps[Constant.FishingRod] = 5;
        player.InitGunInfo();
        var guns = StaticDataInterface.GunType.Rows;
        foreach (var (slot, gun) in player.mGunSlotInfos)
        {
            gun.gunLevel = 3 * row.ShipStage;
            gun.gunID = guns[slot * 5 % guns.Count].ID;
            player.AddMyGunInfo(gun.gunID, 50);
        }
        var deck = player.mShipBuildInfos[ShipBuildType.Deck].heroUIDs;
        foreach (var hero in StaticDataInterface.Hero.Rows.DistinctBy(hero => hero.HeroTypeID))
            if (deck.Count < row.SailorCount && !player.mMyHeroInfos.Values.Any(one => one.heroID == hero.ID))
                player.ShipBuildOnWarHero(ShipBuildType.Deck, player.AddMyHero(hero.ID));

        RunningManager.Instance.InitStaticData();
        player.Init();
        RunningManager.Instance.Init();
        FillCabins(player);
    }

    static void FillCabins(UserModel player)
    {
        foreach (var hero in StaticDataInterface.Hero.Rows.DistinctBy(hero => hero.HeroTypeID).SkipLast(1))
            if (!GameFunction.IsAlreadyHasHero(hero.HeroTypeID)) player.AddMyHero(hero.ID);
        foreach (var collectible in StaticDataInterface.Collectibles.Rows) player.AddCollections(collectible.CollectionID, player.mShipStage);
        ApiHelper.ShipBuildOneKeyOnWarHero(null);
        foreach (var cabin in player.mShipBuildInfos.Keys.Where(type => type is >= ShipBuildType.AnimalHouse and <= ShipBuildType.TreasureHouse))
            for (var slot = 1; slot <= GameFunction.GetUnLockCabinBuildSlotCount(cabin); slot++)
            {
                ApiHelper.ShipBuildOnWearCollectibles(cabin, slot, GameFunction.GetFirstCollectUID(cabin), null);
                if (slot < 3) ApiHelper.ShipBuildCollectiblesStartMake(cabin, slot, null);
                if (slot == 1) player.ShipBuildCollectiblesAddSpeedMake(cabin, slot, 0);
            }
    }
}
