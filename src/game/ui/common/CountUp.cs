namespace Dragonship.UI.Common;

/// <summary>A number on the screen that counts to its new value, and jumps a little when it grows.</summary>
public sealed class CountUp : Component
{
    const float Seconds = 0.6f;

    long? target;
    double shown;

    /// <summary>The first value stands there at once.</summary>
    public void Show(long value)
    {
        if (target == value) return;
        var (start, isFirst, grows) = (shown, target == null, value > target);
        target = value;
        // That ends the counting as well, so it comes first.
        Object.KillTweens();
        if (isFirst) Write(value);
        else Tween.Value(0, 1, Seconds, part => Write(part < 1 ? start + (value - start) * part : value)).EndWith(this);
        Object.LocalScale = new(grows ? 1.25f : 1);
        if (grows) Object.TweenScale(1, 0.3f).With(Ease.OutBack);
    }

    void Write(double value)
    {
        shown = value;
        GetComponent<Text>()!.Value = GameFunction.GetScienceNumberNormalFont((long)value);
    }
}
