namespace Dragonship.UI.Main;

/// <summary>A hand that points at something worth a tap: at the main task when the player idles, at the compass for a moment when asked.</summary>
public sealed class RemindGuideHandWidget : BaseDialog, IMessageHandler
{
    const float ExploreTime = 4;
    const float PutOff = 3;

    public GuideHandEventType guideHandEventType;
    public float maxTimeOffset = 3;
    Figure mGuideAnimator;

    /// <summary>Seconds since the game began.</summary>
    double lasterTime, nowTime;
    bool mIsFinishCondition;

    protected override void OnCreate()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_SHOW_GUIDERHAND, this);
        ShowHand(false);
        Init();
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void Init()
    {
        if (guideHandEventType != GuideHandEventType.MainTask) return;
        lasterTime = World.Time;
        RefreshCondition();
        StartScheduler(RefreshCondition, 1, -1);
    }

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (guideHandEventType == GuideHandEventType.Explore)
        {
            ShowHand(true);
            StartSchedulerOnce(() => ShowHand(false), ExploreTime);
        }
        else if (guideHandEventType == GuideHandEventType.MainTask)
        {
            lasterTime += PutOff;
            ShowHand(false);
        }
    }

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        if (guideHandEventType != GuideHandEventType.MainTask) return;
        nowTime = World.Time;
        if (Input.AnyDown) lasterTime = nowTime;
        var isAtStop = RunningManager.Instance.mSailRouteInfo.isArrived; // something else is to be done there
        ShowHand(mIsFinishCondition && !isAtStop && nowTime - lasterTime > maxTimeOffset && Outside.IsGuiding?.Invoke() != true && !DialogManager.Instance.IsDialogExist());
    }

    void RefreshCondition() =>
        mIsFinishCondition = StaticDataInterface.Task.GetTask(UserModel.Instance.mMainTaskID) != null && GameFunction.IsUnlockFunctionMainTaskGuideHand(false);

    // The hand's clip begins whenever it is switched on.
    void ShowHand(bool isShown) => mGuideAnimator.Object.SetActive(isShown);
}
