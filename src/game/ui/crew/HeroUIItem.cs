/*
 * Shows one roster entry and reports a tap on it to the roster. Init looks up the table row of the
 * given id, then the player's own hero of the same type, and from that picks either the owned view
 * or the stranger's view. The uid found there is kept, and the hero is looked up by it again
 * whenever the red mark is worked out. While the cell lives, a change of the player's props works
 * out that mark anew. The roster's setters adjust single parts afterwards, so they belong after
 * Init, except SetRedState, which Init already reads.
 */
namespace Dragonship.UI.Crew;

/// <summary>A cell of the roster: one of the crew with level, stars, cards and job, or somebody yet to be met.</summary>
public sealed class HeroUIItem : Component, IMessageHandler
{
    SceneObject mUpRedObj, mChooseLightObj, mMaskObj, mCarrerObj, mHaveMsgObj, mNoHaveMsgObj, mEmptyObj, mUpStarObj;

    /// <summary>The face of one's own crew, and of a stranger.</summary>
    Image mHeroIcon1, mHeroIcon2;
    Image mQualityBgImg, mFillImg;
    Text mLvTxt, mStarTxt, mSuiPianTxt, mCarrerTxt;
    Action<string, int>? mChooseCallBack;
    string mId = "";
    int mDataIndex;
    Static_Hero_t? mStaticHeroData;
    /// <summary>
    /// -1 stands for nobody: the player does not have this crew member, or the id has no row.
    /// </summary>
    long mHeroUid = -1;
    bool mIsShowRedState = true;

    public string mHeroID => mId;

    static UserModel Player => UserModel.Instance;
    MyHeroInfo? Hero => Player.mMyHeroInfos.GetValueOrDefault(mHeroUid);

    protected override void OnStart() => MessageManager.Instance.AddListener(Constant.MSG_UPDATE_PROPS, this);
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg)
    {
        // Levels and stars are paid for with props, so any change of them can turn the mark on or
        // off.
        if (route == Constant.MSG_UPDATE_PROPS) ShowRed();
    }

    public void Init(string id, int dataIndex, Action<string, int>? callback)
    {
        (mId, mDataIndex, mChooseCallBack, mHeroUid) = (id, dataIndex, callback, -1);
        // Goes off before anything else, because neither an unknown id nor a stranger gets as far
        // as ShowRed.
        mUpRedObj.SetActive(false);
        mStaticHeroData = StaticDataInterface.Hero.GetData(id);
        if (mStaticHeroData is not { } row) return;
        // The match is by type and not by id, since each star has an id of its own. A cell given
        // the first star's id still finds the hero after it has risen to the third.
        var hero = GameFunction.GetMyHero(row.HeroTypeID);
        mHeroUid = hero?.uid ?? -1;
        mEmptyObj.SetActive(false);
        mChooseLightObj.SetActive(false);
        mHaveMsgObj.SetActive(hero != null);
        mNoHaveMsgObj.SetActive(hero == null);
        if (hero != null) ShowOwned(hero);
        else
        {
            mCarrerObj.SetActive(false);
            ShowFace(row, mHeroIcon2);
        }
    }

    void ShowOwned(MyHeroInfo hero)
    {
        // Needs mHeroUid, so Init sets that before it calls here.
        ShowJob(GameFunction.HeroOnShipBuildType(mHeroUid));
        mLvTxt.Value = $"Lv.{hero.level}";
        mStarTxt.Value = $"{hero.GetRealData()?.star}";
        // The row comes from the hero's present id, not from the one given to Init, so quality and
        // card price fit the star that the player has reached.
        if (StaticDataInterface.Hero.GetData(hero.heroID) is { } row)
        {
            ShowFace(row, mHeroIcon1);
            ShowCards(row);
        }
        ShowRed();
    }

    static void ShowFace(Static_Hero_t row, Image icon, Image frame)
    {
        Icons.Show($"QualityImages/img_tongyong_daojudi{row.Quality}", frame);
        Icons.Show("HeroIcon/" + row.Icon, icon);
    }

    void ShowFace(Static_Hero_t row, Image icon) => ShowFace(row, icon, mQualityBgImg);

    /// <summary>
    /// Who works nowhere has no job badge, and its old text and colour stay hidden beneath.
    /// </summary>
    void ShowJob(ShipBuildType building)
    {
        mCarrerObj.SetActive(building != ShipBuildType.None);
        if (building == ShipBuildType.None || StaticDataInterface.ShipBuild.GetDefaultShipBuildData((int)building) is not { } row) return;
        if (StaticDataInterface.Job.GetJobData(row.Job) is { } job) mCarrerTxt.Value = job.JobName;
        mCarrerTxt.Color = GameFunction.GetJobTypeColor32((HeroJobType)row.Job);
    }

    void ShowCards(Static_Hero_t row)
    {
        var cards = new HeroCards(row);
        // The last star has no next price, so the count goes away while the bar shows full.
        mSuiPianTxt.Object.SetActive(!cards.IsLastStar);
        mSuiPianTxt.Value = cards.Text;
        mFillImg.FillAmount = cards.Part;
        mUpStarObj.SetActive(cards.IsEnough);
    }

    // Who idles about calls the player only when new.
    void ShowRed() =>
        mUpRedObj.SetActive(mIsShowRedState && Hero is { } hero && (hero.isNew || GameFunction.HeroIsOnShipBuild(mHeroUid) && (CanGainLevel(hero) || CanGainStar(hero))));

    /// <summary>
    /// The row of the present level holds the chapter and the price for leaving it. At the highest
    /// level the answer is no, whatever the player owns.
    /// </summary>
    static bool CanGainLevel(MyHeroInfo hero)
    {
        var levels = StaticDataInterface.HeroUpLevel;
        return levels.GetData(hero.level) is { } row && Player.mUnlockChapterID >= row.UnlcokChapterID && hero.level < levels.GetMaxLv()
            && ApiHelper.PropsCostIsEnough(row.UseGoodsIDs, row.UseGoodsCounts, false);
    }

    /// <summary>
    /// A NextID without a row means that this is the last star. Otherwise the present row names the
    /// cards and their number.
    /// </summary>
    static bool CanGainStar(MyHeroInfo hero) =>
        StaticDataInterface.Hero.GetData(hero.heroID) is { } row && StaticDataInterface.Hero.GetData(row.NextID) != null
        && ApiHelper.PropsCostIsEnough(row.UsePropIDs, row.UsePropCounts, false);

    // ---- what the roster sets

    /// <summary>False makes the cell an empty place.</summary>
    public void SetNoData(bool isHaveData)
    {
        // A cell whose id has no row cannot be brought back from being empty.
        if (isHaveData && mStaticHeroData == null) return;
        mHaveMsgObj.SetActive(isHaveData);
        mNoHaveMsgObj.SetActive(isHaveData);
        mEmptyObj.SetActive(!isHaveData);
    }

    public void SetChooseLightObj(bool isShow) => mChooseLightObj.SetActive(isShow);
    /// <summary>
    /// Lets the roster pass the chosen index to all its cells: the one that has it lights up and
    /// the others go dark.
    /// </summary>
    public void SetChooseLightObj(int dataIndex) => mChooseLightObj.SetActive(dataIndex == mDataIndex);
    public void SetMaskObj(bool isShow) => mMaskObj.SetActive(isShow);
    public void SetIsOnWar(bool isShow) => mCarrerObj.SetActive(isShow);
    /// <summary>
    /// Only keeps the wish. The mark follows at the next ShowRed, so set this before Init.
    /// </summary>
    public void SetRedState(bool isShow) => mIsShowRedState = isShow;
    public long GetHeroUid() => mHeroUid;

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (mStaticHeroData == null) return;
        if (!GameFunction.IsAlreadyHasHero(mStaticHeroData.HeroTypeID))
        {
            DialogManager.Instance.AddTipDialog("没有结识该船员");
            return;
        }
        // Gets the id that Init was given, which can be that of another star than the hero's
        // present one.
        mChooseCallBack?.Invoke(mId, mDataIndex);
        ApiHelper.ChangeHeroIsNotNew(mHeroUid);
    }
}
