/*
 * Offers a film for more compass uses while a countdown shows when the next one recovers. OnStart
 * remembers the number of uses, and ShowTime, run again by the scheduler, closes the dialog once
 * that number has grown. A film goes through ApiHelper first, and only its success leads to the
 * tip, the callback and the closing.
 */
namespace Dragonship.UI.Shop;

/// <summary>The compass is tired: a film wakes it up, or the player waits.</summary>
public sealed class CompassAdDialog : BaseDialog
{
    Text mDownTimeTxt, mAdCountTxt, mDes2Txt;

    /// <summary>The button and the mark on it, each with its looks: films are left, or none.</summary>
    Image mBtnBgImg, mAdIConImg;
    Sprite[] mBtnBgSprites, mAdIConSprites;

    /// <summary>
    /// These three are read afresh each time, so the text and the check on a click follow the
    /// current settings and player data.
    /// </summary>
    static int Most => StaticDataInterface.Configs.GetIntDataById("CompassAdCount");
    static int Gain => StaticDataInterface.Configs.GetIntDataById("CompassAdRecoveryCount");
    static int Used => UserModel.Instance.mShipCompassAdCount;

    long timesAtStart;

    protected override void OnStart()
    {
        // Must be set before the first ShowTime, which compares against it; left at 0, any uses in
        // hand would close the dialog at once.
        timesAtStart = UserModel.Instance.mShipCompassTimes;
        ShowFilms();
        ShowTime();
        StartScheduler(ShowTime, 1, -1);
    }

    protected override void LookAgain(bool isNewDay) => ShowFilms();

    void ShowFilms()
    {
        mAdCountTxt.Value = $"{Most - Used}/{Most}";
        mDes2Txt.Value = $"观看广告立即获得{Gain}次探索机会";
        var look = Used < Most ? 0 : 1;
        (mBtnBgImg.Sprite, mAdIConImg.Sprite) = (mBtnBgSprites[look], mAdIConSprites[look]);
    }

    void ShowTime()
    {
        // Opened with 0 uses, it closes when the count reaches 1; an equal or lower count just
        // updates the clock.
        if (UserModel.Instance.mShipCompassTimes > timesAtStart) CloseAndCallBack(); // it has had its rest
        else mDownTimeTxt.Value = Utils.GetTimeHMS(UserModel.Instance.mShipCompassRecoveTime);
    }

    [ButtonCall("AdBtn")]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "Close") DialogManager.Instance.DestroyDialog(this);
        else if (Used >= Most) DialogManager.Instance.AddTipDialog("今日次数已上限");
        else GameFunction.ShowRewardAd(DataConstant.AdPosition_GetCompassAdCount, () => ApiHelper.AddShipCompassCountByAd(code =>
        {
            // On any other code the dialog stays open, with no tip and no callback.
            if (code != ApiHelper.Done) return;
            DialogManager.Instance.AddTipDialog($"探索次数+{Gain}");
            GetParameter<Action>("callBack")?.Invoke();
            DialogManager.Instance.DestroyDialog(this);
        }));
    }
}
