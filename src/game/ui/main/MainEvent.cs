/*
 * Shows how many train events are waiting and opens the dialog of the first one. Half a second
 * after the start it makes a first try, and only then does Refresh begin to run every second.
 * Messages and the button lead to the same TryOpen, which holds the shared conditions; Refresh
 * adds a cooldown and asks for more events than at the last opening.
 */
namespace Dragonship.UI.Main;

/// <summary>The badge that counts the little events on board, and brings the first of them up now and then.</summary>
public sealed class MainEvent : CustomBehaviour, IMessageHandler
{
    const int mAutioOpenEventCD = 120;

    Text mEventNum;
    SceneObject root;
    int mEventCD = 1;
    int mOldEventCount;

    protected override void OnStart()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_EXEC_TRAIN_EVENT, this);
        StartSchedulerOnce(() =>
        {
            TryOpen(isUnasked: true);
            Refresh();
            StartScheduler(Refresh, 1, -1);
        }, 0.5f);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => StartSchedulerOnce(() => TryOpen(isUnasked: true), 0.3f);

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        TryOpen(isUnasked: false);
    }

    void Refresh()
    {
        var count = UserModel.Instance.mTrainEventInfos.Count;
        mEventNum.Value = count.ToString();
        root.SetActive(count > 0);
        // The countdown comes first, so it also runs on during a guide. After an opening with 2
        // events it takes 120 ticks and a count of at least 3.
        if (--mEventCD > 0 || Outside.IsGuiding?.Invoke() == true || count <= mOldEventCount) return;
        if (BattleManager.Instance.mIsSalvage) return; // its twenty seconds would run on behind the dialog
        TryOpen(isUnasked: true);
        // TryOpen leaves the cooldown alone when it refuses, so it is set here too.
        mEventCD = mAutioOpenEventCD;
    }

    void TryOpen(bool isUnasked)
    {
        var player = UserModel.Instance;
        if (player.mChapterState != ChapterState.None || player.mTrainEventInfos.Count == 0) return;
        if (Outside.IsGuiding?.Invoke() == true || DialogManager.Instance.IsDialogExist() || BattleManager.Instance.IsLeaving) return;
        DialogManager.Instance.CreateDialog(Constant.EventDialog, new() { ["eventUid"] = player.mTrainEventInfos.First().Key }, isUnasked: isUnasked);
        mOldEventCount = player.mTrainEventInfos.Count;
        mEventCD = mAutioOpenEventCD;
    }
}
