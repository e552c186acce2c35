namespace Dragonship.UI.Common;

/// <summary>The cell for goods of any kind: their picture on the frame of their quality, and how many or how good. A tap tells more about them.</summary>
public sealed class GoodsItem : Component
{
    const string Frame = "QualityImages/img_tongyong_daojudi";
    const int LowestQuality = (int)QualityType.Q107;

    Image mBgIconImg, mPropGunSpecailImg;
    SceneObject mIsNewSignObj, mSuiPianSignObj, mNoHaveHeroStateObj;
    Button mClickBtnObj;

    /// <summary>A face for each kind of goods, with its picture and its labels. Kinds that look alike may share them.</summary>
    SceneObject mUnknownRewardRootObj, mPropRootObj, mRoleRoot, mTreasureRoot, mSalvageRoot, mCollectRoot, mShipPartRoot;
    Image mPropIconImg, mRoleIcon, mTreasureIcon, mSalvageIcon, mCollectImg, mShipPartImg;
    Text mPropCountTxt, mShipPartCountTxt, mLvTxt, mTreasureLvTxt, mCollectLvTxt, mStarTxt;

    /// <summary>What sets the player's own crew apart, if anything does.</summary>
    SceneObject? mHaveHeroStateObj;

    // Never shown, so a template may leave them out.
    Text? mTreasureCountTxt, mSalvageCountTxt;

    GoodsType mCurrentGoodType;
    GoodsInfo? mCurGoodInfo;

    // ---- what it shows

    public void Init(GoodsInfo goods, bool isCanClick)
    {
        SetIsNew(false);
        mCurGoodInfo = goods;
        HideAll();
        switch (goods.type)
        {
            case GoodsType.Props: InitProp(goods.ID, goods.count, isCanClick); break;
            case GoodsType.Hero: InitRole(goods.parameters?.GetValueOrDefault("heroInfo") as HeroBaseInfo, isCanClick); break;
            case GoodsType.Treasure: InitTreasure(goods.ID, isCanClick); break;
            case GoodsType.Salvage: InitSalvage(goods.ID, goods.count, isCanClick); break;
            case GoodsType.Collection: InitCollection(goods.ID, (int)goods.count, isCanClick); break;
            case GoodsType.ShipPart: InitShipPartRoot(goods, isCanClick); break;
        }
    }

    /// <summary>Keeps the record that it was given before: a tap tells about that one.</summary>
    public void InitProp(string propID, long count, bool isCanClick)
    {
        Begin(GoodsType.Props, isCanClick);
        if (StaticDataInterface.Props.GetProps(propID) is not { } row)
        {
            Log.Error("prop表中不存在" + propID);
            return;
        }
        var type = (PropType)row.Type;
        var isGun = type == PropType.GunTechnology;
        Show(mPropRootObj, mPropIconImg, $"{FolderOf(type)}/{row.BigIcon}", isGun ? row.Quality - 1 : row.Quality);
        mSuiPianSignObj.SetActive(type is PropType.HeroSuiPian or PropType.TreasureSuiPian or PropType.ShipPart2);
        mPropGunSpecailImg.Object.SetActive(isGun);
        if (isGun) Icons.Show($"QualityImages/txt_pin_{row.Quality}", mPropGunSpecailImg);
        else ShowCount(mPropCountTxt, count);
        mCurGoodInfo ??= new(GoodsType.Props, propID, 0);
    }

    /// <summary>Cards and shards show whom or what they are of.</summary>
    public static string FolderOf(PropType type) => type switch { PropType.HeroSuiPian => "HeroIcon", PropType.TreasureSuiPian => "Treasure", _ => "PropIcons" };

    public void InitRole(HeroBaseInfo? hero, bool isCanClick)
    {
        Begin(GoodsType.Hero, isCanClick);
        if (hero == null)
        {
            Log.Error("传入的HeroInfo为空----需要自行处理--");
            return;
        }
        if (hero.GetRealData() is not { } data || StaticDataInterface.Hero.GetData(hero.heroID) is not { } row)
        {
            Log.Error("不存在的" + hero.heroID);
            return;
        }
        Show(mRoleRoot, mRoleIcon, "HeroIcon/" + row.Icon, data.quality);
        ShowLevel(mLvTxt, hero.level);
        mStarTxt.Value = $"{data.star}星";
        HeroShowStarObj(true);
        mCurGoodInfo = Record(hero);
    }

    /// <summary>A hero whom nobody owns yet.</summary>
    public void InitRole(string heroTypeID, bool isCanClick)
    {
        mCurGoodInfo = new();
        Begin(GoodsType.Hero, isCanClick);
        if (StaticDataInterface.Hero.GetDataByTypeID(heroTypeID) is not { } row) return;
        Show(mRoleRoot, mRoleIcon, "HeroIcon/" + row.Icon, row.Quality);
        mCurGoodInfo = Record(new() { heroID = row.ID, level = 1 });
    }

    static GoodsInfo Record(HeroBaseInfo hero) => new(GoodsType.Hero, hero.heroID, 0) { parameters = new() { ["heroInfo"] = hero } };

    public void InitTreasure(string treasureID, bool isCanClick) => InitTreasureByIDAndLv(treasureID, 1, isCanClick);

    public void InitTreasureByIDAndLv(string treasureID, int level, bool isCanClick)
    {
        Begin(GoodsType.Treasure, isCanClick);
        if (StaticDataInterface.Treasure.GetTreasure(treasureID) is not { } row)
        {
            Log.Error("不存在的" + treasureID);
            return;
        }
        Show(mTreasureRoot, mTreasureIcon, "Treasure/" + row.Icon, row.Quality);
        ShowLevel(mTreasureLvTxt, level);
        mCurGoodInfo = new(GoodsType.Treasure, treasureID, 0);
    }

    /// <summary>What was fished out lies there one by one, so there is no count.</summary>
    public void InitSalvage(string salvageID, long count, bool isCanClick)
    {
        if (StaticDataInterface.Drift.GetDrift(salvageID) is not { } row)
        {
            Log.Error("不存在的" + salvageID);
            return;
        }
        Begin(GoodsType.Salvage, isCanClick);
        Show(mSalvageRoot, mSalvageIcon, "Salvage/" + row.Icon, row.Quality);
        mCurGoodInfo = new(GoodsType.Salvage, salvageID, 0);
    }

    public void InitCollection(string collectionID, long level, bool isCanClick)
    {
        Begin(GoodsType.Collection, isCanClick);
        if (StaticDataInterface.Collectibles.GetCollectibles(collectionID) is not { } row) return;
        Show(mCollectRoot, mCollectImg, "Collections/" + row.Icon, row.Quality);
        ShowLevel(mCollectLvTxt, level);
        mCurGoodInfo = new(GoodsType.Collection, collectionID, 0);
    }

    public void InitShipPartRoot(GoodsInfo goods, bool isCanClick)
    {
        // A part that nobody owns yet looks like its first level; level 0 has no picture to show off.
        Begin(GoodsType.ShipPart, isCanClick);
        var level = Math.Max(1, UserModel.Instance.mNewShipPartInfos.GetValueOrDefault(goods.ID)?.qualityLevel ?? 1);
        if (StaticDataInterface.ShipPart.GetShipPartData(goods.ID, level) is not { } row) return;
        Show(mShipPartRoot, mShipPartImg, "PropIcons/" + row.Icon, row.Quality);
        ShowCount(mShipPartCountTxt, goods.count);
        mCurGoodInfo = goods;
    }

    /// <summary>A reward that is still to be turned up.</summary>
    public void InitUnknownReward()
    {
        HideAll();
        mUnknownRewardRootObj.SetActive(true);
        SetCanClick(false);
    }

    // ---- small changes

    public void SetIsNew(bool isNew) => mIsNewSignObj.SetActive(isNew);

    /// <summary>A cell that tells nothing leaves taps to what it stands on.</summary>
    public void SetCanClick(bool isCanClick) => mClickBtnObj.Enabled = isCanClick;

    public void SetHaveGood() => mBgIconImg.Color = Color.White;

    /// <summary>An empty place.</summary>
    public void SetNoGood()
    {
        HideAll();
        SetCanClick(false);
        Icons.Show($"{Frame}{LowestQuality}", mBgIconImg);
        mBgIconImg.Color = Color.White.WithAlpha(127 / 255f);
    }

    public void PropHideCount() => mPropCountTxt.Object.SetActive(false);
    public void TreasureHideLv() => mTreasureCountTxt?.Object.SetActive(false);
    public void SalvageHideCount() => mSalvageCountTxt?.Object.SetActive(false);
    public void ShipPartHideCount() => mShipPartCountTxt.Object.SetActive(false);
    public void CollectionHideLv() => mCollectLvTxt.Object.SetActive(false);
    public void HeroShowStarObj(bool isShown) => mStarTxt.Object.SetActive(isShown);

    /// <summary>A hero that the player does not own stands in the dark.</summary>
    public void SetHaveHeroState(bool isOwned)
    {
        mRoleRoot.SetActive(true);
        mHaveHeroStateObj?.SetActive(isOwned);
        mNoHaveHeroStateObj.SetActive(!isOwned);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        if (mCurrentGoodType == GoodsType.None || mCurGoodInfo == null) return;
        AudioManager.Instance.PlayDefaultClickSound();
        GameFunction.OpenGoodsMsgDialog(mCurGoodInfo);
    }

    // ----

    void Begin(GoodsType type, bool isCanClick)
    {
        HideAll();
        SetHaveGood();
        SetCanClick(isCanClick);
        mCurrentGoodType = type;
        mHaveHeroStateObj?.SetActive(type == GoodsType.Hero);
    }

    void HideAll()
    {
        foreach (var face in (ReadOnlySpan<SceneObject>)[mUnknownRewardRootObj, mPropRootObj, mRoleRoot, mTreasureRoot, mSalvageRoot, mCollectRoot, mShipPartRoot]) face.SetActive(false);

        // On a shared face they would stay for the next kind.
        foreach (var label in (ReadOnlySpan<Text>)[mPropCountTxt, mShipPartCountTxt, mLvTxt, mTreasureLvTxt, mCollectLvTxt, mStarTxt]) label.Object.SetActive(false);
        foreach (var mark in (ReadOnlySpan<SceneObject>)[mPropGunSpecailImg.Object, mSuiPianSignObj, mNoHaveHeroStateObj]) mark.SetActive(false);
    }

    void Show(SceneObject face, Image icon, string picture, int quality)
    {
        face.SetActive(true);
        Icons.Show(picture, icon);
        Icons.Show($"{Frame}{quality}", mBgIconImg);
    }

    static void ShowCount(Text label, long count)
    {
        label.Value = GameFunction.GetScienceNumberNormalFont(count);
        label.Object.SetActive(true);
    }

    static void ShowLevel(Text label, long level)
    {
        label.Value = $"Lv.{level}";
        label.Object.SetActive(true);
    }
}
