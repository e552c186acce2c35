namespace Dragonship.Model;

// A new player, loading, saving, and the mending of older saves.
public sealed partial class UserModel
{
    public static UserModel Load()
    {
        SaveJson.Prepare<UserModel>();
        if (PlayerPrefsEx.GetObject<UserModel>(Constant.KEY_USER_SAVE_DATA) is { } saved)
        {
            saved.mDataIsChanged = false;
            return instance = saved;
        }

        // The first steps of a new player already ask for the player.
        instance = new();
        instance.LoadInitData();
        return instance;
    }

    void LoadInitData()
    {
        var config = StaticDataInterface.Configs;
        UpdateProps(Constant.Gold_ID, config.GetLongDataById("StartGold"));
        UpdateProps(Constant.Diamond_ID, config.GetLongDataById("StartSliver"));
        UpdateProps(Constant.Wood_ID, config.GetLongDataById("StartWood"));
        mShipStage = 1;
        mBattleChapterID = mUnlockChapterID = config.GetIntDataById("StartChapterID");
        mUnlcokLevelID = config.GetIntDataById("StartLevelID");
        InitMainTaskInfo();
        InitChallengeTaskData();
        InitShipStageTaskInfo();
        InitShipBuildInfo();
        if (StaticDataInterface.Hero.GetDataByTypeID(config.GetDataById("StartHero")) is { } hero)
            ShipBuildOnWarHero(ShipBuildType.Deck, AddMyHero(hero.ID));
        if (StaticDataInterface.GunType.GetGunTypeData(config.GetDataById("StartGunId")) is { } gun)
        {
            var aptitude = CellLists.Numbers(gun.BaseAptitude);
            AddMyGunInfo(gun.ID, RandomHelper.RandomRange(aptitude[0], aptitude[1] + 1));
        }
        mShipCompassTimes = config.GetLongDataById("ShipCompassStartTimes");
        mShipCompassRecoveTime = config.GetLongDataById("ShipCompassRecoveTime");
        mLastReflashTime = mCreateRoleTimestamp = mLashLoginTime = Now;
        mIsLoadFinish = true;
        mDataIsChanged = true;
    }

    public void SaveData()
    {
        if (RunningManager.Instance.IsDeleteSaveData || !mDataIsChanged || IsBeforeFirstGuide()) return;
        mSaveDataTimestamp = Now;
        mAppVersion = Outside.AppVersion?.Invoke() ?? mAppVersion;
        try
        {
            PlayerPrefsEx.SetObject(Constant.KEY_USER_SAVE_DATA, this);
        }
        catch (Exception e)
        {
            Log.Error("用户信息保存失败", e);
            DialogManager.Instance.AddTipDialog("用户信息保存失败");
            return;
        }
        mDataIsChanged = false;
        Log.Info("用户信息保存成功");
    }

    // Whoever leaves in the first tutorial group begins anew.
    bool IsBeforeFirstGuide() =>
        !GameSettings.Instance.GAME_GUIDE_OFF && StaticDataInterface.Guide.GetCount() > 0
        && !mFinishedGuideGroupList.Contains(StaticDataInterface.Guide.GetStartGuideGroupID());

    void CheckSafeData()
    {
        FitToTables();
        InitGunInfo();
        InitShipBuildInfo();
        InitShopInfo();
        InitDungeonInfo();
        FixTreasureData();
        FixShipPartData();
        FixTradedMaterials();
        mDataIsChanged = true;
    }

    // The experience of treasures became items of the same id.
    void FixTreasureData()
    {
        foreach (var treasure in mTreasureInfos.Values)
        {
            if (treasure.exp <= 0) continue;
            UpdateProps(treasure.ID, treasure.exp);
            treasure.exp = 0;
        }
    }

    // Ship parts were single pieces once; now each further piece raises the level of the first.
    void FixShipPartData()
    {
        if (mShipPartDataIsFix) return;
        foreach (var part in mShipPartInfos.Values) UpLevelShipPart(part.ID);
        foreach (var worn in mWearShipPartInfos.Values)
            if (mShipPartInfos.TryGetValue(worn.partUID, out var part)) WearShipPart(part.ID);
        mShipPartInfos.Clear();
        mWearShipPartInfos.Clear();
        mShipPartDataIsFix = true;
        mDataIsChanged = true;
    }

    // Night markets once took materials that only a first victory gives, and without them there is never a larger ship.
    void FixTradedMaterials()
    {
        if (mTradedMaterialsAreBack) return;
        mTradedMaterialsAreBack = true;
        var ships = StaticDataInterface.ShipData.Rows;
        foreach (var material in ships.SelectMany(ship => CellLists.Texts(ship.UseGoodsIDs)).Distinct())
        {
            if (StaticDataInterface.Props.GetProps(material)?.Type != (int)PropType.ResearchMaterials || StaticDataInterface.Market.Rows.Any(offer => offer.CostID == material)) continue;
            var built = ships.Where(ship => ship.ShipStage < mShipStage)
                .Sum(ship => CellLists.Texts(ship.UseGoodsIDs).Zip(CellLists.Counts(ship.UseGoodsCounts)).Where(price => price.First == material).Sum(price => price.Second));
            var left = mTotalProps.GetValueOrDefault(material) - built;
            if (mProps.GetValueOrDefault(material) < left) mProps[material] = left;
        }
    }

    // Once the day was kept by the daily store alone. That store still writes its keys, which mean nothing to a record that knows its day.
    void FixOldDayData()
    {
        if (mLashLoginTime != 0) return;
        if (PlayerPrefsEx.GetObject<Dictionary<string, string>>(ReflashDataManager.REFLASH_DATA_KEY) is { } old)
        {
            foreach (var (key, value) in old) AddDayData(key, value);
            PlayerPrefsEx.DeleteKey(ReflashDataManager.REFLASH_DATA_KEY);
        }
        if (PlayerPrefsEx.GetString(ReflashDataManager.LASH_LOGIN_TIME_KYE) is { Length: > 0 } time) mLashLoginTime = Utils.LongParseByString(time);
        PlayerPrefsEx.DeleteKey(ReflashDataManager.LASH_LOGIN_TIME_KYE);
    }

    public void RefreshGameOnLineData() => FixOldDayData();
}
