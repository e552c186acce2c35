/*
 * Turns a 60-second timer and three routes into one message, MSG_SAVE_DATA, which asks its
 * listeners to save, while a second timer shows the player any trouble that PlayerPrefsEx reports.
 */
namespace Dragonship.Framework;

/// <summary>Asks for the player's data to be saved: every minute, and whenever the player looks away or ends the game.</summary>
public sealed class SaveDataManager : CustomBehaviour, IMessageHandler
{
    const float Interval = 60;
    const float TroubleInterval = 1;

    static SaveDataManager? instance;

    public static SaveDataManager Instance => Managers.Get(ref instance);

    public void SaveGameData() => MessageManager.Instance.EmitMessage(Constant.MSG_SAVE_DATA);

    /// <summary>
    /// The routes registered in OnStart all mean the same, so the route is not looked at.
    /// Registering MSG_SAVE_DATA here would make this call itself without end.
    /// </summary>
    public void MessageCallbackHandler(string route, object? msg) => SaveGameData();

    protected override void OnCreate() => Managers.Register(ref instance, this);

    protected override void OnStart()
    {
        StartScheduler(SaveGameData, Interval, -1);
        StartScheduler(TellTrouble, TroubleInterval, -1);
        MessageManager.Instance.AddListener(CommonEventType.COMMON_EVENT_TYPE_GAME_HIDE, this);
        MessageManager.Instance.AddListener(CommonEventType.COMMON_EVENT_TYPE_GAME_QUIT, this);
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_UPLOAD_REMOTE_DATA, this);
    }

    static void TellTrouble()
    {
        // The pop-up is asked first: while one is open, the trouble is not taken and waits for a
        // later second.
        if (!PopComponent.GetInstance().IsOpen && PlayerPrefsEx.TakeTrouble() is { } text) DialogManager.Instance.AddPopDialog(text, isUnasked: true);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);
}
