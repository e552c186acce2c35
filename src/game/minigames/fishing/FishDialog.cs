namespace Dragonship.MiniGames;

/// <summary>An evening on the jetty: one rod buys a trip, each ripple that is tapped in time a catch.</summary>
public sealed partial class FishDialog : BaseDialog
{
    const string StartButton = "Common/ImageRes/Btns/btn_tongyong_anniu";
    const string MoreTime = "是否要观看广告增加时长";

    SceneObject mMsgPanelObj, mGoFishObj, mSliderObj, mFishRewardObj, mMaxFoodObj;
    Text mYuGanCountTxt;
    Color[] mYuGanCountColor32s = [];
    Image mGoFishBtnBgImg, mFilledImg;

    float mDurationOfTime, mCurDurationTime;
    long mCurGoFishTimer, mMaxGoFishTimer;

    /// <summary>The time bar stands still.</summary>
    bool mIsPause = true;
    bool mIsStartFishing, mIsEndFish, mIsMaxFoodRemainPanel, mIsStartMaxMode;

    /// <summary>The trip is over as soon as the float is back.</summary>
    bool mIsEndWanted;

    public bool IsStartFishing => mIsStartFishing;

    /// <summary>Whether a float is out.</summary>
    public bool IsFishing => skeletonGraphic.Object.ActiveSelf;

    /// <summary>The step of a tutorial, 0 in normal play.</summary>
    public int GuideIndex { get; set; }

    // ---- the trip

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "GoFishBtn":
                if (mIsStartFishing) return;
                ApiHelper.StartGoFish(code =>
                {
                    if (code == ApiHelper.Done) SetInit();
                });
                break;
            case "CloseBtn": Close(); break;
            case "NullFishBtn": CastAtOpenWater(); break;
        }
    }

    protected override void OnStart()
    {
        mDurationOfTime = StaticDataInterface.Configs.GetLongDataById("FishEndTime");
        mMaxGoFishTimer = StaticDataInterface.Configs.GetLongDataById("FishMaxTimes");
        skeletonGraphic.SetLook("line", "");
        InitRipples();
        InitData();
        StartScheduler(ShowRods, 1, -1); // they are gone when the fishing days end
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Scene/FishScene/DebugButtons.prefab", Object);
    }

    [ButtonCall]
    public void GM_ADDPROPCLICK()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        ApiHelper.UpdateProps(Constant.FishingRod, 1, PropChannelType.None);
        DialogManager.Instance.AddTipDialog("GM-增加鱼竿");
        ShowRods();
    }

    protected override void OnDestroy()
    {
        foreach (var tween in mSequeues) tween.Kill();
    }

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        if (GuideIndex > 0) return;
        SpawnRipples(time);
        if (mIsPause || mIsMaxFoodRemainPanel) return;
        mCurDurationTime = Math.Max(0, mCurDurationTime - time);
        mFilledImg.FillAmount = mCurDurationTime / mDurationOfTime;
        if (mCurDurationTime <= 0) EndTime();
    }

    void InitData()
    {
        mIsStartFishing = mIsEndFish = mIsEndWanted = mIsMaxFoodRemainPanel = mIsStartMaxMode = false;
        mIsPause = true;
        (mFishRewardIndex, mCurGoFishTimer) = (0, 0);
        mCurDurationTime = mDurationOfTime;
        mFilledImg.FillAmount = 1;
        mMaxFoodObj.SetActive(false);
        mSliderObj.SetActive(false);
        mFishRewardObj.SetActive(false);
        mMsgPanelObj.SetActive(true);
        mGoFishObj.SetActive(true);
        ShowRods();
    }

    void ShowRods()
    {
        var rods = UserModel.Instance.mProps.GetValueOrDefault(Constant.FishingRod);
        mYuGanCountTxt.Value = $"{rods}/1";
        mYuGanCountTxt.Color = mYuGanCountColor32s[rods > 0 ? 0 : 1];
        EngineHelper.UpdateSprite($"{StartButton}{(rods > 0 ? 1 : 2)}.png", mGoFishBtnBgImg, isSetNativeSize: false);
    }

    void SetInit()
    {
        mIsStartFishing = true;
        mIsPause = false;
        mMsgPanelObj.SetActive(false);
        mGoFishObj.SetActive(false);
        mSliderObj.SetActive(true);
        mFishRewardObj.SetActive(true);
        mFishRewardObj.LocalScale = default;
        mSequeues.Add(mFishRewardObj.TweenScale(1, 0.5f).With(Ease.OutBack));
    }

    void EndTime()
    {
        mIsPause = true;
        if (mCurGoFishTimer >= mMaxGoFishTimer)
        {
            DialogManager.Instance.AddTipDialog("次数已满,垂钓结束");
            EndFish();
            return;
        }
        DialogManager.Instance.AddPopDialog(MoreTime, WatchForTime, () =>
        {
            DialogManager.Instance.AddTipDialog("垂钓时间不足,垂钓结束");
            EndFish();
        }, isUnasked: true);
    }

    // A film that is left early, or is not there, gives no answer: so the question stands again behind it.
    void WatchForTime()
    {
        EndTime();
        GameFunction.ShowRewardAd(DataConstant.FishTime_AddTime_Ads, AddTime);
    }

    void AddTime()
    {
        PopComponent.GetInstance().Withdraw(MoreTime);
        mCurDurationTime = mDurationOfTime;
        GoOn();
    }

    /// <summary>Lets the time bar run again, unless the time is up or the trip over.</summary>
    void GoOn() => mIsPause = mIsEndFish || !mIsStartFishing || mCurDurationTime <= 0;

    /// <summary>Counts a catch that is in its place.</summary>
    public void TunnInFish()
    {
        if (++mCurGoFishTimer < mMaxGoFishTimer) return;
        DialogManager.Instance.AddTipDialog("垂钓结束");
        EndFish();
    }

    /// <summary>Ends the trip and shows what it brought; a float that is still out is waited for.</summary>
    public void EndFish()
    {
        if (mIsEndFish) return;
        mIsPause = true;
        mIsEndWanted = IsFishing;
        if (mIsEndWanted) return;
        mIsEndFish = true;
        GuideIndex = 0;
        if (mGoodInfos.Count == 0) Leave();
        else DialogManager.Instance.CreateDialog(Constant.GetFishOneDialog, new()
        {
            ["Goods"] = new List<GoodsInfo>(mGoodInfos), ["OneGoodsOrThreeGoods"] = false, ["FishOver"] = (Action)ClearCurUI,
        }, isCreated =>
        {
            if (!isCreated) ClearCurUI();
        });
    }

    /// <summary>Everything is put away; the next trip may begin.</summary>
    public void ClearCurUI()
    {
        foreach (var cell in mFishRewardContainer) cell.Destroy();
        mFishRewardContainer.Clear();
        mGoodInfos.Clear();
        InitData();
    }

    void Close()
    {
        if (!mIsStartFishing) Leave();
        else if (IsFishing) DialogManager.Instance.AddTipDialog("当前正在垂钓中...");
        else if (mCurGoFishTimer < mMaxGoFishTimer && mCurDurationTime > 0)
        {
            mIsPause = true;
            DialogManager.Instance.AddPopDialog("是否进行退出?", EndFish, GoOn);
        }
    }

    static void Leave()
    {
        DialogManager.Instance.DestroyAllDialog();
        SceneHelper.Instance.LoadSceneAsync(Constant.MainScene, completed: static () =>
        {
            if (RunningManager.Instance.IsDuringLimitActive(Constant.Active_GoFishing) >= 0) DialogManager.Instance.CreateDialog(Constant.DayFishDialog);
        });
    }

    // ---- a day with more fish than a ship can hold

    [ButtonCall]
    public void MaxFoodCallBack()
    {
        MaxFoodCancle();
        foreach (var wave in mWaves.ToArray()) RemoveWave(wave);
        mIsStartMaxMode = true;
        for (var i = 0; i < 3; i++) CreateRipple();
    }

    [ButtonCall]
    public void MaxFoodCancle()
    {
        mIsMaxFoodRemainPanel = false;
        mMaxFoodObj.SetActive(false);
        GoOn();
    }
}
