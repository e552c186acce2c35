namespace Dragonship.Framework;

/// <summary>A text that glides to a new whole number, the faster the further it has to go.</summary>
public sealed class NumberComponent : Component
{
    public float mSpeed = 1;

    Text? mText;
    int number;
    float shown, speed, smoothing;

    public int mNumber
    {
        get => number;
        set
        {
            number = value;
            speed = 0;
            UpdateSpeed();
        }
    }

    /// <summary>Works out anew how long the way takes, after <see cref="mSpeed"/> changed.</summary>
    public void UpdateSpeed() => smoothing = Math.Max(Math.Abs(number - shown) / 1000 / mSpeed, 0.0001f);

    public void ForceSetNumber(int value)
    {
        number = value;
        shown = value;
        Show();
    }

    protected override void OnCreate() => mText = GetComponent<Text>();

    protected override void OnFrame(float time)
    {
        if (shown == number) return;
        var next = Spring.Draw(shown, number, ref speed, smoothing, time);
        shown = Math.Abs(next - number) < 0.1f || next > number != shown > number ? number : next;
        Show();
    }

    void Show()
    {
        if (mText != null) mText.Value = ((int)shown).ToString();
    }
}
