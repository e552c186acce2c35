namespace Dragonship.UI.Main;

/// <summary>How far the player is with the main task, as the bar and the dialog show it.</summary>
static class MainTaskProgress
{
    public static void Show(Static_Task_t task, Text description, Text amount, Image fill)
    {
        var player = UserModel.Instance;
        // This one asks for a quality, not for an amount.
        var target = task.TaskType == (int)TaskType.GunPowerUpXQuality ? 1 : task.CompleteNumber;
        var count = player.mMainTaskStatus == TaskStatus.Completed ? target : player.mMainTaskTimes;
        description.Value = StaticDataInterface.Task.GetDiscription(task.ID);
        amount.Value = $"({count}/{target})";
        fill.TweenFill(player.mMainTaskTimes / (float)target, 0.3f);
    }
}
