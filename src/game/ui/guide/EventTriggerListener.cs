namespace Dragonship.UI.Guide;

/// <summary>Hears what pointers do to an object, beside whatever the object does itself, and can pass it on to what lies beneath.</summary>
public sealed class EventTriggerListener : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IDrop, IWheel
{
    public delegate void UIDelegate(SceneObject sender, PointerEvent e);

    public event UIDelegate? onEnter, onExit, onDown, onUp, onClick, onInitializePotentialDrag, onBeginDrag, onDrag, onEndDrag, onDrop, onScroll;

    /// <summary>For whoever steers the interface without a pointer. These are never passed on.</summary>
    public event UIDelegate? onUpdateSelected, onSelect, onDeselect, onMove, onSubmit, onCancel;

    /// <summary>Whether each event also goes to the control beneath.</summary>
    public bool enablePass;

    /// <summary>The listener of an object, which gets one when it has none.</summary>
    public static EventTriggerListener GetListener(SceneObject target)
    {
        target.SetActive(true);
        return target.GetComponent<EventTriggerListener>() is { IsRunning: true } found ? found : target.AddComponent<EventTriggerListener>();
    }

    public void OnPointerEnter(PointerEvent e) => Tell(onEnter, PointerEventKind.Enter, e);
    public void OnPointerExit(PointerEvent e) => Tell(onExit, PointerEventKind.Exit, e);
    public void OnPointerDown(PointerEvent e) => Tell(onDown, PointerEventKind.Down, e);
    public void OnPointerUp(PointerEvent e) => Tell(onUp, PointerEventKind.Up, e);
    public void OnPointerClick(PointerEvent e) => Tell(onClick, PointerEventKind.Click, e);
    public void OnPotentialDrag(PointerEvent e) => onInitializePotentialDrag?.Invoke(Object, e);
    public void OnBeginDrag(PointerEvent e) => Tell(onBeginDrag, PointerEventKind.BeginDrag, e);
    public void OnDrag(PointerEvent e) => Tell(onDrag, PointerEventKind.Drag, e);
    public void OnEndDrag(PointerEvent e) => Tell(onEndDrag, PointerEventKind.EndDrag, e);
    public void OnDrop(PointerEvent e) => Tell(onDrop, PointerEventKind.Drop, e);
    public void OnWheel(PointerEvent e) => Tell(onScroll, PointerEventKind.Wheel, e);

    public void OnUpdateSelected(PointerEvent e) => onUpdateSelected?.Invoke(Object, e);
    public void OnSelect(PointerEvent e) => onSelect?.Invoke(Object, e);
    public void OnDeselect(PointerEvent e) => onDeselect?.Invoke(Object, e);
    public void OnMove(PointerEvent e) => onMove?.Invoke(Object, e);
    public void OnSubmit(PointerEvent e) => onSubmit?.Invoke(Object, e);
    public void OnCancel(PointerEvent e) => onCancel?.Invoke(Object, e);

    void Tell(UIDelegate? call, PointerEventKind kind, PointerEvent e)
    {
        var passes = enablePass && GuideManager.Instance?.mIsMaskTouch != true; // the call may end this listener
        call?.Invoke(Object, e);
        if (!passes) return;
        foreach (var beneath in Pointers.RaycastAll(e.Place))
        {
            if (beneath == e.Hit) continue;
            Pointers.Send(Pointers.FindListener(beneath, kind), kind, e);
            return;
        }
    }
}
