/*
 * Lists the challenge tasks of one chosen day next to a track of presents shared by all days.
 * ShowToday starts afresh: it reloads the reward rows, hands each tab RefreshTaskItems as its
 * callback and picks the player's current day. Collecting a task refreshes only the track, so the
 * list keeps its order until another day is chosen or a new day begins.
 */
namespace Dragonship.UI.Activities;

/// <summary>Seven days of tasks. Each earns stamps, and stamps earn presents.</summary>
public sealed class SevenDayTaskDialog : BaseDialog
{
    DayTabItem[] mDayTabItems;
    Image mFillImg;
    SevenRewardItem[] mSevenRewardItems;
    Text mCurProcessTxt;
    SevenDayTaskItem mTaskItemPrefabObj;
    SceneObject mContentTran;
    ScrollView mScroll;

    CellList<SevenDayTaskItem> mSevenDayTaskItems;
    List<Static_SevenDayTaskReward_t> mSevenDayTaskRewardDatas = [];
    int mCurChooseDay;
    /// <summary>
    /// Lets the next RefreshTaskItems through even when the day asked for equals mCurChooseDay.
    /// </summary>
    bool mIsFirst = true;

    static UserModel Player => UserModel.Instance;

    protected override void OnStart()
    {
        // Must exist before ShowToday, which fills these cells.
        mSevenDayTaskItems = new(mTaskItemPrefabObj, mContentTran);
        ShowToday();

        // The voyage may finish a task of any day.
        StartScheduler(static () => MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_TABREDOBJ_SEVENTASK), 1, -1);
    }

    protected override void LookAgain(bool isNewDay)
    {
        // On the same day only the track is redrawn; the chosen day and the scroll position stay.
        if (isNewDay) ShowToday();
        else RefreshRewardItems();
    }

    void ShowToday()
    {
        mIsFirst = true;
        // The keys are the ids of the round's presents. OfType drops the nulls of ids that have no
        // row.
        mSevenDayTaskRewardDatas = [.. Player.mChallengeTaskRoundRewards.Keys.Select(StaticDataInterface.SevenDayTaskReward.GetSevenTaskReward).OfType<Static_SevenDayTaskReward_t>()];
        foreach (var tab in mDayTabItems) tab.Init(RefreshTaskItems);
        RefreshTaskItems(Player.mChallengeTaskDayIndex);
        RefreshRewardItems();
    }

    /// <summary>Lists a day's tasks.</summary>
    public void RefreshTaskItems(int chooseDay)
    {
        if (!mIsFirst && chooseDay == mCurChooseDay) return;
        (mIsFirst, mCurChooseDay) = (false, chooseDay);
        foreach (var tab in mDayTabItems) tab.SetChosen(tab.mDayId == chooseDay);

        // Tasks for which the player has no record are left out here, and ShowAll leaves out those
        // whose status is None.
        var records = StaticDataInterface.Task.GetChallengeTaskByRound(Player.mChallengeTaskRoundIndex, chooseDay)
            .Select(task => Player.mAllChallengeTaskInfos.GetValueOrDefault(task.ID)).OfType<TaskInfo>();
        TaskItem.ShowAll(mSevenDayTaskItems, records, () => DialogManager.Instance.DestroyDialog(this), RefreshRewardItems);
        // Reached only when the list was rebuilt; choosing the same day again returns early and
        // does not move it.
        mScroll.Position = new(0, 1);
    }

    /// <summary>Shows the stamps and what they earn.</summary>
    public void RefreshRewardItems()
    {
        var most = StaticDataInterface.SevenDayTaskReward.GetMaxPoint();
        // Capped for the number and the bar: with a maximum of 100, 130 stamps show as 100. The
        // presents compare the uncapped amount themselves.
        var points = Math.Min(Player.mProps.GetValueOrDefault(Constant.ChallengeTaskRewardPoint), most);
        mCurProcessTxt.Value = $"{points}";
        PointTrack.Show(mFillImg, mSevenRewardItems, points, most, mSevenDayTaskRewardDatas.ConvertAll(row => row.Id));
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "Close") DialogManager.Instance.DestroyDialog(this);
    }
}
