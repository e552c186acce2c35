namespace Dragonship.Model;

// Dialogs that wait for a quiet moment.
public sealed partial class RunningManager
{
    /// <summary>By priority, the highest number first.</summary>
    readonly SortedDictionary<int, List<DelayDialogInfo>> mDelayDialog = new(Comparer<int>.Create((a, b) => b.CompareTo(a)));

    public void AddDelayDialog(string dialogRes, Dictionary<string, object>? parameters, int priorityLevel)
    {
        if (mDelayDialog.Values.Any(list => list.Exists(waiting => waiting.dialogRes == dialogRes)))
        {
            Log.Warning("已经存在相同UI");
            return;
        }
        if (!mDelayDialog.TryGetValue(priorityLevel, out var level)) mDelayDialog.Add(priorityLevel, level = []);
        level.Add(new() { dialogRes = dialogRes, parameters = parameters, priorityLevel = priorityLevel });
    }

    /// <summary>Opens one waiting dialog if the player is on the main screen with nothing else to do.</summary>
    public void OpenDelayDialog()
    {
        if (UserModel.Instance.mChapterState != ChapterState.None || IsShipUpStage || mDelayDialog.Count == 0 || CurScene != Constant.MainScene) return;
        if (Outside.IsGuiding?.Invoke() == true || DialogManager.Instance.IsDialogExist()) return;
        var (priority, level) = mDelayDialog.First();
        var next = RandomHelper.RandomItem(level)!;
        level.Remove(next);
        if (level.Count == 0) mDelayDialog.Remove(priority);
        DialogManager.Instance.CreateDialog(next.dialogRes, next.parameters);
    }

    public void RemoveDelayDialog(string dialogRes)
    {
        foreach (var (priority, level) in mDelayDialog)
        {
            var at = level.FindIndex(waiting => waiting.dialogRes == dialogRes);
            if (at < 0) continue;
            level.RemoveAt(at);
            if (level.Count == 0) mDelayDialog.Remove(priority);
            return;
        }
    }

    /// <summary>Asks for a rating later on, unless the player gave one or was asked today.</summary>
    public void ShowFiveStarDialog()
    {
        var player = UserModel.Instance;
        if (GameSettings.Instance.FIVE_START_ENABLED && !player.mIsCompleteFiveStar && !player.mIsShowFiveStar)
            AddDelayDialog(Constant.FiveStarAppraiseDialog, null, 0);
    }
}
