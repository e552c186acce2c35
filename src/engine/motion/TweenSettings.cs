namespace Dragonship.Engine;

/// <summary>What is said about a tween after its making: <c>obj.TweenScale(1.2f, 0.3f).With(Ease.OutBack).Delay(0.1f)</c>.</summary>
public static class TweenSettings
{
    public static T With<T>(this T tween, Ease ease) where T : Tween
    {
        tween.Ease = ease;
        return tween;
    }

    /// <summary>Moves along an own curve; without one (a template left it out) the ease stays.</summary>
    public static T With<T>(this T tween, Curve? curve) where T : Tween
    {
        tween.Curve = curve;
        return tween;
    }

    /// <summary>Waits before the first run.</summary>
    public static T Delay<T>(this T tween, float seconds) where T : Tween
    {
        tween.DelayTime = seconds;
        return tween;
    }

    /// <summary>Runs so many times; -1 = without an end.</summary>
    public static T Loops<T>(this T tween, int runs, LoopKind kind = LoopKind.Restart) where T : Tween
    {
        tween.Runs = runs;
        tween.LoopKind = kind;
        return tween;
    }

    public static T Speed<T>(this T tween, float timeScale) where T : Tween
    {
        tween.TimeScale = timeScale;
        return tween;
    }

    /// <summary>Calls at the end, also after <see cref="Tween.Complete"/>, but not after <see cref="Tween.Kill"/>.</summary>
    public static T OnEnd<T>(this T tween, Action call) where T : Tween
    {
        tween.Ended += call;
        return tween;
    }

    /// <summary>Lets the tween end with an object, and with its <see cref="TweenTargets.KillTweens(SceneObject)"/>.</summary>
    public static T EndWith<T>(this T tween, SceneObject owner) where T : Tween
    {
        tween.Owner = owner;
        return tween;
    }

    public static T EndWith<T>(this T tween, Component owner) where T : Tween => tween.EndWith(owner.Object);
}
