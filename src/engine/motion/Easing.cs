/*
 * Turns the passed part of a motion's time into the part of its way. At chooses the formula, Both
 * builds the in-out kinds from their "In" half by calling At again, and Bounce joins four
 * parabolas. Back and elastic kinds leave the range 0 to 1 on their way.
 */
namespace Dragonship.Engine;

public static class Easing
{
    /// <summary>
    /// With this value InBack dips to about -0.1 near x = 0.42 before it rises.
    /// </summary>
    const float Overshoot = 1.70158f;

    /// <summary>How far a motion is when the part <paramref name="x"/> (0 to 1) of its time has passed.</summary>
    public static float At(this Ease ease, float x) => ease switch
    {
        Ease.OutQuad => 1 - (1 - x) * (1 - x),
        Ease.Linear => x,
        Ease.InSine => 1 - MathF.Cos(x * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(x * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(x * MathF.PI)) / 2,
        Ease.InQuad => x * x,
        Ease.InOutQuad => Both(x, Ease.InQuad),
        Ease.InCubic => x * x * x,
        Ease.OutCubic => 1 - (1 - x) * (1 - x) * (1 - x),
        Ease.InOutCubic => Both(x, Ease.InCubic),
        Ease.InCirc => 1 - MathF.Sqrt(1 - x * x),
        Ease.OutCirc => MathF.Sqrt(1 - (1 - x) * (1 - x)),
        Ease.InOutCirc => Both(x, Ease.InCirc),
        Ease.InBack => x * x * ((Overshoot + 1) * x - Overshoot),
        Ease.OutBack => 1 - Ease.InBack.At(1 - x),
        Ease.InOutBack => Both(x, Ease.InBack),
        Ease.OutElastic => x is 0 or 1 ? x : 1 + MathF.Pow(2, -10 * x) * MathF.Sin((x * 10 - 0.75f) * (2 * MathF.PI / 3)),
        Ease.OutBounce => Bounce(x),
        Ease.Step => x < 1 ? 0 : 1,
        _ => x,
    };

    /// <summary>
    /// The second half is the first turned about the middle: InOutQuad gives 0.125 at 0.25 and
    /// 0.875 at 0.75.
    /// </summary>
    static float Both(float x, Ease half) => x < 0.5f ? half.At(x * 2) / 2 : 1 - half.At(2 - x * 2) / 2;

    static float Bounce(float x)
    {
        // This is 2.75 squared, so the first arc reaches exactly 1 at x = 1 / 2.75.
        const float strength = 7.5625f;
        if (x < 1 / 2.75f) return strength * x * x;
        // The product runs from left to right, so both factors use the shifted x. The arc is
        // lowest, 0.75, at 1.5 / 2.75.
        if (x < 2 / 2.75f) return strength * (x -= 1.5f / 2.75f) * x + 0.75f;
        if (x < 2.5f / 2.75f) return strength * (x -= 2.25f / 2.75f) * x + 0.9375f;
        return strength * (x -= 2.625f / 2.75f) * x + 0.984375f;
    }
}
