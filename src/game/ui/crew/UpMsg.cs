/*
 * Shows one hero in full and keeps the view current. Init takes the roster, the place and the
 * callbacks from the crew dialog; RefreshHeroMsg(int) then picks the hero, and RefreshHeroMsg()
 * reads its present state and redraws everything. The latter can be called at any time, and is
 * after a level, a star or a change of goods. mID and mStaticHeroData say who is shown, while
 * mHeroUid and mIsUnlockHero are worked out again at each redraw.
 */
namespace Dragonship.UI.Crew;

/// <summary>All about one of the crew: what it can, what it could learn, and where it works.</summary>
public sealed partial class UpMsg : Component, IMessageHandler
{
    static readonly Color enough = Color.FromBytes(237, 237, 229);
    static readonly Color tooLittle = Color.FromBytes(244, 69, 87);

    // Who it is, and what it can.
    HeroUISkeletonCtr mHeroUISkeletonCtr;
    Image mQualityIcon, mQualityLightIcon;
    Image[] mStars;
    HeroAttrItem[] mHeroAttrItems;
    SceneObject mLine1, mLine2;
    SkillUiItem mSkillUiItem1, mSkillUiItem2;
    Text mNameTxt, mPinFenTxt, mTalkTxt;

    // Stars and cards.
    SceneObject mUpStarBtn, mMaxStarObj, mStarRedObj;
    ReadyLook mUpStarBgImg;
    Image mFillImg;
    Text mStarTxt, mSuiPianTxt;

    // The level.
    SceneObject mUpLvBtn, mMaxLvObj, mUpLvRemainObj, mLvRedObj, mGoldObj;
    ReadyLook mUpLvBgImg;
    Text mLvTxt, mRemainLvText, mGoldTxt;
    Image mGoldIconImg;
    SceneObject mUpSkeleGParent, mUpLvSkeletonGPrefab;

    SceneObject mUpOnWarObj, mDownOnWarObj;
    ReadyLook mOnWarBgImg;

    /// <summary>
    /// True when the player has the hero shown. It gates every button but closing, and the ready
    /// marks too.
    /// </summary>
    bool mIsUnlockHero;
    /// <summary>
    /// -1 while a stranger is shown.
    /// </summary>
    long mHeroUid = -1;
    /// <summary>
    /// A place in mHeroStaticDataList when the player has anybody, else in roster.
    /// </summary>
    int mChildSelectIndex;

    /// <summary>The cabin for which the crew screen is open; None for the deck.</summary>
    ShipBuildType mShipBuildType;

    /// <summary>The first star of the one who is shown, and its row.</summary>
    string mID = "";
    Static_Hero_t? mStaticHeroData;

    /// <summary>What the cabin asks for.</summary>
    List<JobNeedAttrType> mJobNeedAttrs = [];

    /// <summary>All whom the crew screen shows, and those of them whom the player has.</summary>
    List<Static_Hero_t> roster = [], mHeroStaticDataList = [];
    Action? mWarRefreshMsgCallBack;
    Action<int>? mCloseCallBack;
    /// <summary>
    /// Level-up figures, kept for reuse by PlayEffect.
    /// </summary>
    readonly List<Figure> mUpLvSkeletonGs = [];

    static UserModel Player => UserModel.Instance;
    static StaticHeroUpLevel Levels => StaticDataInterface.HeroUpLevel;

    protected override void OnCreate() => MessageManager.Instance.AddListener(Constant.MSG_UPDATE_PROPS, this);
    /// <summary>
    /// Needed so that the message manager doesn't go on calling a panel that is gone.
    /// </summary>
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    /// <summary>Food or name cards may come meanwhile.</summary>
    public void MessageCallbackHandler(string route, object? msg)
    {
        // A hidden panel needs no redraw, as Init draws it afresh when it is opened again.
        if (Object.ActiveInHierarchy) RefreshHeroMsg();
    }

    protected override void OnStart()
    {
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/MyHerosDialog/DebugButtons.prefab", Object);
    }

    public void Init(int selectIndex, ShipBuildType shipBuildType, List<Static_Hero_t> staticHeroDatas, Action? warCallBack, Action<int>? closeCallBack)
    {
        (mWarRefreshMsgCallBack, mCloseCallBack, mShipBuildType, roster) = (warCallBack, closeCallBack, shipBuildType, staticHeroDatas);
        // Needs a roster with at least one row, since a remainder by 0 throws.
        mChildSelectIndex = selectIndex % roster.Count;
        mJobNeedAttrs = [];
        if (shipBuildType != ShipBuildType.None)
        {
            if (Player.mShipBuildInfos.GetValueOrDefault(shipBuildType)?.GetRow() is not { } cabin || StaticDataInterface.Job.GetJobData(cabin.Job) is not { } job) return;
            // Has to be set before the refresh below, which passes it to the chart. For the deck
            // the list stays empty.
            mJobNeedAttrs = CabinJob.GetTypes(job);
        }
        // FindAll keeps the order. As the roster has friends first, a friend's index here is the
        // same as there, and so the index given back on closing fits the dialog's list.
        mHeroStaticDataList = roster.FindAll(row => GameFunction.IsAlreadyHasHero(row.HeroTypeID));
        RefreshHeroMsg(mChildSelectIndex);
    }

    /// <summary>Walks through the crew; who only looks at strangers walks through the roster.</summary>
    void RefreshHeroMsg(int index)
    {
        mChildSelectIndex = index;
        // With friends, the remainder keeps the index in range. Without any, a place outside the
        // roster gives null, and the panel is left as it is.
        mStaticHeroData = mHeroStaticDataList.Count > 0 ? mHeroStaticDataList[index % mHeroStaticDataList.Count] : roster.ElementAtOrDefault(index);
        if (mStaticHeroData == null) return;
        mID = mStaticHeroData.ID;
        // Called here and not in the redraw, so the random line changes with the hero and not with
        // each level or delivery of goods.
        ShowTalk();
        RefreshHeroMsg();
    }

    /// <summary>
    /// Works from mID through the hero's type to the owned hero. For a stranger there is none: the
    /// first star's row at level 1 is drawn instead.
    /// </summary>
    void RefreshHeroMsg()
    {
        if (mStaticHeroData == null) return;
        // Must come before RefreshOnWarState, which compares its argument with this field.
        mHeroUid = GetHeroUid(mID);
        var hero = Player.mMyHeroInfos.GetValueOrDefault(mHeroUid);
        mIsUnlockHero = hero != null;
        if (hero != null) mPinFenTxt.Value = $"战力 {GameFunction.GetScienceNumberNormalFont((long)GameFunction.GetHeroPower(hero))}";
        RefreshOnWarState(mHeroUid);
        SetCommonData(StaticDataInterface.Hero.GetData(hero?.heroID) ?? mStaticHeroData, hero?.level ?? 1);
        ApiHelper.ChangeHeroIsNotNew(mHeroUid);
    }

    /// <summary>Whatever its star is by now; -1 for a stranger.</summary>
    public static long GetHeroUid(string id) => StaticDataInterface.Hero.GetData(id) is { } row ? GameFunction.GetMyHero(row.HeroTypeID)?.uid ?? -1 : -1;

    void ShowTalk()
    {
        var talk = CellLists.Texts(StaticDataInterface.HeroCard.GetHeroCardDataByHeroType(mStaticHeroData!.HeroTypeID)?.Talk);
        // No lines for this type, no empty quotation marks.
        mTalkTxt.Value = talk.Count > 0 ? $"“{RandomHelper.RandomItem(talk)}”" : "";
    }

    void SetCommonData(Static_Hero_t row, int level)
    {
        HeroPortrait.Show(row, mHeroUISkeletonCtr, mNameTxt, mQualityIcon, mQualityLightIcon, mStars);
        HeroChart.Show(mHeroAttrItems, mLine1, mLine2, row.ID, level, mJobNeedAttrs);
        HeroSkills.Show([mSkillUiItem1, mSkillUiItem2], row);
        ShowCards(row);
        ShowLevel(level);
    }

    /// <summary>
    /// The last star hides the button and the card count. The ready look and the red dot need both
    /// an owned hero and enough cards.
    /// </summary>
    void ShowCards(Static_Hero_t row)
    {
        var cards = new HeroCards(row);
        mStarTxt.Value = $"{row.Star}";
        mMaxStarObj.SetActive(cards.IsLastStar);
        mUpStarBtn.SetActive(!cards.IsLastStar);
        mSuiPianTxt.Object.SetActive(!cards.IsLastStar);
        mSuiPianTxt.Value = cards.Text;
        mFillImg.FillAmount = cards.Part;
        mUpStarBgImg.Show(mIsUnlockHero && cards.IsEnough);
        mStarRedObj.SetActive(mIsUnlockHero && cards.IsEnough);
    }

    /// <summary>A level can wait for its price, for a chapter, or be the last.</summary>
    void ShowLevel(int level)
    {
        // The second number is the limit for the chapter reached so far, not the last level of
        // all, which decides about row below.
        mLvTxt.Value = $"Lv.{level}/{Levels.GetCurMaxLv(Player.mUnlockChapterID)}";
        // The row of the present level carries the price of the next one; null means that the last
        // level is reached.
        var row = level < Levels.GetMaxLv() ? Levels.GetData(level) : null;
        // Comparing with null gives false, so a hero at the last level never counts as blocked.
        var isBlocked = Player.mUnlockChapterID < row?.UnlcokChapterID;
        mMaxLvObj.SetActive(row == null);
        mUpLvBtn.SetActive(row != null);
        mUpLvRemainObj.SetActive(isBlocked);
        mGoldObj.SetActive(row != null && !isBlocked);
        // A row that asks for chapter 6 tells the player to pass chapter 5.
        if (isBlocked) mRemainLvText.Value = $"通过第{row!.UnlcokChapterID - 1}章可升级";
        // ShowPrice also draws the price, so its place matters: after the null and chapter checks,
        // but before mIsUnlockHero, so that a stranger's price is drawn as well.
        var isReady = row != null && !isBlocked && ShowPrice(row) && mIsUnlockHero;
        mUpLvBgImg.Show(isReady);
        mLvRedObj.SetActive(isReady);
    }

    /// <summary>Answers whether the player can pay it.</summary>
    bool ShowPrice(Static_HeroUpLevel_t level)
    {
        var price = Utils.LongParseByString(level.UseGoodsCounts);
        // Goods that the player has never had count as 0. Owning exactly the price is enough: 500
        // pays for 500.
        var isEnough = Player.mProps.GetValueOrDefault(level.UseGoodsIDs) >= price;
        if (StaticDataInterface.Props.GetProps(level.UseGoodsIDs) is { } good) Icons.Show("PropIcons/" + good.SmallIcon, mGoldIconImg);
        mGoldTxt.Value = GameFunction.GetScienceNumberNormalFont(price);
        mGoldTxt.Color = isEnough ? enough : tooLittle;
        return isEnough;
    }

    /// <summary>Somebody went to work or left it.</summary>
    public void RefreshOnWarState(long uid)
    {
        // The slots report any hero who leaves, and only the one shown may change these buttons.
        if (uid != mHeroUid) return;
        var isAtWork = JudgeIsOnWar(uid);
        mUpOnWarObj.SetActive(!isAtWork);
        mDownOnWarObj.SetActive(isAtWork);
    }

    public static bool JudgeIsOnWar(long uid) => GameFunction.HeroIsOnShipBuild(uid);
    public void SetOnWarBgImg(bool isCanOnWar) => mOnWarBgImg.Show(isCanOnWar);
}
