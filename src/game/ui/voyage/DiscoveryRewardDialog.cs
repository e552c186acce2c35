namespace Dragonship.UI.Voyage;

/// <summary>Coins for a place that nobody knew. It goes by itself and makes way for the place.</summary>
public sealed class DiscoveryRewardDialog : BaseDialog
{
    const float ShowTime = 0.8f;

    Text mGold;

    protected override void OnStart()
    {
        var stop = GetParameter<SailRouteEventInfo>("eventInfo");
        if (GameFunction.GetExplorReward(GetParameter<int>("eventID")) is { } reward)
        {
            mGold.Value = GameFunction.GetScienceNumberNormalFont(reward.count);
            if (stop is not { isDiscovered: true }) ApiHelper.UpdateGoods(reward, PropChannelType.DiscoveryReward);
            if (stop != null) stop.isDiscovered = true;
        }
        StartSchedulerOnce(() =>
        {
            if (stop != null) GetParameter<Action<SailRouteEventInfo>>("callBcak")?.Invoke(stop);
            DialogManager.Instance.DestroyDialog(this);
        }, ShowTime);
    }
}
