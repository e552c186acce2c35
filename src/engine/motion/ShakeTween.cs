/*
 * Shakes an object about the local position it had at the start, in swings that fade to nothing,
 * so a full run ends at rest.
 */
using System.Numerics;

namespace Dragonship.Engine;

sealed class ShakeTween : Tween
{
    readonly SceneObject target;
    readonly float strength;
    readonly int vibrations;
    Vector3 rest;

    public ShakeTween(SceneObject target, float seconds, float strength, int vibrations)
    {
        (this.target, this.strength, this.vibrations) = (target, strength, vibrations);
        Duration = seconds;
        // Easing would make the swings uneven.
        Ease = Ease.Linear;
    }

    internal override bool IsOrphan => base.IsOrphan || target.IsDestroyed;

    internal override void KillFor(object of)
    {
        base.KillFor(of);
        if (target == of) Kill();
    }

    protected override void Begin() => rest = target.LocalPosition;

    // Each swing goes to another side; the golden angle never repeats itself and needs no dice.
    protected override void Show(float part)
    {
        // Two swings per vibration, counted per second: 10 vibrations over 0.5 s make 10 swings.
        var swing = part * vibrations * Duration * 2;
        var (sin, cos) = MathF.SinCos(MathF.Floor(swing) * 2.4f);
        // Zero at both ends of a swing, so the change of direction does not jump.
        var reach = strength * (1 - part) * MathF.Sin(swing % 1 * MathF.PI);
        target.LocalPosition = rest + new Vector3(cos * reach, sin * reach, 0);
    }
}
