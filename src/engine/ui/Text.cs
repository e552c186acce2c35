using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Words in the user interface. <c>&lt;color=#rrggbb&gt;…&lt;/color&gt;</c> colours a part of them.</summary>
public sealed class Text : Graphic, ICheckedContent
{
    const float SmallestLine = 0.6f;

    string value = "";
    string look = "";
    TextBlock? block;
    (string Value, TextStyle Style, Vector2 Box, bool Wrap, float? Least) laidOut;
    (string Value, TextStyle Style) measured;
    Vector2 wholeSize;

    // Words do not cover the buttons near them.
    public Text() => RaycastTarget = false;

    /// <summary>Names from <see cref="TextLooks"/> that set size and colours, such as "title light"; in a template it comes before its own.</summary>
    [Content]
    public string Look
    {
        get => look;
        set
        {
            look = value;
            TextLooks.Apply(value, this);
        }
    }

    /// <summary>Any text has got other words.</summary>
    internal static event Action<Text>? Changed;

    [Content("text")]
    public string Value
    {
        get => value;
        set
        {
            if (this.value == value) return;
            this.value = value ?? "";
            Changed?.Invoke(this);
        }
    }

    /// <summary>The em size in screen units.</summary>
    [Content] public float Size { get; set; } = 28;
    [Content] public float Outline { get; set; }
    [Content] public Color OutlineColor { get; set; } = Color.Clear;
    [Content] public TextAlign Align { get; set; } = TextAlign.Center;
    [Content] public TextPlace Place { get; set; }
    [Content] public bool Wrap { get; set; }
    [Content] public float LineSpacing { get; set; } = 1;

    /// <summary>
    /// How small the words may get to fit the rectangle. When none is given, a single line may shrink to fit the width, and wrapped
    /// words keep their size.
    /// </summary>
    [Content] public float? LeastSize { get; set; }

    /// <summary>The text as it is laid out now.</summary>
    public TextBlock Block
    {
        get
        {
            // The height matters only to words that shrink until they fit it.
            var wanted = (value, Style, LeastSize == null ? Rect.Size with { Y = 0 } : Rect.Size, Wrap, LeastSize);
            if (block == null || wanted != laidOut) block = LayOut(laidOut = wanted);
            return block;
        }
    }

    /// <summary>The size of the words; wrapped ones keep the width that the rectangle has.</summary>
    public override Vector2 PreferredSize
    {
        get
        {
            if (Wrap) return Block.Size;
            if (measured != (value, Style))
            {
                measured = (value, Style);
                wholeSize = Fonts.Layout(value, Style).Size;
            }
            return wholeSize;
        }
    }

    // The colours are set when it is painted, so that a fade needs no new layout.
    TextStyle Style => new(Size, default, Outline, default, Align, LineSpacing);

    /// <summary>The lower left corner of the words in the object's own space.</summary>
    public Vector2 Corner
    {
        get
        {
            Vector2 min = Rect.LocalMin, free = Rect.Size - Block.Size;
            var x = Align switch { TextAlign.Left => 0, TextAlign.Center => free.X / 2, _ => free.X };
            var y = Place switch { TextPlace.Bottom => 0, TextPlace.Middle => free.Y / 2, _ => free.Y };
            return min + new Vector2(x, y);
        }
    }

    protected internal override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            var (corner, line) = (Corner, new Vector2(Outline));
            return (corner - line, corner + Block.Size + line);
        }
    }

    public override void Paint(Painter painter, float alpha)
    {
        if (value.Length == 0 || Color.A * alpha <= 0) return;
        var words = Block;
        words.Color = Color;
        words.OutlineColor = OutlineColor;
        painter.Text(words, Object.ToWorldMatrix, Corner, alpha);
    }

    void ICheckedContent.CheckContent(Action<string> report)
    {
        foreach (var name in TextLooks.Unknown(look)) report($"no text look \"{name}\"{ContentFaults.DidYouMean(name, TextLooks.Names)}");
    }

    static TextBlock LayOut(in (string Value, TextStyle Style, Vector2 Box, bool Wrap, float? Least) wanted)
    {
        var (text, style, box, wrap, least) = wanted;
        if (box.X <= 0) return Fonts.Layout(text, style);
        if (least is { } size) return Fonts.Fit(text, style, box, size, wrap);
        return wrap ? Fonts.Layout(text, style, box.X) : Fonts.Fit(text, style, new(box.X, float.PositiveInfinity), style.Size * SmallestLine, wrap: false);
    }
}
