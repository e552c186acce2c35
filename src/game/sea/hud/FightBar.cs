namespace Dragonship.Sea;

/// <summary>A bar with a second one behind it that follows slowly, so that one sees what was lost.</summary>
public sealed class FightBar : Component
{
    /// <summary>Seconds in which a whole bar catches up.</summary>
    const float CatchUp = 2;

    Image mFill, mTrail;
    Text mValue;

    float trail;
    (long, long) shown = (-1, -1);

    /// <summary>The part that blinks when little is left.</summary>
    public Image Fill => mFill;

    /// <summary>From here the trailing bar begins.</summary>
    public void Begin(float value) => trail = value;

    /// <summary>Shows a value; the time is the player's, however fast the fight runs.</summary>
    public void Show(float value, float most, float time)
    {
        if (most <= 0) return;
        var step = most / CatchUp * time;
        trail = Math.Abs(value - trail) <= step ? value : trail + Math.Sign(value - trail) * step;
        mFill.FillAmount = value / most;
        mTrail.FillAmount = trail / most;
    }

    /// <summary>Writes how much it is, as whole numbers.</summary>
    public void Write(long value, long most, string between)
    {
        if (shown == (value, most)) return;
        shown = (value, most);
        mValue.Value = $"{value}{between}{most}";
    }
}
