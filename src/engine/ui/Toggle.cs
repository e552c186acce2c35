namespace Dragonship.Engine;

/// <summary>A switch. Below a <see cref="ToggleGroup"/> at most one is on.</summary>
public sealed class Toggle : Control, IPointerClick
{
    bool isOn;

    /// <summary>Shown only while it is on; the image may also have a second picture, called like its own with _on.</summary>
    [Content] public SceneObject? Mark { get; set; }

    [Content]
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            isOn = value;
            ShowState();
            Mark?.SetActive(value);
            if (!IsCreated) return;
            if (value) Object.GetComponentInParent<ToggleGroup>()?.SwitchOthersOff(this);
            Changed?.Invoke(value);
            Change?.Invoke(Object, value);
        }
    }

    [Content] public BoundCalls<bool>? Change { get; set; }

    public event Action<bool>? Changed;

    protected override string RestEnding => isOn ? "_on" : "";

    public void OnPointerClick(PointerEvent e)
    {
        if (!CanUse || isOn && Object.GetComponentInParent<ToggleGroup>() is { AllowsNone: false }) return;
        IsOn = !isOn;
    }

    protected internal override void OnCreate() => Mark?.SetActive(isOn);
}
