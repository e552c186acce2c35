/*
 * Shows one cabin's level, crew bonus and level-up cost, and sends the level-up request. Init
 * stores the cabin and calls RefreshCommon, which reads the player's level and the static tables
 * again and sets texts, signs and button from them. The message routes lead to the same method, so
 * a successful level-up redraws the panel by emitting its message. Until Init has named a cabin,
 * messages are ignored.
 */
namespace Dragonship.UI.Cabins;

/// <summary>What a cabin gives at its level, what its crew adds, and the way to the next level.</summary>
public sealed class CabinBuildNoProductionSpecialItem : Component, IMessageHandler
{
    static readonly string[] routes =
    [
        Constant.MSG_UPDATE_PROPS, Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD, Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD, Constant.MSG_NOTIFY_UP_LV_CABINSHIPBUILD,
    ];

    Image mBuildIcon;
    Text mCurLvTxt, mNpNextLvTxt, mNpNextLvRemainTxt, mLockLvRemainTxt, mUpLvTxt;
    SceneObject mNextObj, mLastLevelObj;

    /// <summary>What the level gives and what the crew adds: in a cabin that produces, and in any other.</summary>
    SceneObject mProductionSpecailObj, mNoProductionSpecailObj;
    Text mPNextLvRemainTxt, mPTitleTxt, mNpAttrLabelDesTxt, mNpAttrTxt;
    Text[] mPAttrLabelTxts, mPAttrTxts;
    GoodsItem[] mPropImgs;
    Text[] mPropTxts;

    /// <summary>The button while it is ready, and while it is not.</summary>
    Image mUpLvBtnBgImg;
    Sprite[] mUpLvBtnBgSprites;

    /// <summary>For the first level, for another one, at the last one; a template may have pictures beside the words.</summary>
    string[] mUpLvWords;
    Image? mUpLvLabelImg;
    Sprite[] mUpLvLabelSprites = [];

    ShipBuildType mShipBuildType;
    List<JobNeedAttrType> mNeedAtrrTypes = [];
    List<string> mNeedAttrDess = [];

    CostCells Costs => new(mPropImgs, mPropTxts);

    protected override void OnCreate()
    {
        foreach (var route in routes) MessageManager.Instance.AddListener(route, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (mShipBuildType != ShipBuildType.None) RefreshCommon();
    }

    public void Init(ShipBuildType cabin)
    {
        mShipBuildType = cabin;
        RefreshCommon();
    }

    public void RefreshCommon()
    {
        var (builds, player, type) = (StaticDataInterface.ShipBuild, UserModel.Instance, (int)mShipBuildType);
        // A cabin missing from the player's infos counts as level 0.
        var level = player.mShipBuildInfos.GetValueOrDefault(mShipBuildType)?.buildLevel ?? 0;
        // Without a row for this level the panel keeps what it showed before.
        if (builds.GetShipBuildData(type, level) is not { } row) return;
        Icons.Show($"CabinShipBuild/{row.Icon}_tubiao{(level == 0 ? "_hui" : "")}", mBuildIcon);
        mCurLvTxt.Value = $"Lv.{level}";
        mNpAttrLabelDesTxt.Value = mPNextLvRemainTxt.Value = row.Des;
        ShowCrew(row);

        var next = builds.GetShipBuildData(type, level + 1);
        mNextObj.SetActive(next != null);
        mLastLevelObj.SetActive(next == null);
        mPNextLvRemainTxt.Object.SetActive(next != null);
        mNpNextLvTxt.Value = $"Lv.{level + 1}";
        mNpNextLvRemainTxt.Value = next?.Des ?? "";
        // The missing next row is tested first, so the last level gives 2; otherwise level 0 gives
        // 0 and level 3, say, gives 1.
        var label = next == null ? 2 : level == 0 ? 0 : 1;
        mUpLvTxt.Value = mUpLvWords[label];
        mUpLvLabelImg?.Sprite = mUpLvLabelSprites[label];

        // Checked in this order: last level (no text), chapter, then ship stage. The chapter in
        // the text is one below the row's number, so 5 in the row reads as chapter 4.
        mLockLvRemainTxt.Value = next == null ? ""
            : player.mUnlockChapterID < row.UnlcokChapterID ? $"通过第{row.UnlcokChapterID - 1}章可升级"
            : level >= StaticDataInterface.ShipData.GetShipBuildIsMaxLevel(type, player.mShipStage) ? "船只晋升可升级"
            : "";
        // An empty lock text doubles as the sign that nothing blocks. The last level leaves it
        // empty too, so it needs its own test.
        var isOpen = next != null && mLockLvRemainTxt.Value.Length == 0;
        if (!isOpen) Costs.Hide();
        // Costs.Show runs only when the way is open, and its result picks the sprite: 0 for true,
        // 1 for false or a blocked level.
        mUpLvBtnBgImg.Sprite = mUpLvBtnBgSprites[isOpen && Costs.Show(row.UseGoodsIDs, row.UseGoodsCounts) ? 0 : 1];
    }

    void ShowCrew(Static_ShipBuild_t row)
    {
        if (StaticDataInterface.Job.GetJobData(row.Job) is not { } job) return;
        (mNeedAtrrTypes, mNeedAttrDess) = (CabinJob.GetTypes(job), CabinJob.GetGains(job));
        // Keeps the order of mNeedAtrrTypes, because a producing cabin looks up each gain by its
        // line number and any other cabin shows the first one alone.
        var gains = mNeedAtrrTypes.ConvertAll(type => GameFunction.GetAOnWarCabinHeroEffectAttribute(mShipBuildType, type));
        var isProducing = row.BuildPageType == (int)BuildPageType.Cabin;
        mProductionSpecailObj.SetActive(isProducing);
        mNoProductionSpecailObj.SetActive(!isProducing);
        if (isProducing) new CabinGains(mPTitleTxt, mPAttrLabelTxts, mPAttrTxts).Show(job, mNeedAttrDess, line => gains[line]);
        else mNpAttrTxt.Value = $"{GameFunction.GetPercent(gains.FirstOrDefault()):+0;-0}%(船员增益)";
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name != "UpLv") return;
        ApiHelper.StartUpLevelShipBuild(mShipBuildType, result =>
        {
            if (result != ApiHelper.Done) return;
            DialogManager.Instance.AddTipDialog("升级成功");
            MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_UP_LV_CABINSHIPBUILD);
            mBuildIcon.Object.LocalScale = new(1.25f);
            mBuildIcon.Object.TweenScale(1, 0.35f).With(Ease.OutBack);
        });
    }
}
