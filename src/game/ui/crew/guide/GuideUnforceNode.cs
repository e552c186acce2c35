/*
 * Shows a guiding hand at an item's place until the pointer is next released. Init starts it,
 * OnFrame waits for the release, and StopGuide ends it.
 */
namespace Dragonship.UI.Crew;

/// <summary>The hand of a hint; it goes with the next touch.</summary>
public sealed class GuideUnforceNode : Component
{
    GuideHand mGuideHand;
    UnforceGuideItem? shown;

    public void Init(UnforceGuideItem item)
    {
        // Without a place only a warning is logged, and an earlier hint stays.
        if (item.mPositionObj is not { } place)
        {
            Log.Warning("软引导未设置显示位置");
            return;
        }
        shown = item;
        Object.SetActive(true);
        mGuideHand.StartClickGuideByPos(place.Position);
    }

    public void StopGuide()
    {
        // Releases come all the time; only the first after Init has something to end.
        if (shown == null) return;
        shown = null;
        mGuideHand.EndGuide();
        Object.SetActive(false);
    }

    protected override void OnFrame(float time)
    {
        if (Pointers.WentUp) StopGuide();
    }
}
