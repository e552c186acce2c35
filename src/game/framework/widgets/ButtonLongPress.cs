/*
 * Tells a tap from a long press by whether a one-shot timer fires before the finger lifts. The
 * timer sets held, and the up and click handlers read it; only the next press clears it, so a
 * click that follows the release still knows a long press came first.
 */
namespace Dragonship.Framework;

/// <summary>A button that tells a tap from a long press.</summary>
public sealed class ButtonLongPress : CustomBehaviour, IPointerDown, IPointerUp, IPointerClick
{
    public float holdTime = 0.02f;

    [Content] public BoundCalls? Click { get; set; }
    [Content] public BoundCalls? LongPress { get; set; }

    /// <summary>The end of a long press.</summary>
    [Content] public BoundCalls? UpPress { get; set; }

    Sprite? mPressedSprite;
    long timer = -1;
    bool held;

    public void SetHoldTime(float delayTime) => holdTime = delayTime;

    public void OnPointerDown(PointerEvent e)
    {
        Show(mPressedSprite);
        held = false;
        timer = StartSchedulerOnce(() =>
        {
            held = true;
            LongPress?.Invoke(Object);
        }, holdTime);
    }

    public void OnPointerUp(PointerEvent e)
    {
        // Lifting before holdTime cancels the timer, so LongPress cannot come after the release.
        RemoveScheduler(timer);
        Show(null);
        if (held) UpPress?.Invoke(Object);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (!held) Click?.Invoke(Object);
    }

    void Show(Sprite? look)
    {
        if (GetComponent<Image>() is { } image) image.Replacement = look;
    }
}
