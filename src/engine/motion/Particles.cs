using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Throws out small pictures that fly, turn and fade by themselves: splashes, sparks, coins, a wake. What flies no longer follows the
/// object. Measures are world units, or screen units in the user interface.
/// </summary>
public class Particles : Drawable, ITinted
{
    static uint dice;

    Particle[] flying = new Particle[16];
    int count;
    float due;
    Vector2 last;

    struct Particle
    {
        public Vector2 Place, Speed;
        public float Age, Life, Scale, Rotation, Spin;
    }

    static Particles() => World.OnReset(static () => dice = 0);

    /// <summary>A row of frames is shown in the course of each one's life.</summary>
    [Content] public Sprite? Sprite { get; set; }
    [Content] public Color Color { get; set; } = Color.White;

    /// <summary>How many at once each time it is switched on.</summary>
    [Content] public int Burst { get; set; }
    [Content] public float PerSecond { get; set; }

    /// <summary>How many on each unit of way that the object moves.</summary>
    [Content] public float PerDistance { get; set; }

    /// <summary>Seconds that each one lives, from and to.</summary>
    [Content] public Vector2 Life { get; set; } = new(0.5f, 0.8f);

    /// <summary>Units a second at the start, from and to.</summary>
    [Content] public Vector2 Speed { get; set; } = new(1, 2);

    /// <summary>The middle direction in degrees and how far it spreads to either side.</summary>
    [Content] public Vector2 Direction { get; set; } = new(90, 180);

    /// <summary>What pulls them, in units a second each second.</summary>
    [Content] public Vector2 Gravity { get; set; }

    /// <summary>Their scale at birth and at the end.</summary>
    [Content] public Vector2 Sizes { get; set; } = new(1, 0.5f);

    /// <summary>Degrees a second to either side, at most.</summary>
    [Content] public float Spin { get; set; }

    /// <summary>Width and height of the place about the object where they are born.</summary>
    [Content] public Vector2 Area { get; set; }

    /// <summary>How many fly at this moment.</summary>
    public int Count => count;

    /// <summary>Throws out so many at once.</summary>
    public void Emit(int number)
    {
        for (var i = 0; i < number; i++) Emit(Place);
    }

    /// <summary>Removes all that fly.</summary>
    public void Clear() => count = 0;

    protected internal override void OnEnable()
    {
        Clear();
        due = 0;
        last = Place;
        Emit(Burst);
    }

    protected internal override void OnFrame(float time)
    {
        for (var i = count - 1; i >= 0; i--)
        {
            ref var one = ref flying[i];
            one.Age += time;
            if (one.Age >= one.Life)
            {
                one = flying[--count];
                continue;
            }
            one.Speed += Gravity * time;
            one.Place += one.Speed * time;
            one.Rotation += one.Spin * time;
        }
        var way = Place - last;
        var born = PerSecond * time + PerDistance * way.Length();
        due += born;
        for (; due >= 1; due--) Emit(last + way * (born > 0 ? Math.Clamp(1 - (due - 1) / born, 0, 1) : 1));
        last += way;
    }

    public override void Paint(Painter painter, float alpha)
    {
        if (Sprite == null) return;
        var unit = Object.Rect == null ? 1 / SpriteRenderer.PixelsPerUnit : 1;
        for (var i = 0; i < count; i++)
        {
            ref readonly var one = ref flying[i];
            var part = one.Age / one.Life;
            var picture = Sprite.Frames.Count > 0 ? Sprite.Frames[(int)(part * Sprite.Frames.Count)] : Sprite;
            var scale = one.Scale * unit * (Sizes.X + (Sizes.Y - Sizes.X) * part);
            var (sin, cos) = MathF.SinCos(one.Rotation * (MathF.PI / 180));
            var place = new Matrix3x2(cos * scale, sin * scale, -sin * scale, cos * scale, one.Place.X, one.Place.Y);
            painter.Whole(picture, place, -picture.Size / 2, picture.Size / 2, Color.WithAlpha(Color.A * alpha * Math.Min(1, 2 - 2 * part)));
        }
    }

    Vector2 Place => new(Object.Position.X, Object.Position.Y);

    void Emit(Vector2 place)
    {
        if (count == flying.Length) Array.Resize(ref flying, count * 2);
        var (sin, cos) = MathF.SinCos((Direction.X + Between(-Direction.Y, Direction.Y)) * (MathF.PI / 180));
        flying[count++] = new()
        {
            Place = place + Area * new Vector2(Between(-0.5f, 0.5f), Between(-0.5f, 0.5f)),
            Speed = new Vector2(cos, sin) * Between(Speed.X, Speed.Y),
            Life = Between(Life.X, Life.Y),
            Scale = Math.Abs(Object.WorldScale.Y) * Between(0.8f, 1.2f),
            Rotation = Spin == 0 ? Object.Rotation : Between(0, 360),
            Spin = Between(-Spin, Spin),
        };
    }

    // The game's dice stay untouched: looks must not change what happens.
    static float Between(float from, float to)
    {
        dice = dice * 1664525 + 1013904223;
        return from + (to - from) * ((dice >> 8) / (float)(1 << 24));
    }
}
