/*
 * Throws NotImplementedException from each method body here, so a call changes no state and never
 * reaches its callback. The signatures are what callers compile against, spread over three partial
 * classes: ApiHelper and NetAPI are static, RunningManager needs an instance. Results are declared
 * in two ways, through an optional callback or, in a few methods, as a plain return value. The
 * exception rises synchronously into the caller, so the statements after the call are skipped
 * unless it is caught. A working body can stand in another part of the same class, as
 * ShipBuildOnWarHero does, but one signature in both parts does not compile.
 */
using System.Numerics;

namespace Dragonship.Model;

// Every operation of the rules that is promised here and not yet done. Whoever writes one takes its line out of this file.

public static partial class ApiHelper
{
    // Inventory

    // Tutorial, sign-in, tasks, heroes
    public static void RefreshGuide(int groupID, int guideIndx, Action<int>? callback) => throw new NotImplementedException();
    public static void AddFinishedGuideGroupID(int groupId, Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The goods list is nullable here and in ReceiveGuideTaskReward, unlike in the challenge
    /// rewards below, so a handler must check for null before it counts or walks the goods.
    /// </summary>
    public static void SignIn(Action<int, List<GoodsInfo>?>? callback) => throw new NotImplementedException();
    public static void ReceiveGuideTaskReward(Action<int, List<GoodsInfo>?>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The caller picks the task by its ID, which ReceiveGuideTaskReward does not ask for. The list
    /// is declared non-null, so an empty list, not null, is the way to say that there are no goods.
    /// </summary>
    public static void ReceiveChallengeTaskReward(string taskID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Takes a reward ID, not a task ID. Both are strings, so the compiler does not notice when one
    /// is passed for the other.
    /// </summary>
    public static void ReceiveChallengeTaskRoundReward(string taskRewardID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The long is the uid of one hero, as in HeroBaseInfo, where 0 marks a hero who is only shown
    /// or offered. The string heroID names a type at a star and does not fit here.
    /// </summary>
    public static void ChangeHeroIsNotNew(long myHeroUID) => throw new NotImplementedException();
    /// <summary>
    /// A body that changes the level also has to call HeroBaseInfo.ClearCacheData, or heroProperty
    /// keeps the data of the old level.
    /// </summary>
    public static void UpLevelHero(long myHeroUID, Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The heroID changes with every star, so a caller that remembers a hero across this call
    /// should keep the uid. The cache rule of UpLevelHero holds here too.
    /// </summary>
    public static void UpStarHero(long myHeroUID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();

    // Fights, treasure maps, treasures, shop
    public static void StartBattle(int levelID, Action<int, BattleChapterData?>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The caller brings the outcome: isWin and multiple are arguments, so the fight has to be
    /// decided before the call.
    /// </summary>
    public static void EndBattle(int levelID, bool isWin, int multiple, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Takes neither level nor outcome, so a body can learn which fight is meant only from stored
    /// state.
    /// </summary>
    public static void EndBattleState(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The chapter data may be null, so a handler has to check it before setting up a fight.
    /// StartBattle has the same signature, and a mix-up of the two compiles.
    /// </summary>
    public static void StartBattleChallage(int levelID, Action<int, BattleChapterData?>? callback) => throw new NotImplementedException();
    public static void EndBattleChallage(int levelID, bool isWin, int multiple, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void OpenSeaMap(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void AdGetSeaMap(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void UpLevelTreasure(string treasureID, Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The callback takes a third value, a long, so a handler written for the other box methods
    /// does not fit.
    /// </summary>
    public static void OpenShopHeroBoxByGold(int times, bool isShare, Action<int, List<GoodsInfo>, long>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The five box methods from here to OpenShopFoodBoxByGold share one signature. Calling the
    /// wrong one compiles, so check the method name when wiring a button.
    /// </summary>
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
    /// <summary>
    /// The flag lets one method carry both directions, where ChangeHeroIsNotNew takes none. Nothing
    /// is reported back.
    /// </summary>
    public static void SetGunIsNew(int slotIndex, string gunID, bool isNewRed) => throw new NotImplementedException();
    public static void ChangeGun(int gunSlot, string gunID, Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The callback gets only a list, with no int before it as in the neighbouring methods. A
    /// refusal therefore has no code of its own to travel in.
    /// </summary>
    public static void ExchangeGunRack(Action<List<int>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Shares its signature with UpLevelShipBuild, so the two steps can be confused without a
    /// compile error.
    /// </summary>
    public static void StartUpLevelShipBuild(ShipBuildType buildType, Action<int>? callback) => throw new NotImplementedException();
    public static void UpLevelShipBuild(ShipBuildType buildType, Action<int>? callback) => throw new NotImplementedException();
    public static void ShipUpStage(Action<int>? callback) => throw new NotImplementedException();

    // Crew at work and cabin production
    public static void ShipBuildOffWarHero(long myHeroUID, Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Names neither facility nor hero, so the choice falls to the body. ShipBuildOnWarHero takes
    /// both, and refuses a facility that is not unlocked or already has the hero.
    /// </summary>
    public static void ShipBuildOneKeyOnWarHero(Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// An int widens silently to long, so two int arguments in the wrong order still compile. A
    /// long UID in the place of the slot index does not.
    /// </summary>
    public static void ShipBuildOnWearCollectibles(ShipBuildType buildTypeID, int collectSlotIndex, long collectUID, Action<int>? callback) => throw new NotImplementedException();
    public static void ShipBuildCollectiblesStartMake(ShipBuildType buildTypeID, int collectSlotIndex, Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Only this step of the making hands over goods; the start and the speed-up report just an
    /// int. All three find the job by the same pair of facility and slot.
    /// </summary>
    public static void ShipBuildCollectiblesEndMake(ShipBuildType buildTypeID, int collectSlotIndex, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ShipBuildCollectiblesAddSpeedMake(ShipBuildType buildTypeID, int collectSlotIndex, Action<int>? callback) => throw new NotImplementedException();
    public static void ShipBuildCollectionAdAddSpeedProp(ShipBuildType shipBuildType, int collectionSlotIndex, Action<int>? callback) => throw new NotImplementedException();
    public static void OneKeyReceiveCabinAllReward(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ClearCanbinOnBuildGood() => throw new NotImplementedException();
    public static void OneKeyCanbinPlant(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Gives its string straight back, so the caller can use it in the next statement. Vector3 is
    /// the System.Numerics type, here and in ReceiveShipBuildReward.
    /// </summary>
    public static string ExecFishing(Vector3 worldPosition) => throw new NotImplementedException();
    public static void ReceiveShipBuildReward(ShipBuildType buildType, string driftID, Vector3 worldPosition, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ActivateShipBuildBuf(ShipBuildType buildType, Action<int>? callback) => throw new NotImplementedException();

    // Salvage, compass, train events, sales, ad ladder
    public static void AddSalvageGoods(string driftId, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Returns its strings directly, while RemoveSalvageGoods passes a single one to a callback.
    /// </summary>
    public static List<string> RemoveSalvageGoodsByBattleLose() => throw new NotImplementedException();
    /// <summary>
    /// An index names a position, not an item. When entry 1 leaves a List, the former entry 2
    /// becomes 1, so an index kept from before a removal may point to other goods.
    /// </summary>
    public static void RemoveSalvageGoods(int goodsListIndex, Action<int, string>? callback) => throw new NotImplementedException();
    public static void ReceiveSalvageGoods(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static List<GoodsInfo> UpdateDealGoods(string goodsID, long count) => throw new NotImplementedException();
    public static void AddShipCompassCountByAd(Action<int>? callback) => throw new NotImplementedException();
    public static void StartShipCompass(Action<int, List<int>>? callback) => throw new NotImplementedException();
    public static void EndShipCompass(int sailEventID, Action<int>? callback) => throw new NotImplementedException();
    public static void ReduceShipCompassCD(long time, Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Two bools stand side by side, so swapped arguments compile. Named arguments make the call
    /// plain: isAd true with isGuide false is not the same request as the reverse.
    /// </summary>
    public static void StartPlaySanXianGuiDong(bool isAd, bool isGuide, Action<int, SanXianGuiDongInfo>? callback) => throw new NotImplementedException();
    public static void ExectTrainEvent(long eventUID, int selectIndex, bool isAds, Action<int>? callback) => throw new NotImplementedException();
    public static void AddTrainAdsTimes(int times, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The list may be null, so a body has to handle null as well as an empty list. It holds UIDs
    /// of single pieces, not type IDs.
    /// </summary>
    public static void SellCollection(List<long>? collectionUIDs, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void AddAdsAssistanceTimes() => throw new NotImplementedException();
    public static void ReceiveAdsAssistanceTimes(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ChangeAutoSalvage() => throw new NotImplementedException();

    // Dungeons, gun cards, ship parts
    public static void StartDungeon(int id, Action<int, BattleChapterData?>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Asks for a DungeonsType, where StartDungeon and EndDungeon take the int ID of one dungeon.
    /// </summary>
    public static void AddChallengeDungeonCount(DungeonsType dungeonsType, Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// ReceiveDungeonReward has the same parameter types, but its second int is a multiplier and
    /// this one is a stage. With 3 as the second argument, either call compiles and means something
    /// else.
    /// </summary>
    public static void EndDungeon(int id, int rewardStage, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveDungeonReward(int dungeonID, int mult, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void StartDrawGunCard(int roomID, int guideIndex, bool isAdRefresh, Action<int, List<GunBaseInfo>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// This and GetDrawGunCards return their cards at once, while StartDrawGunCard hands them to a
    /// callback. For now they throw, so a caller does not get an empty list to fall back on.
    /// </summary>
    public static List<GunBaseInfo> GetFirstGuideDrawGunCards() => throw new NotImplementedException();
    public static List<GunBaseInfo> GetDrawGunCards(int roomID, bool isRefresh) => throw new NotImplementedException();
    public static void AddPlayUnlockAnimGun(int gunCardTypeId, Action<int>? callback) => throw new NotImplementedException();
    public static void UpLevelShipPart(string shipPartID, Action<int>? callback) => throw new NotImplementedException();
    public static void WearShipPart(string shipPartID, Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Works on a part type, as does UnWearShipPart, while wearing and upgrading need the string ID
    /// of a particular part.
    /// </summary>
    public static void HideShipPartEffect(ShipPartType shipPartType, bool isHide, Action<int>? callback) => throw new NotImplementedException();
    public static void UnWearShipPart(ShipPartType shipPartType, Action<int>? callback) => throw new NotImplementedException();

    // Chapter and activity rewards
    public static void ReceiveChapterReward(int chapterRewardID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceivePreFunctionReward(int preFunctionID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveActiveGoFishingTaskReward(string taskID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void ReceiveActiveGoFishingPointReward(string pointTaskID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public static void StartGoFish(Action<int>? callback) => throw new NotImplementedException();
    public static void GetGoFishReward(string fishID, FishWaveType waveType, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The caller passes the goods in, and the callback has a list of its own. List is a reference
    /// type, so a body that edits rewards also changes the caller's list.
    /// </summary>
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
    /// <summary>
    /// No argument says which event ends, so a body has to take that from the state of the
    /// RunningManager instance.
    /// </summary>
    public void EndSailRouteEvent(Action<int>? callback) => throw new NotImplementedException();
    /// <summary>
    /// The string is a hero type, not the long UID that the crew methods of ApiHelper take.
    /// </summary>
    public void BuySailRoutePubHero(string heroTypeID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void RefreshSailRoutePubInfo(Action<int>? callback) => throw new NotImplementedException();
    public void BuySailRouteTrade(string goodsID, long count, bool isAd, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    /// <summary>
    /// Has the same signature as BuySailRouteTrade, so a mix-up compiles and turns the trade round.
    /// </summary>
    public void SellSailRouteTrade(string goodsID, long count, bool isAd, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void BuySailRouteMarketGoods(string marketGoodsID, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void RefreshSailRouteMarketInfo(Action<int>? callback) => throw new NotImplementedException();
    public void BuySailRouteTriber(int muiply, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void BuySailRouteAltar(bool isAd, Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
    public void ReceiveBoxIslandReward(Action<int, List<GoodsInfo>>? callback) => throw new NotImplementedException();
}

public static partial class NetAPI
{
    /// <summary>
    /// Success and failure have separate delegates here instead of an int code. The node is
    /// nullable, and System.Text.Json itself yields a null node for the JSON text null, so success
    /// does not promise content.
    /// </summary>
    public static void LoadConfig(Action<System.Text.Json.Nodes.JsonNode?>? success, Action? fail) => throw new NotImplementedException();
    public static void LoadABTest(bool isTest, Action<string>? callback) => throw new NotImplementedException();
    public static void commitIssue(string content, Action? success, Action? fail) => throw new NotImplementedException();
    public static void RequestGiftCode(string giftCode, Action<string, string>? success, Action? fail) => throw new NotImplementedException();
    public static void Lottery(int lotteryCount, Action<int>? success, Action? fail) => throw new NotImplementedException();
    /// <summary>
    /// Four strings in a row compile in any order, so the arguments are best passed by name.
    /// </summary>
    public static void CommitAddress(string name, string phone, string qq, string address, Action? success, Action? fail) => throw new NotImplementedException();
    /// <summary>
    /// Answers at once with a bool, whereas RequestGiftCode reports through delegates.
    /// </summary>
    public static bool CheckGiftCode(string code, string batchId) => throw new NotImplementedException();
    /// <summary>
    /// Takes the same pair in the same order as CheckGiftCode. Both are strings, so a swapped pair
    /// compiles but names another code and batch.
    /// </summary>
    public static void AddUsedGiftCode(string code, string batchId) => throw new NotImplementedException();
}
