/*
 * Owns one object for each design table and fills them all from CSV text. When the class is first
 * used, the field initializers create the tables through Add, which also enters them in one shared
 * list, and the static constructor then hooks Deinit to the reset of the world. The tables have no
 * rows until Init walks the list and loads them, so Init has to run before rules read a table.
 * LoadCSV supplies the text of a table by name and decides whether the player's test group has its
 * own version. Deinit walks the same list to empty the tables.
 */
namespace Dragonship.Data;

/// <summary>All design tables. They load once at the start, in the order in which they stand here, and nothing changes them afterwards.</summary>
public static class StaticDataInterface
{
    const string CommonFolder = "CSV";

    /// <summary>
    /// Has to stand above the tables. Static fields are initialized in the order of the text, and
    /// each Add below writes to this list; if it stood lower it would still be null, and the whole
    /// class would fail to initialize.
    /// </summary>
    static readonly List<IStaticTable> tables = [];

    /// <summary>
    /// A new table needs just a line like this one. Its position decides when it loads, so a table
    /// that looks into another while loading belongs below it. A table created without Add would
    /// not be in the list, and neither Init nor Deinit would reach it.
    /// </summary>
    public static readonly StaticConfig Configs = Add<StaticConfig>();
    public static readonly StaticGuide Guide = Add<StaticGuide>();
    public static readonly StaticProp Props = Add<StaticProp>();
    public static readonly StaticSignIn SignIn = Add<StaticSignIn>();
    public static readonly StaticTask Task = Add<StaticTask>();
    public static readonly StaticUnlock Unlock = Add<StaticUnlock>();
    public static readonly StaticSevenDayTaskReward SevenDayTaskReward = Add<StaticSevenDayTaskReward>();
    public static readonly StaticHero Hero = Add<StaticHero>();
    public static readonly StaticHeroUpLevel HeroUpLevel = Add<StaticHeroUpLevel>();
    public static readonly StaticTreasure Treasure = Add<StaticTreasure>();
    public static readonly StaticTreasureUpLevel TreasureUpLevel = Add<StaticTreasureUpLevel>();
    public static readonly StaticChapter Chapter = Add<StaticChapter>();
    public static readonly StaticChapterWave ChapterWave = Add<StaticChapterWave>();
    public static readonly StaticShop Shop = Add<StaticShop>();
    public static readonly StaticHeroCard HeroCard = Add<StaticHeroCard>();
    public static readonly StaticSeaMap SeaMap = Add<StaticSeaMap>();
    public static readonly StaticHeroStarAttribute HeroStarAttribute = Add<StaticHeroStarAttribute>();
    public static readonly StaticShipAttribute ShipAttribute = Add<StaticShipAttribute>();
    public static readonly StaticShipData ShipData = Add<StaticShipData>();
    public static readonly StaticDrift Drift = Add<StaticDrift>();
    public static readonly StaticEnemy Enemy = Add<StaticEnemy>();
    public static readonly StaticShipBuild ShipBuild = Add<StaticShipBuild>();
    public static readonly StaticGunUpLevel GunUpLevel = Add<StaticGunUpLevel>();
    public static readonly StaticGunType GunType = Add<StaticGunType>();
    public static readonly StaticMarket Market = Add<StaticMarket>();
    public static readonly StaticGift Gift = Add<StaticGift>();
    public static readonly StaticTrade Trade = Add<StaticTrade>();
    public static readonly StaticHeroQuality HeroQuality = Add<StaticHeroQuality>();
    public static readonly StaticJob Job = Add<StaticJob>();
    public static readonly StaticSkill Skill = Add<StaticSkill>();
    public static readonly StaticLevel Level = Add<StaticLevel>();
    public static readonly StaticSailEvent SailEvent = Add<StaticSailEvent>();
    public static readonly StaticEvent Event = Add<StaticEvent>();
    public static readonly StaticMiniGameSanXian MiniGameSanXian = Add<StaticMiniGameSanXian>();
    public static readonly StaticSailEventGroup SailEventGroup = Add<StaticSailEventGroup>();
    public static readonly StaticHuangJinKuangGong HuangJinKuangGong = Add<StaticHuangJinKuangGong>();
    public static readonly StaticHuangJinKuangGongSundries HuangJinKuangGongeSundries = Add<StaticHuangJinKuangGongSundries>();
    public static readonly StaticMantisEvent MantisEvent = Add<StaticMantisEvent>();
    public static readonly StaticDrawCard DrawCard = Add<StaticDrawCard>();
    public static readonly StaticDrawCardList DrawCardList = Add<StaticDrawCardList>();
    public static readonly StaticSailEventLevel SailEventLevel = Add<StaticSailEventLevel>();
    public static readonly StaticPuzzle Puzzle = Add<StaticPuzzle>();
    public static readonly StaticLogistics Logistics = Add<StaticLogistics>();
    public static readonly StaticCollectibles Collectibles = Add<StaticCollectibles>();
    public static readonly StaticMiniGameSpiritPlant MiniGameSpiritPlant = Add<StaticMiniGameSpiritPlant>();
    public static readonly StaticMiniGameSpiritGrass MiniGameSpiritGrass = Add<StaticMiniGameSpiritGrass>();
    public static readonly StaticMiniGameSpiritPlantProp MiniGameSpiritPlantProp = Add<StaticMiniGameSpiritPlantProp>();
    public static readonly StaticGunTechnology GunTechnology = Add<StaticGunTechnology>();
    public static readonly StaticMiniGameAnimalCatch StaticMiniGameAnimalCatch_t = Add<StaticMiniGameAnimalCatch>();
    /// <summary>
    /// Field and type have the same name. This compiles because only a type can stand between the
    /// angle brackets, so the name means the type there and the field elsewhere.
    /// </summary>
    public static readonly StaticMiniGameAnimalCatchAnimalt StaticMiniGameAnimalCatchAnimalt = Add<StaticMiniGameAnimalCatchAnimalt>();
    public static readonly StaticAdsAssistance AdsAssistance = Add<StaticAdsAssistance>();
    public static readonly StaticDungeon Dungeon = Add<StaticDungeon>();
    public static readonly StaticDungeonType DungeonType = Add<StaticDungeonType>();
    public static readonly StaticGunCardPool GunCardPool = Add<StaticGunCardPool>();
    public static readonly StaticGunAptitudeScore GunAptitudeScore = Add<StaticGunAptitudeScore>();
    public static readonly StaticShipPart ShipPart = Add<StaticShipPart>();
    public static readonly StaticShipPartSuit ShipPartSuit = Add<StaticShipPartSuit>();
    public static readonly StaticShipCompassList ShipCompassList = Add<StaticShipCompassList>();
    public static readonly StaticChapterProgressReward ChapterProgressReward = Add<StaticChapterProgressReward>();
    public static readonly StaticPreFunctionReward PreFunctionReward = Add<StaticPreFunctionReward>();
    public static readonly StaticShipPartUpLevel ShipPartUpLevel = Add<StaticShipPartUpLevel>();
    public static readonly StaticShipPartSampleLevel ShipPartSampleLevel = Add<StaticShipPartSampleLevel>();
    public static readonly StaticOnlinePointTaskReward OnlinePointTaskReward = Add<StaticOnlinePointTaskReward>();
    public static readonly StaticLimitActive LimitActive = Add<StaticLimitActive>();
    public static readonly StaticFishTaskPointReward FishTaskPointReward = Add<StaticFishTaskPointReward>();
    public static readonly StaticFishing Fishing = Add<StaticFishing>();
    public static readonly StaticGetFunction GetFunction = Add<StaticGetFunction>();
    public static readonly StaticTips Tips = Add<StaticTips>();
    public static readonly StaticShareReward ShareReward = Add<StaticShareReward>();

    /// <summary>
    /// Runs once in a process, after the field initializers above, so the list is complete before a
    /// reset can call Deinit.
    /// </summary>
    static StaticDataInterface() => World.OnReset(Deinit);

    /// <summary>
    /// A view of the list itself and not a copy, in the order of loading.
    /// </summary>
    public static IReadOnlyList<IStaticTable> Tables => tables;

    /// <summary>
    /// Loads every table. Cells that cannot be read are thrown together, each with its place, so that the game never runs on half of its data.
    /// </summary>
    public static void Init()
    {
        // One collection goes through all tables, and the count is tested only after the last one.
        // Three bad cells in three tables are thus reported in one run, not in three.
        var faults = new ContentFaults();
        foreach (var table in tables) table.Load(faults);
        if (faults.Found.Count > 0) throw new TableFaultException(faults);
        Log.Info("Common Static Data Init");
    }

    /// <summary>Forgets all rows.</summary>
    public static void Deinit()
    {
        // Only the rows go. The table objects and the list stay, so references to a table remain
        // valid and a later Init fills the same objects.
        foreach (var table in tables) table.DeInit();
    }

    /// <summary>The text of a table in the folder of the player's test group. That folder holds only what differs from the common one.</summary>
    public static CSVReader LoadCSV(string csvName)
    {
        var folder = ABTestManager.Instance.GetStaticDataPath();
        // Three things must hold for the group's own file: the folder is not the common one, the
        // file exists, and it has at least one byte. With a folder "CSV_B", the table "Hero" comes
        // from CSV_B/Hero.csv if that file has content, otherwise from CSV/Hero.csv. The choice is
        // for the whole table; rows of the two files are not mixed.
        var isOwn = folder != CommonFolder && Assets.FindFile($"{folder}/{csvName}.csv") is { } file && new FileInfo(file).Length > 0;
        return LoadCSV(isOwn ? folder : CommonFolder, csvName);
    }

    /// <summary>The text of a table in one folder. A missing table is logged and has no rows.</summary>
    public static CSVReader LoadCSV(string folder, string csvName)
    {
        // This overload takes the folder as given and does not fall back to the common one; that
        // choice is made by the caller above.
        var file = $"{folder}/{csvName}.csv";
        var reader = new CSVReader(file);
        reader.LoadCSVFile(Assets.LoadText(file, nameof(StaticDataInterface)));
        return reader;
    }

    static T Add<T>() where T : IStaticTable, new()
    {
        // Only creates the table. Its constructor runs while this class is being initialized, so
        // an exception there makes the whole class unusable, while a bad cell comes up later, in
        // Init.
        var table = new T();
        tables.Add(table);
        return table;
    }
}
