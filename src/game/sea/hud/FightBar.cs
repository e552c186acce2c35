namespace Dragonship.Sea;

/// <summary>A bar with a second one behind it that follows slowly, so that one sees what was lost.</summary>
sealed class FightBar(Image trail, Image fill, Text words)
{
    (long, long, string) shown;

    /// <summary>Shows a value and lets the trailing one follow by <paramref name="step"/> of the whole bar at most.</summary>
    public void Show(float value, float most, ref float trailing, float step)
    {
        if (most <= 0) return;
        step *= most;
        trailing = Math.Abs(value - trailing) <= step ? value : trailing + Math.Sign(value - trailing) * step;
        fill.FillAmount = value / most;
        trail.FillAmount = trailing / most;
    }

    /// <summary>Writes how much it is, as whole numbers.</summary>
    public void Write(long value, long most, string between)
    {
        if (shown == (value, most, between)) return;
        shown = (value, most, between);
        words.Value = $"{value}{between}{most}";
    }
}
