using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Throws out small pictures that fly, turn and fade by themselves: splashes, sparks, coins, a wake.</summary>
public class Particles : Drawable, ITinted
{
    [Content] public Sprite? Sprite { get; set; }
    [Content] public Color Color { get; set; } = Color.White;

    /// <summary>How many at once each time it is switched on.</summary>
    [Content] public int Burst { get; set; }
    [Content] public float PerSecond { get; set; }

    /// <summary>How many on each unit of way that the object moves.</summary>
    [Content] public float PerDistance { get; set; }

    /// <summary>Seconds that each one lives, from and to.</summary>
    [Content] public Vector2 Life { get; set; } = new(0.5f, 0.8f);

    /// <summary>Units a second, from and to.</summary>
    [Content] public Vector2 Speed { get; set; } = new(1, 2);

    /// <summary>The middle direction in degrees and how far it spreads to both sides.</summary>
    [Content] public Vector2 Direction { get; set; } = new(90, 180);

    /// <summary>What pulls them, in units a second each second.</summary>
    [Content] public Vector2 Gravity { get; set; }

    /// <summary>Their scale at birth and at the end.</summary>
    [Content] public Vector2 Sizes { get; set; } = new(1, 0.5f);

    /// <summary>Degrees a second, at most, to either side.</summary>
    [Content] public float Spin { get; set; }

    /// <summary>How far from the object's place they are born.</summary>
    [Content] public float Radius { get; set; }

    /// <summary>Throws out so many at once.</summary>
    public void Emit(int count) { }

    /// <summary>Removes all that fly.</summary>
    public void Clear() { }

    public override void Paint(Painter painter, float alpha) { }
}
