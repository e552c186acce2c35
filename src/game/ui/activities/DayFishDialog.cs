/*
 * Shows the fishing event: rods in hand, points towards the presents, the task list and the time
 * left. OnStart fills the lot and hands the clock to LimitActivity, which closes this dialog if
 * the event ends while it is open. RefreshRewardItems redraws points and tasks and is also what a
 * task card calls back; ShowPoints redraws the numbers and presents alone.
 */
namespace Dragonship.UI.Activities;

/// <summary>The fishing days: tasks bring rods, rods bring fish, and every fish a point towards a present.</summary>
public sealed class DayFishDialog : BaseDialog
{
    Text mOverTxt, mFishPropTxt, mCurProcessTxt;
    Image mFillImg;
    TaskFishRewardItem[] mTaskFishRewardItems;
    FishTaskItem mTaskItemPrefabObj;
    SceneObject mContentTran;

    CellList<FishTaskItem> mFishTaskItems;

    static UserModel Player => UserModel.Instance;

    /// <summary>
    /// Built anew on each read, with the names of the goods taken from the props table; a prop that
    /// is not in the table leaves a gap.
    /// </summary>
    static string Rules => "每日可完成任务获得鱼竿。\n可消耗鱼竿参与钓鱼玩法。\n"
        + $"通过钓鱼玩法可获得{NameOf(Constant.Diamond_ID)}、{NameOf(Constant.Gold_ID)}、{NameOf(Constant.TechnologyPoint)}等资源奖励。\n累计参与一定次数钓鱼可领取额外奖励。";

    static string? NameOf(string propID) => StaticDataInterface.Props.GetProps(propID)?.Name;

    protected override void OnStart()
    {
        mFishTaskItems = new(mTaskItemPrefabObj, mContentTran);
        RefreshRewardItems();
        var activity = new LimitActivity(Constant.Active_GoFishing, this, mOverTxt);
        // Called once directly, so the clock does not depend on when the scheduler first fires.
        activity.ShowTime();
        StartScheduler(activity.ShowTime, 1, -1);
    }

    protected override void LookAgain(bool isNewDay)
    {
        // A new day can bring other tasks, so the list is rebuilt; otherwise the points and rods
        // are enough.
        if (isNewDay) RefreshRewardItems();
        else ShowPoints();
    }

    public void RefreshRewardItems()
    {
        ShowPoints();
        TaskItem.ShowAll(mFishTaskItems, Player.mGoFishingTaskInfos.Values, ToFinishTaskCallBack, RefreshRewardItems);
    }

    void ShowPoints()
    {
        mFishPropTxt.Value = $"{Player.mProps.GetValueOrDefault(Constant.FishingRod)}";
        var most = StaticDataInterface.FishTaskPointReward.GetMaxPoint();
        // Capped at the highest point in the table, so the text stops there: 130 points with a
        // maximum of 100 show as 100.
        var points = Math.Min(Player.mProps.GetValueOrDefault(Constant.GoFishingTaskPoint), most);
        mCurProcessTxt.Value = $"{points}";
        // The presents depend on the player's current round, so they are looked up at each redraw.
        var rewards = StaticDataInterface.FishTaskPointReward.GetAllDataByRound((int)Player.mActiveGoFishingRound);
        PointTrack.Show(mFillImg, mTaskFishRewardItems, points, most, rewards.ConvertAll(row => row.Id));
    }

    /// <summary>
    /// Handed to the task cards, so that one of them can close this dialog.
    /// </summary>
    public void ToFinishTaskCallBack() => DialogManager.Instance.DestroyDialog(this);

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "Close": DialogManager.Instance.DestroyDialog(this); break;
            case "GoFish": BattleManager.Instance.TryLeaveFor(Constant.FishScene, Venture.Outing); break;
            case "MsgBtn": DialogManager.Instance.CreateDialog(Constant.MiniGameExplainDialog, new() { ["des"] = Rules }); break;
        }
    }
}
