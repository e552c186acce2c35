/*
 * Draws one day's tab with its lock, its highlight and a red dot for rewards that wait. Init must
 * run first: it stores the callback and loads the day's tasks, on which the dot depends. After
 * that a message refreshes the dot, SetChosen switches the look, and a click reports the day to
 * the callback.
 */
namespace Dragonship.UI.Activities;

/// <summary>The tab of one of the seven days; the days open one after the other.</summary>
public sealed class DayTabItem : Component, IMessageHandler
{
    public int mDayId;
    SceneObject mBgNormalObj, mBgLightObj, mLockObj, mRedObj;
    Image mDayIconImg;
    Action<int> mCallBack;

    /// <summary>None while the day is locked.</summary>
    List<Static_Task_t> mSevenDayTaskDatas = [];

    /// <summary>
    /// Read live from the player's day index: at 3, tabs 1 to 3 are open and 4 is locked.
    /// </summary>
    bool IsLocked => UserModel.Instance.mChallengeTaskDayIndex < mDayId;

    protected override void OnCreate() => MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_TABREDOBJ_SEVENTASK, this);
    /// <summary>
    /// Without this the manager would go on calling a tab that is gone.
    /// </summary>
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);
    public void MessageCallbackHandler(string route, object? msg) => RefreshRed();

    public void Init(Action<int> callBack)
    {
        mCallBack = callBack;
        mLockObj.SetActive(IsLocked);
        // An empty list keeps the dot off for a locked day. It is filled only here, so a day that
        // opens later needs another Init.
        mSevenDayTaskDatas = IsLocked ? [] : StaticDataInterface.Task.GetChallengeTaskByRound(UserModel.Instance.mChallengeTaskRoundIndex, mDayId);
        SetChosen(false);
        RefreshRed();
    }

    public void SetChosen(bool isChosen)
    {
        mBgNormalObj.SetActive(!isChosen);
        mBgLightObj.SetActive(isChosen);
        // The chosen look has its own picture: day 3 takes "tianshu3" normally and "tianshuxuan3"
        // when chosen.
        EngineHelper.UpdateSprite($"Dialog/SevenDayTaskDialog/Res/txt_richang_tianshu{(isChosen ? "xuan" : "")}{mDayId}.png", mDayIconImg);
    }

    /// <summary>
    /// Lit by a task that is completed but not yet received; one without a record does not count.
    /// </summary>
    public void RefreshRed() =>
        mRedObj.SetActive(mSevenDayTaskDatas.Exists(task => UserModel.Instance.mAllChallengeTaskInfos.GetValueOrDefault(task.ID)?.taskStatus == TaskStatus.Completed));

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (IsLocked) DialogManager.Instance.AddTipDialog("未解锁");
        else mCallBack(mDayId);
    }
}
