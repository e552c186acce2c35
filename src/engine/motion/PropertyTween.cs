/*
 * Moves values in a straight line between two ends, either a property of a target or a number
 * handed to a call. A property's start is read in Begin, a number's is fixed when made.
 */
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>How a tween reads and writes one property; up to four numbers.</summary>
sealed record TweenProperty(Func<object, Vector4> Get, Action<object, Vector4> Set);

/// <summary>Leads a property of an object or component to a value.</summary>
sealed class PropertyTween : Tween
{
    readonly object target;
    readonly TweenProperty property;
    readonly bool isRelative;
    readonly Vector4 aim;
    Vector4 from, to;

    public PropertyTween(object target, TweenProperty property, Vector4 to, float seconds, bool isRelative = false)
    {
        this.target = target;
        this.property = property;
        aim = to;
        this.isRelative = isRelative;
        Duration = seconds;
    }

    /// <summary>
    /// A destroyed target ends the tween before its property is written again.
    /// </summary>
    internal override bool IsOrphan => base.IsOrphan || target is SceneObject { IsDestroyed: true } or Component { IsDestroyed: true };

    internal override void KillFor(object of)
    {
        base.KillFor(of);
        // Killing for an object also reaches tweens on its components.
        if (target == of || target is Component component && component.Object == of) Kill();
    }

    protected override void Begin()
    {
        from = property.Get(target);
        // Relative 3 from 2 leads to 5. Begin runs once per start, so loops repeat 2 to 5, while
        // Restart reads anew and leads on to 8.
        to = isRelative ? from + aim : aim;
    }

    protected override void Show(float part) => property.Set(target, from + (to - from) * part);
}

/// <summary>Hands a moving number to a call.</summary>
sealed class ValueTween : Tween
{
    readonly float from, to;
    readonly Action<float> set;

    public ValueTween(float from, float to, float seconds, Action<float> set)
    {
        (this.from, this.to, this.set) = (from, to, set);
        Duration = seconds;
    }

    protected override void Show(float part) => set(from + (to - from) * part);
}
