namespace Dragonship.Framework;

/// <summary>A button that tells a tap from a long press.</summary>
public sealed class ButtonLongPress : CustomBehaviour, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
{
    public float holdTime = 0.02f;
    public BoundCalls? onClick, onLongPress;

    /// <summary>The end of a long press.</summary>
    public BoundCalls? onUpPress;

    /// <summary>The pointer comes and goes; without these calls that does not change the look either.</summary>
    public BoundCalls? onEnterEvent, onExitEvent;

    Sprite? mNormalSprite, mPressedSprite;
    Image? mButtonImage;
    long timer = -1;
    bool held;

    public bool isEnter { get; private set; }

    public void SetHoldTime(float delayTime) => holdTime = delayTime;

    public void OnPointerDown(PointerEvent e)
    {
        Show(mPressedSprite);
        held = false;
        RemoveScheduler(timer);
        timer = StartSchedulerOnce(() =>
        {
            held = true;
            onLongPress?.Invoke(Object);
        }, holdTime);
    }

    public void OnPointerUp(PointerEvent e)
    {
        RemoveScheduler(timer);
        Show(mNormalSprite);
        if (held) onUpPress?.Invoke(Object);
    }

    // Not at the release: a press that became the scrolling of a list ends with one too.
    public void OnPointerClick(PointerEvent e)
    {
        if (!held) onClick?.Invoke(Object);
    }

    public void OnPointerEnter(PointerEvent e) => Hover(onEnterEvent, true);
    public void OnPointerExit(PointerEvent e) => Hover(onExitEvent, false);

    void Hover(BoundCalls? calls, bool isInside)
    {
        if (calls is not { Calls.Count: > 0 }) return;
        Show(isInside ? mPressedSprite : mNormalSprite);
        isEnter = isInside;
        calls.Invoke(Object);
    }

    void Show(Sprite? look) => (mButtonImage ??= GetComponent<Image>())?.Replacement = look;
}
