namespace Dragonship.UI.Guide;

/// <summary>Looks now and then whether one of the hints beside it is wanted, and shows each once.</summary>
public sealed class UnforceGuideCtrl : CustomBehaviour
{
    const float Interval = 2;

    public List<UnforceGuideItem> mList = [];

    protected override void OnStart()
    {
        mList = [.. Object.Components.OfType<UnforceGuideItem>()];
        StartScheduler(Check, Interval, -1);
    }

    void Check()
    {
        if (GuideManager.Instance is not { } manager || manager.IsGuiding() || mList.Find(static hint => hint.IsWanted()) is not { } hint) return;
        mList.Remove(hint);
        manager.AddUnforceGuide(hint);
    }
}
