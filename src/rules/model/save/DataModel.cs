namespace Dragonship.Model;

/// <summary>
/// All that a save holds of the player. Names, misspelt or not, are those of the save file. Maps keep the order in which their
/// entries came, because many rules take the first that fits.
/// </summary>
public class DataModel
{
    // Times are milliseconds since 1970 on the trusted clock, countdowns whole seconds.

    /// <summary>The last second that was counted; the gap to now is what the player was away.</summary>
    public long mLastReflashTime;
    public long mSaveDataTimestamp;
    public string mAppVersion = "0.0.0";
    public string? mSaveDataDes;

    public int mGuideGroupID;
    public int mGuideIndexID;
    public List<int> mFinishedGuideGroupList = [];

    /// <summary>The last look at the calendar.</summary>
    public long mLashLoginTime;

    /// <summary>What has already happened today. Only whether a key is there counts.</summary>
    public OrderedDictionary<string, object> mDayDatas = [];

    public bool mIsCompleteFiveStar;
    public bool mIsShowFiveStar;
    public bool mIsCreateShortcut;

    /// <summary>Everything countable, currencies included, by item id.</summary>
    public OrderedDictionary<string, long> mProps = [];

    /// <summary>All that was ever gained, by item id.</summary>
    public OrderedDictionary<string, long> mTotalProps = [];

    public long mLoginDayCount;
    public int mSignInDayIndex = 1;
    public bool mIsSignIn;

    public string? mMainTaskID;
    public long mMainTaskTimes;
    public TaskStatus mMainTaskStatus = TaskStatus.Pending;
    public int mChallengeTaskRoundIndex = 1;

    /// <summary>1 to 7.</summary>
    public int mChallengeTaskDayIndex = 1;
    public OrderedDictionary<string, TaskInfo> mAllChallengeTaskInfos = [];
    public OrderedDictionary<string, bool> mChallengeTaskRoundRewards = [];

    /// <summary>The chapter that the player sails.</summary>
    public int mUnlockChapterID;

    /// <summary>The next level that is not yet won.</summary>
    public int mUnlcokLevelID;
    public ChapterState mChapterState;

    public OrderedDictionary<long, MyHeroInfo> mMyHeroInfos = [];
    public OrderedDictionary<string, TreasureInfo> mTreasureInfos = [];

    public int mSeaMapAdCount;
    public OrderedDictionary<ShopBoxType, ShopBoxInfo> mShopBoxInfos = [];
    public List<string> mSeaMapDropIDs = [];

    /// <summary>Draws since a hero of that quality or a better one came, by quality.</summary>
    public OrderedDictionary<int, int> mDrawCardHeroTimes = [];
    public int mDrawCardListHeroIndex;
    public OrderedDictionary<int, HeroBadgeShopInfo> mHeroBadgeShopInfos = [];

    /// <summary>By slot number, from 1.</summary>
    public OrderedDictionary<int, GunInfo> mGunSlotInfos = [];

    public int mShipStage;
    public OrderedDictionary<ShipBuildType, ShipBuildInfo> mShipBuildInfos = [];
    public OrderedDictionary<string, TaskInfo> mShipUpStageTaskInfo = [];
    public OrderedDictionary<ShipBuildType, ShipBuildBuf> mShipBuildBuf = [];
    public int mCabinBuildMultSpeedAdCount;

    /// <summary>The salvage hold, first caught first.</summary>
    public List<string> mSalvageGoodsIDs = [];

    /// <summary>The cargo: trade goods by id, never an entry without any.</summary>
    public OrderedDictionary<string, long> mDealGoodsIDs = [];

    /// <summary>The ship's state between fights, such as its hull points.</summary>
    public OrderedDictionary<AttributeType, float> mShipAttributes = [];

    public long mShipCompassTimes;
    public long mShipCompassRecoveTime;
    public int mShipCompassAdCount;
    public int mShipCompassExecTimes;

    /// <summary>Of the chapter, 0 to 100.</summary>
    public float mSailExplore;

    public OrderedDictionary<long, TrainEventInfo> mTrainEventInfos = [];
    public long mTrainEventPointCount;
    public long mTrainEventPointDownTime;
    public int mTrainEventAdsTimes;
    public long mTrainEventTriggerDownTime;

    public OrderedDictionary<long, CollectInfo> mCollectInfos = [];

    public OrderedDictionary<string, bool> mNewGunRedIds = [];
    public OrderedDictionary<string, MyGunInfo> mMyGunInfos = [];
    public List<int> mGunTechnologyUnlockQualitys = [];
    public OrderedDictionary<int, GunRoomInfo> mGunRoomInfos = [];

    public int mAdsAsstanceTimes;
    public int mReceiveAdsAsstanceTimes;
    public bool mIsAutoSalvage;

    public OrderedDictionary<int, DungeonInfo> mDungeonInfos = [];

    /// <summary>Today's sweeps by dungeon; true while one waits to be taken.</summary>
    public OrderedDictionary<int, bool> mDungeonRewardInfos = [];

    // Ship parts as old saves hold them.
    public OrderedDictionary<long, ShipPartInfo> mShipPartInfos = [];
    public OrderedDictionary<ShipPartType, WearShipPartInfo> mWearShipPartInfos = [];
    public bool mShipPartDataIsFix;

    /// <summary>False in saves from the time when markets took what the next ship needs.</summary>
    public bool mTradedMaterialsAreBack;

    public OrderedDictionary<string, NewShipPartInfo> mNewShipPartInfos = [];
    public OrderedDictionary<ShipPartType, NewWearShipPartInfo> mNewWearShipPartInfos = [];

    public List<int> mPreFunctionRewardIDs = [];
    public List<int> mChapterProcessRewardIDs = [];

    public bool mActiveIsStart;
    public long mActiveStartTimestampNow;
    public long mActiveOnLineRound;
    public long mActiveDayOnLineTime;
    public List<string> mReceiveActiveDayOnLineTaskReward = [];
    public List<string> mReceiveActiveDayOnLinePointReward = [];
    public long mActiveGoFishingRound;
    public bool mIsActiveDuringTime;
    public OrderedDictionary<string, TaskInfo> mGoFishingTaskInfos = [];
    public List<string> mReceiveActiveGoFishingPointReward = [];

    public int mShopHeroShareTimes;
    public List<int> mShareInviteRewardIDs = [];
    public long mAdsTotalTimes;
    public long mGameOnLineTime;
    public long mCreateRoleTimestamp;

    // Kept in saves; the game does not read them.
    public bool mIsReciveSideBarReward;
    public int mBattleChapterID;
    public List<string> mHeroDropIDs = [];
    public int mShipCompassSeaMewCount;
    public OrderedDictionary<string, GunTechnologyInfo> mGunTechnologyInfos = [];
}
