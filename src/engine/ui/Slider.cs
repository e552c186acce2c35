using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Chooses a number by a finger's place along its rectangle.</summary>
public sealed class Slider : Control, IPotentialDrag, IDrag
{
    float value;

    // A rectangle that shrank under the finger would change what the finger means.
    public Slider() => PressedScale = 1;

    [Content] public float Least { get; set; }
    [Content] public float Most { get; set; } = 1;
    [Content] public bool IsWhole { get; set; }
    [Content] public bool IsVertical { get; set; }

    /// <summary>Filled up to the value.</summary>
    [Content] public Image? Fill { get; set; }

    /// <summary>Stands at the value.</summary>
    [Content] public SceneObject? Handle { get; set; }

    /// <summary>Always kept between <see cref="Least"/> and <see cref="Most"/>.</summary>
    [Content]
    public float Value
    {
        get => value;
        set
        {
            var kept = Math.Clamp(IsWhole ? MathF.Round(value) : value, Least, Math.Max(Least, Most));
            if (kept == this.value || float.IsNaN(kept)) return;
            this.value = kept;
            Show();
            if (!IsCreated) return;
            Changed?.Invoke(kept);
            Change?.Invoke(Object, kept);
        }
    }

    [Content] public BoundCalls<float>? Change { get; set; }

    public event Action<float>? Changed;

    /// <summary>The value as a part of its range, 0 to 1.</summary>
    public float Part => Most > Least ? (value - Least) / (Most - Least) : 0;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        Follow(e);
    }

    public void OnPotentialDrag(PointerEvent e) => e.DragsAtOnce = true;
    public void OnDrag(PointerEvent e) => Follow(e);
    protected internal override void OnCreate() => Show();

    void Follow(PointerEvent e)
    {
        if (!CanUse || Object.Rect is not { } rect || Canvas.Of(Object) is not { } canvas) return;
        var local = Object.ToLocal(new(canvas.FromScreen(e.Place), 0));
        var part = (new Vector2(local.X, local.Y) - rect.LocalMin) / Vector2.Max(rect.Size, Vector2.One);
        Value = Least + (Most - Least) * Math.Clamp(IsVertical ? part.Y : part.X, 0, 1);
    }

    void Show()
    {
        if (Fill != null) Fill.FillAmount = Part;
        if (Handle?.Rect is not { } handle) return;
        var place = IsVertical ? new Vector2(0.5f, Part) : new Vector2(Part, 0.5f);
        handle.AnchorMin = handle.AnchorMax = place;
        handle.AnchoredPosition = Vector2.Zero;
    }
}
