using System.Numerics;

namespace Dragonship.Model;

// Every operation of the rules that is promised here and not yet done. Whoever writes one takes its line out of this file.

public static partial class ApiHelper
{
    // Inventory
    public static bool PropsIsEnough(string propsID, long count, bool isShowTip) => throw new NotImplementedException();
    public static bool PropsCostIsEnough(string propsIDs, string counts, bool isShowTip) => throw new NotImplementedException();
    public static bool PropsCostIsEnough(List<string>? propIDs, List<long>? propCounts, bool isShowTip) => throw new NotImplementedException();
    public static bool CostProps(string propsID, string count, PropChannelType channel) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateProps(string propsID, long count, ShowRewardEffectType effectType, PropChannelType channel) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateProps(string propsID, long count, PropChannelType channel) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateProps(string propsIDs, string propsCounts, ShowRewardEffectType effectType) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateGoods(GoodsType goodsType, string goodsID, long count, ShowRewardEffectType effectType, Vector3 vec, PropChannelType channel) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateGoods(GoodsType goodsType, string goodsID, long count, PropChannelType channel) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateGoods(GoodsInfo? goodsInfo, ShowRewardEffectType effectType, Vector3 vec, PropChannelType channel) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateGoods(GoodsInfo? goodsInfo, PropChannelType channel) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateGoods(string goodsTypes, string goodsIDs, string counts, int multiply, PropChannelType channel) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateGoods(string goodsTypes, string goodsIDs, string counts, PropChannelType channel) => throw new NotImplementedException();
    public static void UpdateShipAttribute(AttributeType type, float value) => throw new NotImplementedException();
    public static void AddMyGunInfo(string gunID, int gunAptitude, Action<int>? callback) => throw new NotImplementedException();
    public static void ReceiveSmallGameCollections(int collectType, int rewardLevel, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static GoodsInfo? AddMyHero(string heroTypeID) => throw new NotImplementedException();
    public static GoodsInfo? AddMyHero(HeroBaseInfo? heroInfo) => throw new NotImplementedException();
    public static GoodsInfo? AddTreasure(string treasireID) => throw new NotImplementedException();
    public static void AddCollections(string collectionID, int collectionLevel, Action<int, long>? callback) => throw new NotImplementedException();

    // Tutorial, sign-in, tasks, heroes
    public static void RefreshGuide(int groupID, int guideIndx, Action<int>? callback) => throw new NotImplementedException();
    public static void AddFinishedGuideGroupID(int groupId, Action<int>? callback) => throw new NotImplementedException();
    public static void SignIn(Action<int, List<GoodsInfo>?>? callback) => throw new NotImplementedException();
    public static void ReceiveGuideTaskReward(Action<int, List<GoodsInfo>?>? callback) => throw new NotImplementedException();
    public static void ReceiveChallengeTaskReward(string taskID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveChallengeTaskRoundReward(string taskRewardID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void CheckAutoOnWarHero(long myUID) => throw new NotImplementedException();
    public static void ChangeHeroIsNotNew(long myHeroUID) => throw new NotImplementedException();
    public static void UpLevelHero(long myHeroUID, Action<int>? callback) => throw new NotImplementedException();
    public static void UpStarHero(long myHeroUID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();

    // Fights, treasure maps, treasures, shop
    public static void StartBattle(int levelID, Action<int, BattleChapterData?>? callback) => throw new NotImplementedException();
    public static void EndBattle(int levelID, bool isWin, int multiple, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void EndBattleState(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void StartBattleChallage(int levelID, Action<int, BattleChapterData?>? callback) => throw new NotImplementedException();
    public static void EndBattleChallage(int levelID, bool isWin, int multiple, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void OpenSeaMap(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void AdGetSeaMap(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void UpLevelTreasure(string treasureID, Action<int>? callback) => throw new NotImplementedException();
    public static void OpenShopHeroBoxByGold(int times, bool isShare, Action<int, List<GoodsInfo>, long>? callback) => throw new NotImplementedException();
    public static void OpenShopSeaMapBoxByAds(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void OpenShopGoldBoxByAds(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void OpenShopWoodBoxByGold(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void OpenShopSliverBoxByGold(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void OpenShopFoodBoxByGold(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void StartEntryHeroBadgeShop() => throw new NotImplementedException();
    public static void BuyHeroBadgeShop(int slotIndex, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void RefreshHeroBadgeShop(Action<int>? callback) => throw new NotImplementedException();

    // Gun slots and ship building
    public static void UpLevelGunSlot(int gunSlot, Action<int>? callback) => throw new NotImplementedException();
    public static void SetGunIsNew(int slotIndex, string gunID, bool isNewRed) => throw new NotImplementedException();
    public static void ChangeGun(int gunSlot, string gunID, Action<int>? callback) => throw new NotImplementedException();
    public static void ExchangeGunRack(Action<List<int>>? callback) => throw new NotImplementedException();
    public static void StartUpLevelShipBuild(ShipBuildType buildType, Action<int>? callback) => throw new NotImplementedException();
    public static void UpLevelShipBuild(ShipBuildType buildType, Action<int>? callback) => throw new NotImplementedException();
    public static void ShipUpStage(Action<int>? callback) => throw new NotImplementedException();

    // Crew at work and cabin production
    public static void ShipBuildOnWarHero(ShipBuildType buildTypeID, long myHeroUID, Action<int>? callback) => throw new NotImplementedException();
    public static void ShipBuildOffWarHero(long myHeroUID, Action<int>? callback) => throw new NotImplementedException();
    public static void ShipBuildOneKeyOnWarHero(Action<int>? callback) => throw new NotImplementedException();
    public static void ShipBuildOnWearCollectibles(ShipBuildType buildTypeID, int collectSlotIndex, long collectUID, Action<int>? callback) => throw new NotImplementedException();
    public static void ShipBuildCollectiblesStartMake(ShipBuildType buildTypeID, int collectSlotIndex, Action<int>? callback) => throw new NotImplementedException();
    public static void ShipBuildCollectiblesEndMake(ShipBuildType buildTypeID, int collectSlotIndex, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ShipBuildCollectiblesAddSpeedMake(ShipBuildType buildTypeID, int collectSlotIndex, Action<int>? callback) => throw new NotImplementedException();
    public static void ShipBuildCollectionAdAddSpeedProp(ShipBuildType shipBuildType, int collectionSlotIndex, Action<int>? callback) => throw new NotImplementedException();
    public static void OneKeyReceiveCabinAllReward(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ClearCanbinOnBuildGood() => throw new NotImplementedException();
    public static void OneKeyCanbinPlant(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static string ExecFishing(Vector3 worldPosition) => throw new NotImplementedException();
    public static void ReceiveShipBuildReward(ShipBuildType buildType, string driftID, Vector3 worldPosition, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ActivateShipBuildBuf(ShipBuildType buildType, Action<int>? callback) => throw new NotImplementedException();

    // Salvage, compass, train events, sales, ad ladder
    public static void AddSalvageGoods(string driftId, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static List<string> RemoveSalvageGoodsByBattleLose() => throw new NotImplementedException();
    public static void RemoveSalvageGoods(int goodsListIndex, Action<int, string>? callback) => throw new NotImplementedException();
    public static void ReceiveSalvageGoods(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateDealGoods(string goodsID, long count) => throw new NotImplementedException();
    public static void AddShipCompassCountByAd(Action<int>? callback) => throw new NotImplementedException();
    public static void StartShipCompass(Action<int, List<int>>? callback) => throw new NotImplementedException();
    public static void EndShipCompass(int sailEventID, Action<int>? callback) => throw new NotImplementedException();
    public static void ReduceShipCompassCD(long time, Action<int>? callback) => throw new NotImplementedException();
    public static void StartPlaySanXianGuiDong(bool isAd, bool isGuide, Action<int, SanXianGuiDongInfo>? callback) => throw new NotImplementedException();
    public static void ExectTrainEvent(long eventUID, int selectIndex, bool isAds, Action<int>? callback) => throw new NotImplementedException();
    public static void AddTrainAdsTimes(int times, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void SellCollection(List<long>? collectionUIDs, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void AddAdsAssistanceTimes() => throw new NotImplementedException();
    public static void ReceiveAdsAssistanceTimes(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ChangeAutoSalvage() => throw new NotImplementedException();

    // Dungeons, gun cards, ship parts
    public static void StartDungeon(int id, Action<int, BattleChapterData?>? callback) => throw new NotImplementedException();
    public static void AddChallengeDungeonCount(DungeonsType dungeonsType, Action<int>? callback) => throw new NotImplementedException();
    public static void EndDungeon(int id, int rewardStage, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveDungeonReward(int dungeonID, int mult, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void StartDrawGunCard(int roomID, int guideIndex, bool isAdRefresh, Action<int, List<GunBaseInfo>>? callback) => throw new NotImplementedException();
    public static List<GunBaseInfo> GetFirstGuideDrawGunCards() => throw new NotImplementedException();
    public static List<GunBaseInfo> GetDrawGunCards(int roomID, bool isRefresh) => throw new NotImplementedException();
    public static void AddPlayUnlockAnimGun(int gunCardTypeId, Action<int>? callback) => throw new NotImplementedException();
    public static void UpLevelShipPart(string shipPartID, Action<int>? callback) => throw new NotImplementedException();
    public static void WearShipPart(string shipPartID, Action<int>? callback) => throw new NotImplementedException();
    public static void HideShipPartEffect(ShipPartType shipPartType, bool isHide, Action<int>? callback) => throw new NotImplementedException();
    public static void UnWearShipPart(ShipPartType shipPartType, Action<int>? callback) => throw new NotImplementedException();

    // Chapter and activity rewards
    public static void ReceiveChapterReward(int chapterRewardID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceivePreFunctionReward(int preFunctionID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveActiveGoFishingTaskReward(string taskID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveActiveGoFishingPointReward(string pointTaskID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void StartGoFish(Action<int>? callback) => throw new NotImplementedException();
    public static void GetGoFishReward(string fishID, FishWaveType waveType, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveFishReward(int mulpitly, List<GoodsInfo> rewards, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveActiveDayOnLineTaskReward(string taskID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveActiveDayOnLinePointReward(string pointTaskID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveShareInviteReward(int rewardID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
}

public sealed partial class RunningManager
{
    // The voyage
    public void AddSailRoutEvent(int sailEventID) => throw new NotImplementedException();
    public void UpdteSailRouteDistance(float distance) => throw new NotImplementedException();
    public void EndSailRouteEvent(Action<int>? callback) => throw new NotImplementedException();
    public void BuySailRoutePubHero(string heroTypeID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void RefreshSailRoutePubInfo(Action<int>? callback) => throw new NotImplementedException();
    public void BuySailRouteTrade(string goodsID, long count, bool isAd, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void SellSailRouteTrade(string goodsID, long count, bool isAd, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void BuySailRouteMarketGoods(string marketGoodsID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void RefreshSailRouteMarketInfo(Action<int>? callback) => throw new NotImplementedException();
    public void BuySailRouteTriber(int muiply, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void BuySailRouteAltar(bool isAd, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void ReceiveBoxIslandReward(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
}

public static partial class NetAPI
{
    public static void LoadConfig(Action<System.Text.Json.Nodes.JsonNode?>? success, Action? fail) => throw new NotImplementedException();
    public static void LoadABTest(bool isTest, Action<string>? callback) => throw new NotImplementedException();
    public static void commitIssue(string content, Action? success, Action? fail) => throw new NotImplementedException();
    public static void RequestGiftCode(string giftCode, Action<string, string>? success, Action? fail) => throw new NotImplementedException();
    public static void Lottery(int lotteryCount, Action<int>? success, Action? fail) => throw new NotImplementedException();
    public static void CommitAddress(string name, string phone, string qq, string address, Action? success, Action? fail) => throw new NotImplementedException();
    public static bool CheckGiftCode(string code, string batchId) => throw new NotImplementedException();
    public static void AddUsedGiftCode(string code, string batchId) => throw new NotImplementedException();
}

public static partial class GameFunction
{
    // Texts, videos, goods, geometry
    public static string GetScienceNumber(long number) => throw new NotImplementedException();
    public static string GetScienceNumberNormalFont(long number) => throw new NotImplementedException();
    public static void ShowRewardAd(string adPosition, Action? callBack) => throw new NotImplementedException();
    public static void OpenUrl(string? url) => throw new NotImplementedException();
    public static System.Text.Json.Nodes.JsonObject GetJsonObject(string name) => throw new NotImplementedException();
    public static float getDistanceByPoint(Vector3 pos1, Vector3 pos2) => throw new NotImplementedException();
    public static float GetAngleByPoint(Vector3 pos1, Vector3 pos2) => throw new NotImplementedException();
    public static float GetAttributeMaxValue(AttributeType aType, IReadOnlyDictionary<AttributeType, float> attributes) => throw new NotImplementedException();
    public static void OpenRewardDialog(List<GoodsInfo>? goodsList, Action? callBack = null) => throw new NotImplementedException();
    public static void OpenGoodsMsgDialog(GoodsInfo goodsInfo) => throw new NotImplementedException();
    public static List<GoodsInfo>? GetGoodsInfo(GoodsType goodsType, string goodsID, long goodsCount) => throw new NotImplementedException();
    public static List<GoodsInfo> GetGoodsInfo(string? goodsTypes, string? goodsIDs, string? counts) => throw new NotImplementedException();
    public static List<GoodsInfo> GetGoodsInfo(List<int> goodsTypes, List<string> goodsIDs, List<long> counts) => throw new NotImplementedException();

    // Tasks
    public static void ExecTaskEvent(TaskType taskType, long times, string condition) => throw new NotImplementedException();
    public static void TaskJump(string taskID, Action<int>? callBack) => throw new NotImplementedException();
    public static int GetGunAptitudeScoreID(string gunTypeId, int gunAptitud) => throw new NotImplementedException();

    // Unlocks and gates
    public static bool IsUnlockFunction(string key, bool isShow) => throw new NotImplementedException();
    public static string UnlockCondition(string key) => throw new NotImplementedException();
    public static bool IsUnlockCrew(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockShop(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionDownWidget(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionTreasure(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionCabinBuild(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionGunTechnology(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockSign(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionWarehouse(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockDailyTask(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionMainTaskGuideHand(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockGun(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockBuild(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionAutoFight(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionMultSpeed(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionCompass(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionShipExpansion(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionAutomaticSalvage(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionEvent(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionBattleExit(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionBattleSkill(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionGunChange(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionAdsAssintance(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionWeather(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionDungeon(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionPreGame(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionChapterReward(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionSeaMap(bool isShow) => throw new NotImplementedException();
    public static bool IsShowFunctionDungeon() => throw new NotImplementedException();
    public static bool IsShowFunctionTreasure() => throw new NotImplementedException();
    public static bool IsShowFunctionShipPart() => throw new NotImplementedException();
    public static bool IsUnlockShipPart(bool isShow) => throw new NotImplementedException();
    public static bool IsUnlockFunctionInvitationReward(bool isShow) => throw new NotImplementedException();
    public static bool IsGetAllPreGameReward() => throw new NotImplementedException();
    public static bool ShipCanUpStage() => throw new NotImplementedException();
    public static bool IsUnlockLevelID(int levelID, bool isShow) => throw new NotImplementedException();
    public static int GetLevelIdRequireExplore(int levelID) => throw new NotImplementedException();
    public static ShipBuildType GetMinLvShipBuildType() => throw new NotImplementedException();

    // Heroes, draws, power
    public static float GetHeroGunnery(string heroID, int heroLv) => throw new NotImplementedException();
    public static float GetHeroCraft(string heroID, int heroLv) => throw new NotImplementedException();
    public static float GetHeroIntelligence(string heroID, int heroLv) => throw new NotImplementedException();
    public static float GetHeroPower(string heroID, int lv) => throw new NotImplementedException();
    public static float GetHeroPower(HeroBaseInfo heroBaseInfo) => throw new NotImplementedException();
    public static float GetHeroBaseAttribute(string heroID, int heroLv, JobNeedAttrType jobType) => throw new NotImplementedException();
    public static float GetHeroEffectAttribute(string heroID, int heroLv, HeroJobType jobType, JobNeedAttrType needJbType) => throw new NotImplementedException();
    public static bool IsAlreadyHasHero(string heroTypeID) => throw new NotImplementedException();
    public static bool HeroIsMaxStar(string heroTypeID) => throw new NotImplementedException();
    public static bool HeroIsOnShipBuild(long uid) => throw new NotImplementedException();
    public static List<long> GetHeroNotOnShipBuild() => throw new NotImplementedException();
    public static ShipBuildType HeroOnShipBuildType(long uid) => throw new NotImplementedException();
    public static int HeroSkillIsAbountShipBuild(long uid, ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static float HeroAttrIsAboutShipBuild(long uid, ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static string GetHeroAttackSpeedDes(int attackSpeed) => throw new NotImplementedException();
    public static List<string?> GetHeroBadgeShopInfos() => throw new NotImplementedException();
    public static List<string> GetHeroIDOnMyHerosByQuality(int quality, int count) => throw new NotImplementedException();
    public static Dictionary<int, float> GetTreasureAddValue(string treasureID, int level) => throw new NotImplementedException();
    public static string? GetHeroDropIDOnShopBox() => throw new NotImplementedException();
    public static int GetSeaMapDropIDScore() => throw new NotImplementedException();
    public static string? GetSeaMapDropIDOnShopBox() => throw new NotImplementedException();
    public static GoodsInfo GetDrawCardHeroID() => throw new NotImplementedException();
    public static float GetShipFightPower(int gunSlotIndex, string gunID) => throw new NotImplementedException();

    // The economy of the route
    public static List<PubHeroInfo> GeneratePubInfo() => throw new NotImplementedException();
    public static TradeInfo GenerateTradeInfo() => throw new NotImplementedException();
    public static List<MarketGoodsInfo> GenerateMarketGoodsInfo() => throw new NotImplementedException();
    public static List<GoodsInfo> GenerateGiftGoodsInfo(int type) => throw new NotImplementedException();
    public static GoodsInfo? GetAltarCostGoodsInfo() => throw new NotImplementedException();
    public static int GetTradePriceStatus(string propID, long curPrice) => throw new NotImplementedException();
    public static bool IsSettlementEventPoint(SailRouteEventType eventType) => throw new NotImplementedException();
    public static float GetSailDistance() => throw new NotImplementedException();
    public static long GetSailIncome(float dis, int chapterID) => throw new NotImplementedException();
    public static long GetRepairShipCost(float dis, int chapterID) => throw new NotImplementedException();
    public static GoodsInfo? GetExplorReward(int sailEventID) => throw new NotImplementedException();
    public static long GetMaxCapacity() => throw new NotImplementedException();
    public static long GetCurCapacity() => throw new NotImplementedException();
    public static float GetSailProgress() => throw new NotImplementedException();

    // What a fight starts with
    public static BattleChapterData GetBattleData(int levelId, BattleType battleType) => throw new NotImplementedException();
    public static float GetGunAttack(string gunID, int level, int gunAptitude, bool isBaseValue) => throw new NotImplementedException();
    public static Dictionary<AttributeType, float> GetGunTechnologyAttribute(string gunID) => throw new NotImplementedException();
    public static Dictionary<AttributeType, float> GetGunAttributeByHeroSkill(string gunID) => throw new NotImplementedException();
    public static List<GoodsInfo>? GetDriftGoodsInfo(string DriftID, ShipBuildType buildType) => throw new NotImplementedException();

    // Can it be upgraded?
    public static bool ShipBuildIsCanStartMark() => throw new NotImplementedException();
    public static bool ShipBuildCanUpLv(ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static bool GunIsUp(int index, bool isShowTip) => throw new NotImplementedException();
    public static int GetBuildPriority(ShipBuildInfo shipBuildInfo) => throw new NotImplementedException();
    public static int GetGunPriority(GunInfo gunInfo) => throw new NotImplementedException();
    public static int GetMaxGunInfoLv() => throw new NotImplementedException();
    public static bool IsBuildUpStage() => throw new NotImplementedException();
    public static List<GoodsInfo>? GetGoldNotEnoughReward(long minute) => throw new NotImplementedException();
    public static List<GoodsInfo>? GetDiamondNotEnoughReward(int minute) => throw new NotImplementedException();
    public static List<GoodsInfo>? GetFoodNotEnoughReward(int minute) => throw new NotImplementedException();
    public static List<GoodsInfo>? GetWoodNotEnoughReward(int minute) => throw new NotImplementedException();
    public static List<GoodsInfo>? GetTechnologyNotEnoughReward(int minute) => throw new NotImplementedException();

    // Cabins and collectibles
    public static bool CabinBuildIsCanUpLv(ShipBuildType shipBuildType, bool isUseProp) => throw new NotImplementedException();
    public static bool CabinBuildIsCanAddGood(ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static List<long> GetAllCellectInfoInCollectType(ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static List<long> CollectionIsOnBuild() => throw new NotImplementedException();
    public static List<long> GetCollectionIsAllOnBuild() => throw new NotImplementedException();
    public static bool CabinBuildIsCanGetReward() => throw new NotImplementedException();
    public static bool CabinBuildSlotIsCanGetReward(IReadOnlyDictionary<int, CollectiblesSlotInfo> slots) => throw new NotImplementedException();
    public static float GetAOnWarCanbinHeroAttribute(ShipBuildType shipBuildType, JobNeedAttrType jobType) => throw new NotImplementedException();
    public static float GetAOnWarCabinHeroEffectAttribute(ShipBuildType shipBuildType, JobNeedAttrType jobType) => throw new NotImplementedException();
    public static int GetUnLockCabinBuildSlotCount(ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static List<long> GetOneTypeCollectSortUIDs(ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static long GetFirstCollectUID(ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static float GetCollectEfficiency(long uid) => throw new NotImplementedException();
    public static float GetCollectGoldEfficiency(long uid) => throw new NotImplementedException();
    public static List<GoodsInfo> GetCollectionOutPutIncome(string collectionId, int collectionLevel) => throw new NotImplementedException();
    public static List<GoodsInfo> GetSellCollectionOutPutIncome(string collectionId, int collectionLevel) => throw new NotImplementedException();
    public static List<GoodsInfo> GetReceiveCollectionOutPutIncome(ShipBuildType shipBuildType, string collectionId, int collectionLevel) => throw new NotImplementedException();
    public static long GetShowIsToChangeCollectionEfficiency(CollectType collectType) => throw new NotImplementedException();
    public static int GetCollectQuality(long uid) => throw new NotImplementedException();
    public static int GetCollectLv(long uid) => throw new NotImplementedException();
    public static long GetCollectTime(long uid) => throw new NotImplementedException();
    public static int GetHaveCollectionCount(ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static float GetCabinCollectionNeedTimeAddtion(ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static float GetCabinCollectionOutPutAddition(ShipBuildType shipBuildType) => throw new NotImplementedException();
    public static long GetCabinCollectionNeedTime(ShipBuildType shipBuildType, string collectID) => throw new NotImplementedException();
    public static List<long> GetOneKeySellCollections(List<long> collectUids, List<long> onBuildCollectUids) => throw new NotImplementedException();
    public static GoodsInfo? GetCollectionBox(int collectType, int rewardLevel) => throw new NotImplementedException();

    // Guns on show, dungeons, ship parts, activities
    public static Dictionary<string, GunShowSpecailAttribute> GetGunSpecailAttrName(string gunID) => throw new NotImplementedException();
    public static string GetGunTypeName(GunType gunType) => throw new NotImplementedException();
    public static bool JudgeGunIsNew(string gunTypeID) => throw new NotImplementedException();
    public static bool IsGunOnWar(string gunID) => throw new NotImplementedException();
    public static float GetGunAptitudeScore(string gunTypeId, int gunAptitude) => throw new NotImplementedException();
    public static int GetGunAptitudeScoreID(GunBaseInfo gunBaseInfo) => throw new NotImplementedException();
    public static int GetMyGunAptitudeScoreID(string gunTypeId) => throw new NotImplementedException();
    public static GunBaseInfo? GetGunBaseInfoByGunId(string gunID, bool isRefresh, bool isMaxAptitudeValue) => throw new NotImplementedException();
    public static List<long> GetShipBuildOnWarHeroUIDs(ShipBuildType buildType) => throw new NotImplementedException();
    public static bool IsShowRedDungeons(DungeonsType dungeonsType) => throw new NotImplementedException();
    public static ShipSuitData? GetShipPartSuitData() => throw new NotImplementedException();
    public static int GetShipPartAllLevel() => throw new NotImplementedException();
    public static string GetActiveDuringDownTime(string activeID) => throw new NotImplementedException();
    public static string GetQualityStr(QualityType qualityType) => throw new NotImplementedException();
    public static Color GetJobTypeColor32(HeroJobType heroJobType) => throw new NotImplementedException();
}
