using System.Numerics;

namespace Dragonship.Engine;

public enum TextPlace { Middle, Top, Bottom }

/// <summary>Words in the user interface. <c>&lt;color=#rrggbb&gt;…&lt;/color&gt;</c> colours a part of them.</summary>
public sealed class Text : Graphic
{
    string value = "";
    string look = "";
    TextBlock? block;
    (string Value, TextStyle Style, Vector2 Box, bool Wrap, float Least) laidOut;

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

    [Content("text")] public string Value { get => value; set => this.value = value ?? ""; }

    /// <summary>The em size in screen units.</summary>
    [Content] public float Size { get; set; } = 28;
    [Content] public float Outline { get; set; }
    [Content] public Color OutlineColor { get; set; } = Color.Clear;
    [Content] public TextAlign Align { get; set; } = TextAlign.Center;
    [Content] public TextPlace Place { get; set; }
    [Content] public bool Wrap { get; set; } = true;
    [Content] public float LineSpacing { get; set; } = 1;

    /// <summary>Above 0, a text that does not fit its rectangle gets smaller, down to this size.</summary>
    [Content] public float LeastSize { get; set; }

    /// <summary>The text as it is laid out now.</summary>
    public TextBlock Block
    {
        get
        {
            var wanted = (value, new TextStyle(Size, default, Outline, default, Align, LineSpacing), Rect.Size, Wrap, LeastSize);
            if (block == null || wanted != laidOut) block = LayOut(laidOut = wanted);
            return block;
        }
    }

    /// <summary>The size of the words; wrapped ones keep the width that the rectangle has.</summary>
    public override Vector2 PreferredSize => Block.Size;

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

    static TextBlock LayOut(in (string Value, TextStyle Style, Vector2 Box, bool Wrap, float Least) wanted)
    {
        var (text, style, box, wrap, least) = wanted;
        if (least > 0) return Fonts.Fit(text, style, box, least, wrap);
        return Fonts.Layout(text, style, wrap && box.X > 0 ? box.X : float.PositiveInfinity);
    }
}
