/*
 * Swings the compass, shows the uses left and the recovery of the next one, and starts the search
 * for stops. ButtonClick sends the request, OnExplored receives what was found and hands it to
 * RaiseDial. mIsCanClickCompass is the lock between searches: OnExplored closes it, and the
 * continue-sailing message or Release opens it again. While it is closed, both buttons only bring
 * up a tip. OnFrame keeps the counters current without any message.
 */
namespace Dragonship.UI.Main;

/// <summary>The compass: it counts its uses, looks out for stops, and lets the player choose one of them.</summary>
public sealed partial class NormalUIs : BaseDialog, IMessageHandler
{
    const string Busy = "航行探索中";

    // Set by the template
    public float mPinchAngle = 120;
    public float mCompassRotateSpeed = 1;

    SceneObject mCompassTran;
    Text mExploreCountTxt;
    Image mExploreRecoveryImg, mSeaMapExploreImage;

    long mShipCompassMaxTimes, mShipCompassRecoveTime;
    /// <summary>
    /// No real count is -1, so the first RefreshCounters writes the text even for 0 uses.
    /// </summary>
    long mShownTimes = -1;
    float mShipCompassAngle;
    bool mIsCanClickCompass = true;
    bool mIsCanRotate = true;

    protected override void OnCreate()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_TOCONTINUESAIL, this);
        mIsCanClickCompass = !BattleManager.IsStopPending; // the player may have been fishing on the way there
        mShipCompassMaxTimes = StaticDataInterface.Configs.GetLongDataById("ShipCompassMaxTimes");
        mShipCompassRecoveTime = StaticDataInterface.Configs.GetLongDataById("ShipCompassRecoveTime");
        RefreshCounters();
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => mIsCanClickCompass = true;

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        RefreshCounters();
        if (!mIsCanRotate) return;
        var end = mPinchAngle / 2;
        mShipCompassAngle = Math.Clamp(mShipCompassAngle + mCompassRotateSpeed * time, -end, end);
        // With mPinchAngle at 120 the end is 60: at 60 the speed turns negative, at -60 positive.
        // Taking the absolute value first keeps the direction right even if the angle stays at the
        // end for more than one frame.
        if (Math.Abs(mShipCompassAngle) >= end) mCompassRotateSpeed = Math.Abs(mCompassRotateSpeed) * -GetPositiveOrNegative(mShipCompassAngle);
        mCompassTran.LocalRotation = mShipCompassAngle;
    }

    public static int GetPositiveOrNegative(float number) => number > 0 ? 1 : -1;

    void RefreshCounters()
    {
        var player = UserModel.Instance;
        if (mShownTimes != player.mShipCompassTimes)
        {
            mShownTimes = player.mShipCompassTimes;
            mExploreCountTxt.Value = $"{mShownTimes}/{mShipCompassMaxTimes}";
        }
        // A recovery time of 0 or less counts as full, which also keeps the next line from
        // dividing by zero. With a recovery time of 600 and 150 in the player's field, the fill is
        // 450 / 600 = 0.75.
        var isFull = player.mShipCompassTimes >= mShipCompassMaxTimes || mShipCompassRecoveTime <= 0;
        mExploreRecoveryImg.FillAmount = isFull ? 1 : (mShipCompassRecoveTime - player.mShipCompassRecoveTime) / (float)mShipCompassRecoveTime;
        mSeaMapExploreImage.FillAmount = player.mSailExplore / 100;
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "ExploreBtn" && !GameFunction.IsUnlockFunctionCompass(true)) return;
        if (name is not ("ExploreBtn" or "SeaMapBtn")) return;
        if (!mIsCanClickCompass) DialogManager.Instance.AddTipDialog(Busy);
        else if (name == "SeaMapBtn") DialogManager.Instance.CreateDialog(Constant.SeaMapDialog, new() { ["isPassChapter"] = false });
        else if (UserModel.Instance.mShipCompassTimes > 0) ApiHelper.StartShipCompass(OnExplored);
        else DialogManager.Instance.CreateDialog(Constant.CompassAdDialog, new() { ["callBack"] = (Action)RefreshCounters });
    }

    [ButtonCall]
    public void ButtonClickGM()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        UserModel.Instance.mShipCompassTimes++;
        DialogManager.Instance.AddTipDialog("GM工具次数+1");
    }

    void OnExplored(int code, List<int> found)
    {
        if (code != ApiHelper.Done) return;
        // IDs without a sail event row are dropped before the dial sees them. If none remain, the
        // method returns before the lock is closed, so the compass stays usable.
        found = found.FindAll(id => StaticDataInterface.SailEvent.GetSailEvent(id) != null);
        if (found.Count == 0) return;
        mIsCanClickCompass = false;
        RefreshCounters();
        ShineLight();
        RaiseDial(found);
    }
}
