/*
 * Gives one spelling to each text by which separate parts of the game find the same thing: an
 * entry in the save, a message, a screen, a scene or an item. Apart from VersionLanguage, which
 * can be assigned while the game runs, the members are constants, so the compiler copies their
 * values into the code that uses them. Where nameof is used the text follows the identifier;
 * elsewhere it is written out and may differ from it. There is no logic and no order of calls
 * here. The care lies in changing a text, because whatever holds the old text outside the code
 * does not change with it.
 */
namespace Dragonship.Data;

/// <summary>The names that the whole game shares: save keys, message routes, screens, scenes and the items that rules name themselves.</summary>
public static class Constant
{
    /// <summary>
    /// A variable among constants: readers get the value of the moment, not one fixed when the code
    /// was compiled, and the last assignment counts for the whole process. The class neither loads
    /// nor stores it, so KEY_VERSION_LANGUARE below is only a name and does not bring a saved
    /// choice back by itself.
    /// </summary>
    public static LANGUAGE VersionLanguage = LANGUAGE.CN;

    /// <summary>The distance between two events on the route.</summary>
    public const float SailIntervalDistance = 15;

    /// <summary>Stands in a hero's row for a skill that opens at a later star.</summary>
    public const string Lock_SkillID = "20000";

    /// <summary>The skill for which an enemy with the AI Boss_Plane flies past the ship, and the buff that covers its bearer with frost: skill files spell it so.</summary>
    public const string FlyBySkill = "Boss5_Skill4", Frost = "Forst";

    /// <summary>
    /// Capitals count, because == compares C# strings character by character: "Online" does not
    /// equal "OnLine". Code that looks for one of these should use the constant and not type the
    /// word again.
    /// </summary>
    public const string Active_Online = "OnLine", Active_GoFishing = "GoFishing";
    /// <summary>
    /// The constant names itself. The compiler turns nameof into the bare identifier, without the
    /// class in front, so the value is "ObjectPoolName_Stable_Horse_Item". Two constants written in
    /// this way can never hold the same text, because a class cannot declare one name twice.
    /// </summary>
    public const string ObjectPoolName_Stable_Horse_Item = nameof(ObjectPoolName_Stable_Horse_Item);

    // Entries of the save file
    public const string KEY_VERSION_LANGUARE = nameof(KEY_VERSION_LANGUARE);
    /// <summary>
    /// Written out because the text goes on after the identifier; nameof would give a shorter key
    /// and so name a different entry. A save stored under this text is found only as long as the
    /// text stays exactly the same.
    /// </summary>
    public const string KEY_USER_SAVE_DATA = "KEY_USER_SAVE_DATA_KORVENTHAL";
    public const string KEY_GM_OFFLINE_TIME = nameof(KEY_GM_OFFLINE_TIME);
    /// <summary>
    /// The letters of the identifier are the stored key, KYE at the end included. Renaming the
    /// constant, even to tidy its spelling, changes the key, and a value saved under the old one is
    /// then no longer found. A rename therefore needs either the old text written out as a literal
    /// or a step that moves the value.
    /// </summary>
    public const string KEY_LASH_LOGIN_TIME_KYE = nameof(KEY_LASH_LOGIN_TIME_KYE);
    public const string KEY_LAST_LOGIN_USER_ID = nameof(KEY_LAST_LOGIN_USER_ID);
    public const string KEY_FAKE_DEVICE_ID = nameof(KEY_FAKE_DEVICE_ID);
    public const string KEY_USED_GIFT_CODE_LIST = nameof(KEY_USED_GIFT_CODE_LIST);
    /// <summary>
    /// A separate entry from KEY_USED_GIFT_CODE_LIST: the two texts differ, so writing or removing
    /// one leaves the other as it was.
    /// </summary>
    public const string KEY_USED_GIFT_BATCH_LIST = nameof(KEY_USED_GIFT_BATCH_LIST);

    // What was done today; the player's day forgets these at midnight
    public const string KEY_SHOW_FIVE_STAR = nameof(KEY_SHOW_FIVE_STAR);
    /// <summary>
    /// Standing in this group gives a key no behaviour of its own. The constant is bare text, and
    /// nothing in that text sets a daily entry apart from a lasting one, since both begin with
    /// KEY_. A new daily key therefore needs more than a line here: the code that clears the day
    /// must cover it too.
    /// </summary>
    public const string KEY_SIGN_IN = nameof(KEY_SIGN_IN);
    public const string KEY_SHOP_ADS_BOX_TIMES = nameof(KEY_SHOP_ADS_BOX_TIMES);
    public const string KEY_LOGIN_DAY_COUNT = nameof(KEY_LOGIN_DAY_COUNT);
    public const string KEY_7_DAY_CHALLENGE_TASK = nameof(KEY_7_DAY_CHALLENGE_TASK);
    public const string KEY_SHIP_COMPASS_TIMES = nameof(KEY_SHIP_COMPASS_TIMES);
    public const string KEY_CABINBUILD_MULT_SPEED = nameof(KEY_CABINBUILD_MULT_SPEED);
    public const string KEY_SEAMAP_TIMES = nameof(KEY_SEAMAP_TIMES);
    public const string KEY_HERO_BADGE_SHOP_REFRESH = nameof(KEY_HERO_BADGE_SHOP_REFRESH);
    public const string KEY_DUNGEON_TIMES_REFRESH = nameof(KEY_DUNGEON_TIMES_REFRESH);
    public const string KEY_DUNGEON_REWARD_REFRESH = nameof(KEY_DUNGEON_REWARD_REFRESH);
    /// <summary>
    /// The key cannot be put together from Active_Online: "KEY_LIMIT_ACTIVE_" followed by "OnLine"
    /// gives KEY_LIMIT_ACTIVE_OnLine, which differs in its capitals and would be another entry. The
    /// same holds for KEY_LIMIT_ACTIVE_GOFISHING and Active_GoFishing.
    /// </summary>
    public const string KEY_LIMIT_ACTIVE_ONLINE = nameof(KEY_LIMIT_ACTIVE_ONLINE);
    public const string KEY_LIMIT_ACTIVE_GOFISHING = nameof(KEY_LIMIT_ACTIVE_GOFISHING);
    public const string KEY_SHOP_HERO_BOX_SHARE_TIMES = nameof(KEY_SHOP_HERO_BOX_SHARE_TIMES);
    public const string KEY_SIDE_BAR_REWARD = nameof(KEY_SIDE_BAR_REWARD);

    // Reserved names without a reader
    public const string KEY_DAY_REFLASH_DATA = nameof(KEY_DAY_REFLASH_DATA);
    /// <summary>
    /// Once one of these gets a reader and a value is stored, its text becomes part of the players'
    /// saves and is bound to its spelling like the keys above.
    /// </summary>
    public const string KEY_LAST_LOGIN_TYPE = nameof(KEY_LAST_LOGIN_TYPE);
    /// <summary>
    /// DAY in the identifier does not make this a daily entry; it stands outside the group that the
    /// player's day forgets.
    /// </summary>
    public const string KEY_DAY_LOTTERY = nameof(KEY_DAY_LOTTERY);
    public const string KEY_SMALL_GAME_TIMES = nameof(KEY_SMALL_GAME_TIMES);
    public const string KEY_RECOVER_FISH_TIMES = nameof(KEY_RECOVER_FISH_TIMES);

    // Message routes
    public const string MSG_NOTIFY_UPRETA_SHORTCUT_TT = nameof(MSG_NOTIFY_UPRETA_SHORTCUT_TT);
    /// <summary>
    /// Sender and listener meet through equal text alone, and the compiler cannot tell whether a
    /// route has both. If both ends use the constant, a rename changes them together; a copy of the
    /// text typed elsewhere would stay behind and the two would no longer meet. The prefix MSG_
    /// keeps these texts apart from the save keys, which begin with KEY_.
    /// </summary>
    public const string MSG_SAVE_DATA = nameof(MSG_SAVE_DATA);
    public const string MSG_CHANGE_LANGUAGE = nameof(MSG_CHANGE_LANGUAGE);
    public const string MSG_SHAKE_SCREEN = nameof(MSG_SHAKE_SCREEN);
    public const string MSG_NOTIFY_UPLOAD_REMOTE_DATA = nameof(MSG_NOTIFY_UPLOAD_REMOTE_DATA);
    public const string MSG_UPDATE_PROPS = nameof(MSG_UPDATE_PROPS);
    public const string MSG_NOTIFY_NEW_DAY = nameof(MSG_NOTIFY_NEW_DAY);
    public const string MSG_NOTIFY_REFRESH_MAIN_TASK = nameof(MSG_NOTIFY_REFRESH_MAIN_TASK);
    public const string MSG_NOTIFY_EXEC_TASK = nameof(MSG_NOTIFY_EXEC_TASK);
    public const string MSG_NOTIFY_SHOW_GUIDERHAND = nameof(MSG_NOTIFY_SHOW_GUIDERHAND);
    public const string MSG_NOTIFY_UPHEROLV = nameof(MSG_NOTIFY_UPHEROLV);
    public const string MSG_NOTIFY_UPHEROSTAR = nameof(MSG_NOTIFY_UPHEROSTAR);
    public const string MSG_NOTIFY_REFRESH_SHIP_INFO = nameof(MSG_NOTIFY_REFRESH_SHIP_INFO);
    public const string MSG_NOTIFY_REFRESH_SHIP_HP = nameof(MSG_NOTIFY_REFRESH_SHIP_HP);
    public const string MSG_NOTIFY_UPDATE_WARDURM = nameof(MSG_NOTIFY_UPDATE_WARDURM);
    public const string MSG_NOTIFY_UPDATE_WARFLAG = nameof(MSG_NOTIFY_UPDATE_WARFLAG);
    public const string MSG_NOTIFY_UPDATE_SALVAGE = nameof(MSG_NOTIFY_UPDATE_SALVAGE);
    public const string MSG_NOTIFY_CHANGE_HERO = nameof(MSG_NOTIFY_CHANGE_HERO);
    /// <summary>
    /// Begins with the whole text of MSG_NOTIFY_CHANGE_HERO, yet it is a route of its own: a
    /// listener to the shorter text does not hear this one when routes are compared as whole
    /// strings.
    /// </summary>
    public const string MSG_NOTIFY_CHANGE_HERO_ABILITY = nameof(MSG_NOTIFY_CHANGE_HERO_ABILITY);
    public const string MSG_NOTIFY_CHANGE_SHIP_ABILITY = nameof(MSG_NOTIFY_CHANGE_SHIP_ABILITY);
    public const string MSG_NOTIFY_REFRESH_HEROMSGDIALOG = nameof(MSG_NOTIFY_REFRESH_HEROMSGDIALOG);
    public const string MSG_NOTIFY_BUILD_SHIP = nameof(MSG_NOTIFY_BUILD_SHIP);
    /// <summary>
    /// Compare routes as whole texts, not by their beginning. This one is also the start of
    /// MSG_NOTIFY_REFRESH_SHIP_INFO, MSG_NOTIFY_REFRESH_SHIP_HP and
    /// MSG_NOTIFY_REFRESH_SHIPSAILSPEED, so a test with StartsWith would take four routes for one.
    /// </summary>
    public const string MSG_NOTIFY_REFRESH_SHIP = nameof(MSG_NOTIFY_REFRESH_SHIP);
    public const string MSG_NOTIFY_EVOLUTION_SHIP = nameof(MSG_NOTIFY_EVOLUTION_SHIP);
    public const string MSG_NOTIFY_REFRESH_CHAPTERNAME = nameof(MSG_NOTIFY_REFRESH_CHAPTERNAME);
    public const string MSG_NOTIFY_REFRESH_TREASURECOUNT = nameof(MSG_NOTIFY_REFRESH_TREASURECOUNT);
    public const string MSG_NOTIFY_REFRESH_TABREDOBJ_SEVENTASK = nameof(MSG_NOTIFY_REFRESH_TABREDOBJ_SEVENTASK);
    public const string MSG_NOTIFY_REFRESH_SAIL_ROUTE_EVENT_POINT = nameof(MSG_NOTIFY_REFRESH_SAIL_ROUTE_EVENT_POINT);
    public const string MSG_NOTIFY_CHAPTER_SAIL_END = nameof(MSG_NOTIFY_CHAPTER_SAIL_END);
    public const string MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI = nameof(MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI);
    /// <summary>
    /// One text covers opening and closing, so the route alone does not tell a listener which is
    /// meant. The main dialog below is handled the other way, with one route to show it and one to
    /// hide it.
    /// </summary>
    public const string MSG_NOTIFY_OPENORCLOSE_SAIL_CONTINUE_UI = nameof(MSG_NOTIFY_OPENORCLOSE_SAIL_CONTINUE_UI);
    public const string MSG_NOTIFY_CHANGE_SHIP_CREW = nameof(MSG_NOTIFY_CHANGE_SHIP_CREW);
    public const string MSG_NOTIFY_REFRESH_BUILDITEM_RED = nameof(MSG_NOTIFY_REFRESH_BUILDITEM_RED);
    public const string MSG_NOTIFY_CHANGE_SHIP_TURRET = nameof(MSG_NOTIFY_CHANGE_SHIP_TURRET);
    public const string MSG_NOTIFY_SHOW_MAIN_DIALOG = nameof(MSG_NOTIFY_SHOW_MAIN_DIALOG);
    public const string MSG_NOTIFY_HIDE_MAIN_DIALOG = nameof(MSG_NOTIFY_HIDE_MAIN_DIALOG);
    public const string MSG_NOTIFY_REFRESH_SHIPSAILSPEED = nameof(MSG_NOTIFY_REFRESH_SHIPSAILSPEED);
    public const string MSG_NOTIFY_REFRESH_BUILDSHIP_STATEEND = nameof(MSG_NOTIFY_REFRESH_BUILDSHIP_STATEEND);
    public const string MSG_NOTIFY_REFRESH_GUN_RED = nameof(MSG_NOTIFY_REFRESH_GUN_RED);
    public const string MSG_NOTIFY_REFRESH_TOCONTINUESAIL = nameof(MSG_NOTIFY_REFRESH_TOCONTINUESAIL);
    public const string MSG_NOTIFY_FIND_EVENTLAND = nameof(MSG_NOTIFY_FIND_EVENTLAND);
    public const string MSG_NOTIFY_FINISH_MAINTASK = nameof(MSG_NOTIFY_FINISH_MAINTASK);
    public const string MSG_NOTIFY_EXEC_TRAIN_EVENT = nameof(MSG_NOTIFY_EXEC_TRAIN_EVENT);
    public const string MSG_NOTIFY_PASS_LEVEL = nameof(MSG_NOTIFY_PASS_LEVEL);
    public const string MSG_NOTIFY_SHOW_SAILMAP = nameof(MSG_NOTIFY_SHOW_SAILMAP);
    public const string MSG_NOTIFY_SHOW_COMPASS_ANIM = nameof(MSG_NOTIFY_SHOW_COMPASS_ANIM);
    public const string MSG_NOTIFY_CHANGE_CABINSHIPBUILD = nameof(MSG_NOTIFY_CHANGE_CABINSHIPBUILD);
    public const string MSG_NOTIFY_UP_LV_CABINSHIPBUILD = nameof(MSG_NOTIFY_UP_LV_CABINSHIPBUILD);
    public const string MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD = nameof(MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD);
    public const string MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD = nameof(MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD);
    public const string MSG_NOTIFY_REFRESH_ONEKEYBTNS = nameof(MSG_NOTIFY_REFRESH_ONEKEYBTNS);
    public const string MSG_NOTIFY_REFRESH_GUN_TECHNOLOGY = nameof(MSG_NOTIFY_REFRESH_GUN_TECHNOLOGY);
    public const string MSG_NOTIFY_GET_NWE_GUN = nameof(MSG_NOTIFY_GET_NWE_GUN);
    public const string MSG_NOTIFY_ONEKEY_RECIEVEREWARD = nameof(MSG_NOTIFY_ONEKEY_RECIEVEREWARD);
    /// <summary>
    /// The value is not the identifier, unlike the other messages, which use nameof. Whoever meets
    /// MSG_NOTIFY_CABINE_BUILD_STSRD while the game runs has to search for the value to get here,
    /// and a listener given the identifier as text would not match. Replacing the literal with
    /// nameof changes the route for anyone who typed the old text.
    /// </summary>
    public const string MSG_NOTIFY_CABINE_BUILD_REFRESH = "MSG_NOTIFY_CABINE_BUILD_STSRD";
    public const string MSG_NOTIFY_UP_GETPROPS_ABS = nameof(MSG_NOTIFY_UP_GETPROPS_ABS);
    public const string MSG_NOTIFY_CABINBUILD_CLICK = nameof(MSG_NOTIFY_CABINBUILD_CLICK);
    public const string MSG_NOTIFY_CABINBUILD_CHANGE = nameof(MSG_NOTIFY_CABINBUILD_CHANGE);
    /// <summary>
    /// A search for the cabin messages has to try several spellings: CABINSHIPBUILD, CABINBUILD,
    /// CABINEBUILD as here, and CABINE_BUILD. Each is part of a route's text, so a guessed spelling
    /// leads to a route that nobody shares.
    /// </summary>
    public const string MSG_NOTIFY_CABINEBUILD_RESETPOS = nameof(MSG_NOTIFY_CABINEBUILD_RESETPOS);
    public const string MSG_NOTIFY_CHECK_ADS_ASSISTANCE_RED = nameof(MSG_NOTIFY_CHECK_ADS_ASSISTANCE_RED);
    public const string MSG_NOTIFY_GUN_TECHNOLOGY_IS_CAN_UPLEVEL = nameof(MSG_NOTIFY_GUN_TECHNOLOGY_IS_CAN_UPLEVEL);
    public const string MSG_NOTIFY_CLICK_NEW_GUN = nameof(MSG_NOTIFY_CLICK_NEW_GUN);
    public const string MSG_NOTIFY_REFRESH_GUN_SAMPLE_ITEM_SELECT = nameof(MSG_NOTIFY_REFRESH_GUN_SAMPLE_ITEM_SELECT);
    /// <summary>
    /// The identifier has REFRESG, so a search for REFRESH does not list this route although it
    /// stands for the same kind of message.
    /// </summary>
    public const string MSG_NOTIFY_REFRESG_DUNGEONSWAVE_RED = nameof(MSG_NOTIFY_REFRESG_DUNGEONSWAVE_RED);
    public const string MSG_NOTIFY_CLOSE_CERTIFICATION_DIALOG = nameof(MSG_NOTIFY_CLOSE_CERTIFICATION_DIALOG);
    public const string MSG_NOTIFY_CLOSE_NEWDISCOVER_DIALOG = nameof(MSG_NOTIFY_CLOSE_NEWDISCOVER_DIALOG);

    // Screens
    public const string TikTokCreateShortcutDialog = "Dialog/TikTok/TikTokCreateShortcutDialog.prefab";
    /// <summary>
    /// A screen's text is a path with forward slashes that starts at the folder Dialog and already
    /// contains the extension .prefab. The compiler does not check it against the assets: after a
    /// prefab is moved or renamed the code still builds, and the screen is missed only when
    /// something asks for it.
    /// </summary>
    public const string TikTokSideBarDialog = "Dialog/TikTok/TikTokSideBarDialog.prefab";
    public const string GMPropsListDialog = "Dialog/GMTool/GMPropsListDialog.prefab";
    public const string GMShipAllAttributeDialog = "Dialog/GMTool/GMShipAllAttributeDialog.prefab";
    public const string FiveStarAppraiseDialog = "Dialog/FiveStarAppraise/FiveStarAppraiseDialog.prefab";
    /// <summary>
    /// Lies in the folder of FiveStarAppraiseDialog. A folder can hold several screens, so the path
    /// cannot be worked out from the identifier, and moving a folder touches each constant that
    /// points into it.
    /// </summary>
    public const string AppraiseDialog = "Dialog/FiveStarAppraise/AppraiseDialog.prefab";
    public const string SuitableAgeDialog = "Dialog/SuitableAge/SuitableAgeDialog.prefab";
    public const string SettingDialog = "Dialog/SettingDialog/SettingDialog.prefab";
    public const string MainTaskDialog = "Dialog/MainTask/MainTaskDialog.prefab";
    public const string ShopDialog = "Dialog/Shop/ShopDialog.prefab";
    public const string ExChangeHeroDialog = "Dialog/Shop/ExChangeHeroDialog.prefab";
    public const string ExChangeHeroMsgDialog = "Dialog/Shop/ExChangeHeroMsgDialog.prefab";
    public const string MyHerosDialog = "Dialog/MyHerosDialog/MyHerosDialog.prefab";
    public const string HeroUpStarDialog = "Dialog/HeroUpStarDialog/HeroUpStarDialog.prefab";
    public const string HeroMsgDialog = "Dialog/HeroMsgDialog/HeroMsgDialog.prefab";
    public const string ShowRewardPropsDialog = "Dialog/Common/ShowRewardPropsDialog.prefab";
    public const string TenLotteriesDialog = "Dialog/Common/TenLotteriesDialog.prefab";
    public const string PropMsgDialog = "Dialog/Common/PropMsgDialog.prefab";
    public const string SkillMsgDialog = "Dialog/Common/SkillMsgDialog.prefab";
    public const string SturdyCrewDialog = "Dialog/Common/SturdyCrewDialog.prefab";
    public const string CompassAdDialog = "Dialog/Common/CompassAdDialog.prefab";
    public const string MiniGameExplainDialog = "Dialog/Common/MiniGameExplainDialog.prefab";
    public const string CommonAdGetRewardDialog = "Dialog/Common/CommonAdGetRewardDialog.prefab";
    public const string GetFunctionDialog = "Dialog/Common/GetFunctionDialog.prefab";
    public const string ShipPartRemainDialog = "Dialog/Common/ShipPartRemainDialog.prefab";
    public const string ChapterEndDialog = "Dialog/ChapterEndDialog/ChapterEndDialog.prefab";
    public const string BuildShipDialog = "Dialog/BuildShipDialog/BuildShipDialog.prefab";
    public const string BuildShipUpStageDialog = "Dialog/BuildShipDialog/BuildShipUpStageDialog.prefab";
    public const string ShipPartEffectDialog = "Dialog/BuildShipDialog/ShipPartEffectDialog.prefab";
    public const string ShipPartDialog = "Dialog/BuildShipDialog/ShipPartDialog.prefab";
    public const string AllShipPartDialog = "Dialog/BuildShipDialog/AllShipPartDialog.prefab";
    public const string TreasureDialog = "Dialog/TreasureDialog/TreasureDialog.prefab";
    public const string TreasureChooseOnceDialog = "Dialog/TreasureDialog/TreasureChooseOnceDialog.prefab";
    public const string SignInDialog = "Dialog/SignInDialog/SignInDialog.prefab";
    public const string SeaMapDialog = "Dialog/SeaMapDialog/SeaMapDialog.prefab";
    public const string SevenDayTaskDialog = "Dialog/SevenDayTaskDialog/SevenDayTaskDialog.prefab";
    public const string VoyageSettlementDialog = "Dialog/VoyageSettlementDialog/VoyageSettlementDialog.prefab";
    public const string SalvageClearDialog = "Dialog/SalvageClearDialog/SalvageClearDialog.prefab";
    public const string GunDialog = "Dialog/GunDialog/GunDialog.prefab";
    public const string ChangeGunDialog = "Dialog/GunDialog/ChangeGunDialog.prefab";
    public const string GunSampleDialog = "Dialog/GunSample/GunSampleDialog.prefab";
    public const string GunInfoDialog = "Dialog/GunSample/GunInfoDialog.prefab";
    public const string GetNweGunDialog = "Dialog/GunSample/GetNweGunDialog.prefab";
    public const string PubDialog = "Dialog/EventDialog/PubDialog.prefab";
    public const string TradeDialog = "Dialog/EventDialog/TradeDialog.prefab";
    public const string MarketDialog = "Dialog/EventDialog/MarketDialog.prefab";
    public const string TribeDialog = "Dialog/EventDialog/TribeDialog.prefab";
    public const string IslandDialog = "Dialog/EventDialog/IslandDialog.prefab";
    public const string AltarDialog = "Dialog/EventDialog/AltarDialog.prefab";
    public const string TradeDealDialog = "Dialog/EventDialog/TradeDealDialog.prefab";
    public const string RatInfestationDialog = "Dialog/EventDialog/RatInfestationDialog.prefab";
    public const string FireDialog = "Dialog/EventDialog/FireDialog.prefab";
    public const string DiscoveryRewardDialog = "Dialog/EventDialog/DiscoveryRewardDialog.prefab";
    public const string BoxInTheGroundDialog = "Dialog/EventDialog/BoxInTheGroundDialog.prefab";
    public const string ChallengeDialog = "Dialog/EventDialog/ChallengeDialog.prefab";
    public const string EventDialog = "Dialog/EventDialog/EventDialog.prefab";
    public const string SailEventEntryDialog = "Dialog/EventDialog/SailEventEntryDialog.prefab";
    public const string CommonTipDialog = "Dialog/CommonTipDialog/CommonTipDialog.prefab";
    public const string SalvageDialog = "Dialog/SalvageDialog/SalvageDialog.prefab";
    /// <summary>
    /// The only screen whose identifier and prefab do not end with Dialog. A filter on that ending
    /// would leave it out; the folder Dialog/ at the start and .prefab at the end are what the
    /// screens have in common.
    /// </summary>
    public const string SalvageDetail = "Dialog/SalvageDialog/SalvageDetail.prefab";
    public const string QuickBuildDialog = "Dialog/QuickBuildDialog/QuickBuildDialog.prefab";
    public const string SanYuanGuiDongDialog = "Dialog/SanYuanGuiDongDialog/SanYuanGuiDongDialog.prefab";
    public const string HuangJinKuangGongDialog = "Dialog/HuangJinKuangGong/HuangJinKuangGongDialog.prefab";
    public const string PuzzleDialog = "Dialog/PuzzleDialog/PuzzleDialog.prefab";
    /// <summary>
    /// The folder is spelled CollctionDialog while the prefab is spelled CollectionDialog. The path
    /// has to match the folder as it is named among the assets, so change both together or neither.
    /// </summary>
    public const string CollectionDialog = "Dialog/CollctionDialog/CollectionDialog.prefab";
    public const string CabinBuildMsgDialog = "Dialog/CabinBuildMsgDialog/CabinBuildMsgDialog.prefab";
    public const string CollectionBuildDialog = "Dialog/CollectionBuildDialog/CollectionBuildDialog.prefab";
    public const string ResearchMaterialDialog = "Dialog/ResearchMaterialDialog/ResearchMaterialDialog.prefab";
    public const string MiniGameClearDialog = "Dialog/MiniGameClearDialog/MiniGameClearDialog.prefab";
    /// <summary>
    /// Shares a folder with MiniGameClearDialog and not with CollectionDialog or
    /// CollectionBuildDialog, which have folders of their own.
    /// </summary>
    public const string CollectionShowDialog = "Dialog/MiniGameClearDialog/CollectionShowDialog.prefab";
    public const string NewDiscoveriesDialog = "Dialog/NewDiscoveriesDialog/NewDiscoveriesDialog.prefab";
    public const string CabinBuildOneDialog = "Dialog/CabinBuildDialog/CabinBuildOneDialog.prefab";
    public const string AdsAssistanceDialog = "Dialog/AdsAssistanceDialog/AdsAssistanceDialog.prefab";
    public const string NewListDialog = "Dialog/NewListDialog/NewListDialog.prefab";
    public const string DungeonsChooseDialog = "Dialog/DungeonsDialog/DungeonsChooseDialog.prefab";
    public const string DungeonsWaveDialog = "Dialog/DungeonsDialog/DungeonsWaveDialog.prefab";
    public const string DungeonsBossDialog = "Dialog/DungeonsDialog/DungeonsBossDialog.prefab";
    public const string DungeonsOverDialog = "Dialog/DungeonsDialog/DungeonsOverDialog.prefab";
    public const string BuyGunDialog = "Dialog/BuyGunDialog/BuyGunDialog.prefab";
    public const string GunStrengthenDialog = "Dialog/BuyGunDialog/GunStrengthenDialog.prefab";
    public const string GameplayTrailerDialog = "Dialog/GameplayTrailerDialog/GameplayTrailerDialog.prefab";
    public const string GetFishOneDialog = "Dialog/FishDialog/GetFishOneDialog.prefab";
    public const string DayFishDialog = "Dialog/FishDialog/DayFishDialog.prefab";
    public const string OnlineRewardDialog = "Dialog/OnlineRewardDialog/OnlineRewardDialog.prefab";
    public const string ChapterProcessRewardDialog = "Dialog/ChapterProcessRewardDialog/ChapterProcessRewardDialog.prefab";
    public const string InvitationRewardDialog = "Dialog/InvitationRewardDialog/InvitationRewardDialog.prefab";
    public const string CertificationDialog = "Dialog/CertificationDialog/CertificationDialog.prefab";
    public const string PrivacyDialog = "Dialog/PrivacyDialog/PrivacyDialog.prefab";
    public const string TermsDialog = "Dialog/PrivacyDialog/TermsDialog.prefab";
    /// <summary>
    /// Here the prefab is not named after the constant: BoatGameOverDialog leads to
    /// JYXCBoatGameOverDialog.prefab. Search for the constant to find its uses in code, and for the
    /// path to find the asset.
    /// </summary>
    public const string BoatGameOverDialog = "Dialog/JiuYuanXiaoChuan/JYXCBoatGameOverDialog.prefab";
    /// <summary>
    /// Folder and prefab share a name that the constant does not show, so a search of the assets
    /// for LogisticsDialog does not lead to this screen.
    /// </summary>
    public const string LogisticsDialog = "Dialog/JiuYuanXiaoChuan/JiuYuanXiaoChuan.prefab";

    // Scenes
    public const string TestScene = nameof(TestScene);
    /// <summary>
    /// The identifier is the scene's name, so renaming a constant in this group also changes which
    /// scene is asked for. A scene that gets a new name needs the same change here.
    /// </summary>
    public const string StartScene = nameof(StartScene);
    public const string MainScene = nameof(MainScene);
    public const string BattleScene = nameof(BattleScene);
    public const string SpiritPlantScene = nameof(SpiritPlantScene);
    public const string CatchMiniGameScene = nameof(CatchMiniGameScene);
    public const string FishScene = nameof(FishScene);

    // Items
    public const string Food_ID = "Food";
    /// <summary>
    /// The suffix _ID belongs to the identifier only; the item is called "Food". For that reason
    /// these texts are written out: nameof(Food_ID) would give "Food_ID", which is another text and
    /// so another item.
    /// </summary>
    public const string Wood_ID = "Wood";
    public const string Gold_ID = "Gold";
    public const string Diamond_ID = "Diamond";
    public const string SeaMap_ID = "SeaMap";
    /// <summary>
    /// Identifier and text differ in the middle: the item is "ChallengeRewardPoint", without Task.
    /// Code or data that takes the identifier for the item's name will not match it.
    /// </summary>
    public const string ChallengeTaskRewardPoint = "ChallengeRewardPoint";
    public const string TaskPoint = "TaskPoint";
    public const string ShipCompassTicket = "ShipCompassTicket";
    public const string TechnologyPoint = "TechnologyPoint";
    public const string OnlineTimePoint = "OnlineTimePoint";
    public const string FishingRod = "FishingRod";
    /// <summary>
    /// Not the same item as TaskPoint, although its text ends with that word. Compare item names
    /// whole; a test with EndsWith or Contains would confuse the two.
    /// </summary>
    public const string GoFishingTaskPoint = "GoFishingTaskPoint";
    public const string MinTimeProp_ID = "MinTimeProp";
    public const string HeroBadge_ID = "HeroBadge";
}
