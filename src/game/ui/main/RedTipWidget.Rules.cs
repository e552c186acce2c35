/*
 * Holds the question behind each kind of red dot. mRedType decides which table values
 * InitStaticData loads, which test fills mIsUnlockFunction, and which method IsRed asks.
 * InitStaticData and InitUnlockFunctionData must run before IsRed, since the questions read the
 * fields they fill. Where a feature has a general and a special dot, such as Build and
 * BuildUpStage, the general one stays off while the special one is on.
 */
namespace Dragonship.UI.Main;

// What each kind of dot asks.
public sealed partial class RedTipWidget
{
    // What the tables say is read once, and only by the kind that asks for it.
    int mSeaMapFragmentCount;
    /// <summary>
    /// These stay 0 unless InitStaticData runs for the kind that needs them, so their questions
    /// only make sense on a widget of that kind.
    /// </summary>
    long mShipCompassMaxTime, mHeroGold1, mHeroGold10;
    OrderedDictionary<int, Static_ShipBuild_t> mAllCabinBuilds = [];
    List<Static_Task_t>? mOnlineTaskDatas;
    List<Static_ShipPart_t>? mAllShipPartData;
    List<Static_PreFunctionReward_t>? mAllPreFunctionReward_Ts;

    static UserModel Player => UserModel.Instance;

    public void InitStaticData()
    {
        var config = StaticDataInterface.Configs;
        switch (mRedType)
        {
            case RedType.Treasure: mSeaMapFragmentCount = config.GetIntDataById("SeaMapFragmentCount"); break;
            case RedType.Compass: mShipCompassMaxTime = config.GetLongDataById("ShipCompassMaxTimes"); break;
            case RedType.Shop: (mHeroGold1, mHeroGold10) = (config.GetLongDataById("ShopHeroBoxGold1"), config.GetLongDataById("ShopHeroBoxGold10")); break;
            case RedType.CabinBuild: mAllCabinBuilds = StaticDataInterface.ShipBuild.GetAllOneShipCabineBuildData(); break;
        }
    }

    /// <summary>
    /// The answer is kept until the next call; goods, victories, a larger ship and a new day bring
    /// one. Fish and OnlineReward take any number from 0 up as a running event. Kinds not listed,
    /// such as Shop, count as open.
    /// </summary>
    public void InitUnlockFunctionData() => mIsUnlockFunction = mRedType switch
    {
        RedType.SevenTask => GameFunction.IsUnlockDailyTask(false),
        RedType.SignIn => GameFunction.IsUnlockSign(false),
        RedType.Build or RedType.BuildUpStage => GameFunction.IsUnlockBuild(false),
        RedType.Gun or RedType.GunIsNew => GameFunction.IsUnlockGun(false),
        RedType.Treasure => GameFunction.IsUnlockFunctionTreasure(false),
        RedType.Hero => GameFunction.IsUnlockCrew(false),
        RedType.Compass => GameFunction.IsUnlockFunctionCompass(false),
        RedType.AdsAssistance => GameFunction.IsUnlockFunctionAdsAssintance(false),
        RedType.CabinBuild => GameFunction.IsUnlockFunctionCabinBuild(false),
        RedType.GunTechnology or RedType.GunTechnologyNew => GameFunction.IsUnlockFunctionGunTechnology(false),
        RedType.Dungeons => GameFunction.IsUnlockFunctionDungeon(false),
        RedType.PreGameReward => GameFunction.IsUnlockFunctionPreGame(false),
        RedType.ShipPartUp => GameFunction.IsUnlockShipPart(false),
        RedType.Fish => RunningManager.Instance.IsDuringLimitActive(Constant.Active_GoFishing) >= 0,
        RedType.OnlineReward => RunningManager.Instance.IsDuringLimitActive(Constant.Active_Online) >= 0,
        _ => true,
    };

    /// <summary>
    /// HangUp has no question here; CheckRed never asks for that kind.
    /// </summary>
    bool IsRed() => mRedType switch
    {
        RedType.MainTask => MainTaskIsRed(),
        RedType.SevenTask => SevenTaskChallengeIsRed(),
        RedType.SignIn => SignInIsRed(),
        RedType.Build => IsBuildRed(),
        RedType.Gun => IsGunRed(),
        RedType.Treasure => IsTreasureRed(),
        RedType.Hero => IsRoleRed(),
        RedType.Shop => IsShopRed(),
        RedType.Compass => IsCompass(),
        RedType.BuildUpStage => IsBuildUpStage(),
        RedType.AdsAssistance => IsAdsAssintance(),
        RedType.CabinBuild => IsCabinBuildIsRed(),
        RedType.GunTechnology => IsGunTechnologyRed(),
        RedType.ChangeGun => IsChangeGunRed(),
        RedType.Dungeons => DungeonIsRed(),
        RedType.GunIsNew => IsGunNew(),
        RedType.GunTechnologyNew => IsGunTechnologyNewQuality(),
        RedType.PreGameReward => PreGameIsRed(),
        RedType.ShipPartUp => ShipPartUpIsRed(),
        RedType.Fish => GoFishIsRed(),
        RedType.OnlineReward => OnlineRewardIsRed(),
        RedType.ChapterReward => ChapterRewardIsRed(),
        _ => false,
    };

    /// <summary>
    /// A prop without an entry counts as 0.
    /// </summary>
    static long Own(string propID) => Player.mProps.GetValueOrDefault(propID);

    // ---- tasks and gifts

    public bool MainTaskIsRed() => Player.mMainTaskStatus == TaskStatus.Completed;
    public bool SignInIsRed() => mIsUnlockFunction && !Player.mIsSignIn;

    public bool SevenTaskChallengeIsRed()
    {
        if (!mIsUnlockFunction) return false;
        if (Player.mAllChallengeTaskInfos.Values.Any(IsDone)) return true;
        // The milestones are taken in turn: only the next one counts.
        var next = StaticDataInterface.SevenDayTaskReward.GetTaskRewardByRound(Player.mChallengeTaskRoundIndex)
            .Find(row => !Player.mChallengeTaskRoundRewards.GetValueOrDefault(row.Id));
        // Once all milestones of the round are taken, next is null and the dot stays off. If the
        // next one asks for 50 points, 49 are too few and 50 light it.
        return next != null && Own(Constant.ChallengeTaskRewardPoint) >= next.RequirePoint;
    }

    /// <summary>
    /// AdsID is used as a threshold: if the next row has 5, the dot lights at 5 times. No next row
    /// means no dot.
    /// </summary>
    public bool IsAdsAssintance() => mIsUnlockFunction
        && StaticDataInterface.AdsAssistance.GetNextTimesReward(Player.mReceiveAdsAsstanceTimes) is { } next && Player.mAdsAsstanceTimes >= next.AdsID;

    public bool PreGameIsRed() => mIsUnlockFunction && (mAllPreFunctionReward_Ts ??= StaticDataInterface.PreFunctionReward.GetAllData())
        .Exists(row => !Player.mPreFunctionRewardIDs.Contains(row.Id) && GameFunction.IsUnlockFunction(row.UnlockKey, false));

    public bool ChapterRewardIsRed() =>
        StaticDataInterface.ChapterProgressReward.Rows.Any(row => row.ChapterID <= Player.mUnlockChapterID && !Player.mChapterProcessRewardIDs.Contains(row.Id));

    /// <summary>
    /// Either a finished fishing task lights the dot, or a point reward of the current round that
    /// is reached and not yet taken.
    /// </summary>
    public bool GoFishIsRed() => mIsUnlockFunction
        && (Player.mGoFishingTaskInfos.Values.Any(IsDone) || StaticDataInterface.FishTaskPointReward.GetAllDataByRound((int)Player.mActiveGoFishingRound)
            .Exists(row => !Player.mReceiveActiveGoFishingPointReward.Contains(row.Id) && Own(Constant.GoFishingTaskPoint) >= row.RequirePoint));

    /// <summary>
    /// The online time is divided by 60 before it is compared, so 600 meets a CompleteNumber of 10.
    /// Point rewards are tested first, and the task table is read only when none of them is due.
    /// </summary>
    public bool OnlineRewardIsRed() => mIsUnlockFunction
        && (StaticDataInterface.OnlinePointTaskReward.GetAllDatas()
                .Exists(row => !Player.mReceiveActiveDayOnLinePointReward.Contains(row.Id) && Own(Constant.OnlineTimePoint) >= row.RequirePoint)
            || (mOnlineTaskDatas ??= StaticDataInterface.Task.GetTasksByKind((int)TaskKind.OnLine))
                .Exists(task => !Player.mReceiveActiveDayOnLineTaskReward.Contains(task.ID) && Player.mActiveDayOnLineTime / 60 >= task.CompleteNumber));

    static bool IsDone(TaskInfo task) => task.taskStatus == TaskStatus.Completed;

    // ---- ship

    public bool IsBuildRed() => mIsUnlockFunction && !IsBuildUpStage() && Player.mShipBuildInfos.Keys.Any(type =>
        StaticDataInterface.ShipBuild.GetDefaultShipBuildData((int)type)?.BuildPageType == (int)BuildPageType.Deck && GameFunction.ShipBuildCanUpLv(type));

    public bool IsBuildUpStage() => mIsUnlockFunction && GameFunction.IsBuildUpStage();

    public bool IsCabinBuildIsRed()
    {
        if (!mIsUnlockFunction) return false;
        // For a kind other than CabinBuild the list is empty, which leaves only the reward check
        // below.
        foreach (var type in mAllCabinBuilds.Keys)
            if (GameFunction.CabinBuildIsCanUpLv((ShipBuildType)type, true) || GameFunction.CabinBuildIsCanAddGood((ShipBuildType)type)) return true;
        return GameFunction.CabinBuildIsCanGetReward();
    }

    public bool ShipPartUpIsRed() => mIsUnlockFunction && (mAllShipPartData ??= StaticDataInterface.ShipPart.GetAllOneSuitDatas()).Exists(part =>
    {
        // A part without an entry counts as level 0. PartID is also the prop ID, so the pieces
        // owned are measured against the Exp of the current level; at the top level the dot stays
        // off.
        var level = Player.mNewShipPartInfos.GetValueOrDefault(part.PartID)?.qualityLevel ?? 0;
        var levels = StaticDataInterface.ShipPartUpLevel;
        return !levels.IsMaxLevel(level) && levels.GetLevelData(level) is { } row && Own(part.PartID) >= row.Exp;
    });

    // ---- guns

    public bool IsGunRed() => mIsUnlockFunction && !IsGunNew() && Player.mGunSlotInfos.Keys.Any(slot => GameFunction.GunIsUp(slot, false));
    public bool IsGunNew() => Player.mNewGunRedIds.ContainsValue(true);

    /// <summary>
    /// The chapter's quality needs a pool row, a draw the player can pay for, and a room that is
    /// still useful; a missing row keeps the dot off.
    /// </summary>
    public bool IsGunTechnologyRed() => mIsUnlockFunction && !IsGunTechnologyNewQuality()
        && StaticDataInterface.GunCardPool.GetGunCardData(GunQualityOfChapter) is { } room && ApiHelper.CanDrawGunCard(room) && GameFunction.IsGunRoomUseful(room);

    /// <summary>
    /// Lights while the quality of the unlocked chapter is missing from the player's list.
    /// </summary>
    public bool IsGunTechnologyNewQuality() => mIsUnlockFunction && !Player.mGunTechnologyUnlockQualitys.Contains(GunQualityOfChapter);

    /// <summary>Whether a new gun is better than the worst one on board. A smaller number is a better quality.</summary>
    public bool IsChangeGunRed()
    {
        var worst = 100;
        foreach (var slot in Player.mGunSlotInfos.Values) worst = Math.Max(worst, QualityOf(slot.gunID) ?? 0);
        foreach (var (gunID, isNew) in Player.mNewGunRedIds)
            if (isNew && QualityOf(gunID) < worst) return true;
        return false;
    }

    static int GunQualityOfChapter => StaticDataInterface.Chapter.GetGunTechnologyQuality(Player.mUnlockChapterID);
    /// <summary>
    /// Null stands for no gun or an ID without a row. Null is never smaller in a comparison, so
    /// such a new gun does not light the ChangeGun dot.
    /// </summary>
    static int? QualityOf(string? gunID) => gunID == null ? null : StaticDataInterface.GunType.GetGunTypeData(gunID)?.Quality;

    // ---- crew, treasures, shop, compass, dungeons

    public bool IsRoleRed() => mIsUnlockFunction && (Player.mMyHeroInfos.Values.Any(hero => hero.isNew) || Player.mShipBuildInfos.Values.Any(facility => facility.heroUIDs.Exists(CanGrow)));

    static bool CanGrow(long uid)
    {
        var (heroes, levels) = (StaticDataInterface.Hero, StaticDataInterface.HeroUpLevel);
        // The hero, its table row and the row of its level must all be found; a UID that fits no
        // hero is passed over.
        if (!Player.mMyHeroInfos.TryGetValue(uid, out var hero) || heroes.GetData(hero.heroID) is not { } row || levels.GetData(hero.level) is not { } level) return false;
        // Before the chapter that the level asks for, or at the highest level, neither way of
        // growing is tested.
        if (Player.mUnlockChapterID < level.UnlcokChapterID || hero.level >= levels.GetMaxLv()) return false;
        // The cost of the next level or that of the next form is enough. The && binds tighter than
        // the ||, so a missing NextID row rules out only the second way.
        return ApiHelper.PropsCostIsEnough(level.UseGoodsIDs, level.UseGoodsCounts, false)
            || heroes.GetData(row.NextID) != null && ApiHelper.PropsCostIsEnough(row.UsePropIDs, row.UsePropCounts, false);
    }

    /// <summary>
    /// A treasure without an entry counts as level 0, so with enough fragments one treasure below
    /// its top level lights the dot.
    /// </summary>
    public bool IsTreasureRed() => mIsUnlockFunction && Own(Constant.SeaMap_ID) >= mSeaMapFragmentCount
        && StaticDataInterface.Treasure.Rows.Any(row => !StaticDataInterface.TreasureUpLevel.IsMaxLevel(Player.mTreasureInfos.GetValueOrDefault(row.ID)?.level ?? 0));

    /// <summary>
    /// The smaller amount decides: with 100 and 900, owning 100 is enough. Before InitStaticData
    /// has run for Shop both are 0 and the test would pass for an empty purse.
    /// </summary>
    public bool IsShopRed() => Own(Constant.Diamond_ID) >= Math.Min(mHeroGold1, mHeroGold10);

    /// <summary>
    /// Lights only when the uses are full, not as soon as one is there.
    /// </summary>
    public bool IsCompass() => mIsUnlockFunction && Player.mShipCompassTimes >= mShipCompassMaxTime;

    public bool DungeonIsRed()
    {
        if (!mIsUnlockFunction) return false;
        foreach (var type in StaticDataInterface.DungeonType.GetAllData().Keys)
            if (GameFunction.IsShowRedDungeons((DungeonsType)type)) return true;
        return false;
    }
}
