/*
 * Draws the current main task from UserModel afresh on creation and at each refresh message,
 * keeping no copy of it, and opens the task dialog on a tap.
 */
namespace Dragonship.UI.Main;

/// <summary>The bar with the current main task.</summary>
public sealed class MainTaskCtrl : BaseDialog, IMessageHandler
{
    Text mMainTaskDes, mMainTaskTimes;
    Image mProgress;
    SceneObject mCompleteObj;

    protected override void OnCreate()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_MAIN_TASK, this);
        Init();
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => Init();

    public void Init()
    {
        var task = StaticDataInterface.Task.GetTask(UserModel.Instance.mMainTaskID);
        // Without a row for the current ID the bar hides and returns, before MainTaskProgress
        // would read the task.
        if (task == null)
        {
            Object.SetActive(false);
            return;
        }
        MainTaskProgress.Show(task, mMainTaskDes, mMainTaskTimes, mProgress);
        mCompleteObj.SetActive(UserModel.Instance.mMainTaskStatus == TaskStatus.Completed);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.CreateDialog(Constant.MainTaskDialog);
    }
}
