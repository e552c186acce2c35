namespace Dragonship.UI.Rewards;

/// <summary>How long a limited activity stays open; away while it is closed.</summary>
public sealed class TimeItem : BaseDialog
{
    TimeType mTimeType;

    /// <summary>Stands on the plate that comes and goes.</summary>
    Text mTimeTxt;

    protected override void OnStart()
    {
        Refresh();
        StartScheduler(Refresh, 1, -1);
    }

    void Refresh()
    {
        var activity = mTimeType switch { TimeType.OnlineReward => Constant.Active_Online, TimeType.GoFish => Constant.Active_GoFishing, _ => null };
        if (activity == null) return;
        var isOpen = RunningManager.Instance.IsDuringLimitActive(activity) >= 0;
        mTimeTxt.Object.Parent!.SetActive(isOpen);
        if (isOpen) mTimeTxt.Value = GameFunction.GetActiveDuringDownTime(activity);
    }
}
