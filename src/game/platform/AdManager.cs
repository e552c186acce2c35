/*
 * Keeps a video preloaded through a Tick each second and hands it to the AdInterface when
 * ShowRewardAd asks. Init sets the provider and, in Real mode, starts the ticking. The provider's
 * events come back through OnAdClose: FINISHED pays the stored callback, while CLOSE and
 * LOAD_FAILED clear the flags so that Tick loads again. In the other modes no video is shown and
 * the callback is paid at once.
 */
namespace Dragonship.Platform;

/// <summary>Always keeps one rewarded video at hand, shows it on request and tells how it ended.</summary>
public sealed class AdManager : CustomBehaviour
{
    public const string SaveKey_Total_Show_Ads_Num = nameof(SaveKey_Total_Show_Ads_Num);

    // Seconds.
    const int CheckInterval = 10;
    const int SoonInterval = 2;
    const float LoadTimeout = 30;

    static AdManager? instance;

    AdInterface mAdInterface = new AdInterfaceDefault();
    string mAdPosition = "";
    Action<AdCloseType>? mRewardAdCallback;
    bool mIsLoadingAd, mIsAdReady;
    int mIntervalTime, mTotalShowAdsNum;
    long timeout = -1;

    public static AdManager Instance => Managers.Get(ref instance);

    static AD_SHOW_TYPE Mode => GameSettings.Instance.AdShowType;

    protected override void OnCreate() => Managers.Register(ref instance, this);

    public void Init(AdInterface adInterface)
    {
        mAdInterface = adInterface;
        mTotalShowAdsNum = PlayerPrefsEx.GetInt(SaveKey_Total_Show_Ads_Num);
        if (Mode == AD_SHOW_TYPE.Real) StartSchedulerOnce(() => StartScheduler(Tick, 1, -1), 1);
    }

    /// <summary>Videos watched to the end, in all runs.</summary>
    public int GetTotalShowAdsNum() => mTotalShowAdsNum;

    public void TestLoad() => mAdInterface.LoadAd(null);
    public void TestShow() => mAdInterface.ShowAd("", null, null);
    public void SetGamePause(bool isPause) { }

    /// <summary>Shows a video. The callback only hears of one that was watched to the end; without a video it hears nothing.</summary>
    public void ShowRewardAd(string adPosition, Action<AdCloseType>? callback)
    {
        mRewardAdCallback = callback;
        mAdPosition = adPosition;
        if (Mode != AD_SHOW_TYPE.Real)
        {
            DialogManager.Instance.AddTipDialog(Mode == AD_SHOW_TYPE.Pass ? "广告模式：跳过" : "广告模式：模拟");
            RewardSend(0);
            mIsLoadingAd = mIsAdReady = false;
        }
        else if (mIsAdReady && mAdInterface.IsReadying(adPosition)) mAdInterface.ShowAd(adPosition, OnAdClose, OnAdShow);
        else
        {
            mAdPosition = "";
            // Dropped, so that a later event cannot pay for a request that showed nothing.
            mRewardAdCallback = null;
            mIsAdReady = false;
            DialogManager.Instance.AddTipDialog("广告正在加载中...");
            // Only ever shortens the wait: 7 becomes 2, but 1 stays 1. A load already under way
            // needs no hurry.
            if (!mIsLoadingAd) mIntervalTime = Math.Min(mIntervalTime, SoonInterval);
        }
    }

    void Tick()
    {
        // The counter starts at 0, so the first tick loads at once. From 10, the tenth tick gets
        // through.
        if (--mIntervalTime > 0) return;
        mIntervalTime = CheckInterval;
        if (!mIsAdReady) PreLoadAd();
    }

    void PreLoadAd()
    {
        if (mIsLoadingAd) return;
        Log.Info("【AdManager】PreLoadAd");
        mIsLoadingAd = true;
        DataAnalyticsManager.OnRewardVideoRequest();
        // If the provider does not answer in time, this lifts the loading flag, or PreLoadAd would
        // return early for good. It is set up before LoadAd because a provider may answer inside
        // that call, and the answer needs the handle to cancel it.
        timeout = StartSchedulerOnce(() =>
        {
            mIsLoadingAd = false;
            Log.Warning("【AdManager】PreLoadAd 回调超时");
        }, LoadTimeout);
        mAdInterface.LoadAd(isLoaded =>
        {
            mIsLoadingAd = false;
            // The |= keeps a video that is already ready when a failed answer comes in.
            mIsAdReady |= isLoaded;
            RemoveScheduler(timeout);
        });
    }

    void OnAdShow()
    {
        Log.Info("【AdManager】OnRewardedAdShow");
        DataAnalyticsManager.OnRewardVideoShow(mAdPosition);
    }

    void OnAdClose(AdCloseType closeType, double revenue)
    {
        switch (closeType)
        {
            case AdCloseType.LOAD_FAILED:
                DataAnalyticsManager.OnRewardVideoShowEnd(mAdPosition, closeType, revenue);
                mIsLoadingAd = mIsAdReady = false;
                break;
            case AdCloseType.CLOSE:
                mIsLoadingAd = mIsAdReady = false;
                mIntervalTime = SoonInterval;
                break;
            case AdCloseType.FINISHED:
                RewardSend(revenue);
                Log.Info("【AdManager】OnRewardedAdComplete");
                PlayerPrefsEx.SetInt(SaveKey_Total_Show_Ads_Num, ++mTotalShowAdsNum);
                break;
        }
    }

    // A provider may report the end of one view twice; only the first pays.
    void RewardSend(double revenue)
    {
        if (mRewardAdCallback is not { } callback) return;
        Log.Info("【AdManager】RewardSend");
        // Cleared before the call, because the callback may ask for another video and store a new
        // callback, which clearing afterwards would wipe out.
        mRewardAdCallback = null;
        callback(AdCloseType.FINISHED);
        DataAnalyticsManager.OnRewardVideoShowEnd(mAdPosition, AdCloseType.FINISHED, revenue);
    }
}
