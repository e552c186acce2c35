namespace Dragonship.UI.Main;

/// <summary>
/// A red dot on a button: there is something to do behind it. Cheap questions are asked every second, the others only in the second
/// after something happened that can change their answer.
/// </summary>
public sealed partial class RedTipWidget : CustomBehaviour, IMessageHandler
{
    SceneObject mRedTip;
    RedType mRedType;
    bool mIsUnlockFunction = true;
    bool mIsRefreshRed = true;

    protected override void OnCreate()
    {
        var bus = MessageManager.Instance;
        bus.AddListener(Constant.MSG_NOTIFY_EXEC_TASK, this);
        bus.AddListener(Constant.MSG_UPDATE_PROPS, this);
        bus.AddListener(Constant.MSG_NOTIFY_PASS_LEVEL, this);
        bus.AddListener(Constant.MSG_NOTIFY_EVOLUTION_SHIP, this);
        bus.AddListener(Constant.MSG_NOTIFY_NEW_DAY, this);
        if (OwnRoute is { } route) bus.AddListener(route, this);
        mRedTip.SetActive(false);
        InitStaticData();
        InitUnlockFunctionData();
        CheckRed();
        StartScheduler(CheckRed, 1, -1);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (route == Constant.MSG_NOTIFY_EXEC_TASK && mRedType != RedType.SevenTask) return;
        mIsRefreshRed = true;
        if (route is Constant.MSG_UPDATE_PROPS or Constant.MSG_NOTIFY_PASS_LEVEL or Constant.MSG_NOTIFY_EVOLUTION_SHIP or Constant.MSG_NOTIFY_NEW_DAY) InitUnlockFunctionData();
    }

    public void CheckRed()
    {
        if (mRedType is <= RedType.None or > RedType.ChapterReward) Log.Error("无效的红点类型");
        else if ((mIsRefreshRed || IsAskedEverySecond) && mRedType != RedType.HangUp) mRedTip.SetActive(IsRed());
        mIsRefreshRed = false;
    }

    bool IsAskedEverySecond =>
        mRedType is RedType.MainTask or RedType.SignIn or RedType.Compass or RedType.CabinBuild or RedType.ChangeGun or RedType.Dungeons;

    /// <summary>What else can change the answer, besides goods, victories and a larger ship.</summary>
    string? OwnRoute => mRedType switch
    {
        RedType.Gun or RedType.ChangeGun or RedType.GunIsNew => Constant.MSG_NOTIFY_CLICK_NEW_GUN,
        RedType.Hero => Constant.MSG_NOTIFY_CHANGE_SHIP_CREW,
        RedType.AdsAssistance => Constant.MSG_NOTIFY_CHECK_ADS_ASSISTANCE_RED,
        RedType.GunTechnology or RedType.GunTechnologyNew => Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET,
        _ => null,
    };
}
