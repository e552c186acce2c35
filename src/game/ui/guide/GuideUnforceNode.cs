/*
 * Keeps the state of one hint: Init remembers it and sets the hand at its place, and the first
 * release of a pointer afterwards ends it through StopGuide. A further Init replaces the hint
 * shown.
 */
namespace Dragonship.UI.Guide;

/// <summary>The hand of a hint; it goes with the next touch.</summary>
public sealed class GuideUnforceNode : Component
{
    GuideHand mHand;
    UnforceGuideItem? mGuideItem;

    public void Init(UnforceGuideItem item)
    {
        // Checked before anything changes, so a hint without a place leaves one already showing
        // untouched.
        if (item.mPositionObj is not { } place)
        {
            Log.Warning("软引导未设置显示位置");
            return;
        }
        mGuideItem = item;
        Object.SetActive(true);
        mHand.StartClickGuideByPos(place.Position);
    }

    public void StopGuide()
    {
        // Null means no hint shows, so further releases do nothing.
        if (mGuideItem == null) return;
        mGuideItem = null;
        mHand.EndGuide();
        Object.SetActive(false);
    }

    protected override void OnFrame(float time)
    {
        if (Pointers.WentUp) StopGuide();
    }
}
