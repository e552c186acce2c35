namespace Dragonship.Model;

/// <summary>The state of this run that no save holds: the one-second tick, what the ship can do now, and the voyage.</summary>
public sealed partial class RunningManager : BaseDialog, IMessageHandler
{
    // A longer gap between two ticks means that the game stood still, and is caught up at once.
    const long MostBetweenTicks = 5000;

    static RunningManager? instance;

    public bool mIsInited;

    /// <summary>Until the main screen has opened once.</summary>
    public bool FitstEntryGame = true;

    public string? CurScene;

    /// <summary>The test group of the player: in group 1 a shortage only shows a tip.</summary>
    public int UserGroup = GameSettings.Instance.USER_GROUP;

    /// <summary>Seconds of this run.</summary>
    public long CurOnLineTime;

    /// <summary>The player is deleting the save, so nothing may write it any more.</summary>
    public bool IsDeleteSaveData;

    /// <summary>The main screen shows how the ship grows.</summary>
    public bool IsShipUpStage;

    /// <summary>What to build next, as last worked out; None = work it out again.</summary>
    public ShipBuildType mCanBuildMinLvShipBuildType;

    public SailRouteInfo mSailRouteInfo = new();

    /// <summary>The limited activities are unlocked.</summary>
    public bool FunctionActiveIsOpen;

    /// <summary>Debug tool: the hero of the next draw or tavern.</summary>
    public string GMShopHeroBoxNextHeroTypeID = "";

    /// <summary>Debug tool: an event for the next exploration.</summary>
    public int GMNextSailEventID;

    float mCurFightPower;

    public static RunningManager Instance => Managers.Get(ref instance);

    /// <summary>The ship's power. A change is shown to the player once the sea map is open.</summary>
    public float CurFightPower
    {
        get => mCurFightPower;
        set
        {
            if (value != mCurFightPower && GameFunction.IsUnlockFunctionSeaMap(false)) Outside.ShowFightPower?.Invoke(mCurFightPower, value);
            mCurFightPower = value;
        }
    }

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    /// <summary>The first step with the player's data, before <see cref="UserModel.Init"/>.</summary>
    public void InitStaticData()
    {
        RestartActivitiesFromFuture();
        UpdateFunctionActiveIsOpen();
    }

    /// <summary>Starts the clock, after <see cref="UserModel.Init"/>.</summary>
    public void Init()
    {
        mIsInited = true;
        StartScheduler(Tick, 1, -1);
        InitShipAttribute();
        mCurFightPower = GameFunction.GetShipFightPower(-1, "");
    }

    public void MessageCallbackHandler(string route, object? msg)
    {
        InitShipAttribute();
        CurFightPower = GameFunction.GetShipFightPower(-1, "");
    }

    void Tick()
    {
        if (!WorldTimeManager.Instance.IsWorldTimeSafe()) return;
        var player = UserModel.Instance;
        var gap = WorldTimeManager.Instance.TimestampNow() - player.mLastReflashTime;
        if (gap > MostBetweenTicks)
        {
            player.UpdateOffLineData(gap / 1000);
            return;
        }
        player.CkeckDayData();
        player.UpdateShopBoxDownTime();
        player.UpdateShipBuildBufDownTime();
        player.UpdateShipCompassDownTime();
        player.TrainEventPointDownTime();
        player.TrainEventTriggerDownTime();
        player.UpdateBuildCollectiblesMakeDownTime();
        player.UpdateGameOnLineTime();
        player.UpdateActiveOnLineTime();
        player.InitActiveGoFishingTask();
        CurOnLineTime++;
        player.UpdateReflashTime();
    }
}
