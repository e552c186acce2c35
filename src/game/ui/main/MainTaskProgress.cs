namespace Dragonship.UI.Main;

/// <summary>How far the player is with the main task, as the bar and the dialog show it.</summary>
sealed class MainTaskProgress : Component
{
    Text mMainTaskDes, mMainTaskTimes;
    Image mProgress;

    public void Show(Static_Task_t task)
    {
        var player = UserModel.Instance;
        // This one asks for a quality, not for an amount.
        var target = task.TaskType == (int)TaskType.GunPowerUpXQuality ? 1 : task.CompleteNumber;
        var count = player.mMainTaskStatus == TaskStatus.Completed ? target : player.mMainTaskTimes;
        mMainTaskDes.Value = StaticDataInterface.Task.GetDiscription(task.ID);
        mMainTaskTimes.Value = $"({count}/{target})";
        mProgress.TweenFill(player.mMainTaskTimes / (float)target, 0.3f);
    }
}
