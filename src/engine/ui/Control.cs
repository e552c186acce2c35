using System.Numerics;

namespace Dragonship.Engine;

/// <summary>What buttons, toggles, sliders and fields have in common: they can be pressed or out of use, and it shows.</summary>
public abstract class Control : Component, IPointerDown, IPointerUp
{
    static readonly Color idleTint = Color.FromBytes(160, 160, 160);

    bool interactable = true;
    bool isPressed;

    /// <summary>While it is smaller: how large it was, and how far it has moved for that.</summary>
    (Vector2 Scale, Vector3 Shift)? unpressed;

    [Content]
    public bool Interactable
    {
        get => interactable;
        set
        {
            interactable = value;
            ShowState();
        }
    }

    /// <summary>The image that shows the state; when none is named, the one on the same object.</summary>
    [Content] public Image? Picture { get; set; }

    /// <summary>Looks for two states. Without them the pictures serve that are called like the image's own with _down or _off.</summary>
    [Content] public Sprite? PressedSprite { get; set; }
    [Content] public Sprite? DisabledSprite { get; set; }

    /// <summary>How large the object is while it is pressed, if it has no look for that.</summary>
    [Content] public float PressedScale { get; set; } = 0.94f;

    /// <summary>Whether it reacts: it is interactable, and so are all groups above it.</summary>
    public bool CanUse => interactable && IsRunning && CanvasGroup.Allows(Object);

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (!CanUse) return;
        isPressed = true;
        ShowState();
    }

    public virtual void OnPointerUp(PointerEvent e) => LetGo();

    protected internal override void OnEnable()
    {
        // Without a picture of its own it still takes touches all over its rectangle.
        if (GetComponent<Graphic>() is null or Text) Object.AddComponent<TouchArea>();
        ShowState();
    }

    protected internal override void OnDisable() => LetGo();

    /// <summary>The ending of the picture that shows the control at rest, such as "_on"; empty for the image's own.</summary>
    protected virtual string RestEnding => "";

    protected void ShowState()
    {
        if (Object == null) return;
        var image = Picture ?? GetComponent<Image>();
        Sprite? look = null;
        if (image != null)
        {
            look = !interactable ? DisabledSprite ?? Partner(image, "_off") : isPressed ? PressedSprite ?? Partner(image, "_down") : null;
            image.Replacement = look ?? (RestEnding == "" ? null : Partner(image, RestEnding));
            image.Shade = interactable || look != null ? Color.White : idleTint;
        }
        Shrink(isPressed && look == null);
    }

    static Sprite? Partner(Image image, string ending) =>
        image.Sprite is { Path: var path } ? Assets.Pictures.FindSprite(Path.ChangeExtension(path, null) + ending) : null;

    void LetGo()
    {
        if (!isPressed) return;
        isPressed = false;
        ShowState();
    }

    void Shrink(bool small)
    {
        if (small == unpressed.HasValue) return;
        if (small)
        {
            var (scale, place, middle) = (Object.LocalScale, Object.LocalPosition, Object.Rect?.WorldCenter ?? default);
            Object.LocalScale *= PressedScale;
            // Wherever its pivot stands, it shrinks towards its middle.
            if (Object.Rect is { } rect) Object.Position += new Vector3(middle - rect.WorldCenter, 0);
            unpressed = (scale, Object.LocalPosition - place);
        }
        else
        {
            var (scale, shift) = unpressed!.Value;
            // A tween may have taken the scale over in the meantime, but the way to the middle is gone back all the same.
            if (Object.LocalScale == scale * PressedScale) Object.LocalScale = scale;
            Object.LocalPosition -= shift;
            unpressed = null;
        }
    }
}
