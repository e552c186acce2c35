using System.Numerics;

namespace Dragonship.Engine;

/// <summary>One line that the player types, also through an input method. The text is kept exactly as it was typed.</summary>
public sealed class InputField : Control
{
    const float BlinkSeconds = 0.5f;
    const float CaretWidth = 3;
    const float Margin = 16;

    string value = "", composition = "";
    string half = "";
    int caret;
    float blink;
    SceneObject? caretLine;
    Vector2 home;

    public InputField() => PressedScale = 1;

    static InputField() => World.OnReset(() => Focused = null);

    /// <summary>The field that receives what is typed, or null.</summary>
    public static InputField? Focused { get; private set; }

    /// <summary>Shows the typed words; by itself the first text below the object.</summary>
    [Content] public Text? Words { get; set; }

    /// <summary>Shown while nothing is typed.</summary>
    [Content] public Text? Hint { get; set; }

    /// <summary>The longest text, counted in UTF-16 units; 0 = any length.</summary>
    [Content] public int Limit { get; set; }

    [Content]
    public string Value
    {
        get => value;
        set
        {
            var kept = Cut(value ?? "", Limit);
            if (kept == this.value) return;
            this.value = kept;
            caret = kept.Length;
            AfterChange();
        }
    }

    [Content] public BoundCalls<string>? Change { get; set; }

    /// <summary>Called when the player leaves the field or presses Enter.</summary>
    [Content] public BoundCalls<string>? End { get; set; }

    public event Action<string>? Changed;
    public event Action<string>? Ended;

    /// <summary>Where the next letter comes, in screen units, for the window of the input method.</summary>
    public Vector2 CaretPlace => caretLine.IsAlive() && Canvas.Of(Object) is { } canvas ? canvas.ToScreen(caretLine.Rect!.WorldCenter) : Vector2.Zero;

    public void Focus()
    {
        if (Focused == this || !CanUse) return;
        Focused?.Blur();
        Focused = this;
        caret = value.Length;
        Show();
    }

    public void Blur()
    {
        if (Focused != this) return;
        Focused = null;
        composition = "";
        Show();
        Ended?.Invoke(value);
        End?.Invoke(Object, value);
    }

    /// <summary>A press elsewhere ends the typing.</summary>
    internal static void FocusMoves(SceneObject? pressed)
    {
        if (Focused != null && pressed?.GetComponentInParent<InputField>() != Focused) Focused.Blur();
    }

    internal void Take(in InputEvent e)
    {
        switch (e.Kind)
        {
            case InputKind.Composition:
                composition = e.Text ?? "";
                Show();
                break;
            case InputKind.Text:
                composition = "";
                Insert(e.Text ?? "");
                break;
            case InputKind.Key when composition.Length == 0: Press(e.Text); break;
        }
    }

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        Focus();
    }

    protected internal override void OnCreate()
    {
        Words ??= Object.GetComponentInChildren<Text>();
        if (Words != null)
        {
            Words.Wrap = false;
            Words.LeastSize = Words.Size;
            home = Words.Rect.AnchoredPosition;
            if (GetComponent<ClipMask>() == null) Object.AddComponent<ClipMask>().Inset = new(Margin, 0, Margin, 0);
        }
        Show();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Blur();
    }

    protected internal override void OnFrame(float time)
    {
        if (Focused != this || !caretLine.IsAlive()) return;
        blink += time;
        caretLine.SetActive(blink % (BlinkSeconds * 2) < BlinkSeconds);
    }

    void Press(string? key)
    {
        switch (key)
        {
            case "Back" when caret > 0: Remove(Before(caret), caret); break;
            case "Delete" when caret < value.Length: Remove(caret, After(caret)); break;
            case "Left": caret = Before(caret); break;
            case "Right": caret = After(caret); break;
            case "Home": caret = 0; break;
            case "End": caret = value.Length; break;
            case "Enter" or "Escape":
                Blur();
                return;
        }
        Show();
    }

    void Insert(string text)
    {
        // Some systems deliver a rare sign as two events.
        text = half + text;
        half = text.Length > 0 && char.IsHighSurrogate(text[^1]) ? text[^1..] : "";
        text = text[..^half.Length];
        text = new string([.. text.Where(c => !char.IsControl(c))]);
        if (Limit > 0) text = Cut(text, Math.Max(0, Limit - value.Length), isRest: true);
        if (text.Length > 0)
        {
            value = value.Insert(caret, text);
            caret += text.Length;
            AfterChange();
        }
        Show();
    }

    void Remove(int from, int to)
    {
        value = value.Remove(from, to - from);
        caret = from;
        AfterChange();
    }

    // Both halves of a surrogate pair are one letter.
    int Before(int at) => at > 1 && char.IsSurrogatePair(value, at - 2) ? at - 2 : Math.Max(0, at - 1);
    int After(int at) => at + 1 < value.Length && char.IsSurrogatePair(value, at) ? at + 2 : Math.Min(value.Length, at + 1);

    static string Cut(string text, int limit, bool isRest = false)
    {
        if (limit == 0 && !isRest || text.Length <= limit) return text;
        return text[..(limit > 0 && char.IsHighSurrogate(text[limit - 1]) ? limit - 1 : limit)];
    }

    void AfterChange()
    {
        Show();
        if (!IsCreated) return;
        Changed?.Invoke(value);
        Change?.Invoke(Object, value);
    }

    void Show()
    {
        if (!IsCreated || Words == null) return;
        Words.Value = value.Insert(caret, composition);
        Hint?.Object.SetActive(Words.Value.Length == 0 && Focused != this);
        ShowCaret(Words);
    }

    void ShowCaret(Text words)
    {
        blink = 0;
        var corner = words.Corner;
        if (Focused != this)
        {
            caretLine?.SetActive(false);
            Slide(words, corner.X);
            return;
        }
        if (!caretLine.IsAlive())
        {
            caretLine = new("Caret", words.Object);
            var line = caretLine.AddComponent<Image>();
            line.RaycastTarget = false;
            line.Color = words.Color;
            caretLine.AddRect().SizeDelta = new(CaretWidth, words.Size * 1.1f);
        }
        // Spaces at the end of a line have no width, so something stands behind them while measuring.
        var style = new TextStyle(words.Size, words.Color);
        var x = corner.X + Fonts.Layout(words.Value[..(caret + composition.Length)] + "|", style).Size.X - Fonts.Layout("|", style).Size.X;
        caretLine.LocalPosition = new(x, corner.Y + words.Block.Size.Y / 2, 0);
        caretLine.SetActive(true);
        Slide(words, x);
    }

    /// <summary>Moves a text that is longer than its field so that the given place can be seen.</summary>
    void Slide(Text words, float x)
    {
        var (min, max) = (words.Rect.LocalMin.X, words.Rect.LocalMax.X - CaretWidth);
        var way = words.Block.Size.X <= words.Rect.Size.X ? 0 : x < min ? min - x : x > max ? max - x : 0;
        words.Rect.AnchoredPosition = home + new Vector2(way, 0);
    }
}
